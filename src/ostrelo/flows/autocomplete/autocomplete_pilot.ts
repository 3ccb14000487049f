import { searchTripPilot } from '#/ostrelo/flows/search_trip/search_trip_pilot';
import type { Router } from '#/platform/router/router';
import {
  type AutocompleteOptions,
  AutocompleteRouter,
  type AutocompleteScreenResult,
  AutocompleteScreenRoute,
  type SearchOdOptions,
  SearchOdScreenRoute,
} from './autocomplete_pages';

export type { AutocompleteScreenResult, AutocompleteType } from './autocomplete_pages';

type Chosen = Promise<AutocompleteScreenResult | undefined>;

/** Each gives nothing when the passenger turns back, or has gone on to the journeys. */
export const autocompletePilot = {
  /** Asks for one place of a journey. */
  showAutoComplete: (router: Router, options: AutocompleteOptions = {}): Chosen =>
    router.push(AutocompleteRouter(AutocompleteScreenRoute(options))),

  /** Asks for both ends of a journey. */
  showAutoODScreen: (router: Router, options: SearchOdOptions = {}): Chosen =>
    router.push(AutocompleteRouter(SearchOdScreenRoute(options))),
};

/** Where a choice leads from the screens of this feature. */
export function autocompletePlaceSelected(
  router: Router,
  places: AutocompleteScreenResult,
  { leadsToSearch, branch, favoriteType }: SearchOdOptions,
): void {
  const { origin, destination } = places;
  if (!leadsToSearch) router.pop(places);
  else if (!origin || !destination) {
    void router.push(SearchOdScreenRoute({ ...places, leadsToSearch, branch, favoriteType }));
  } else searchTripPilot.replaceBySearch(router.parent!, { origin, destination, branch, favoriteType });
}
