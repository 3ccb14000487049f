/*
 * Runs the location service, the consent switch and the tracking of positions against a pretended
 * phone and a test backend. A `Phone` puts itself in the place of the device, geolocation,
 * permissions and network, so each test creates one before it calls a service. Positions then come
 * in through `moves` or are read on request, and the tests look at what is collected, what is sent
 * and who still listens. Every test begins with a consent given and a clock that stands still
 * until it is moved.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type MonitoringAgent, appMonitoring, monitoringAgent } from '#/ostrelo/core/analytics/app_monitoring';
import { consentPlatform } from '#/ostrelo/core/consent/consent_platform';
import { consentService } from '#/ostrelo/core/consent/consent_service';
import { type Vendor, vendors } from '#/ostrelo/core/consent/vendors';
import { PageWorkScheduler, workScheduler } from '#/platform/background_work';
import { network } from '#/platform/connectivity';
import { device } from '#/platform/device';
import { geolocation, type Position } from '#/platform/geolocation';
import { type Permission, type PermissionStatus, permissions } from '#/platform/permissions';
import { type Recorded, recorder } from '#/platform/recorder';
import type { Router } from '#/platform/router/router';
import { Channel } from '#/platform/state';
import { collectedLocations } from '#/sdk/collected_locations';
import { storageSdk } from '#/sdk/storage_sdk';
import { connectBackend, type TestBackend } from '#test/backend';
import { LocationConsentCubit } from './location_consent_cubit';
import { locationService } from './location_service';
import { userGeoTrackingService } from './user_geo_tracking_service';

/** A phone that moves, with a passenger who allows some things. */
class Phone {
  /**
   * What is added here reaches everyone who watches the position at that moment.
   */
  readonly moves = new Channel<Position>();
  readonly statuses = new Map<Permission, PermissionStatus>();
  /**
   * What the passenger says when asked for a permission. It also becomes the status of that
   * permission, so it outlasts the question.
   */
  answer: PermissionStatus = 'permanentlyDenied';
  isLocationOn = true;
  /** How often the position was read. */
  reads = 0;
  /**
   * A field and not a method, so that a test can put a failing one in its place.
   */
  read: (limit: number) => Promise<Position> = async () => this.position();
  /**
   * How many watches are open now: it goes up with each `watch` and down when that watch is
   * stopped.
   */
  listeners = 0;

  /**
   * Counts as a read even when a test calls it to make a move, so `reads` is compared only in a
   * test without moves. The default time follows the faked clock.
   */
  position = (time = Date.now()): Position => {
    this.reads++;
    return { latitude: 48.1, longitude: -1.6, accuracy: 9, altitude: 0, heading: 0, speed: 0, speedAccuracy: 0, time };
  };

  constructor(platform: 'android' | 'ios') {
    device.use({ platform, isTablet: false });
    geolocation.use({
      // Looks up `read` at each call, so one that is replaced after the phone was created still
      // takes effect.
      read: (limit) => this.read(limit),
      watch: (hear) => {
        this.listeners++;
        const stop = this.moves.listen(hear);
        return () => {
          this.listeners--;
          stop();
        };
      },
    });
    permissions.use({
      status: async (permission) => this.statuses.get(permission) ?? 'denied',
      request: async (permission) => {
        this.statuses.set(permission, this.answer);
        return this.answer;
      },
      isServiceOn: async () => this.isLocationOn,
      openSettings: async () => true,
    });
    network.use({ connection: async () => 'wifi', changes: new Channel() });
  }
  allow(...granted: Permission[]): void {
    for (const permission of granted) this.statuses.set(permission, 'granted');
  }
}

let backend: TestBackend;
let agent: MonitoringAgent & Recorded;

beforeEach(async () => {
  // `setTimeout` stays real, as `settle` has to wait in earnest. Intervals are faked, so a quarter
  // of an hour can pass at once.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'], now: new Date('2027-03-10T12:00:00Z') });
  backend = connectBackend();
  await consentPlatform().start();
  // Without this consent `saveLocation` clears the collected positions before it adds one, and the
  // first test would find one position instead of three.
  await answerConsent('app');
  agent = recorder<MonitoringAgent>();
  monitoringAgent.use(agent);
  await appMonitoring().setup();
});
afterEach(() => void vi.useRealTimers());

/** What the passenger answers when asked who may learn of them. */
const answerConsent = (...agreed: Vendor[]) =>
  consentPlatform().showNotice({ push: async () => agreed.map((each) => vendors[each]) } as unknown as Router);

/**
 * Gives one number for each request, namely how many positions it carried. Attempts that fail
 * because the backend can't be reached are counted as well.
 */
const sentPositions = () =>
  backend.requests
    .filter(({ path }) => path.endsWith('/events/locations'))
    .map(({ body }) => (body as { locations: unknown[] }).locations.length);
/**
 * Lets work finish that was started without being awaited, such as the saving of a move.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

test('the last position serves for ten minutes, unless a new one is wanted', async () => {
  const phone = new Phone('android');
  phone.allow('location');
  const first = await locationService().getLocation(true);
  vi.setSystemTime(Date.now() + 599_000);
  expect(await locationService().getLocation(true)).toEqual(first);
  // After 599 seconds the first position is still valid, so nothing new was read.
  expect(phone.reads).toBe(1);
  await locationService().getLocation(false, { useCache: false });
  // Exactly 600 seconds make a position too old, as it must be younger than the limit. Together
  // with the read that passed over the cache this makes three.
  vi.setSystemTime(Date.now() + 600_000);
  await locationService().getLocation(true);
  expect(phone.reads).toBe(3);
  expect(collectedLocations().getAll()).toHaveLength(3);
});

// Each `prepare` spoils one thing on a phone that would otherwise give its position. `events` is
// what the monitoring hears of it: a timeout is reported, while other failures are not.
test.each([
  { name: 'a refusal', prepare: (phone: Phone) => phone.statuses.set('location', 'permanentlyDenied'), events: [] },
  { name: 'a switch that is off', prepare: (phone: Phone) => (phone.isLocationOn = false), events: [] },
  {
    name: 'a phone that takes too long',
    // The name of the exception is what marks a timeout. The reported 2000 is the limit in
    // milliseconds for a fast read.
    prepare: (phone: Phone) => (phone.read = () => Promise.reject(new DOMException('', 'TimeoutError'))),
    events: [{ category: 'GeoTracking', correlationid: 'Unknown', timeOut: '2000' }],
  },
  {
    name: 'a phone that can’t',
    prepare: (phone: Phone) => (phone.read = () => Promise.reject(new Error('No satellites'))),
    events: [],
  },
])('$name gives no position and stops nothing', async ({ prepare, events }) => {
  const phone = new Phone('android');
  phone.allow('location');
  // Has to come after `allow`, or the refusal in the first row would be overwritten.
  prepare(phone);
  expect(await locationService().getLocation(true)).toBeUndefined();
  expect(collectedLocations().getAll()).toEqual([]);
  const reported = agent.calls.filter(([name]) => name === 'report').map(([, event]) => event);
  expect(reported).toEqual(events.map((meta) => ({ name: 'GetLocationDuration', meta })));
});

test('whoever refuses is led to the settings, whoever agrees is not', async () => {
  const phone = new Phone('ios');
  // The settings open but change nothing here, so the second check of the permission still says
  // no.
  expect(await locationService().askUserPermissionForForegroundLocationOrSettings()).toBe(false);
  phone.answer = 'granted';
  expect(await locationService().askUserPermissionForForegroundLocationOrSettings()).toBe(true);
  // Only `location` was granted. The background permission was never set and counts as denied.
  expect(await locationService().trackingPermission()).toBe('FOREGROUND');
});

// `running` holds the number of open watches and the names of the registered works. Android
// listens from the second launch and adds the collecting work at the third. iOS waits for the
// third launch and registers no work.
test.each([
  { platform: 'android', launches: 1, running: [0, []] },
  { platform: 'android', launches: 2, running: [1, ['AndroidSendLocations']] },
  { platform: 'android', launches: 3, running: [1, ['AndroidSendLocations', 'AndroidCollectLocations']] },
  { platform: 'ios', launches: 2, running: [0, []] },
  { platform: 'ios', launches: 3, running: [1, []] },
] as const)('at start $launches on $platform runs $running', async ({ platform, launches, running }) => {
  const phone = new Phone(platform);
  phone.allow('location', 'backgroundLocation');
  const works = new Set<string>();
  workScheduler.use({
    initialize: async () => {},
    register: async ({ name }) => void works.add(name),
    cancel: async (name) => void works.delete(name),
  });
  await storageSdk().launchCount.set(launches);
  await userGeoTrackingService().setup();
  // A second setup must not open a second watch, which `listeners` would show as 2.
  await userGeoTrackingService().setup();
  expect([phone.listeners, [...works]]).toEqual(running);

  // Withdrawing the consent has to stop the watch and cancel the works at once, without a restart.
  await new LocationConsentCubit().toggleOptin(false);
  expect([phone.listeners, [...works]]).toEqual([0, []]);
});

test('Android sends what it has collected every quarter of an hour, until the backend has it', async () => {
  const phone = new Phone('android');
  phone.allow('location');
  workScheduler.use(new PageWorkScheduler());
  await storageSdk().launchCount.set(2);
  await userGeoTrackingService().setup();
  backend.isReachable = false;
  phone.moves.add(phone.position(1));
  phone.moves.add(phone.position(2));
  // The moves have to be saved before the clock reaches the next sending.
  await settle();
  await vi.advanceTimersByTimeAsync(900_000);
  await settle();
  // The sending failed, so both positions must still be there.
  expect(collectedLocations().getAll()).toHaveLength(2);

  backend.isReachable = true;
  phone.moves.add(phone.position(3));
  await settle();
  await vi.advanceTimersByTimeAsync(900_000);
  await settle();
  // The failed attempt carried 2 positions. The next carried those 2 and the new one, and only
  // then was the collection emptied.
  expect(sentPositions()).toEqual([2, 3]);
  expect(collectedLocations().getAll()).toEqual([]);
});

test('iOS sends once there are 20 positions, and keeps those that come meanwhile', async () => {
  const phone = new Phone('ios');
  phone.allow('location');
  await storageSdk().launchCount.set(3);
  await userGeoTrackingService().setup();
  // Nineteen positions, with times 0 to 18, are one too few to be sent.
  for (let time = 0; time < 19; time++) phone.moves.add(phone.position(time));
  await settle();
  expect(sentPositions()).toEqual([]);
  phone.moves.add(phone.position(19));
  await vi.waitFor(() => expect(sentPositions()).toEqual([20]));
  phone.moves.add(phone.position(20));
  await settle();
  // The position with time 20 came after the request. That it is left shows that sending removes
  // only the 20 that were sent.
  expect(collectedLocations().getAll()).toHaveLength(1);
});

test('nobody learns where a passenger is who has refused, also after a restart, until they switch it on', async () => {
  // Stands for one launch of the app: the count goes up, the consent is read again and the
  // tracking is set up on a new phone.
  const start = async () => {
    const phone = new Phone('ios');
    phone.allow('location');
    await storageSdk().launchCount.increment();
    await consentService().init();
    await userGeoTrackingService().setup();
    return phone;
  };
  // Makes enough moves for one sending on iOS, then reads a position for the app itself. It gives
  // the open watches and the number of requests so far, so a second number that doesn't grow means
  // that nothing was sent.
  const travel = async (phone: Phone) => {
    for (let time = 0; time < 20; time++) phone.moves.add(phone.position(time));
    await locationService().getLocation(true, { useCache: false });
    await settle();
    return [phone.listeners, sentPositions().length];
  };
  await storageSdk().launchCount.set(3);
  const phone = await start();
  await new LocationConsentCubit().toggleOptin(true);
  expect(await travel(phone)).toEqual([1, 1]);

  // Agreeing to no vendor withdraws the consent. The tracking has to stop by itself, as the test
  // calls nothing but `settle` afterwards.
  await answerConsent();
  await settle();
  expect(await travel(phone)).toEqual([0, 1]);
  backend.restartApp();
  const restarted = await start();
  expect(await travel(restarted)).toEqual([0, 1]);
  // The app still reads positions for its own use, but without consent it keeps only the last.
  expect(collectedLocations().getAll()).toHaveLength(1);

  await new LocationConsentCubit().toggleOptin(true);
  // Switching on stores the consent but doesn't start the tracking, so that is asked for here.
  await userGeoTrackingService().ensureGeoTrackingIsStartedIfAllowed();
  expect(await travel(restarted)).toEqual([1, 2]);
});

test.each([
  ['granted', 'agreed'],
  ['denied', 'notAvailable'],
] as const)('with the permission %s, the switch is %s', async (status, state) => {
  new Phone('android').statuses.set('location', status);
  const consent = new LocationConsentCubit();
  // The refresh that the constructor starts can't be awaited, so the test runs one that can.
  await consent.refresh();
  expect(consent.state).toBe(state);
  // Switching off ends in `denied` and stores the refusal, even where the permission is missing.
  await consent.toggleOptin(false);
  expect([consent.state, storageSdk().userGeolocConsent.get()]).toEqual(['denied', false]);
});
