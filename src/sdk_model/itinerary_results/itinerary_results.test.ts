import { describe, expect, test } from 'vitest';
import { dateTime } from '#/sdk_model/model';
import { Place } from '#/sdk_model/places/places';
import doorToDoor from './door_to_door_search.body.json';
import { ItineraryOutput } from './itinerary_search_output';
import longDistance from './long_distance_search.body.json';
import { ShopSearchInfo } from './short_itinerary';

const { longDistance: results } = ItineraryOutput.read(longDistance);
const { shortDistance } = ItineraryOutput.read(doorToDoor);
const page = results!.proposals!;
const proposal = page.proposals[0]!;
const itinerary = shortDistance!.results.itineraries[0]!;

test.each([
  ['long distance', longDistance],
  ['door to door', doorToDoor],
])('an answer for %s is read whole and written as the backend writes it', (_, body) => {
  const output = ItineraryOutput.read(body);
  expect(JSON.stringify(output)).toBe(JSON.stringify(body));
  expect(ItineraryOutput.read(output.write()).equals(output)).toBe(true);
});

describe('long-distance results', () => {
  test('tell which filters were not applied', () => {
    const { hasNoExpectedCarrier, hasNoExpectedDirectJourney, hasNoExpectedViaFilteredJourney } = results!;
    expect([hasNoExpectedCarrier, hasNoExpectedDirectJourney, hasNoExpectedViaFilteredJourney]).toEqual([
      false,
      false,
      true,
    ]);
    const without = results!.rebuild({ proposals: undefined });
    expect([without.hasNoExpectedViaFilteredJourney, without.hasItineraryProposals]).toEqual([false, false]);
  });

  test.each([
    ['2026-06-01T12:00:00+02:00', 30],
    ['2026-06-01T10:31:00Z', -1],
  ])('at %s expire in %i minutes', (now, minutes) => {
    expect(page.getExpirationDurationFrom(dateTime.read(now))?.total('minutes')).toBe(minutes);
  });

  test('have the transporters and services of their trains', () => {
    expect(proposal.travelTransporters.map(({ number }) => number)).toEqual(['6701']);
    expect(proposal.travelServices.map(({ label }) => label)).toEqual(['Bar']);
  });
});

describe('a door-to-door itinerary', () => {
  test('is bought in the shop rather than at the counter', () => {
    const place = new Place({ codes: [], geolocation: false, id: 'DIJ', label: 'Dijon' });
    const shop = { buttonLabel: 'Réserver', buttonSemanticDescription: '', destination: place, origin: place };
    const bookable = itinerary.rebuild({ shopSearchInfo: new ShopSearchInfo(shop) });
    expect([itinerary, bookable].map(({ buyLabel }) => buyLabel)).toEqual(['Acheter un ticket', 'Réserver']);
    expect(itinerary.rebuild({ planInfo: undefined }).buyLabel).toBeUndefined();
  });

  test('has a pictogram for the way a connection is spent', () => {
    expect(itinerary.legs.map(({ connectionIcon }) => connectionIcon)).toEqual(['foot', 'waiting']);
  });
});
