import { MemoryStore } from '#/platform/cache';
import { service } from '#/platform/service';
import { autocompleteControllerApi as api } from './api/autocomplete_controller_api';

/** Places found by what a passenger types, and those suggested before. */
export class AutocompleteSdk {
  readonly #suggestions = new MemoryStore();

  autocomplete = api.findSearchPlaces;
  findStations = api.findStations;
  suggestions = (searchType: string, autocompleteVisitCount?: number) =>
    api.findSearchSuggestionsForType({ searchType, autocompleteVisitCount }, { cache: { store: this.#suggestions } });
  /** For whoever changes what is suggested. */
  clearSuggestionsHttpCache = (): void => this.#suggestions.clear();
}

export const autocompleteSdk = service(() => new AutocompleteSdk());
