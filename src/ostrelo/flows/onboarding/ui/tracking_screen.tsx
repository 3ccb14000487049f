/*
 * Renders the onboarding step that explains tracking and hands `StepScreen` the function that
 * triggers the system's question. `askForTracking` puts the question first, then reads the
 * resulting status and reports it as a click event.
 */
import { i18n } from '#/i18n';
import { attributionClient } from '#/ostrelo/core/analytics/adjust_sdk';
import type { ClickEvent } from '#/ostrelo/core/analytics/tracked_names';
import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { appTrackingTransparencyService } from '#/ostrelo/core/consent/app_tracking_transparency_service';
import type { OnBoardingStep } from '../logic/onboarding_steps';
import { StepScreen } from './step_screen';

/**
 * Ordered by the numeric status that indexes this list: 0 is reported as `ATT_notDetermined` and 3
 * as `ATT_authorized`, so reordering would falsify the reports.
 */
const answers: readonly ClickEvent[] = ['ATT_notDetermined', 'ATT_restricted', 'ATT_denied', 'ATT_authorized'];

/** Prepares for the question that iOS asks about tracking. */
export default function TrackingScreen({ steps }: { steps: readonly OnBoardingStep[] }) {
  return (
    <StepScreen
      step="tracking"
      steps={steps}
      title={i18n('onboarding_att_title')}
      description={i18n('onboarding_att_message')}
      picture="tracking_transparency"
      pauseAt={0.6}
      button={i18n('onboarding_att_button')}
      ask={askForTracking}
      waits
      canGoBack
    />
  );
}

async function askForTracking(): Promise<void> {
  await appTrackingTransparencyService().askAppTrackingTransparency();
  // Read only once the question is over, as an earlier status would miss the answer. A number
  // outside 0 to 3 finds no entry and is reported as `ATT_notDetermined`.
  const status = await attributionClient().appTrackingAuthorizationStatus();
  trackingService().trackClickEvent(answers[status] ?? 'ATT_notDetermined');
}
