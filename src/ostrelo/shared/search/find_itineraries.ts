/*
 * Runs one search and translates its outcome into a partial state for the caller to merge.
 * `findItineraries` first brings the passenger's position up to date where one is used, then asks
 * through `searchItineraries` and picks a status by the kind of journeys in the answer.
 * `fromNowOn` adjusts criteria before a search, `correctionsBy` after one. Criteria that were
 * changed on the way come back as `searchParams`.
 */
import { i18n } from '#/i18n';
import { getGeolocationPlace } from '#/ostrelo/shared/places/geolocation_place';
import { itinerarySdk } from '#/sdk/itinerary_sdk';
import { log } from '#/sdk/log';
import { SdkError } from '#/sdk/sdk_error';
import type { SdkResponse } from '#/sdk/sdk_response';
import type { ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import type { ItineraryLongDistance, ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import type { AutocompletePlace } from '#/sdk_model/places/places';
import type { Criteria, SearchTripParams } from './search_trip_params';
import type { SearchTripState } from './search_trip_state';

/** Searches, and tells what the state of the search has become. */
export async function findItineraries(asked: SearchTripParams): Promise<Partial<SearchTripState>> {
  const params = await followPassenger(asked);
  if (!params) return { status: 'functionalFailure', problem: i18n('geolocationUnavailable') };
  // Without both ends no request goes out. This is no failure, and no `searchParams` are returned,
  // so merging leaves the caller's criteria as they were.
  if (!params.origin || !params.destination) return { status: 'shopAskInfoSuccess' };

  const { response, error } = await searchItineraries(params);
  // Train and bus results have a place each in the state. `trainExpected` decides which one this
  // answer fills or, on failure, empties.
  const slot = params.trainExpected ? 'trainResults' : 'busResults';
  if (error) {
    log('error', error);
    return { status: 'failure', error, searchParams: params, [slot]: undefined };
  }
  const { longDistance, shortDistance } = response;
  // Read only once the answer is in, then stored with the criteria so that later steps have it.
  const { itineraryId } = itinerarySdk();
  // The computed `[slot]` must stay last: both places are emptied first, and it then puts the
  // response into one of them. Further up it would be overwritten with undefined. An answer
  // without results leads back to asking for information.
  if (longDistance && !shortDistance) {
    return {
      status: longDistance.hasResults ? 'shopShowResultsSuccess' : 'shopAskInfoSuccess',
      searchParams: params.with({
        ...correctionsBy(longDistance),
        branch: 'SHOP',
        cachedTravelerOptions: longDistance.travelerOptions,
        itineraryId,
      }),
      trainResults: undefined,
      busResults: undefined,
      [slot]: response,
    };
  }
  // Here only the place asked for is written; the other keeps what it held when the caller merges
  // this.
  if (shortDistance && !longDistance) {
    const searchParams = params.with({ branch: 'PLAN', itineraryId });
    return { status: 'doorToDoorDisplaySuccess', searchParams, [slot]: response };
  }
  // Reached with neither kind of journey, and also with both at once. The branch is cleared, so
  // the criteria no longer claim to belong to one kind.
  return {
    status: 'failure',
    error: SdkError.technical('/generic/technicalError/0001', 'Undefined itinerary'),
    searchParams: params.with({ branch: undefined }),
    [slot]: undefined,
  };
}

/** For the way back, the backend wants to hear where the way there has led. */
export function searchItineraries(params: SearchTripParams): Promise<SdkResponse<ItineraryOutput>> {
  const { selectedOutward, trainExpected } = params;
  // Only the two ends come from the inverted copy: with an outward chosen from Paris to Marseille,
  // the request says Marseille to Paris. The rest is read from `params`, since inverting also
  // forgets `searchItineraryAction`.
  const { origin, destination } = selectedOutward ? params.invertOriginDestination() : params;
  return itinerarySdk()
    .fill({
      origin: origin?.place,
      destination: destination?.place,
      via: trainExpected ? params.via?.place : undefined,
      outwardDate: params.outwardDateTime,
      isOutwardDateArrivalAt: params.isOutwardDateArrivalAt,
      inwardDate: params.inwardDateTime,
      passengers: params.selectedTravelers.map(withoutCardsForStaff),
      pets: params.selectedPets,
      wishBike: params.wishBike,
      isBusiness: params.isBusiness,
      fceCode: params.fceCode,
      directJourney: params.directJourneyOnly,
      transporterLabels: params.carriers,
      shortItineraryFilters: params.shortItineraryFilters,
      trainExpected,
      metadataY: params.yMetadata,
      searchItineraryAction: params.searchItineraryAction,
    })
    .search(params.branch, {
      forceDisplayResults: params.forceShopResult,
      selectedOutwardId: selectedOutward?.offer.id,
    });
}

/** The fares of railway staff know no discount cards. */
const withoutCardsForStaff = (traveler: ItineraryPassenger) =>
  traveler.pomviOptions ? traveler.rebuild({ discountCards: [] }) : traveler;

/** The criteria with the passenger's position as it is now. Nothing when it is needed and the phone doesn't tell. */
async function followPassenger(params: SearchTripParams): Promise<SearchTripParams | undefined> {
  const { origin, destination, via } = params;
  const isMoving = [origin, destination, via].some((chosen) => chosen?.place.geolocation);
  // The position is read only if an end or the via is the passenger's own and a refresh is wanted.
  // Otherwise the same criteria go back untouched.
  if (!isMoving || !params.needRefreshGeolocation) return params;
  const here = await getGeolocationPlace();
  if (!here) return undefined;
  // Swaps in the new position but keeps the old label, so the passenger goes on reading the same
  // words. Places that are no position pass through, undefined ones included.
  const follow = (chosen: AutocompletePlace | undefined) =>
    chosen?.place.geolocation ? chosen.rebuild({ place: here.rebuild({ label: chosen.place.label }) }) : chosen;
  return params.with({ origin: follow(origin), destination: follow(destination), via: follow(via) });
}

/** Nobody plans a journey into the past. */
export function fromNowOn(params: SearchTripParams): SearchTripParams {
  const now = Temporal.Now.zonedDateTimeISO();
  const isPast = Temporal.ZonedDateTime.compare(params.outwardDateTime, now) < 0;
  // Only door-to-door searches are moved; with 'SHOP' or no branch a past date stays. Rounding
  // goes down, so at 10:15:42 a past departure becomes 10:15:00.
  return params.branch === 'PLAN' && isPast
    ? params.with({ outwardDateTime: now.round({ smallestUnit: 'minute', roundingMode: 'floor' }) })
    : params;
}

/** What the backend has changed of the criteria: filters that no journey passes, and a day on which none leaves any more. */
export function correctionsBy(found: ItineraryLongDistance | undefined): Criteria {
  // Spreading false or undefined adds no key, so only real corrections appear, and nothing found
  // gives `{}`. A key holding undefined is something else: `{ via: undefined }` clears the via
  // when passed to `with`.
  return {
    ...(found?.hasNoExpectedViaFilteredJourney && { via: undefined }),
    ...(found?.hasNoExpectedDirectJourney && { directJourneyOnly: false }),
    ...(found?.hasNoExpectedCarrier && { carriers: [] }),
    ...(found?.fixedRequestDate && { outwardDateTime: found.fixedRequestDate.outwardDate }),
  };
}
