/*
 * Runs the start of the app against a test backend and checks which page `preAppRun` hands back,
 * or that it hands back none. Each test begins with a connected backend, all permissions denied
 * and the preferences opened, then sets the stored counts, the device, the permissions or the
 * backend's answers before it starts the app. Routes are compared as nested lists that `describe`
 * makes of them. The last tests let the backend fail or stay silent, and the start has to complete
 * all the same.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { device } from '#/platform/device';
import { type Permission, permissions } from '#/platform/permissions';
import { preferences } from '#/platform/preferences';
import { recorder } from '#/platform/recorder';
import type { Route } from '#/platform/router/page';
import { storageSdk } from '#/sdk/storage_sdk';
import { tripSdk } from '#/sdk/trip_sdk';
import { TripItem } from '#/sdk_model/trips/trip_list';
import { connectBackend, type TestBackend } from '#test/backend';
import { appInitializer } from './app_initializer';
import { appRouter } from './app_router';
import { type CrashReporter, crashReporter } from './core/errors/app_error';

let backend: TestBackend;
beforeEach(async () => {
  backend = connectBackend();
  allow();
  await preferences().opened;
  appRouter(); // names the pages
});
afterEach(() => void vi.useRealTimers());

/**
 * Each call replaces the earlier grants instead of adding to them, and `allow()` denies
 * everything. Asking is always refused, so no permission changes during a test.
 */
function allow(...granted: readonly Permission[]) {
  permissions.use({
    status: async (permission) => (granted.includes(permission) ? 'granted' : 'denied'),
    request: async () => 'denied',
    isServiceOn: async () => true,
    openSettings: async () => false,
  });
}
/**
 * With the onboarding marked as viewed, only a count of exactly 1 still makes `chooseFirstPage`
 * load the onboarding.
 */
async function startAgain(starts: number) {
  await storageSdk().onBoardingViewed.set(true);
  await storageSdk().launchCount.set(starts);
}
const describe = (route: Route | undefined): unknown =>
  route && [route.page.name, route.args, ...route.children.map(describe)];
const firstPage = async () => describe(await appInitializer().preAppRun());

test('who opens the app for the first time is introduced to it, as far as that is needed', async () => {
  const steps = ['welcome', 'notification', 'location', 'account'];
  const welcome = (...left: string[]) => [
    'OnBoardingSubRouter',
    undefined,
    ['OnBoardingWelcomeScreenRoute', { steps: left }],
  ];
  expect(await firstPage()).toEqual(welcome(...steps));

  // A count of 5 alone does not skip the introduction: `onBoardingViewed` is still unset, and that
  // is enough to begin it. The session and the two permissions then take away every step but the
  // welcome.
  await storageSdk().launchCount.set(5); // never came to its end
  await backend.signIn('paul@example.fr');
  allow('location', 'notifications');
  expect(await firstPage()).toEqual(welcome('welcome'));
});

// The count is the one stored before this start is added, so 1 stands for the second start. Only
// there, on Android, with location granted but not in the background, does the page appear.
test.each([
  ['android', 1, ['location'], 'OnBoardingBackgroundGeolocScreenRoute'],
  ['android', 1, ['location', 'backgroundLocation'], undefined],
  ['android', 1, [], undefined],
  ['android', 2, ['location'], undefined],
  ['web', 1, ['location'], undefined],
] as const)('on %s, start %i after the first with %j leads to %s', async (platform, starts, granted, page) => {
  device.use({ platform, isTablet: false });
  allow(...granted);
  await startAgain(starts);
  expect((await appInitializer().preAppRun())?.children[0]?.page.name).toBe(page);
});

// The row with iOS 9 needs versions compared as numbers, since as text "9" sorts after "13".
// "IPAD" checks that the case of the model does not matter.
test.each([
  ['web', undefined, undefined, 'AppUpdateScreenRoute', { hasOfflineTickets: false }],
  ['ios', 'iOS 13.0', 'iPhone', 'AppUpdateScreenRoute', { hasOfflineTickets: false }],
  ['ios', 'iOS 12.10', 'iPhone', 'OutdatedOsScreenRoute', { isiPad: false }],
  ['ios', 'iOS 9', 'IPAD Air', 'OutdatedOsScreenRoute', { isiPad: true }],
] as const)('an app on %s with %s, no longer served, ends at a gate', async (platform, system, model, page, args) => {
  device.use({ platform, isTablet: false, ...(system && { system, model }) });
  backend.state.data.control.unsupportedVersion = true;
  expect(await firstPage()).toEqual([page, expect.objectContaining(args)]);
});

test('the gate lets through to tickets on the phone, and says what the backend says', async () => {
  const inAnHour = Temporal.Now.zonedDateTimeISO().add({ hours: 1 });
  await tripSdk().saveTripItemsInCache([
    new TripItem({ id: 'a', passedDate: inAnHour, sortDate: inAnHour, status: 'PAID', type: 'TRIP' }),
  ]);
  // The onboarding has not been viewed here either, yet the gate comes first, because
  // `chooseFirstPage` looks at the version error before it turns to the onboarding.
  backend.state.data.control.unsupportedVersion = true;
  const [, args] = (await firstPage()) as [string, { description: { title: string }; hasOfflineTickets: boolean }];
  expect([args.description.title, args.hasOfflineTickets]).toEqual(['Cette version ne fonctionne plus', true]);
});

test.each(['answers nonsense', 'is out of reach'])('a backend that %s keeps nobody out', async (fault) => {
  // A third start has no onboarding, so no page at all is what an undisturbed start would give
  // too.
  await startAgain(3);
  backend.isReachable = fault !== 'is out of reach';
  for (const path of ['check-version', 'features?withCache=true']) backend.answer(`/api/v1/${path}`, '<html>', 500);
  expect(await firstPage()).toBeUndefined();
});

test('a backend that does not answer is given ten seconds', async () => {
  // Only the timers are faked, for the limit in `inTime` and the delay of the backend; promises
  // and the clock stay real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const reports = recorder<CrashReporter>();
  crashReporter.use(reports);
  backend.state.data.control.delayMs = 60_000;
  let isOpen = false;
  void appInitializer()
    .preAppRun()
    .then(() => (isOpen = true));
  // 9900 ms is just short of the limit of 10,000, and the 200 ms that follow lead to 10,100, just
  // past it.
  await vi.advanceTimersByTimeAsync(9900);
  expect(isOpen).toBe(false);
  await vi.advanceTimersByTimeAsync(200);
  expect(isOpen).toBe(true);
  // `goOnWithout` loads the error module without being awaited, so the report may come after
  // `preAppRun` has completed.
  await vi.waitFor(() =>
    expect(reports.calls).toMatchObject([['record', { message: 'The start took too long' }, 'no reason']]),
  );
});
