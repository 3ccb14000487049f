/*
 * Checks small services that lean on the phone, with the native code, the network or the backend
 * replaced by something the test controls. A test first puts its replacements in place through
 * `use` and only then calls the service, which looks them up. Where native code is involved,
 * `played.calls` records what reached it and in which order. The last tests need no phone: they
 * check the timer, the time zone, the calendar text and the discount cards by their results.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { accessibleNavigation } from '#/platform/accessibility';
import { connectivityService, network } from '#/platform/connectivity';
import { device } from '#/platform/device';
import { type DeviceEvent, writeEvents } from '#/platform/device_calendars';
import { nativeCode, PlatformFailure } from '#/platform/native_code';
import { googleApiAvailabilityService, playServices } from '#/platform/play_services';
import { PlayedNativeCode } from '#/platform/played_native_code';
import { preferences } from '#/platform/preferences';
import { Channel } from '#/platform/state';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { SdkError } from '#/sdk/sdk_error';
import { FeatureToggleStatus } from '#/sdk_model/account/features_and_version';
import { AppleWallet, GoogleWallet } from '#/sdk_model/account/wallet_pass';
import { Description, OutputErrorMessage } from '#/sdk_model/common/messages';
import { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import longDistance from '#/sdk_model/itinerary_results/long_distance_search.body.json';
import { connectBackend, type TestBackend } from '#test/backend';
import { accessibilityCubit } from './accessibility_cubit';
import { appleWalletService } from './apple_wallet_service';
import { assetPreloadService } from './asset_preload_service';
import { getTimeZoneLocation } from './calendar_service';
import { getDiscountCardPushByOD, getFlagDiscountCardPush } from './discount_card_push';
import { FileDownloader } from './file_downloader';
import { googleWalletService } from './google_wallet_service';
import { PeriodicTimer } from './periodic_timer';

let backend: TestBackend;
beforeEach(async () => {
  backend = connectBackend();
  // Waits until the preferences are open, so that no test begins before that.
  await preferences().opened;
});
// The timer test fakes the clock and the download test replaces `fetch`. Both are undone here, so
// that a failed expectation can't leave them to the next test.
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * Fails the way native code does, with the type that the wallet services translate. It is a
 * function because a promise rejected while the tests are loaded would count as unhandled.
 */
const fail = () => Promise.reject(new PlatformFailure('PK', 'Not possible'));
/**
 * One shared object, so that `toBe` can show that a service passes on the very same error.
 */
const backendError = new SdkError('serverError');

// A row with a `title` expects a failure with that title, a row without one expects success.
// `added` is what must arrive in the wallet.
test.each([
  { name: 'takes new passes', isKnown: () => false, title: undefined, added: ['pass'] },
  { name: 'has them already', isKnown: () => true, title: 'TICKET_ALREADY_IN_WALLET' },
  { name: 'can’t tell', isKnown: fail, title: 'ADD_IN_WALLET_ERROR' },
  { name: 'refuses', isKnown: () => false, add: fail, title: 'ADD_IN_WALLET_ERROR' },
])('an iPhone’s wallet that $name', async ({ isKnown, add = () => null, title, added }) => {
  device.use({ platform: 'ios', isTablet: false });
  const played = new PlayedNativeCode({ '/ostrelo_plugin': { arePassesInWallet: isKnown, addToWallet: add } });
  nativeCode.use(played);
  // Makes the message for passes that are in the wallet already. The second row recognises it by
  // its title.
  const known = () =>
    new OutputErrorMessage({
      behaviour: 'RECOVERABLE',
      description: new Description({ title: 'Déjà présent' }),
      simpleRedirectionType: 'NONE',
      title: 'TICKET_ALREADY_IN_WALLET',
      type: 'functionalError/ticketAlreadyInWallet',
    });
  const adding = appleWalletService().addPasses(
    async () => ({ response: new AppleWallet({ encodedPassList: ['pass'] }) }),
    known,
    ['id'],
  );
  if (title) await expect(adding).rejects.toMatchObject({ type: 'functionalError', output: { title } });
  else await adding;
  // Adding has to be the last thing asked of the native code, after the question whether the
  // passes are known.
  if (added) expect(played.calls.at(-1)).toEqual(['addToWallet', added]);
});

// `calls` lists the native methods in order. On Android both states of the toggle make the wallet
// available, but only `ENABLED` has `init` start the client. On iOS neither method reaches the
// plugin.
test.each([
  { platform: 'android', toggle: 'ENABLED', calls: ['initWalletClient', 'getWalletApiAvailabilityStatus'] },
  { platform: 'android', toggle: 'ANDROID', calls: ['getWalletApiAvailabilityStatus'] },
  { platform: 'ios', toggle: 'ENABLED', calls: [] },
] as const)('Google’s wallet on $platform with $toggle', async ({ platform, toggle, calls }) => {
  device.use({ platform, isTablet: false });
  featureToggleSdk().setFeatureToggleStatuses([new FeatureToggleStatus({ name: 'GOOGLE_WALLET', status: toggle })]);
  // `savePasses` always fails, as this test looks only at how `addPass` fails.
  const api = { initWalletClient: () => [], getWalletApiAvailabilityStatus: () => [true], savePasses: fail };
  const played = new PlayedNativeCode({ '/GoogleWalletApi': api });
  nativeCode.use(played);
  await googleWalletService().init();
  expect(await googleWalletService().isAvailable()).toBe(platform === 'android');
  // Compared before `addPass` runs, as that would add `savePasses` to the calls.
  expect(played.calls.map(([method]) => method)).toEqual(calls);

  const response = new GoogleWallet({ encodedGooglePass: 'jwt' });
  await expect(googleWalletService().addPass(async () => ({ response }))).rejects.toMatchObject({
    output: { title: 'ADD_IN_WALLET_ERROR' },
  });
  // Here the pass can't even be fetched, so the backend's error comes out untranslated and the
  // wallet isn't asked.
  await expect(googleWalletService().addPass(async () => ({ error: backendError }))).rejects.toBe(backendError);
});

// A connection of unknown kind counts as online, while `vpn` as the only answer doesn't.
test.each([
  ['unknown', true],
  ['mobile', true],
  ['vpn', false],
  ['none', false],
] as const)('through a connection that is %s, the passenger is online: %s', async (connection, isOnline) => {
  network.use({ connection: async () => connection, changes: new Channel() });
  expect(await connectivityService().isOnline()).toBe(isOnline);
});

// On iOS the answer of the Play services makes no difference: ads are available even when they are
// missing.
test.each([
  { platform: 'ios', answer: 'serviceMissing', isAvailable: true },
  { platform: 'android', answer: 'serviceMissing', isAvailable: false },
  { platform: 'android', answer: 'success', isAvailable: true },
] as const)('ads can be shown: %o', async ({ platform, answer, isAvailable }) => {
  device.use({ platform, isTablet: false });
  playServices.use({ check: async () => answer });
  expect(await googleApiAvailabilityService().isGoogleAdsAvailable()).toBe(isAvailable);
});

// `isHeard` is the state expected once the system reports accessible navigation. On iOS that
// report is enough, while on Android TalkBack has to be on as well.
test.each([
  { platform: 'ios', isTalkBackOn: false, isHeard: true },
  { platform: 'android', isTalkBackOn: false, isHeard: false },
  { platform: 'android', isTalkBackOn: true, isHeard: true },
] as const)('screens are listened to: %o', async ({ platform, isTalkBackOn, isHeard }) => {
  device.use({ platform, isTablet: false });
  nativeCode.use(new PlayedNativeCode({ '/ostrelo_plugin': { isTalkbackEnabled: () => isTalkBackOn } }));
  const settings = { isOn: false, changes: new Channel<void>() };
  accessibleNavigation.use(settings);
  await accessibilityCubit().init();
  expect(accessibilityCubit().state).toBe(false);
  // The value has to change before the event is sent, because the event itself carries none.
  settings.isOn = true;
  settings.changes.add();
  await vi.waitFor(() => expect(accessibilityCubit().state).toBe(isHeard));
});

test('the home screen has a picture, also without the backend', async () => {
  backend.answer('/api/v1/home/image', { content: '<svg id="today"/>' });
  expect(await assetPreloadService().getHomeImage()).toBe('<svg id="today"/>');
  backend.isReachable = false;
  backend.restartApp();
  // Looks only for some SVG and leaves open which picture is shown when the backend can't be
  // reached.
  expect(await assetPreloadService().getHomeImage()).toContain('<svg');
});

test('a file is fetched once, and again after a failure', async () => {
  // Two answers for three downloads. The first isn't `ok`, so nothing is stored and the next
  // download fetches again. The third has to find the stored file, as no answer is left for it.
  const answers = [new Response('', { status: 500 }), new Response('plan')];
  const fetch = vi.fn(async () => answers.shift()!);
  vi.stubGlobal('fetch', fetch);
  // Created without a name, so the files are not kept beyond this test.
  const files = new FileDownloader();
  const download = () => files.download('https://chat.example/1', '/chat/plan.pdf', { 'conversation-token': 't' });
  expect(await download()).toBeUndefined();
  expect(await (await download())?.text()).toBe('plan');
  expect(await (await download())?.text()).toBe('plan');
  expect(fetch).toHaveBeenCalledTimes(2);
});

test('a timer that is started twice runs once, with what it was given last', () => {
  vi.useFakeTimers();
  const [first, second] = [vi.fn(), vi.fn()];
  const timer = new PeriodicTimer(1000, first);
  timer.start();
  // Clears the first interval and replaces the function, so `first` is never called.
  timer.start(second);
  // Two periods of 1000 ms give two calls of `second`. The 2000 ms after `stop` must add none.
  vi.advanceTimersByTime(2000);
  timer.stop();
  vi.advanceTimersByTime(2000);
  expect([first, second].map((act) => act.mock.calls.length)).toEqual([0, 2]);
});

// Paris is on CET in January and on CEST in July, and the table gives a different city for each.
// The winter abbreviation of Athens isn't in the table, so that row falls back to Europe/Paris.
test.each([
  ['2027-01-10T12:00[Europe/Paris]', 'Europe/Paris'],
  ['2027-07-10T12:00[Europe/Paris]', 'Europe/Berlin'],
  ['2027-07-10T12:00[Europe/London]', 'Europe/London'],
  ['2027-01-10T12:00[Europe/Athens]', 'Europe/Paris'],
  ['2027-01-10T12:00[UTC]', 'Etc/UTC'],
])('a trip added at %s is written in the time of %s', (now, location) => {
  expect(getTimeZoneLocation(Temporal.ZonedDateTime.from(now))).toBe(location);
});

// Noon in Paris is 10:00 UTC in July, hence `T100000Z`. Commas, semicolons and line breaks inside
// a text have to be escaped, and a reminder of 60 minutes becomes a trigger before the start.
test('trips are handed to a calendar app as RFC 5545 wants them', () => {
  const event: DeviceEvent = {
    title: 'Paris, Gare de Lyon; Dijon',
    start: Temporal.ZonedDateTime.from('2027-07-10T12:00[Europe/Paris]'),
    end: Temporal.ZonedDateTime.from('2027-07-10T14:00[Europe/Paris]'),
    description: 'Voiture 4\nPlace 12',
    reminders: [60],
  };
  const lines = writeEvents([event]).split('\r\n');
  expect(lines).toEqual(
    expect.arrayContaining([
      'DTSTART:20270710T100000Z',
      'SUMMARY:Paris\\, Gare de Lyon\\; Dijon',
      'DESCRIPTION:Voiture 4\\nPlace 12',
      'TRIGGER:-PT60M',
    ]),
  );
  // The limit of 75 counts bytes, not characters. Each `é` takes two bytes in UTF-8, so this title
  // has 160 and has to be folded.
  const folded = writeEvents([{ ...event, title: 'é'.repeat(80) }]).split('\r\n');
  expect(Math.max(...folded.map((line) => new TextEncoder().encode(line).length))).toBeLessThanOrEqual(75);
});

const proposal = ItineraryOutput.read(longDistance).longDistance!.proposals!.proposals[0]!;
/**
 * Fulfils every condition on the travellers for a flag. A row can replace single fields, as the
 * one with the cat does.
 */
const alone = { selectedTravelers: [{ typology: 'ADULT' }], selectedPets: [], wishBike: false };

// A row without `flag` expects an empty key, and one without `card` expects no card. The last row
// shows that a pet takes away the flag but not the card.
test.each([
  { from: 'Paris Montparnasse', to: 'Chartres', flag: 'Paris_Chartres', card: 'Carte Corvane Ambrel (valable 1 an)' },
  { from: 'Chartres', to: 'Paris Montparnasse', flag: 'Paris_Chartres', card: 'Carte Corvane Ambrel (valable 1 an)' },
  { from: 'Montpellier', to: 'Perpignan' },
  { from: 'Saint-Etienne', to: 'Lyon', card: 'Abonnement Bresino HEBDO' },
  { from: 'Paris Montparnasse', to: 'Chartres', travellers: { selectedPets: ['cat'] }, card: expect.any(String) },
])('a discount card for $from to $to', ({ from, to, flag, card, travellers }) => {
  // Sets everything the two functions look at, except the list of transporters, which comes from
  // the sample.
  const journey = proposal.rebuild({
    passengersCount: 1,
    transporterDescription: 'LORIQ',
    departure: proposal.departure.rebuild({ originStationLabel: from }),
    arrival: proposal.arrival.rebuild({ destinationStationLabel: to }),
  });
  const key = flag ? `APP_OffersChoiceScreen_PushDevis_${flag}_isActive` : '';
  expect(getFlagDiscountCardPush(journey, { ...alone, ...travellers })).toBe(key);
  // `toEqual` and not `toBe`, because the last row expects any text through a matcher.
  expect(getDiscountCardPushByOD(journey)?.title).toEqual(card);
});
