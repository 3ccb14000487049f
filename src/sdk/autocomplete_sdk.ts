import { service } from '#/platform/service';
import { AutocompleteRequest } from '#/sdk_model/places/autocomplete_request_and_results';
import { autocompleteControllerApi as api } from './api/autocomplete_controller_api';

/** Places found by what a passenger types. */
export class AutocompleteSdk {
  findPlaces = (searchTerm: string) => api.findSearchPlaces(new AutocompleteRequest({ searchTerm }));
}

export const autocompleteSdk = service(() => new AutocompleteSdk());
