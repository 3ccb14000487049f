import { service } from '#/platform/service';
import { MetadataY } from '#/sdk_model/common/metadata';
import { FavoriteItineraryAlertPlanning } from '#/sdk_model/itinerary_request/favourite_itinerary_alert_planning';
import type { ItineraryRequest, ItineraryRequestBranch } from '#/sdk_model/itinerary_request/itinerary_request';
import { ItinerarySchedule, ItineraryScheduleOneWay } from '#/sdk_model/itinerary_request/itinerary_schedule';
import {
  ItineraryJourney,
  type ItineraryLongDistance,
  type ItineraryOutput,
} from '#/sdk_model/itinerary_results/itinerary_search_output';
import type { DateTime } from '#/sdk_model/model';
import type { Place } from '#/sdk_model/places/places';
import { itineraryControllerApi as api } from './api/itinerary_controller_api';
import { autocompleteSdk } from './autocomplete_sdk';
import { SdkError } from './sdk_error';
import { notAsked, type SdkResponse } from './sdk_response';

type SentAsGiven =
  | 'directJourney'
  | 'fceCode'
  | 'metadataY'
  | 'passengers'
  | 'pets'
  | 'searchItineraryAction'
  | 'shortItineraryFilters'
  | 'strictMode'
  | 'trainExpected'
  | 'transporterLabels'
  | 'wishBike';

type Criteria = { readonly [K in SentAsGiven]?: ItineraryRequest[K] | undefined } & {
  readonly origin?: Place | undefined;
  readonly destination?: Place | undefined;
  readonly via?: Place | undefined;
  readonly outwardDate?: DateTime | undefined;
  readonly isOutwardDateArrivalAt?: boolean | undefined;
  readonly inwardDate?: DateTime | undefined;
  readonly isBusiness?: boolean | undefined;
};

/** Finds journeys. A search uses the criteria filled in last, and bookings refer to it by its id. */
export class ItinerarySdk {
  #criteria: Criteria = { searchItineraryAction: 'WEEKLY' };
  #itineraryId: string = crypto.randomUUID();

  get itineraryId(): string {
    return this.#itineraryId;
  }
  /** For screens that show an earlier search. */
  setExistingItineraryId(id: string | undefined): void {
    this.#itineraryId = id ?? this.#itineraryId;
  }

  /** Who travels where and when stays as it was where nothing else is given. */
  fill(given: Criteria): this {
    const known = this.#criteria;
    this.#criteria = {
      ...given,
      origin: given.origin ?? known.origin,
      destination: given.destination ?? known.destination,
      outwardDate: given.outwardDate ?? known.outwardDate,
      isOutwardDateArrivalAt: given.isOutwardDateArrivalAt ?? known.isOutwardDateArrivalAt,
      passengers: given.passengers ?? known.passengers,
      pets: given.pets ?? known.pets,
      directJourney: given.directJourney ?? known.directJourney,
      transporterLabels: given.transporterLabels ?? known.transporterLabels,
      searchItineraryAction: given.searchItineraryAction ?? 'NAVIGATION',
    };
    return this;
  }

  async search(
    branch: ItineraryRequestBranch | undefined,
    wish: Partial<Pick<ItineraryRequest, 'forceDisplayResults' | 'selectedOutwardId'>> = {},
  ): Promise<SdkResponse<ItineraryOutput>> {
    const { origin, destination, via, outwardDate, isOutwardDateArrivalAt, inwardDate, isBusiness, ...criteria } =
      this.#criteria;
    if (!outwardDate) return notAsked('no criteria');
    const answer = await api.itineraries({
      ...criteria,
      branch,
      directJourney: criteria.directJourney ?? false,
      forceDisplayResults: false,
      itineraryId: this.#itineraryId,
      mainJourney: new ItineraryJourney({ destination, origin, via }),
      passengers: criteria.passengers ?? [],
      pets: criteria.pets ?? [],
      schedule: new ItinerarySchedule({
        inward: inwardDate && new ItineraryScheduleOneWay({ date: inwardDate }),
        outward: new ItineraryScheduleOneWay({ arrivalAt: isOutwardDateArrivalAt ?? false, date: outwardDate }),
      }),
      strictMode: criteria.strictMode ?? false,
      trainExpected: criteria.trainExpected ?? true,
      userNavigationContext: isBusiness === undefined ? [] : [isBusiness ? 'IS_BUSINESS' : 'IS_NOT_BUSINESS'],
      wishBike: criteria.wishBike ?? false,
      ...wish,
    });
    autocompleteSdk().clearSuggestionsHttpCache(); // they hold the places searched last
    return answer;
  }

  /** Later journeys than those found, or earlier ones. */
  async more(wish: {
    next: boolean;
    outward: boolean;
    trainExpected: boolean;
  }): Promise<SdkResponse<ItineraryLongDistance>> {
    const metadataY = new MetadataY({ decisionAction: wish.next ? 'NEXT' : 'PREVIOUS' });
    const { response, error } = await api.moreItineraries({ ...wish, itineraryId: this.#itineraryId, metadataY });
    if (error) return { error };
    return response.longDistance ? { response: response.longDistance } : { error: new SdkError('technicalError') };
  }

  getSeatMap = (offerId: string, segmentId: string) =>
    api.getSeatMap({ itineraryId: this.#itineraryId, offerId, segmentId });

  getFavoriteItineraries = api.favoriteItineraries;
  addFavoriteItinerary = api.addFavoriteItinerary;
  deleteFavoriteItinerary = api.deleteFavoriteItinerary;
  disableFavoriteItineraryAlert = api.disableFavoriteItineraryAlert;
  /** On given days or at a given time only, or always. */
  enableFavoriteItineraryAlert(
    itineraryId: string,
    type: string,
    planning: Partial<Pick<FavoriteItineraryAlertPlanning, 'days' | 'start' | 'end'>> = {},
  ) {
    const isPlanned = Object.values(planning).some(Boolean);
    return api.enableFavoriteItineraryAlert(
      { itineraryId },
      { planning: isPlanned ? new FavoriteItineraryAlertPlanning({ days: [], ...planning }) : undefined, type },
    );
  }
}

export const itinerarySdk = service(() => new ItinerarySdk());
