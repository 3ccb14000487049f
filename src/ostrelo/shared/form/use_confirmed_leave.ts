import { Alert } from '#/design_system/widgets/components/alert';
import { i18n } from '#/i18n';
import { useLeaving, useRouter } from '#/platform/router/view';

/** Asks whether the passenger means to leave a form that they have begun to fill in. */
export function useConfirmedLeave(isHalfFilled: boolean): void {
  const router = useRouter();
  useLeaving(async () => {
    if (!isHalfFilled) return false;
    const answer = await router.push(
      Alert({
        message: i18n('lowPriceAlert_closingConfirmationTitle'),
        choices: {
          leave: i18n('lowPriceAlert_closingConfirmationAction'),
          stay: i18n('lowPriceAlert_closingCancellationAction'),
        },
      }),
    );
    return answer !== 'leave';
  });
}
