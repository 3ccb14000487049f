import type { SdkError } from '#/sdk/sdk_error';
import type { ItineraryLongDistance, ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import type { ShortItineraryFilters } from '#/sdk_model/itinerary_results/short_itineraries';
import type { SearchTripParams } from './search_trip_params';

export type SearchTripStatus =
  | 'loading'
  /** The backend has to know who travels. */
  | 'shopAskInfoSuccess'
  | 'shopShowResultsSuccess'
  | 'doorToDoorDisplaySuccess'
  | 'failure'
  /** The passenger can mend it, as the state's `problem` says. */
  | 'functionalFailure';

/** What was asked for, and what was found. */
export interface SearchTripState {
  readonly status: SearchTripStatus;
  readonly searchParams: SearchTripParams;
  /** Also the journeys from door to door. */
  readonly trainResults?: ItineraryOutput | undefined;
  /** Coaches and shared cars. */
  readonly busResults?: ItineraryOutput | undefined;
  readonly error?: SdkError | undefined;
  readonly problem?: string | undefined;
  /** The filter set last has switched off another that doesn't go with it. */
  readonly isShowFilterWarning?: boolean;
  readonly isComingFromTravelersSelection?: boolean;
}

/** The results of the kind that the criteria ask for. */
export const expectedResults = ({ searchParams, trainResults, busResults }: SearchTripState) =>
  searchParams.trainExpected ? trainResults : busResults;

export const expectedProposals = (state: SearchTripState): ItineraryLongDistance['proposals'] =>
  expectedResults(state)?.longDistance?.proposals;

/** The carriers between which to choose; none when there is no choice. */
export function carriersToFilter(state: SearchTripState): readonly string[] {
  const { filters, proposals = [] } = expectedProposals(state) ?? {};
  const labels = filters?.transporterLabels ?? [];
  return labels.length > 1 && proposals.length ? labels : [];
}

type DoorToDoorFilter = 'excludableConnections' | 'excludableLineCategories' | 'includibleTransportTypes';

/** What a filter from door to door offers, or nothing when there is nothing to filter. */
export function choicesOf<F extends DoorToDoorFilter>(
  filter: F,
  { status, searchParams, trainResults }: SearchTripState,
): ShortItineraryFilters[F] | undefined {
  const wished = searchParams.shortItineraryFilters[filter];
  const offered = trainResults?.shortDistance?.results.filters?.[filter];
  if (status === 'loading') return wished.length || offered ? wished : undefined;
  return offered?.length ? offered : undefined;
}
