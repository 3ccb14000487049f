/*
 * Checks `HomeCubit` against a test backend: the next trip with and without a network, and the
 * cart that its constructor asks for. Each test starts with a new backend, opened preferences, an
 * initialised user and denied permissions.
 */
import { beforeEach, expect, test } from 'vitest';
import { permissions } from '#/platform/permissions';
import { preferences } from '#/platform/preferences';
import { cartSdk } from '#/sdk/cart_sdk';
import { tripSdk } from '#/sdk/trip_sdk';
import { userSdk } from '#/sdk/user_sdk';
import { TripItem } from '#/sdk_model/trips/trip_list';
import trips from '#/sdk_model/trips/trip_list.body.json';
import { connectBackend, type TestBackend } from '#test/backend';
import { fillCart } from '#test/customer';
import { HomeCubit } from './home_cubit';

const [paid] = trips.response.trips;
/**
 * Both the item and the trip inside it get the id, so they stay in step. The passed date lies
 * after either sort date.
 */
const tripOf = (id: string, sortDate: string) =>
  TripItem.read({ ...paid, id, passedDate: '2099-01-01T00:00:00Z', sortDate, trip: { ...paid!.trip, id } });
const [later, sooner] = [tripOf('later', '2098-02-01T00:00:00Z'), tripOf('sooner', '2098-01-01T00:00:00Z')];

let backend: TestBackend;
beforeEach(async () => {
  backend = connectBackend();
  await preferences().opened;
  await userSdk().init();
  let status: 'granted' | 'denied' = 'denied';
  permissions.use({ ...permissions(), status: async () => status });
});

test('the home screen shows the next trip, from the phone when there is no network', async () => {
  await tripSdk().saveTripItemsInCache([later!]);
  backend.state.data.trips['later'] = { owner: 'device', trip: later!.write() };
  const home = new HomeCubit();
  await home.init();
  expect(home.state).toMatchObject({
    nextTrip: { id: 'later' },
    output: { legalBlock: { title: expect.any(String) } },
  });

  // From here `init` gets no response and falls back on the stored trips, while the legal block is
  // kept from the first load.
  backend.isReachable = false;
  await tripSdk().saveTripItemsInCache([sooner!]);
  await home.init();
  expect(home.state).toMatchObject({ nextTrip: { id: 'sooner' }, output: { legalBlock: {} } });
});

test('a cart that was left is found again', async () => {
  await fillCart();
  cartSdk().clearCart();
  // Nothing has called `init`, so the list is still empty; creating the cubit is what fetches the
  // cart.
  expect(new HomeCubit().state.preReservedTrips).toEqual([]);
  // The constructor doesn't wait for the cart, hence the polling.
  await expect.poll(() => cartSdk().state?.items).toHaveLength(1);
});
