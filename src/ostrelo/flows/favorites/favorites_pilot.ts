import type { Router } from '#/platform/router/router';
import type { FavoritePlace } from '#/sdk_model/places/favourite_places';
import { FavoritePlaceEditPlaceRoute, type FavoriteType } from './favorites_pages';

export type { FavoriteType } from './favorites_pages';

export const favoritesPilot = {
  /** Saves another place. Gives nothing when the passenger turns back. */
  showFavoritePlaceEditPlace: (router: Router, type: FavoriteType): Promise<FavoritePlace | undefined> =>
    router.push(FavoritePlaceEditPlaceRoute({ type })),
};
