import type { Router } from '#/platform/router/router';
import { SearchTripLoaderScreenRoute, type SearchTripOptions } from './search_trip_pages';

export const searchTripPilot = {
  /** Searches journeys, and shows them or asks what is still to be known. */
  showSearchTripLoaderScreen: (router: Router, search: SearchTripOptions): void =>
    void router.push(SearchTripLoaderScreenRoute(search)),
  /** The same in place of the page in view. */
  replaceBySearch: (router: Router, search: SearchTripOptions): void =>
    void router.replace(SearchTripLoaderScreenRoute(search)),
};
