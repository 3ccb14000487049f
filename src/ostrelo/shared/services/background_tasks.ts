/*
 * Collects positions on the phone and sends them to the backend. On Android these are two periodic
 * tasks that share nothing but the stored positions; on iOS one task does both for each position
 * that arrives. Either way the latest position also goes to the notification service.
 */
import { appError } from '#/ostrelo/core/errors/app_error';
import { notificationService } from '#/ostrelo/core/push/notification_service';
import { pushProvider } from '#/ostrelo/core/push/push_provider';
import type { PeriodicWork, WorkInput } from '#/platform/background_work';
import type { Position } from '#/platform/geolocation';
import { Lock } from '#/platform/lock';
import { service } from '#/platform/service';
import { collectedLocations } from '#/sdk/collected_locations';
import { log } from '#/sdk/log';
import { trackingSdk } from '#/sdk/tracking_sdk';
import type { Location } from '#/sdk_model/tracking/location_tracking';
import { locationService, toLocation } from './location_service';

/**
 * The scheduler calls back with a name, by which the worker finds the task to execute, so names
 * must differ.
 */
interface AndroidBackgroundTask extends PeriodicWork {
  execute(input?: WorkInput): Promise<void>;
}

export const androidCollectLocations: AndroidBackgroundTask = {
  name: 'AndroidCollectLocations',
  seconds: 900,
  needsNetwork: false,
  needsBattery: true,
  needsStorage: true,
  async execute() {
    await locationService().getLocation(false, { useCache: false });
  },
};

export const androidSendLocations: AndroidBackgroundTask = {
  name: 'AndroidSendLocations',
  seconds: 900,
  needsNetwork: true,
  needsBattery: true,
  needsStorage: false,
  async execute(input) {
    const locations = collectedLocations().getAll();
    if (!locations.length) return;
    // A throw here skips the notification, but an answer without a response doesn't. The last
    // position is read afterwards, which relies on deletion leaving this list as it is.
    await sendLocations(locations);
    // The worker put the installation id into the input as `batchId` when it registered the task.
    const installationId = input?.batchId;
    await notificationService().handleProactiveExchangeNotification(
      typeof installationId === 'string' ? installationId : undefined,
      locations.at(-1)!,
    );
  },
};

/** Fewer positions aren't worth a request. */
const fewestToSend = 20;

/** iOS wakes the app for every position. */
export class IOSCollectLocationsBackgroundTask {
  readonly name = 'IOscollectLocations';
  /**
   * Without it, two positions arriving close together could read the same list and send it twice.
   */
  readonly #sending = new Lock();

  async execute(position: Position): Promise<void> {
    // Saved before waiting for the lock, so a slow request doesn't delay storing.
    await locationService().saveLocation(toLocation(position));
    await this.#sending.run(async () => {
      const locations = collectedLocations().getAll();
      const last = locations.at(-1);
      // An earlier run may have sent this position too: if the 20th and 21st are both saved before
      // the first run reads, it sends 21 and the second finds none.
      if (!last) return;
      try {
        await notificationService().handleProactiveExchangeNotification(await pushProvider().installationId(), last);
      } catch (error) {
        // A failed notification must not keep the positions from being sent.
        log('debug', 'Could not send notification : ', error);
      }
      // 19 positions wait, 20 are sent. If that fails they stay stored, and the next position
      // tries again with 21.
      if (locations.length >= fewestToSend) await sendLocations(locations);
      else log('debug', `Only ${locations.length} locations, skip sending)`);
    });
  }
}

export const iosCollectLocations = service(() => new IOSCollectLocationsBackgroundTask());

/** Positions are forgotten only once the backend has them. */
async function sendLocations(locations: readonly Location[]): Promise<void> {
  log('debug', `Sending collected locations (${locations.length} locations)`);
  const { response } = await trackingSdk().trackPositions(locations, await locationService().trackingPermission());
  if (response) await collectedLocations().delete(locations);
}

/** Nobody watches work in the background: its errors are reported, and the system sees a success. */
export async function runGuarded(work: () => Promise<void>): Promise<boolean> {
  try {
    // Awaited inside the `try`, since a promise merely returned would reject past the `catch`.
    await work();
  } catch (error) {
    appError().reportError(error);
    log('error', 'Background Location App Crash', error);
  }
  return true;
}
