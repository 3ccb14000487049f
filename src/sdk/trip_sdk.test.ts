import { beforeEach, expect, test } from 'vitest';
import { preferences } from '#/platform/preferences';
import { TripItem, TripList, TripsConsultation } from '#/sdk_model/trips/trip_list';
import { connectBackend, type TestBackend } from '#test/backend';
import { storageSdk } from './storage_sdk';
import { tripSdk } from './trip_sdk';
import { userSdk } from './user_sdk';

let backend: TestBackend;
beforeEach(async () => {
  backend = connectBackend();
  await userSdk().init();
});

const now = Temporal.Now.zonedDateTimeISO();
const inHours = (hours: number) => now.add({ hours });
const trip = (id: string, { hours = 24, status = 'PAID', type = 'TRIP' } = {}) =>
  new TripItem({ id, passedDate: inHours(hours + 3), sortDate: inHours(hours), status, type });
const idsOf = (trips: readonly TripItem[]) => trips.map(({ id }) => id);
const stored = () => idsOf(tripSdk().getAllStoredTrips().all);

/** Has the backend know these trips of the passenger, too. */
function sell(...trips: TripItem[]) {
  const owner = backend.state.data.sessions[0]?.email ?? storageSdk().userDeviceId.get() ?? 'device';
  for (const each of trips) backend.state.data.trips[each.id] = { owner, trip: each.write() };
}
const keyOfAccount = () => `trips_${userSdk().state.account?.accountId}`;
const listIn = (key: string) => JSON.parse(String(preferences().get(key)))[''].map(({ id }: TripItem) => id);

test('trips are split by their dates, and those only held stand apart', async () => {
  await tripSdk().saveTripItemsInCache([
    trip('held', { hours: 30, status: 'OPTION' }),
    trip('held before', { hours: -99, status: 'OPTION' }),
    trip('long ago', { hours: -100 }),
    trip('yesterday', { hours: -24, status: 'CANCELLED' }),
    trip('next week', { hours: 168 }),
    trip('tomorrow'),
  ]);
  const { onGoingTrips, passedTrips, preReservedTrips } = tripSdk().getAllStoredTrips();
  expect([onGoingTrips, passedTrips, preReservedTrips].map(idsOf)).toEqual([
    ['tomorrow', 'next week'],
    ['yesterday', 'long ago'],
    ['held before', 'held'],
  ]);
});

test('a pull exchanges the trips within its filter, and leaves the others', async () => {
  const [gone, changed] = [trip('gone'), trip('changed')];
  const others = [trip('passed', { hours: -50, status: 'PASSED' }), trip('card', { type: 'DISCOUNT_CARD' })];
  await tripSdk().saveTripItemsInCache([gone, changed, ...others]);
  sell(trip('changed', { hours: 48 }), trip('elsewhere', { hours: 72 }));
  backend.state.data.trips['elsewhere']!.owner = 'device';

  let updates = 0;
  tripSdk().storageUpdates.listen(() => updates++);
  const { response } = await tripSdk().pullTrips('UPCOMING');
  expect(backend.requests[0]?.body).toMatchObject({ trips: [{ tripId: 'gone' }, { tripId: 'changed' }] });
  expect(idsOf(response!.all)).toEqual(['card', 'changed', 'passed']);
  expect(response!.all[1]!.sortDate.epochMilliseconds).toBe(inHours(48).epochMilliseconds);
  expect(updates).toBe(1);
});

test('without a network the stored trips are there, and a pull that fails deletes none', async () => {
  await tripSdk().saveTripItemsInCache([trip('a'), trip('b')]);
  backend.isReachable = false;
  backend.restartApp();
  expect(stored()).toEqual(['a', 'b']);
  expect((await tripSdk().pullTrips('ALL')).error?.type).toBe('connectivityError');
  expect(stored()).toEqual(['a', 'b']);
});

test('a trip bought without an account stays in that list, and a new one goes to the account', async () => {
  await tripSdk().saveTripItemsInCache([trip('a'), trip('b')]);
  await backend.signIn('jeanne.martin@example.fr');
  await tripSdk().saveTripItemsInCache([trip('a', { hours: 50 }), trip('c')]);
  expect([listIn('trips'), listIn(keyOfAccount())]).toEqual([['b', 'a'], ['c']]);

  await tripSdk().saveTripItemsInCache([trip('d')], ['b', 'c']);
  expect([listIn('trips'), listIn(keyOfAccount())]).toEqual([['a'], ['d']]);
  await userSdk().logout();
  expect(stored()).toEqual(['a']);
});

test('two writes at once both count', async () => {
  await Promise.all([tripSdk().saveTripItemsInCache([trip('a')]), tripSdk().saveTripItemsInCache([trip('b')])]);
  expect(stored().toSorted()).toEqual(['a', 'b']);
});

test('a trip that can no longer be read hides no other, and stays until the backend has answered for it', async () => {
  await tripSdk().saveTripItemsInCache([trip('a'), trip('old'), trip('sold back')]);
  const older = String(preferences().get('trips')).replaceAll(/("id":"(old|sold back)",)"passedDate"/g, '$1"date"');
  await preferences().set({ trips: older });
  backend.isReachable = false;
  expect(stored()).toEqual(['a']);
  await tripSdk().findTripInStorage('old');
  await tripSdk().saveTripItemsInCache([trip('b')]);
  expect(listIn('trips')).toEqual(['a', 'old', 'sold back', 'b']);

  backend.isReachable = true;
  sell(trip('old'));
  expect((await tripSdk().findTripInStorage('old'))?.id).toBe('old');
  expect(backend.requests.at(-1)?.body).toMatchObject({ trips: [{ tripId: 'old' }, { tripId: 'sold back' }] });
  expect(listIn('trips')).toEqual(['a', 'b', 'old']);
});

test('a list that is no list hides no other', async () => {
  await backend.signIn('jeanne.martin@example.fr');
  await tripSdk().saveTripItemsInCache([trip('a')]);
  await preferences().set({ trips: '{"$":"li' });
  expect(stored()).toEqual(['a']);
});

test('a trip is refreshed once at a time, and its screens hear how it goes', async () => {
  await tripSdk().saveTripItemsInCache([trip('a')]);
  sell(trip('a', { hours: 48 }));
  const notifier = tripSdk().refreshTrip(trip('a'));
  const heard: [string, number][] = [];
  const done = new Promise<void>((resolve) =>
    notifier.listen(({ kind, trip: { sortDate } }) => {
      heard.push([kind, sortDate.epochMilliseconds]);
      if (kind !== 'loading') resolve();
    }),
  );
  expect(tripSdk().refreshTrip(trip('a'))).toBe(notifier);
  expect(notifier.state.kind).toBe('loading');
  await done;
  expect(heard).toEqual([['success', inHours(48).epochMilliseconds]]);
  expect(backend.requests).toHaveLength(1);
});

test.each([
  ['a trip that the backend refreshes no more', 'a', 'TRIP', '/trip/get-trip-with-refresh-disabled', undefined],
  ['the same, but not stored', 'b', 'TRIP', '/trip/get-trip-with-refresh-disabled', 'functionalError'],
  ['a trip that fails otherwise', 'a', 'TRIP', '/trip/unavailable', 'functionalError'],
  ['a pass without a reference', 'pass', 'TRIP_PASS', '', 'technicalError'],
])('%s ends with what is known of it', async (_, id, type, reason, error) => {
  await tripSdk().saveTripItemsInCache([trip('a')]);
  const description = { title: 'Oups' };
  const refusal = { behaviour: 'RECOVERABLE', description, simpleRedirectionType: 'NONE', title: 'Oups', type: reason };
  backend.answer(`/api/v2/trip/${id}`, refusal, 400);
  const answer = await tripSdk().pullTrip(trip(id, { type }));
  expect([answer.response?.id, answer.error?.type]).toEqual([error ? undefined : id, error]);
});

test('after a cancellation the first cancelled trip goes, and the others are brought up to date', async () => {
  await tripSdk().saveTripItemsInCache([trip('a'), trip('b'), trip('c')]);
  const cancelled = Object.assign(trip('a'), { trip: {} });
  const response = { cancelledTrips: [cancelled], passedTrips: [], preReservedTrips: [], trips: [trip('b')] };
  await tripSdk().updateTripsAftersale(new TripList({ response: new TripsConsultation(response) }));
  expect(listIn('trips')).toEqual(['c', 'b']);
});
