/*
 * Declares the step that takes a type of favorite and can answer with a place.
 */
import { step } from '#/platform/router/page';
import type { FavoritePlace } from '#/sdk_model/places/favourite_places';

export type FavoriteType = 'HOME' | 'WORK' | 'OTHER';

export const FavoritePlaceEditPlaceRoute = step<{ type: FavoriteType }, FavoritePlace>(
  'favorites/place/edit/place',
  () => import('#/ostrelo/soon_screen'),
);
