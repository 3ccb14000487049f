import {
  FavoritePlaceRequest,
  FavoritePlaceResult,
  FavoritePlaceUpdateRequest,
  FavoriteSuggestionsPlaceRequest,
  ValidateFavoritePlaceRequest,
} from '#/sdk_model/places/favourite_places';
import { get, post, put, remove } from './endpoint';

export const favoritePlaceControllerApi = {
  findFavoritePlaces1: get('/api/v1/favorite-places', FavoritePlaceResult),
  findFavoritePlaces: post('/api/v1/favorite-places', FavoritePlaceRequest, FavoritePlaceResult),
  updateFavoritePlaces: put('/api/v1/favorite-places', FavoritePlaceUpdateRequest, FavoritePlaceResult),
  deleteFavoritePlaces: remove('/api/v1/favorite-places?label', FavoritePlaceResult),
  findFavoritePlacesWithSuggestions: post(
    '/api/v1/favorite-places/suggestions',
    FavoriteSuggestionsPlaceRequest,
    FavoritePlaceResult,
  ),
  validateSuggestionsFavoritePlaces: put(
    '/api/v1/favorite-places/validate',
    ValidateFavoritePlaceRequest,
    FavoritePlaceResult,
  ),
};
