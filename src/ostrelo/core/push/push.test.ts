/*
 * Tests what the push services tell the provider and the backend: the passenger's identity,
 * themes, purchases, the offer of another train and the answer to a message that asks for the
 * position. Before each test a fresh backend and an in-memory provider are put in place, and the
 * tests then read what has arrived in them. Permissions, position and clock are replaced only in
 * the tests that depend on them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { vendors } from '#/ostrelo/core/consent/vendors';
import { geolocation } from '#/platform/geolocation';
import { type PermissionStatus, permissions } from '#/platform/permissions';
import { preferences } from '#/platform/preferences';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { storageSdk } from '#/sdk/storage_sdk';
import { tripSdk } from '#/sdk/trip_sdk';
import { FeatureToggleStatus } from '#/sdk_model/account/features_and_version';
import cart from '#/sdk_model/cart/cart.body.json';
import { CartItem } from '#/sdk_model/cart/cart_item';
import { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import longDistance from '#/sdk_model/itinerary_results/long_distance_search.body.json';
import { FinalizedOrder } from '#/sdk_model/payment/finalized_order';
import { TripList } from '#/sdk_model/trips/trip_list';
import trips from '#/sdk_model/trips/trip_list.body.json';
import { Trips } from '#/sdk_model/trips/trips';
import { connectBackend, type TestBackend } from '#test/backend';
import { appNotifications } from './app_notifications';
import { batchService } from './batch_service';
import { notificationService } from './notification_service';
import { pushNotificationService } from './push_notification_service';
import { PushProviderInMemory, pushProvider } from './push_provider';

/**
 * Forty hexadecimal characters in lower case, so that the same hash in capitals is a different
 * string.
 */
const hash = 'a1'.repeat(20);
let backend: TestBackend;
let push: PushProviderInMemory;

beforeEach(async () => {
  backend = connectBackend();
  push = new PushProviderInMemory();
  // The services reach the provider through this, so the test and the code under test share one
  // instance and its recorded user, tags and events.
  pushProvider.use(push);
  await preferences().opened;
});

/**
 * One status answers both the question and the request, so asking the passenger changes nothing in
 * these tests.
 */
const allow = (status: PermissionStatus) =>
  permissions.use({
    status: async () => status,
    request: async () => status,
    isServiceOn: async () => true,
    openSettings: async () => true,
  });

// A missing identifier and a hash in capitals both end as the stored hash. An identifier of
// another form, such as a card number, is kept, and then no hashedemail is expected beside it.
test.each([
  [undefined, hash],
  [hash.toUpperCase(), hash],
  ['card-12345', 'card-12345'],
])('the provider knows the passenger as %s, then as %s', async (known, identifier) => {
  await storageSdk().emailStronger.set(hash);
  push.user = { identifier: known, attributes: {} };
  await batchService().optInAndUpdate([vendors.push]);
  expect(push.user.identifier).toBe(identifier);
  expect(push.user.attributes.hashedemail).toBe(identifier === hash ? hash : undefined);
  expect(push.user.attributes).toMatchObject({ appearance: 'system', consent: true, imported_tickets: false });

  await batchService().logout();
  expect(push.user.identifier).toBeUndefined();
});

// With permission and no earlier tags, the active opt-ins count: offers, but not travel. Of deals
// and offers only offers stays, while news alone is kept although the backend doesn't list it.
// Without permission no collection is left, whatever was known.
test.each([
  { status: 'granted', known: undefined, themes: ['offers'] },
  { status: 'granted', known: ['deals', 'offers'], themes: ['offers'] },
  { status: 'granted', known: ['news'], themes: ['news'] },
  { status: 'denied', known: ['news'], themes: undefined },
  { status: 'permanentlyDenied', known: undefined, themes: undefined },
] as const)('the themes of push messages: %o', async ({ status, known, themes }) => {
  allow(status);
  const optIns = [
    { id: 'offers', isActive: true, title: '' },
    { id: 'travel', isActive: false, title: '' },
  ];
  backend.answer('/api/v1/accounts/optIns', { page: { title: '', optInsBlock: [{ title: '', optIns }] } });
  // Tags are set through the provider itself, as if an earlier session had left them there.
  if (known) await push.updateUser({ tags: { thematic_optins: known } });
  await batchService().loadOptIns();
  // The in-memory provider deletes a collection that is set to an empty list, so undefined also
  // covers that case.
  expect((await push.tags()).get('thematic_optins')).toEqual(themes);
  expect(await pushNotificationService().hasNotificationPermissions()).toBe(status === 'granted');
  // The status "denied" still leaves room to ask, so it counts as not determined;
  // "permanentlyDenied" gives false in both of these checks.
  expect(await pushNotificationService().isPermissionNotDetermined()).toBe(status === 'denied');
});

const { globalTimeline: timeline } = ItineraryOutput.read(longDistance).longDistance!.proposals!.proposals[0]!;
const { response } = TripList.read(trips);
const [journey] = response.trips;

test('a purchase is told by what was bought', async () => {
  const items = cart.items.map((item) => CartItem.read(item));
  const trip = items.find(({ type }) => type === 'TRIP')!;
  // The same cart item without its trip serves as a subscription, so the two purchases differ only
  // in type and trip.
  const subscription = trip.rebuild({ type: 'SUBSCRIPTION', trip: undefined });
  const outwardJourney = journey!.trip!.tripDetails.outwardJourney.rebuild({ timeline });
  const tripDetails = journey!.trip!.tripDetails.rebuild({ outwardJourney });
  const tripsToCache = [journey!.rebuild({ trip: journey!.trip!.rebuild({ tripDetails }) })];
  // The object gets the methods of an order from the prototype without a run of the constructor,
  // so it has only the two fields set here.
  const orderOf = (...bought: CartItem[]): FinalizedOrder =>
    Object.assign(Object.create(FinalizedOrder.prototype), { items: bought, tripsToCache });

  // No consent has been given yet, so this purchase must leave no event.
  await batchService().trackBoughtProduct(orderOf(trip));
  expect(push.events).toEqual([]);

  batchService().updateConsent([vendors.push]);
  await batchService().trackBoughtProduct(orderOf(trip));
  await batchService().trackBoughtProduct(orderOf(subscription));
  await batchService().trackBoughtProduct(orderOf(trip, subscription));
  // toMatchObject also compares the length of the list, so three purchases must give exactly three
  // events: the two items bought together count as one event, not two.
  expect(push.events).toMatchObject([
    {
      name: 'bought_single_trip',
      label: 'HST|N/A',
      data: { travel_class: 'N/A|N/A', departure: 'Paris Gare de Lyon|Dijon Ville' },
    },
    { name: 'bought_single_product', label: 'SUBSCRIPTION', data: { product_name: 'N/A' } },
    { name: 'bought_multiple_items', data: { product_count: 2 }, tags: [trip.trip!.title, 'N/A'] },
  ]);
});

test('another train is offered once, to a passenger whose train leaves in 10 to 45 minutes', async () => {
  featureToggleSdk().setFeatureToggleStatuses([
    new FeatureToggleStatus({ name: 'PROACTIVE_EXCHANGE_NOTIFICATION', status: 'ENABLED' }),
  ]);
  const { departureDate } = journey!.trip!.tripDetails.outwardJourney;
  // Only the date is faked; real timers keep running, so that the awaited requests can finish.
  vi.useFakeTimers({ toFake: ['Date'] });
  tripSdk().getAllStoredTrips = () => Object.assign(new Trips([]), { onGoingTrips: [journey] });
  const asked: number[] = [];
  // The clock moves towards departure. At 46 minutes (2760 s) it is too early. At 40 the backend
  // is asked but sends nothing, so at 30 it is asked again and sends. At 20 the noted trip id
  // holds the request back, and at 9 (540 s) it is too late.
  for (const minutes of [46, 40, 30, 20, 9]) {
    vi.setSystemTime(departureDate.epochMilliseconds - minutes * 60_000);
    backend.answer('/api/v1/notification/proactiveExchange', { isSent: minutes <= 30 });
    // Emptied in each round, so that the length below tells whether this round has asked.
    backend.requests.length = 0;
    await notificationService().handleProactiveExchangeNotification('phone', { latitude: 48, longitude: -1 });
    if (backend.requests.length) asked.push(minutes);
  }
  vi.useRealTimers();
  expect(asked).toEqual([40, 30]);
});

test('a message that asks for the position gets it with consent only, and only at the backend', async () => {
  backend.restartApp('https://bff.railvo.example');
  const position = { latitude: 48, longitude: -1, accuracy: 9, altitude: 0, heading: 0, speed: 0, speedAccuracy: 0 };
  geolocation.use({ read: async () => position, watch: () => () => {} });
  const fetch = vi.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
  const ask = (host: string) =>
    appNotifications().handle({
      messageType: 'Product_Exchange_Proactive',
      proactiveExchangeEndpointUrl: `https://${host}/exchange`,
      tripId: 'trip',
      'com.batch': JSON.stringify({ od: { di: 'message' } }),
    });
  // The address is already the right one here, so only the missing consent can hold the request
  // back.
  await ask('bff.railvo.example');
  expect(fetch).not.toHaveBeenCalled();

  await storageSdk().userGeolocConsent.set(true);
  await ask('elsewhere.example');
  await ask('bff.railvo.example');
  // With consent, the message that names another host must still cause no request; of the two
  // calls only the second shows up.
  expect(fetch.mock.calls.map(([address]) => address)).toEqual(['https://bff.railvo.example/exchange']);
  expect(JSON.parse(String(fetch.mock.calls[0]![1]!.body))).toMatchObject({ latitude: 48, tripId: 'trip' });
  fetch.mockRestore();
});
