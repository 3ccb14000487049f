import {
  AutocompleteRequest,
  AutocompleteResult,
  AutocompleteStationsResult,
} from '#/sdk_model/places/autocomplete_request_and_results';
import { SearchSuggestionsResult } from '#/sdk_model/places/search_suggestions_and_universal_search';
import { get, post } from './endpoint';

export const autocompleteControllerApi = {
  findSearchSuggestionsForType: get(
    '/api/v1/search-suggestions-for-type?searchType&autocompleteVisitCount',
    SearchSuggestionsResult,
  ),
  findSearchPlaces: post('/api/v1/autocomplete', AutocompleteRequest, AutocompleteResult),
  findStations: post('/api/v1/stations/autocomplete', AutocompleteRequest, AutocompleteStationsResult),
};
