/*
 * Holds the places that match a typed term as one state. A search asks the backend and emits
 * either one joined list or the error, and drops an answer whose term is no longer the latest.
 */
import { Cubit } from '#/platform/state';
import { autocompleteSdk } from '#/sdk/autocomplete_sdk';
import type { SdkError } from '#/sdk/sdk_error';
import type { HighlightedPlace } from '#/sdk_model/places/places';

export type PlacesState =
  | { kind: 'initial' }
  | { kind: 'found'; places: readonly HighlightedPlace[] }
  | { kind: 'failure'; error: SdkError };

/** The places that match what is being typed. */
export class PlacesCubit extends Cubit<PlacesState> {
  #term = '';

  constructor(private readonly autocomplete = autocompleteSdk()) {
    super({ kind: 'initial' });
  }

  search = async (term: string): Promise<void> => {
    this.#term = term;
    // The term is stored before this check, so emptying the field also voids a request that is
    // still running.
    if (!term.trim()) return this.emit({ kind: 'initial' });
    const { response, error } = await this.autocomplete.autocomplete({ searchTerm: term });
    if (term !== this.#term) return; // a newer search is on its way
    if (error) return this.emit({ kind: 'failure', error });
    const { transportPlaces, addresses, pois } = response.places;
    this.emit({ kind: 'found', places: [...transportPlaces, ...addresses, ...pois] });
  };
}
