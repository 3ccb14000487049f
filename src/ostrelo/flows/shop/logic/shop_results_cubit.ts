import type { JourneyWish } from '#/ostrelo/shared/journey_wish';
import { Cubit } from '#/platform/state';
import { itinerarySdk } from '#/sdk/itinerary_sdk';
import type { SdkError } from '#/sdk/sdk_error';
import { ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import type { ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import type { ItineraryLongDistance } from '#/sdk_model/itinerary_results/itinerary_search_output';
import type { PaginationInformation } from '#/sdk_model/itinerary_results/long_itinerary_proposals';
import { type HighlightedPlace, Place } from '#/sdk_model/places/places';

export type ShopResultsState =
  | { kind: 'loading' }
  | { kind: 'results'; proposals: readonly ItineraryProposal[]; pagination: PaginationInformation | undefined }
  | { kind: 'failure'; error: SdkError };

const placeOf = ({ codes, id, label }: HighlightedPlace) => new Place({ codes, geolocation: false, id, label });

/** The trains that fit a wish, and the earlier and later ones that are asked for. */
export class ShopResultsCubit extends Cubit<ShopResultsState> {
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
    const { response, error } = await this.itineraries
      .fill({
        destination: placeOf(destination),
        origin: placeOf(origin),
        outwardDate: outward,
        passengers: [new ItineraryPassenger({ discountCards: [], id: '0', typology: 'ADULT' })],
      })
      .search('SHOP');
    if (error) return this.emit({ kind: 'failure', error });
    this.#show(response.longDistance, (proposals) => proposals);
  };

  more = async (next: boolean): Promise<void> => {
    const { state } = this;
    if (state.kind !== 'results') return;
    const { response, error } = await this.itineraries.more({ next, outward: true, trainExpected: true });
    if (error) return this.emit({ kind: 'failure', error });
    this.#show(response, (proposals) =>
      next ? [...state.proposals, ...proposals] : [...proposals, ...state.proposals],
    );
  };

  #show(
    found: ItineraryLongDistance | undefined,
    join: (proposals: readonly ItineraryProposal[]) => readonly ItineraryProposal[],
  ): void {
    const { proposals, pagination } = found?.proposals ?? {};
    this.emit({ kind: 'results', proposals: join(proposals ?? []), pagination });
  }
}
