import { Cubit } from '#/platform/state';
import { autocompleteSdk } from '#/sdk/autocomplete_sdk';
import type { SdkError } from '#/sdk/sdk_error';
import { when } from '#/sdk/sdk_response';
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
    if (!term.trim()) return this.emit({ kind: 'initial' });
    const answer = await this.autocomplete.findPlaces(term);
    if (term !== this.#term) return; // a newer search is on its way
    this.emit(
      when<typeof answer.response & {}, PlacesState>(
        answer,
        ({ places: { transportPlaces, addresses, pois } }) => ({
          kind: 'found',
          places: [...transportPlaces, ...addresses, ...pois],
        }),
        (error) => ({ kind: 'failure', error }),
      ),
    );
  };
}
