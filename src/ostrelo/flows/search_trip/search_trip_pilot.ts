import type { TravelDates } from '#/design_system/widgets/forms/pickers/travel_hours';
import type { Router } from '#/platform/router/router';
import {
  type DateSelectionOptions,
  DateSelectionRoute,
  DateSelectionRouter,
  SearchTripLoaderScreenRoute,
  type SearchTripOptions,
} from './search_trip_pages';

export const searchTripPilot = {
  /** Searches journeys, and shows them or asks what is still to be known. */
  showSearchTripLoaderScreen: (router: Router, search: SearchTripOptions): void =>
    void router.push(SearchTripLoaderScreenRoute(search)),
  /** The same in place of the page in view. */
  replaceBySearch: (router: Router, search: SearchTripOptions): void =>
    void router.replace(SearchTripLoaderScreenRoute(search)),

  /** Asks when to travel. Gives nothing when the passenger turns back. */
  showShopTravelDateScreen: (router: Router, options: DateSelectionOptions): Promise<TravelDates | undefined> =>
    router.push(DateSelectionRouter(DateSelectionRoute(options))),
};
