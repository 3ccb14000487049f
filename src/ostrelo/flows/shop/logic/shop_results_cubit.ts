import type { JourneyWish } from '#/ostrelo/shared/journey_wish';
import { Cubit } from '#/platform/state';
import { itinerarySdk } from '#/sdk/itinerary_sdk';
import type { SdkError } from '#/sdk/sdk_error';
import type { SdkResponse } from '#/sdk/sdk_response';
import { ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { ItineraryRequest, MoreItinerariesRequest } from '#/sdk_model/itinerary_request/itinerary_request';
import { ItinerarySchedule, ItineraryScheduleOneWay } from '#/sdk_model/itinerary_request/itinerary_schedule';
import type { ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import { ItineraryJourney, type ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import type { PaginationInformation } from '#/sdk_model/itinerary_results/long_itinerary_proposals';
import { type HighlightedPlace, Place } from '#/sdk_model/places/places';

export type ShopResultsState =
  | { kind: 'loading' }
  | { kind: 'results'; proposals: readonly ItineraryProposal[]; pagination: PaginationInformation | undefined }
  | { kind: 'failure'; error: SdkError };

const placeOf = ({ codes, id, label }: HighlightedPlace) => new Place({ codes, geolocation: false, id, label });

/** The trains that fit a wish, and the earlier and later ones that are asked for. */
export class ShopResultsCubit extends Cubit<ShopResultsState> {
  readonly #itineraryId = crypto.randomUUID();

  constructor(
    private readonly wish: JourneyWish,
    private readonly itineraries = itinerarySdk(),
  ) {
    super({ kind: 'loading' });
    void this.search();
  }

  search = async (): Promise<void> => {
    this.emit({ kind: 'loading' });
    const { origin, destination, outward } = this.wish;
    const request = new ItineraryRequest({
      branch: 'SHOP',
      forceDisplayResults: false,
      itineraryId: this.#itineraryId,
      mainJourney: new ItineraryJourney({ destination: placeOf(destination), origin: placeOf(origin) }),
      passengers: [new ItineraryPassenger({ discountCards: [], id: '0', typology: 'ADULT' })],
      pets: [],
      schedule: new ItinerarySchedule({ outward: new ItineraryScheduleOneWay({ date: outward }) }),
      strictMode: false,
      trainExpected: true,
      wishBike: false,
    });
    this.#show(await this.itineraries.itineraries(request), (proposals) => proposals);
  };

  more = async (next: boolean): Promise<void> => {
    const { state } = this;
    if (state.kind !== 'results') return;
    const request = new MoreItinerariesRequest({
      itineraryId: this.#itineraryId,
      next,
      outward: true,
      trainExpected: true,
    });
    this.#show(await this.itineraries.moreItineraries(request), (proposals) =>
      next ? [...state.proposals, ...proposals] : [...proposals, ...state.proposals],
    );
  };

  #show(
    { response, error }: SdkResponse<ItineraryOutput>,
    join: (proposals: readonly ItineraryProposal[]) => readonly ItineraryProposal[],
  ): void {
    if (error) return this.emit({ kind: 'failure', error });
    const { proposals, pagination } = response.longDistance?.proposals ?? {};
    this.emit({ kind: 'results', proposals: join(proposals ?? []), pagination });
  }
}
