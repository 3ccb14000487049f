/*
 * Asks for the location as one step of the onboarding. A permission refused for good leads to an
 * alert and perhaps to the settings, one not granted to a request, and a granted one to nothing.
 * `StepScreen` waits for this to end before it goes on.
 */
import { Alert } from '#/design_system/widgets/components/alert';
import { i18n } from '#/i18n';
import { locationService } from '#/ostrelo/shared/services/location_service';
import { userGeoTrackingService } from '#/ostrelo/shared/services/user_geo_tracking_service';
import { appLifecycle } from '#/platform/app_lifecycle';
import type { Router } from '#/platform/router/router';
import type { OnBoardingStep } from '../logic/onboarding_steps';
import { StepScreen } from './step_screen';

export default function LocationScreen({ steps }: { steps: readonly OnBoardingStep[] }) {
  return (
    <StepScreen
      step="location"
      steps={steps}
      title={i18n('onboarding_geoloc_title')}
      description={i18n('onboarding_geoloc_content')}
      picture="geoloc"
      pauseAt={0.75}
      ask={askForLocation}
    />
  );
}

async function askForLocation(router: Router): Promise<void> {
  const service = locationService();
  if (await service.isForegroundLocationPermissionPermanentlyDenied()) await openSettings(router);
  else if (!(await service.isForegroundLocationPermissionGranted())) {
    await service.askUserPermissionForForegroundLocation();
  }
}

async function openSettings(router: Router): Promise<void> {
  const answer = await router.push(
    Alert({
      message: i18n('onboarding_geoloc_requestPermission'),
      choices: { settings: i18n('onboarding_geoloc_goToSettings'), ignore: i18n('onboarding_geoloc_ignore') },
    }),
  );
  // Ignoring, closing the alert or settings that don't open must end here, or the wait below could
  // hang on a return that never comes.
  if (answer !== 'settings' || !(await locationService().openLocationAppSettings())) return;
  await comeBack();
  await userGeoTrackingService().ensureGeoTrackingIsStartedIfAllowed();
}

const comeBack = () =>
  new Promise<void>((done) => {
    const stop = appLifecycle().listen((state) => {
      // Other states, such as those on the way out of the app, must not end the wait.
      if (state !== 'resumed') return;
      // One return is enough; without this the listener would outlive the step.
      stop();
      done();
    });
  });
