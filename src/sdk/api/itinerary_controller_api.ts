import {
  AddFavoriteItineraryRequest,
  AddFavoriteItinerarySuccess,
  FavoriteItinerariesSuccess,
} from '#/sdk_model/itinerary_request/favourite_itineraries';
import {
  DisableFavoriteItineraryAlertSuccess,
  EnableFavoriteItineraryAlertRequest,
  EnableFavoriteItineraryAlertSuccess,
} from '#/sdk_model/itinerary_request/favourite_itinerary_alert_planning';
import { ItineraryRequest, MoreItinerariesRequest } from '#/sdk_model/itinerary_request/itinerary_request';
import { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import { json } from '#/sdk_model/model';
import { SeatMap } from '#/sdk_model/offers/seat_map';
import { get, post, remove } from './endpoint';

export const itineraryControllerApi = {
  itineraries: post('/api/v1/itineraries', ItineraryRequest, ItineraryOutput),
  favoriteItineraries: get('/api/v1/itineraries/favorite', FavoriteItinerariesSuccess),
  addFavoriteItinerary: post('/api/v1/itineraries/favorite', AddFavoriteItineraryRequest, AddFavoriteItinerarySuccess),
  deleteFavoriteItinerary: remove('/api/v1/itineraries/favorite/{itineraryId}', json),
  enableFavoriteItineraryAlert: post(
    '/api/v1/itineraries/favorite/alert/{itineraryId}',
    EnableFavoriteItineraryAlertRequest,
    EnableFavoriteItineraryAlertSuccess,
  ),
  disableFavoriteItineraryAlert: remove(
    '/api/v1/itineraries/favorite/alert/{itineraryId}',
    DisableFavoriteItineraryAlertSuccess,
  ),
  moreItineraries: post('/api/v1/itineraries/more', MoreItinerariesRequest, ItineraryOutput),
  getSeatMap: get('/api/v1/itineraries/{itineraryId}/offers/{offerId}/segments/{segmentId}/seatmap', SeatMap),
};
