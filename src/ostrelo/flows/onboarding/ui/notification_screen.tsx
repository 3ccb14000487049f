/*
 * Asks for notifications as one step of the onboarding. An undecided permission gets the system's
 * question and a denied one gets an alert that offers the settings; with any other status there is
 * nothing to do.
 */
import { Alert } from '#/design_system/widgets/components/alert';
import { i18n } from '#/i18n';
import { pushNotificationService } from '#/ostrelo/core/push/push_notification_service';
import type { Router } from '#/platform/router/router';
import type { OnBoardingStep } from '../logic/onboarding_steps';
import { StepScreen } from './step_screen';

export default function NotificationScreen({ steps }: { steps: readonly OnBoardingStep[] }) {
  return (
    <StepScreen
      step="notification"
      steps={steps}
      title={i18n('userNotificationInformation_title')}
      description={i18n('userNotificationInformation_description')}
      picture="proactivite"
      pauseAt={0.6}
      ask={askForNotifications}
    />
  );
}

async function askForNotifications(router: Router): Promise<void> {
  const service = pushNotificationService();
  // Waited for, so that the step goes on only after the answer.
  if (await service.isPermissionNotDetermined()) return void (await service.requestNotificationPermissions());
  if (!(await service.isPermissionDenied())) return;
  const answer = await router.push(
    Alert({
      message: i18n('onboarding_notification_requestPermission'),
      choices: {
        settings: i18n('onboarding_notification_goToSettings'),
        ignore: i18n('onboarding_notification_ignore'),
      },
    }),
  );
  // Ignoring the alert or closing it without a choice changes nothing, and the onboarding just
  // goes on.
  if (answer === 'settings') await service.requestPermissionInSettings();
}
