/*
 * Sets up the background location step, with a description of its own for Android. `StepScreen`
 * runs the sequence and the tracking service does the asking. Unlike the location and notification
 * steps, this one lets the passenger go back, or skip it without being asked.
 */
import { i18n } from '#/i18n';
import { userGeoTrackingService } from '#/ostrelo/shared/services/user_geo_tracking_service';
import { device } from '#/platform/device';
import type { OnBoardingStep } from '../logic/onboarding_steps';
import { StepScreen } from './step_screen';

export default function BackgroundLocationScreen({ steps }: { steps: readonly OnBoardingStep[] }) {
  return (
    <StepScreen
      step="backgroundLocation"
      steps={steps}
      title={i18n('userBackgroundLocationActivation_title')}
      description={
        device().platform === 'android'
          ? i18n('userBackgroundLocationActivation_description_android')
          : i18n('userBackgroundLocationActivation_description')
      }
      picture="route"
      pauseAt={0.5}
      button={i18n('proceed')}
      ask={async () => void (await userGeoTrackingService().askForBackgroundLocationPermissionAndStartGeoTracking())}
      canGoBack
      canSkip
    />
  );
}
