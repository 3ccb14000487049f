import { appMonitoring } from '#/ostrelo/core/analytics/app_monitoring';
import { consentService } from '#/ostrelo/core/consent/consent_service';
import { device } from '#/platform/device';
import { geolocation, type Position } from '#/platform/geolocation';
import { type Permission, permissions } from '#/platform/permissions';
import { service } from '#/platform/service';
import { appEnvironmentService } from '#/sdk/app_environment_service';
import { collectedLocations } from '#/sdk/collected_locations';
import { log } from '#/sdk/log';
import { Location, type LocationTrackerRequestLocationPermission } from '#/sdk_model/tracking/location_tracking';

const validSeconds = 600;

/** Where the passenger is, and whether the app may know. */
export class LocationService {
  isForegroundLocationPermissionGranted = () => isGranted('location');
  isBackgroundLocationPermissionGranted = () => isGranted('backgroundLocation');
  isForegroundLocationPermissionPermanentlyDenied = async (): Promise<boolean> =>
    (await permissions().status('location')) === 'permanentlyDenied';

  askUserPermissionForForegroundLocation = () => ask('location');
  askUserPermissionForBackgroundLocation = () => ask('backgroundLocation');
  /** Whether it is granted in the end, where the settings were opened right after that. */
  askUserPermissionForForegroundLocationOrSettings = () => askOrOpenSettings('location');
  askUserPermissionForBackgroundLocationOrSettings = () => askOrOpenSettings('backgroundLocation');
  openLocationAppSettings = (): Promise<boolean> => permissions().openSettings();

  async trackingPermission(): Promise<LocationTrackerRequestLocationPermission | undefined> {
    if (await isGranted('backgroundLocation')) return 'BACKGROUND';
    return (await isGranted('location')) ? 'FOREGROUND' : undefined;
  }

  /** Has requests to the backend tell whether the app may know the position. */
  async fillDeviceSettings(): Promise<void> {
    appEnvironmentService().settings.isLocationGranted = await isGranted('location');
  }

  /**
   * The last position known if it is younger than 10 minutes, else a new one, if the phone tells it in time: within 2
   * seconds when fast, else 7. What is read is collected.
   */
  async getLocation(isFast: boolean, { useCache = true } = {}): Promise<Location | undefined> {
    const last = collectedLocations().getAll().at(-1);
    if (useCache && isValid(last)) return last;
    const position = await readPosition(isFast ? 2000 : 7000);
    const location = position && toLocation(position);
    await this.saveLocation(location);
    return location;
  }
  /** Hears of every move until the function that it gives is called. */
  listenToLocations = (hear: (location: Location) => void): (() => void) =>
    geolocation().watch((position) => hear(toLocation(position)));

  async saveLocation(location: Location | undefined): Promise<void> {
    if (!location) return;
    // The app itself needs the last one only.
    if (!consentService().isGeolocConsented) await collectedLocations().clear();
    if (!(await collectedLocations().add([location]))) log('error', 'Error when saving location');
  }
}

export const locationService = service(() => new LocationService());

export const toLocation = ({ time = 0, ...position }: Position): Location =>
  new Location({
    ...position,
    timestamp: Temporal.Instant.fromEpochMilliseconds(time).toZonedDateTimeISO(Temporal.Now.timeZoneId()),
    type: device().platform === 'ios' ? 'SIGNIFICANTCHANGE' : 'ANDROID',
  });

const isValid = (location: Location | undefined): boolean =>
  !!location && location.timestamp.epochMilliseconds > Date.now() - validSeconds * 1000;

const isGranted = async (permission: Permission): Promise<boolean> =>
  (await permissions().isServiceOn(permission)) && (await permissions().status(permission)) === 'granted';
const ask = async (permission: Permission): Promise<boolean> => (await permissions().request(permission)) === 'granted';
async function askOrOpenSettings(permission: Permission): Promise<boolean> {
  if ((await isGranted(permission)) || (await ask(permission))) return true;
  await permissions().openSettings();
  return isGranted(permission);
}

async function readPosition(limit: number): Promise<Position | undefined> {
  const start = performance.now();
  if (!(await isGranted('location'))) return undefined;
  try {
    const position = await geolocation().read(limit);
    appMonitoring().reportGetLocationTiming(limit, { timing: performance.now() - start });
    return position;
  } catch (error) {
    const isLate = error instanceof DOMException && error.name === 'TimeoutError';
    if (isLate) appMonitoring().reportGetLocationTiming(limit);
    log('error', isLate ? 'TimeoutException when accessing location' : `Error when accessing location: ${error}`);
    return undefined;
  }
}
