/*
 * Holds the state of a search for a trip and turns the passenger's actions into new criteria, with
 * or without a new search. Methods that search end in `#search`, which merges the criteria, emits
 * 'loading' and later what `findItineraries` returns; the others go straight to `#change`, through
 * which all emissions pass. `#latest` marks the search whose answer still counts, so one overtaken
 * by another search or by `stop` is dropped. Creating a cubit starts no search, even though its
 * status is 'loading' by default.
 */
import { i18n } from '#/i18n';
import { equal } from '#/platform/equality';
import { Cubit } from '#/platform/state';
import { MetadataY } from '#/sdk_model/common/metadata';
import type {
  ExcludableConnection,
  ExcludableLineCategory,
  IncludibleTransportType,
} from '#/sdk_model/itinerary_request/line_and_connection_filters';
import type { LongItineraryProposals } from '#/sdk_model/itinerary_results/long_itinerary_proposals';
import type { ShortItineraryFilters } from '#/sdk_model/itinerary_results/short_itineraries';
import type { AutocompletePlace } from '#/sdk_model/places/places';
import { correctionsBy, findItineraries, fromNowOn } from './find_itineraries';
import type { Criteria, SearchTripParams } from './search_trip_params';
import type { SearchTripState } from './search_trip_state';

/** A search, and all that a passenger changes about it until a journey fits. */
export class SearchTripCubit extends Cubit<SearchTripState> {
  /** The search under way. What an earlier one finds comes too late. */
  #latest: object | undefined;

  constructor(searchParams: SearchTripParams, known: Omit<Partial<SearchTripState>, 'searchParams'> = {}) {
    super({ status: 'loading', ...known, searchParams });
  }

  /** Searches with the criteria as they are. */
  initOD = (): Promise<void> => this.#search({});
  /**
   * Without earlier metadata the result is undefined, and the search goes out with no action to
   * report.
   */
  onRefresh = (): Promise<void> =>
    this.#search({ yMetadata: this.state.searchParams.yMetadata?.rebuild({ decisionAction: 'REFRESH' }) });
  /** Searches with what another screen has made of the criteria. */
  updateSearchParams = (params: SearchTripParams): Promise<void> => this.#search(params);
  /** Asks for journeys from door to door where the shop has asked who travels. */
  searchForPlan = (params: SearchTripParams): Promise<void> =>
    this.#search({ ...params, branch: 'PLAN' }, { isComingFromTravelersSelection: true });

  /** Nothing more is heard of a search under way. */
  stop = (): void => {
    // The marker held by a running search no longer matches, so its answer is thrown away. The
    // request itself isn't cancelled and the status stays what it was. A search started afterwards
    // doesn't wait.
    this.#latest = undefined;
  };

  /** Changes who travels and how; the search waits for the passenger. */
  change = (criteria: Criteria): void => this.#change({ searchParams: this.state.searchParams.with(criteria) });

  updateOD = (origin: AutocompletePlace | undefined, destination: AutocompletePlace | undefined): Promise<void> => {
    const { via, ...before } = this.state.searchParams;
    // Only the destination is compared, so changing both ends counts as 'DESTINATION' and changing
    // neither as 'ORIGIN'.
    return this.#changePlaces(equal(destination, before.destination) ? 'ORIGIN' : 'DESTINATION', {
      origin,
      destination,
      via: equal(via, origin) || equal(via, destination) ? undefined : via,
    });
  };
  swapOD = (): Promise<void> => {
    const { origin, destination } = this.state.searchParams;
    return this.#changePlaces('SWAP', { origin: destination, destination: origin });
  };
  /** The lines and connections to avoid belong to the places. */
  #changePlaces(decisionAction: string, places: Criteria): Promise<void> {
    // The branch told which kind of journeys the old places had; for new ones it is open until an
    // answer sets it. `#forceShopResult` depends on the status and so must be read here, before
    // `#search` turns that into 'loading'.
    return this.#search({
      ...places,
      branch: undefined,
      forceShopResult: this.#forceShopResult,
      shortItineraryFilters: this.state.searchParams.shortItineraryFilters.rebuild({
        excludableConnections: [],
        excludableLineCategories: [],
      }),
      yMetadata: new MetadataY({ decisionAction }),
    });
  }

  /** Those who are still to say who travels search when they have. */
  updateDates = async (
    dates: Pick<Criteria, 'inwardDateTime' | 'isOutwardDateArrivalAt'> & Pick<SearchTripParams, 'outwardDateTime'>,
    { isComingFromTravelersSelection = false } = {},
  ): Promise<void> => {
    const { outwardDateTime, yMetadata } = this.state.searchParams;
    // If both dates change, the outward one is reported. An unchanged outward date gives 'INWARD
    // DATE' whether or not the return differs.
    const decisionAction = outwardDateTime.equals(dates.outwardDateTime) ? 'INWARD DATE' : 'OUTWARD DATE';
    const criteria: Criteria = {
      ...dates,
      forceShopResult: this.#forceShopResult,
      yMetadata: new MetadataY({ ...yMetadata, decisionAction }),
    };
    if (isComingFromTravelersSelection) this.change(criteria);
    else await this.#search(criteria);
  };

  /** Whoever has seen journeys wants to see journeys again. */
  get #forceShopResult(): boolean {
    const { status, searchParams } = this.state;
    if (status === 'shopShowResultsSuccess') return true;
    // While the shop asks for information nothing is forced, even with travelers selected. In the
    // remaining statuses, such as 'loading' or 'failure', one selected traveler is enough.
    return status !== 'shopAskInfoSuccess' && searchParams.selectedTravelers.length > 0;
  }

  /**
   * Sets the via, or removes it when given undefined. Direct journeys are switched off either way,
   * but the warning is raised only if a new via really displaced them.
   */
  filterVia = async (via: AutocompletePlace | undefined, { reloadSearch }: { reloadSearch: boolean }) => {
    const { origin, destination, directJourneyOnly } = this.state.searchParams;
    if (via && (equal(via, origin) || equal(via, destination))) {
      const isOrigin = equal(via, origin);
      const problem = isOrigin
        ? i18n('searchFilters_identicalViaAndOrigin')
        : i18n('searchFilters_identicalViaAndDestination');
      // Two emissions in a row: listeners hear of the failure and its text, then the status
      // settles on one from which the passenger can go on. The criteria stay as they were.
      this.#change({ status: 'functionalFailure', problem });
      return this.#change({ status: 'shopAskInfoSuccess' });
    }
    await this.#filter({ via, directJourneyOnly: false }, reloadSearch, !!via && directJourneyOnly);
  };
  /**
   * The counterpart of `filterVia`: the via goes whether direct journeys are switched on or off,
   * with a warning only if switching them on removed one.
   */
  filterDirectJourney = (directJourneyOnly: boolean, { reloadSearch }: { reloadSearch: boolean }): Promise<void> =>
    this.#filter(
      { via: undefined, directJourneyOnly },
      reloadSearch,
      directJourneyOnly && !!this.state.searchParams.via,
    );
  filterCarriers = (carriers: readonly string[], { reloadSearch }: { reloadSearch: boolean }): Promise<void> =>
    this.#filter({ carriers }, reloadSearch);

  async #filter(criteria: Criteria, reloadSearch: boolean, isShowFilterWarning = false): Promise<void> {
    // A reload forces results, so that a passenger who filters isn't sent back to the questions.
    // Without it the criteria wait in the state for a later search.
    if (reloadSearch) return this.#search({ ...criteria, forceShopResult: true }, { isShowFilterWarning });
    this.#change({ searchParams: this.state.searchParams.with(criteria), isShowFilterWarning });
  }

  /**
   * Stored whole, so unchecked modes stay in the list; the exclusions below are treated
   * differently.
   */
  filterTransportModes = (includibleTransportTypes: readonly IncludibleTransportType[]): Promise<void> =>
    this.#filterDoorToDoor({ includibleTransportTypes });
  /**
   * One checked connection keeps the entire list, unchecked ones included. With none checked the
   * list becomes empty, as if the filter had been cleared.
   */
  filterExcludedConnections = (connections: readonly ExcludableConnection[]): Promise<void> =>
    this.#filterDoorToDoor({ excludableConnections: connections.some(isChecked) ? connections : [] });
  /**
   * Prunes at two levels: unchecked lines leave their category, and a category left without lines
   * goes too. The second step relies on the first, as it counts only the lines that remain.
   */
  filterExcludedLines = (categories: readonly ExcludableLineCategory[]): Promise<void> =>
    this.#filterDoorToDoor({
      excludableLineCategories: categories
        .map((category) => category.rebuild({ excludableLines: category.excludableLines.filter(isChecked) }))
        .filter(({ excludableLines }) => excludableLines.length),
    });
  clearAllDoorToDoorFilters = (): Promise<void> =>
    this.#filterDoorToDoor({ excludableConnections: [], excludableLineCategories: [], includibleTransportTypes: [] });

  #filterDoorToDoor(filters: Parameters<ShortItineraryFilters['rebuild']>[0]): Promise<void> {
    return this.#search({ shortItineraryFilters: this.state.searchParams.shortItineraryFilters.rebuild(filters) });
  }

  /** Takes over what the screen of results has loaded by itself. */
  update = ({
    trainExpected = true,
    status = this.state.status,
    error,
    trainResults,
    busResults,
    ...dates
  }: Omit<Partial<SearchTripState>, 'searchParams'> &
    Partial<Pick<SearchTripParams, 'outwardDateTime' | 'inwardDateTime' | 'trainExpected'>>): void => {
    const found = (trainExpected ? trainResults : busResults)?.longDistance;
    // `correctionsBy` follows the dates so that a day fixed by the backend wins over the one
    // passed in.
    const searchParams = this.state.searchParams.with({
      ...dates,
      ...correctionsBy(found),
      trainExpected,
    });
    // Apart from the status, which falls back to the present one, whatever the caller left out is
    // written as undefined. An old error or old results are thereby cleared.
    this.#change({ status, error, searchParams, trainResults, busResults });
  };
  updateShopProposals = (proposals: LongItineraryProposals | undefined, isTrainExpected: boolean): void => {
    const slot = isTrainExpected ? 'trainResults' : 'busResults';
    const results = this.state[slot];
    // Copies the results down to the proposals instead of changing them in place. If there are
    // none for this kind, the place simply stays undefined.
    this.#change({ [slot]: results?.rebuild({ longDistance: results.longDistance?.rebuild({ proposals }) }) });
  };
  onPaginationFiltersChanged = (filters: ShortItineraryFilters | undefined): void => {
    const { trainResults } = this.state;
    const { shortDistance } = trainResults ?? {};
    // With no door-to-door results for trains there is nothing to filter, and nothing is emitted.
    if (!trainResults || !shortDistance) return;
    const results = shortDistance.results.rebuild({ filters });
    this.#change({ trainResults: trainResults.rebuild({ shortDistance: shortDistance.rebuild({ results }) }) });
  };

  #change(changes: Partial<SearchTripState>): void {
    // The warning is lowered by each change that doesn't raise it. A search that warns together
    // with 'loading' therefore no longer does so once its answer is merged.
    this.emit({ ...this.state, isShowFilterWarning: false, ...changes });
  }

  /** One search at a time: one that replaces another waits whether the passenger goes on changing things. */
  async #search(criteria: Criteria, flags: Partial<SearchTripState> = {}): Promise<void> {
    const searchParams = fromNowOn(this.state.searchParams.with(criteria));
    // Happens before the first wait, so a call made right after this one already builds on the new
    // criteria. `flags` comes last and can raise again what is reset here.
    this.#change({
      status: 'loading',
      searchParams,
      error: undefined,
      isComingFromTravelersSelection: false,
      ...flags,
    });

    // Has to be read before the next line puts a new marker in place.
    const isAnotherRunning = this.#latest !== undefined;
    // An empty object equals nothing but itself, so its identity is enough to tell one search from
    // another.
    const search = (this.#latest = {});
    // The first search goes out at once, and only a replacing one waits. With A, B and C in quick
    // succession, A is sent, B finds itself replaced after 500 ms and ends, and C is sent.
    if (isAnotherRunning) await new Promise((resolve) => setTimeout(resolve, 500));
    if (this.#latest !== search) return;
    const found = await findItineraries(searchParams);
    // Checked a second time, because another search or `stop` may have come while the request was
    // running.
    if (this.#latest !== search) return;
    // Released before the answer is emitted. A listener may start a new search from within
    // `#change`, and clearing the marker afterwards would wipe out that search's own.
    this.#latest = undefined;
    this.#change(found);
  }
}

const isChecked = ({ isChecked }: { readonly isChecked: boolean }) => isChecked;
