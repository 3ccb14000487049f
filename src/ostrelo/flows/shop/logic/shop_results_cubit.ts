import { adsSdk } from '#/ostrelo/shared/ads/ads_sdk';
import { getODTargeting } from '#/ostrelo/shared/ads/targeting_ads';
import { SearchTripCubit } from '#/ostrelo/shared/search/search_trip_cubit';
import type { Criteria, SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { itinerarySdk } from '#/sdk/itinerary_sdk';
import { MetadataY } from '#/sdk_model/common/metadata';
import type { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import type { DateTime } from '#/sdk_model/model';

export const slotOf = (trainExpected: boolean) => (trainExpected ? 'trainResults' : 'busResults');

/** The search behind a page of results, which also goes from day to day, and from trains to coaches. */
export class ShopResultsCubit extends SearchTripCubit {
  constructor(params: SearchTripParams, results?: ItineraryOutput) {
    const isFound = results?.longDistance?.hasResults;
    super(params.with({ branch: 'SHOP' }), {
      status: isFound ? 'shopShowResultsSuccess' : 'loading',
      [slotOf(params.trainExpected)]: results,
    });
    itinerarySdk().setExistingItineraryId(params.itineraryId);
    if (isFound) return;
    if (!this.isInward) {
      adsSdk().loadInterstitial('/ATTENTE/INTERSTITIEL', { pageName: 'Devis', metadata: getODTargeting(params) });
    }
    void this.initOD();
  }

  /** Whether these are the journeys back. */
  get isInward(): boolean {
    return !!this.state.searchParams.selectedOutward;
  }

  /** Whether the trains in view come with an alert for low prices. */
  get hasLowPriceAlert(): boolean {
    const { searchParams, trainResults } = this.state;
    const { isEligibleToLowPriceAlertSuggestion = false } = trainResults?.longDistance?.proposals ?? {};
    return searchParams.trainExpected && isEligibleToLowPriceAlertSuggestion;
  }

  /** The day after, or the one before. */
  changeDay = async (isNext: boolean): Promise<void> => {
    this.stop();
    const { trainExpected, outwardDateTime, inwardDateTime } = this.state.searchParams;
    const slot = slotOf(trainExpected);
    const shown = withoutFixedDate(this.state[slot]);
    const date = this.isInward ? (inwardDateTime ?? outwardDateTime) : outwardDateTime;
    const other = isNext ? date.add({ days: 1 }).startOfDay().with({ hour: 5 }) : date.subtract({ days: 1 });
    this.update({ status: 'loading', trainExpected, ...this.#datesAt(other, other), [slot]: shown });

    const asked = this.state;
    const { response, error } = await itinerarySdk().more({ next: isNext, outward: !this.isInward, trainExpected });
    if (this.state !== asked) return; // the passenger has gone on
    if (error) return this.update({ status: 'failure', error, trainExpected });
    const { proposals, salesOpeningAlertSuggestion, vondoAlertSuggestion } = response;
    const longDistance = (shown?.longDistance ?? response).rebuild({
      proposals,
      salesOpeningAlertSuggestion,
      vondoAlertSuggestion,
    });
    this.update({
      status: 'shopShowResultsSuccess',
      trainExpected,
      [slot]: shown?.rebuild({ longDistance }),
    });
  };

  /** Searches another day. `isWeekly` asks for the lowest price of that day. */
  jumpDay = (date: DateTime, isWeekly: boolean): Promise<void> => {
    const { searchParams } = this.state;
    return this.updateSearchParams(
      searchParams.with({
        ...this.#datesAt(date, date.add({ days: 1 })),
        forceShopResult: true,
        yMetadata: new MetadataY({ ...searchParams.yMetadata, decisionAction: 'WEEKLY' }),
        searchItineraryAction: isWeekly ? 'WEEKLY' : undefined,
      }),
    );
  };

  /** Trains, or else coaches and shared cars. What was found before is shown again. */
  showMode = async (trainExpected: boolean): Promise<void> => {
    const { searchParams, trainResults, busResults } = this.state;
    if (trainExpected === searchParams.trainExpected) return;
    // A choice of carriers makes sense for one kind only, and what it left out has to be found again.
    const kept = searchParams.carriers.length ? {} : { trainResults, busResults };
    this.stop();
    this.change({ carriers: [] });
    if (kept[slotOf(trainExpected)]) return this.update({ ...kept, trainExpected, status: 'shopShowResultsSuccess' });

    await this.updateSearchParams(
      this.state.searchParams.with({
        trainExpected,
        yMetadata: new MetadataY({
          ...searchParams.yMetadata,
          decisionAction: trainExpected ? 'TRAIN' : 'BUS CARPOOLING',
        }),
      }),
    );
    const { status, searchParams: found, ...results } = this.state;
    if (status === 'shopShowResultsSuccess' && found.trainExpected === trainExpected) {
      const other = slotOf(!trainExpected);
      this.update({ ...results, trainExpected, [other]: kept[other] });
    }
  };

  /** Moves the leg that is searched. A way back that would come first gets a later date. */
  #datesAt(date: DateTime, later: DateTime): Criteria {
    const { inwardDateTime } = this.state.searchParams;
    if (this.isInward) return { inwardDateTime: date };
    const isTooEarly = inwardDateTime && Temporal.ZonedDateTime.compare(inwardDateTime, date) < 0;
    return { outwardDateTime: date, inwardDateTime: isTooEarly ? later : inwardDateTime };
  }
}

/** The day that the backend has put in the place of the one asked for counts only once. */
const withoutFixedDate = (results: ItineraryOutput | undefined) =>
  results?.rebuild({ longDistance: results.longDistance?.rebuild({ fixedRequestDate: undefined }) });
