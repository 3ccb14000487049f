/*
 * Defines the step that shows door-to-door results, and its arguments: the search's parameters are
 * required, while the results may be undefined and the favourite type left out.
 */
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { step } from '#/platform/router/page';
import type { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';

export interface DoorToDoorResults {
  readonly searchTripParams: SearchTripParams;
  readonly results: ItineraryOutput | undefined;
  readonly favoriteType?: string | undefined;
}

export const DoorToDoorResultScreenRoute = step<DoorToDoorResults>(
  'door_to_door_result',
  () => import('#/ostrelo/soon_screen'),
);
