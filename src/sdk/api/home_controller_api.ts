import {
  HomeFavoritesItinerariesOutput,
  HomeFavoritesPreviewOutput,
  HomeFavoritesStationBoardsOutput,
} from '#/sdk_model/home/favourites_previews';
import { HomeOutput } from '#/sdk_model/home/home_output';
import { HomeImageSuccess } from '#/sdk_model/home/hot_news_and_home_image';
import { nothing } from '#/sdk_model/model';
import { TripRequest } from '#/sdk_model/trips/trip_requests';
import { get, post } from './endpoint';

export const homeControllerApi = {
  getHomeFavoritesPreview: get('/api/v1/home/favorites/preview', HomeFavoritesPreviewOutput),
  getHomeFavoritesStationBoards: get(
    '/api/v1/home/favorites/boards?withContextualNumber',
    HomeFavoritesStationBoardsOutput,
  ),
  getHomeFavoritesItineraries: get('/api/v1/home/favorites/itineraries', HomeFavoritesItinerariesOutput),
  hideComponent: post('/api/v1/home/component/{componentId}/hide', nothing, nothing),
  getHomeComponents: post('/api/v1/home', TripRequest, HomeOutput),
  getHomeImage: get('/api/v1/home/image', HomeImageSuccess),
};
