import { equal } from '#/platform/equality';
import type { SegmentSelectedAdditionalServices } from '#/sdk_model/cart_options/segment_selected_additional_services';
import type { MetadataY } from '#/sdk_model/common/metadata';
import type { ItineraryPassenger, ItineraryPet } from '#/sdk_model/itinerary_request/itinerary_passengers';
import type { ItineraryRequest, ItineraryRequestBranch } from '#/sdk_model/itinerary_request/itinerary_request';
import type { TravelerOptions } from '#/sdk_model/itinerary_request/traveler_options';
import { ShortItineraryFilters } from '#/sdk_model/itinerary_results/short_itineraries';
import type { DateTime } from '#/sdk_model/model';
import type { Offer } from '#/sdk_model/offers/offer';
import type { SegmentSelectedPlacement } from '#/sdk_model/offers/segment_selected_placements';
import type { AutocompletePlace } from '#/sdk_model/places/places';

/** The way there, once it is chosen and the way back is searched. */
export interface SelectedOutward {
  readonly offer: Offer;
  readonly proposalType: string;
  readonly placements: readonly SegmentSelectedPlacement[];
  readonly services: readonly SegmentSelectedAdditionalServices[];
}

const noFilters = new ShortItineraryFilters({
  excludableConnections: [],
  excludableLineCategories: [],
  includibleTransportTypes: [],
});

/** What a search starts with unless something else is given. */
class Defaults {
  readonly origin: AutocompletePlace | undefined;
  readonly destination: AutocompletePlace | undefined;
  readonly outwardDateTime: DateTime = Temporal.Now.zonedDateTimeISO();
  /** Whether to arrive by then, rather than to leave. */
  readonly isOutwardDateArrivalAt: boolean = false;
  /** Makes it a round trip. */
  readonly inwardDateTime: DateTime | undefined;
  readonly selectedOutward: SelectedOutward | undefined;

  readonly selectedTravelers: readonly ItineraryPassenger[] = [];
  readonly selectedPets: readonly ItineraryPet[] = [];
  /** Who may be selected, with which cards, as the last answer of the shop told. */
  readonly cachedTravelerOptions: TravelerOptions | undefined;
  readonly wishBike: boolean = false;
  readonly isBusiness: boolean | undefined;
  /** A company's code for its fares, as typed. */
  readonly fceCode: string | undefined;
  readonly accountFceCodeEnabled: boolean = true;

  readonly via: AutocompletePlace | undefined;
  readonly directJourneyOnly: boolean = false;
  /** By their labels; with none, all carriers will do. */
  readonly carriers: readonly string[] = [];
  /** Lines, connections and means of transport, for journeys from door to door. */
  readonly shortItineraryFilters: ShortItineraryFilters = noFilters;

  /** Trains, or else coaches and shared cars. */
  readonly trainExpected: boolean = true;
  /** Whether to sell or to plan the journey; the backend decides if nobody says. */
  readonly branch: ItineraryRequestBranch | undefined;
  /** Has the backend answer with journeys rather than with questions about the travellers. */
  readonly forceShopResult: boolean = false;
  /** The search and its follow-ups, as the backend knows them. */
  readonly itineraryId: string | undefined;
  /** Has a place that stands for the passenger's position follow them from search to search. */
  readonly shouldRefreshGeolocation: boolean = true;

  /** What the passenger has just changed. */
  readonly yMetadata: MetadataY | undefined;
  /** The step that leads to the next search alone. */
  readonly searchItineraryAction: string | undefined;
  /** Whether a discount card was offered with the way there. */
  readonly outwardHasPushCardCo: boolean = false;
}

/** Those that are given, or change. */
export type Criteria = Partial<Defaults>;

/**
 * Where from and where to, when, who travels and what they wish: `new SearchTripParams({ origin, destination })` leaves
 * now. It never changes; `params.with({ via: undefined })` is another.
 */
export class SearchTripParams extends Defaults {
  constructor(criteria: Criteria = {}) {
    super();
    Object.assign(this, criteria);
  }

  /** Takes up a search that the backend or the phone has kept. */
  static fromItineraryRequest(request: ItineraryRequest, travelerOptions?: TravelerOptions): SearchTripParams {
    const { mainJourney, schedule, userNavigationContext: context = [] } = request;
    return new SearchTripParams({
      origin: mainJourney.origin?.toAutocompletePlace(),
      destination: mainJourney.destination?.toAutocompletePlace(),
      via: mainJourney.via?.toAutocompletePlace(),
      outwardDateTime: schedule.outward.date,
      inwardDateTime: schedule.inward?.date,
      selectedTravelers: request.passengers,
      cachedTravelerOptions: travelerOptions,
      wishBike: request.wishBike,
      isBusiness: context.includes('IS_BUSINESS') || (context.includes('IS_NOT_BUSINESS') ? false : undefined),
      fceCode: request.fceCode,
      directJourneyOnly: request.directJourney ?? false,
      carriers: request.transporterLabels ?? [],
      shortItineraryFilters: request.shortItineraryFilters ?? noFilters,
      trainExpected: request.trainExpected,
      branch: request.branch,
      forceShopResult: true,
      itineraryId: request.itineraryId,
      yMetadata: request.metadataY,
      searchItineraryAction: 'NAVIGATION',
    });
  }

  with(changes: Criteria): SearchTripParams {
    return new SearchTripParams({ ...this, searchItineraryAction: undefined, ...changes });
  }

  invertOriginDestination(): SearchTripParams {
    return this.with({ origin: this.destination, destination: this.origin });
  }

  /** Whether choosing an offer leads on to the way back. */
  get isOutwardInRoundTrip(): boolean {
    return !!this.inwardDateTime && !this.selectedOutward;
  }

  /** The way back keeps the places of the way there. */
  get needRefreshGeolocation(): boolean {
    return this.shouldRefreshGeolocation && !this.selectedOutward;
  }

  get isInwardCardPushActivated(): boolean {
    return !!this.selectedOutward && this.outwardHasPushCardCo;
  }

  equals(other: unknown): boolean {
    return other instanceof SearchTripParams && equal({ ...this }, { ...other });
  }
}
