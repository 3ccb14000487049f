import { expect, test } from 'vitest';
import { Place } from '#/sdk_model/places/places';
import { TripItem } from '#/sdk_model/trips/trip_list';
import trips from '#/sdk_model/trips/trip_list.body.json';
import { Trips } from '#/sdk_model/trips/trips';
import { connectBackend } from '#test/backend';
import { botSdk } from './bot_sdk';
import { homeSdk } from './home_sdk';
import { trackingSdk } from './tracking_sdk';
import { tripSdk } from './trip_sdk';
import { userSdk } from './user_sdk';

const [paid] = trips.response.trips;
const tripOf = (id: string, changes: object = {}) =>
  TripItem.read({ ...paid, id, passedDate: '2099-01-01T00:00:00Z', trip: { ...paid!.trip, id }, ...changes });
const geolocation = new Place({ codes: [], geolocation: true, id: '48.8;2.3', label: 'Ici' });

test('the home screen is asked for with the trips to come, and brings the next one', async () => {
  const backend = connectBackend();
  await userSdk().init();
  await homeSdk().getHomeComponents(new Trips([]));
  expect(backend.requests.at(-1)?.body).toEqual({ $: 'TripRequest', preReservedTrips: [], trips: [] });
  expect(backend.requests.at(-1)?.headers).not.toHaveProperty('x-geolocation');

  backend.state.data.trips['next'] = { owner: 'device', trip: tripOf('next').write() };
  const known = [tripOf('next'), tripOf('card', { trip: null }), tripOf('held', { status: 'OPTION', trip: null })];
  const { response } = await homeSdk().getHomeComponents(new Trips(known), { geolocation, installationId: 'phone' });
  const sent = backend.requests.at(-1);
  expect(sent?.body).toMatchObject({ preReservedTrips: [{ tripId: 'held' }], trips: [{ tripId: 'next' }] });
  expect(sent?.headers).toMatchObject({ 'x-geolocation': '48.8;2.3', 'x-batch-installation-id': 'phone' });
  expect(response?.nextTrip?.id).toBe('next');
  expect(tripSdk().getAllStoredTrips().all).toEqual([response?.nextTrip]);
});

test('the assistant hears where it was called, and once what has happened before', async () => {
  const backend = connectBackend();
  trackingSdk().deferPushEvents('PushBot');
  for (const text of ['Bonjour', 'Allô ?']) await botSdk().talk(text, 'HOME', geolocation);
  const [first, second] = backend.requests.map(({ headers }) => headers);
  expect(first).toMatchObject({ 'x-page-id': 'HOME', 'x-geolocation': '48.8;2.3', 'x-events-push': 'PushBot' });
  expect(second).not.toHaveProperty('x-events-push');
});
