import { SearchTripLoaderScreenRoute, SelectTravelersScreenRoute } from '#/ostrelo/pages';
import { sheet, step } from '#/platform/router/page';
import type { ItineraryRequestBranch } from '#/sdk_model/itinerary_request/itinerary_request';
import type { AutocompleteRequestUsage } from '#/sdk_model/places/autocomplete_request_and_results';
import type { AutocompletePlace } from '#/sdk_model/places/places';

export type AutocompleteType = 'origin' | 'destination' | 'via';

/** The places of a journey, as far as they are chosen. */
export type AutocompleteScreenResult = { readonly [T in AutocompleteType]?: AutocompletePlace | undefined };

/** What both screens take. */
interface Search extends AutocompleteScreenResult {
  readonly title?: string | undefined;
  /** Goes on to the journeys once both ends are chosen, in place of handing them back. */
  readonly leadsToSearch?: boolean;
  /** Of the search that follows. */
  readonly branch?: ItineraryRequestBranch | undefined;
  readonly favoriteType?: string | undefined;
}

export interface AutocompleteOptions extends Search {
  /** The place that is asked for: the one that is missing, unless it is named. */
  readonly type?: AutocompleteType;
  readonly placeholder?: string | undefined;
  readonly initialValue?: string | undefined;
  /** Also takes questions, typed or spoken, and shows examples of them. */
  readonly withBot?: boolean;
  readonly keepStationsOnly?: boolean;
  readonly isInFranceOnly?: boolean;
  /** What can be chosen without typing: favourites and the passenger's position where they make sense. */
  readonly shouldShowFavoritePlaces?: boolean;
  readonly shouldShowSuggestions?: boolean;
  readonly shouldShowGeolocation?: boolean;
}

export interface SearchOdOptions extends Search {
  /** The field to begin with: the first that is empty, unless it is named. */
  readonly focus?: 'origin' | 'destination' | undefined;
  readonly usage?: AutocompleteRequestUsage;
}

const screen = () => import('./ui/autocomplete_screen');

export const AutocompleteRouter = sheet<void, AutocompleteScreenResult>('autocomplete-router');
export const AutocompleteScreenRoute = step<AutocompleteOptions>('', screen);
export const SearchOdScreenRoute = step<SearchOdOptions>('search-od', () => import('./ui/search_od_screen'), {
  next: () => [SearchTripLoaderScreenRoute, SelectTravelersScreenRoute],
});
