import { Cubit } from '#/platform/state';
import { autocompleteSdk } from '#/sdk/autocomplete_sdk';
import type { SearchSuggestionsResult } from '#/sdk_model/places/search_suggestions_and_universal_search';
import type { AutocompleteType } from '../autocomplete_pages';

/** Without suggestions one can search as well, so nobody hears why there are none. */
export type SuggestionsState = SearchSuggestionsResult | 'loading' | 'none';

/** The places that a passenger may mean before anything is typed. */
export class SuggestionsCubit extends Cubit<SuggestionsState> {
  #wanted: AutocompleteType | undefined;

  constructor() {
    super('loading');
  }

  /** Those for one place of a journey stay until those for another are there. */
  async fetch(type: AutocompleteType, tutorialVisits?: number): Promise<void> {
    this.#wanted = type;
    const { response } = await autocompleteSdk().suggestions(type.toUpperCase(), tutorialVisits);
    if (this.#wanted === type) this.emit(response ?? 'none');
  }
}
