import { expect, test } from 'vitest';
import { Place } from '#/sdk_model/places/places';
import { connectBackend } from '#test/backend';
import { autocompleteSdk } from './autocomplete_sdk';
import { favoritePlacesSdk } from './favorite_places_sdk';
import { itinerarySdk } from './itinerary_sdk';

const place = (id: string) => new Place({ codes: [], geolocation: false, id, label: id });
const outwardDate = Temporal.ZonedDateTime.from('2031-01-15T08:00[Europe/Paris]');

test('a search takes over who travels where and when, but no other wish', async () => {
  const backend = connectBackend();
  backend.answer('/api/v1/itineraries', {});
  const search = itinerarySdk();
  expect((await search.search('SHOP')).error?.type).toBe('technicalError');
  search.fill({ origin: place('PAR'), destination: place('MAR'), via: place('LYS'), outwardDate, isBusiness: true });
  search.fill({ wishBike: true, trainExpected: false, inwardDate: outwardDate.add({ days: 1 }) });
  await search.search('SHOP');
  search.setExistingItineraryId(undefined);
  await search.fill({}).search('PLAN', { selectedOutwardId: 'offer' });
  search.setExistingItineraryId('earlier');
  await search.more({ next: false, outward: true, trainExpected: true });

  const [first, second, more] = backend.requests.map(({ body }) => body as Record<string, unknown>);
  expect(first).toMatchObject({
    mainJourney: { origin: { id: 'PAR' }, destination: { id: 'MAR' } },
    schedule: { outward: { date: '2031-01-15T07:00:00.000Z' }, inward: { date: '2031-01-16T07:00:00.000Z' } },
    userNavigationContext: [],
    wishBike: true,
  });
  expect(first).not.toHaveProperty('mainJourney.via');
  expect(second).toEqual({
    ...first,
    branch: 'PLAN',
    schedule: { outward: { arrivalAt: false, date: '2031-01-15T07:00:00.000Z' } },
    selectedOutwardId: 'offer',
    trainExpected: true,
    wishBike: false,
  });
  expect(more).toMatchObject({ itineraryId: 'earlier', metadataY: { decisionAction: 'PREVIOUS' } });
});

test('suggestions are asked for once, and anew after a search or another favourite place', async () => {
  const backend = connectBackend();
  const countSuggestions = async () => {
    await autocompleteSdk().suggestions('ORIGIN');
    return backend.requests.filter(({ path }) => path.includes('suggestions-for-type')).length;
  };
  expect([await countSuggestions(), await countSuggestions()]).toEqual([1, 1]);
  await itinerarySdk().fill({ outwardDate }).search('SHOP');
  expect(await countSuggestions()).toBe(2);
  await favoritePlacesSdk().deleteFavoritePlace({ label: 'Maison' });
  expect(await countSuggestions()).toBe(3);
});
