import type { DateMode, TravelDates } from '#/design_system/widgets/forms/pickers/travel_hours';
import { sheet, step } from '#/platform/router/page';
import type { ItineraryRequestBranch } from '#/sdk_model/itinerary_request/itinerary_request';
import type { DateTime } from '#/sdk_model/model';
import type { AutocompletePlace } from '#/sdk_model/places/places';

export interface SearchTripOptions {
  readonly origin: AutocompletePlace;
  readonly destination: AutocompletePlace;
  readonly branch?: ItineraryRequestBranch | undefined;
  /** False for a search that was kept: it starts where the passenger was then. */
  readonly shouldRefreshGeolocation?: boolean;
  /** Of the favourite that is searched. */
  readonly favoriteType?: string | undefined;
}

export const SearchTripLoaderScreenRoute = step<SearchTripOptions>(
  'search_trip',
  () => import('./ui/search_trip_loader_screen'),
);

export interface DateSelectionOptions {
  readonly dates: TravelDates;
  /** The date that is chosen first. */
  readonly mode?: DateMode;
  /** A single leg can be chosen alone. */
  readonly legs?: 'both' | DateMode;
  readonly isInwardDismissible?: boolean;
  readonly firstDate?: DateTime | undefined;
  readonly lastDate?: DateTime | undefined;
}

export const DateSelectionRouter = sheet<void, TravelDates>('date-selection');
export const DateSelectionRoute = step<DateSelectionOptions>(
  'shop-travel-date-screen',
  () => import('./ui/travel_date_screen'),
);
