import { consentPlatform } from '#/ostrelo/core/consent/consent_platform';
import { consentService } from '#/ostrelo/core/consent/consent_service';
import { device } from '#/platform/device';
import { service } from '#/platform/service';
import { collectedLocations } from '#/sdk/collected_locations';
import { storageSdk } from '#/sdk/storage_sdk';
import { backgroundWorker, type Task } from './background_worker';
import { locationService } from './location_service';

/** Decides whether positions are collected and sent: only with the phone's permission and the passenger's consent. */
export class UserGeoTrackingService {
  #stopListening: (() => void) | undefined;

  /** At every start of the app. The first ones go without, as the passenger may still be looking around. */
  async setup(): Promise<void> {
    consentPlatform().changes.listen(async () => {
      await collectedLocations().clear(); // else those from before an agreement would be sent
      await this.ensureGeoTrackingIsStartedIfAllowed();
    });
    await backgroundWorker().initialize();
    await this.ensureGeoTrackingIsStartedIfAllowed({
      minForegroundLaunchCount: isIOS() ? 3 : 2,
      minBackgroundLaunchCount: 3,
    });
  }

  async ensureGeoTrackingIsStartedIfAllowed({
    minForegroundLaunchCount = 1,
    minBackgroundLaunchCount = 2,
  } = {}): Promise<void> {
    const launchCount = storageSdk().launchCount.get();
    if (launchCount >= minForegroundLaunchCount) await this.#ensureForeground();
    if (launchCount >= minBackgroundLaunchCount) await this.#ensureBackground();
  }

  /** Whether the passenger has allowed it. */
  async askForBackgroundLocationPermissionAndStartGeoTracking(): Promise<boolean> {
    const isGranted = await locationService().askUserPermissionForBackgroundLocationOrSettings();
    await this.ensureGeoTrackingIsStartedIfAllowed();
    return isGranted;
  }

  async #ensureForeground(): Promise<void> {
    const isAllowed = hasConsent() && (await locationService().isForegroundLocationPermissionGranted());
    if (isIOS()) return run('collectLocations', isAllowed);
    this.#stopListening?.();
    this.#stopListening = isAllowed
      ? locationService().listenToLocations((location) => void locationService().saveLocation(location))
      : undefined;
    await run('sendLocations', isAllowed);
  }

  /** iOS needs nothing more for the background. */
  async #ensureBackground(): Promise<void> {
    if (isIOS()) return;
    await run('collectLocations', hasConsent() && (await locationService().isBackgroundLocationPermissionGranted()));
  }
}

export const userGeoTrackingService = service(() => new UserGeoTrackingService());

const isIOS = () => device().platform === 'ios';
const hasConsent = () => consentService().isGeolocConsented;
const run = (task: Task, isAllowed: boolean): Promise<void> =>
  isAllowed ? backgroundWorker().startTask(task) : backgroundWorker().stopTask(task);
