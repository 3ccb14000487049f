import { service } from '#/platform/service';
import { SuggestionLocation } from '#/sdk_model/places/autocomplete_request_and_results';
import type { FavoritePlace } from '#/sdk_model/places/favourite_places';
import type { Location } from '#/sdk_model/tracking/location_tracking';
import { favoritePlaceControllerApi as api } from './api/favorite_place_controller_api';
import { autocompleteSdk } from './autocomplete_sdk';
import { andThen } from './sdk_response';

/** They stand among the suggestions for a search. */
const renewSuggestions = () => autocompleteSdk().clearSuggestionsHttpCache();

/** The passenger's home, work, and other places they often go to. */
export class FavoritePlacesSdk {
  /** With proposals for new ones when the backend hears where the passenger is. */
  getFavoritePlaces = (location?: Location) =>
    location
      ? api.findFavoritePlacesWithSuggestions({ location: new SuggestionLocation(location) })
      : api.findFavoritePlaces1();
  addFavoritePlaces = andThen(api.findFavoritePlaces, renewSuggestions);
  editFavoritePlace = andThen(api.updateFavoritePlaces, renewSuggestions);
  deleteFavoritePlace = andThen(api.deleteFavoritePlaces, renewSuggestions);
  validateFavoritePlace = andThen(
    (place: FavoritePlace, location?: Location) =>
      api.validateSuggestionsFavoritePlaces({
        location: location && new SuggestionLocation(location),
        places: [place],
      }),
    renewSuggestions,
  );
}

export const favoritePlacesSdk = service(() => new FavoritePlacesSdk());
