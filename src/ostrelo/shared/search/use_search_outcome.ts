import { Alert } from '#/design_system/widgets/components/alert';
import { showSnackbar } from '#/design_system/widgets/components/snackbar';
import { i18n } from '#/i18n';
import { handleDefaultSdkError } from '#/ostrelo/core/errors/sdk_error_alert';
import { useRouter } from '#/platform/router/view';
import { useListener } from '#/platform/state-react';
import type { SdkError } from '#/sdk/sdk_error';
import type { SearchTripCubit } from './search_trip_cubit';
import type { SearchTripState } from './search_trip_state';

type Reactions = {
  readonly [S in 'shopAskInfoSuccess' | 'shopShowResultsSuccess' | 'doorToDoorDisplaySuccess']?: (
    state: SearchTripState,
  ) => void;
} & {
  /** Where asking again doesn't help, the passenger is led away. */
  readonly onRecoverable?: () => void;
  /** After an error from which the backend sees no way on. */
  readonly onUnrecoverable: () => void;
};

/** Tells what went wrong with a search. Where one has succeeded, the screen leads on. */
export function useSearchOutcome(
  search: SearchTripCubit,
  { onRecoverable = () => {}, onUnrecoverable, ...reactions }: Reactions,
): void {
  const router = useRouter();

  useListener(search, (state, previous) => {
    const { status, error, problem = '' } = state;
    if (state.isShowFilterWarning && !previous?.isShowFilterWarning) {
      showSnackbar({ text: i18n('searchFilters_filterIncompatibility') });
    }
    if (status === previous?.status || status === 'loading') return;
    if (status === 'failure') void tell(error!);
    else if (status === 'functionalFailure') {
      void router.push(Alert({ message: problem, choices: { proceed: i18n('proceed') } }));
    } else reactions[status]?.(state);
  });

  /** What was asked for stays in view while asking again may help. */
  async function tell(error: SdkError) {
    await handleDefaultSdkError(router, error, {
      onRecoverablePressed: onRecoverable,
      onUnrecoverablePressed: () => error.output && onUnrecoverable(),
    });
  }
}
