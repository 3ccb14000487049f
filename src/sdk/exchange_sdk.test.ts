import { beforeEach, expect, test } from 'vitest';
import cart from '#/sdk_model/cart/cart.body.json';
import { TripItem } from '#/sdk_model/trips/trip_list';
import trips from '#/sdk_model/trips/trip_list.body.json';
import { connectBackend, type TestBackend } from '#test/backend';
import { cancellationSdk } from './cancellation_sdk';
import { exchangeSdk } from './exchange_sdk';
import { tripSdk } from './trip_sdk';
import { userSdk } from './user_sdk';

const [trip] = trips.response.trips;
const reassurance = { icon: { iconGroup: 'status', iconName: 'check' }, title: 'C’est fait' };
const storedIds = () =>
  tripSdk()
    .getAllStoredTrips()
    .all.map(({ id }) => id);

let backend: TestBackend;
beforeEach(async () => {
  backend = connectBackend();
  await userSdk().init();
  await tripSdk().saveTripItemsInCache(['old', 'other'].map((id) => TripItem.read({ ...trip, id })));
});

test('each step belongs to the exchange that was started last, and the new trip takes the place of the old one', async () => {
  const start = () => exchangeSdk().firstClassUpsellExchange({ tripId: 'old' });
  const path = '/api/v1/exchanges/firstClassUpsell';
  backend.answer(path, { bookExchangeRequest: { selectedProposalId: 'p' }, exchangeId: 'e', priceLabel: '5 €' });
  const finalizeExchange = {
    item: cart.items[0],
    reassurance,
    tripsToCache: [{ ...trip, id: 'new' }],
    tripsToDeleteFromCache: ['old'],
  };
  backend.answer('/api/v1/exchanges/e/finalization', { finalizeExchange });
  await start();
  expect((await exchangeSdk().finalize({ email: 'jeanne@example.fr' })).error).toBeUndefined();
  expect(storedIds().toSorted()).toEqual(['new', 'other']);

  backend.answer(path, {}, 500);
  await start();
  const { length } = backend.requests;
  expect((await exchangeSdk().cancelBooking()).error?.type).toBe('technicalError');
  expect(backend.requests).toHaveLength(length);
});

test('a cancelled trip leaves the phone', async () => {
  const tripsToCache = { response: { cancelledTrips: [{ ...trip, id: 'old' }] } };
  const finalizeCancellation = { confirmationMessage: '', email: '', id: 'c', items: [], reassurance, tripsToCache };
  backend.answer('/api/v1/cancellations/finalize', { finalizeCancellation });
  const { error } = await cancellationSdk().finalizeCancellation({ cancellationId: 'c', email: 'jeanne@example.fr' });
  expect(error).toBeUndefined();
  expect(storedIds()).toEqual(['other']);
});
