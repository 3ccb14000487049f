import { service } from '#/platform/service';
import type { ItineraryRequest, MoreItinerariesRequest } from '#/sdk_model/itinerary_request/itinerary_request';
import { itineraryControllerApi as api } from './api/itinerary_controller_api';

/** Journeys between two places. */
export class ItinerarySdk {
  itineraries = (request: ItineraryRequest) => api.itineraries(request);
  moreItineraries = (request: MoreItinerariesRequest) => api.moreItineraries(request);
}

export const itinerarySdk = service(() => new ItinerarySdk());
