/*
 * Checks the criteria of a search as plain values, with no backend: what a change keeps and what
 * it forgets, which flags follow from the dates and a chosen outward, and what is taken over from
 * a stored request. The criteria shared by the first tests are never altered, since `with` returns
 * a copy.
 */
import { describe, expect, it, test } from 'vitest';
import { ItineraryRequest } from '#/sdk_model/itinerary_request/itinerary_request';
import { Place } from '#/sdk_model/places/places';
import { SearchTripParams, type SelectedOutward } from './search_trip_params';

const placeOf = (id: string) => new Place({ codes: [], geolocation: false, id, label: id }).toAutocompletePlace();
const [rennes, lyon, paris] = ['REN', 'LYO', 'PAR'].map(placeOf);
const outwardDateTime = Temporal.ZonedDateTime.from('2027-03-12T08:00[Europe/Paris]');
/**
 * The flags tested below depend on whether an outward is chosen, not on what it holds, so an empty
 * object will do.
 */
const there = {} as SelectedOutward;

describe('a change', () => {
  const params = new SearchTripParams({ origin: rennes, destination: lyon, via: paris, outwardDateTime });

  it('leaves the rest as it was, and the first criteria too', () => {
    const direct = params.with({ via: undefined, directJourneyOnly: true });
    expect(direct).toEqual(
      new SearchTripParams({ origin: rennes, destination: lyon, directJourneyOnly: true, outwardDateTime }),
    );
    // `toBe` asks for the very same object: had `with` worked in place, the via would be gone here
    // too.
    expect(params.via).toBe(paris);
    expect(params.with({})).toSatisfy((same) => params.equals(same));
    expect(direct).not.toSatisfy((other) => params.equals(other));
  });

  it('forgets which step led to the search before', () => {
    const weekly = params.with({ searchItineraryAction: 'WEEKLY' });
    expect(weekly.searchItineraryAction).toBe('WEEKLY');
    // Inverting counts as a change as well, so 'WEEKLY' is dropped although nobody asked for that.
    expect(weekly.invertOriginDestination()).toMatchObject({
      origin: lyon,
      destination: rennes,
      searchItineraryAction: undefined,
    });
  });
});

// The rows build on each other. A return date alone makes this the outward half of a round trip.
// Once an outward is chosen the search is for the way back, so that flag falls again and the
// position needs no refresh.
test.each([
  [{}, { isOutwardInRoundTrip: false, needRefreshGeolocation: true, isInwardCardPushActivated: false }],
  [{ inwardDateTime: outwardDateTime }, { isOutwardInRoundTrip: true }],
  [
    { inwardDateTime: outwardDateTime, selectedOutward: there, outwardHasPushCardCo: true },
    { isOutwardInRoundTrip: false, needRefreshGeolocation: false, isInwardCardPushActivated: true },
  ],
])('criteria with %o are %o', (criteria, expected) => {
  expect(new SearchTripParams({ outwardDateTime, ...criteria })).toMatchObject(expected);
});

describe('a request that was kept', () => {
  // Some values are here to be dropped or overruled: `arrivalAt` is true, there is a pet, and
  // results aren't forced. The expectations below want the opposite of all three.
  const request = {
    forceDisplayResults: false,
    itineraryId: 'a',
    mainJourney: { origin: { codes: [], geolocation: true, id: '48.1;-1.6', label: 'Votre position' } },
    passengers: [{ discountCards: [], id: '0', typology: 'ADULT' }],
    pets: [{ id: '1', type: { code: 'CAT', label: 'Chat' } }],
    schedule: { outward: { arrivalAt: true, date: '2027-03-12T07:00:00Z' } },
    strictMode: false,
    trainExpected: false,
    wishBike: true,
  };

  // 'IS_BUSINESS' counts wherever it stands in the list. A list without it means false, while null
  // gives undefined, so "not known" stays distinct from "no".
  it.each([
    [['IS_NOT_BUSINESS', 'IS_BUSINESS'], true],
    [['IS_NOT_BUSINESS'], false],
    [null, undefined],
  ])('with %o is on business: %s', (userNavigationContext, isBusiness) => {
    const params = SearchTripParams.fromItineraryRequest(ItineraryRequest.read({ ...request, userNavigationContext }));
    expect(params).toMatchObject({
      origin: { place: { geolocation: true } },
      destination: undefined,
      forceShopResult: true,
      isOutwardDateArrivalAt: false,
      itineraryId: 'a',
      selectedPets: [],
      selectedTravelers: [{ typology: 'ADULT' }],
      trainExpected: false,
      wishBike: true,
    });
    expect(params.isBusiness).toBe(isBusiness);
  });
});
