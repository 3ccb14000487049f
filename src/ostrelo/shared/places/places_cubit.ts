/*
 * Turns typed text into a state for the view: initial, found, nothing or failure. Each keystroke
 * goes through `search`, which restarts a timer; when that runs out, the backend is asked, with
 * the phone's location if it is known by then. The latest text is kept as well, to tell an answer
 * that is still wanted from one that comes too late.
 */
import { locationService } from '#/ostrelo/shared/services/location_service';
import { Cubit } from '#/platform/state';
import { autocompleteSdk } from '#/sdk/autocomplete_sdk';
import type { SdkError } from '#/sdk/sdk_error';
import {
  type AutocompleteFullTextSuggestion,
  AutocompleteLocation,
  type AutocompleteRequest,
} from '#/sdk_model/places/autocomplete_request_and_results';
import type { HighlightedPlace } from '#/sdk_model/places/places';
import type { Location } from '#/sdk_model/tracking/location_tracking';

export interface Found {
  readonly transportPlaces: readonly HighlightedPlace[];
  readonly addresses: readonly HighlightedPlace[];
  readonly pois: readonly HighlightedPlace[];
  /** Questions that the backend can answer at once. */
  readonly suggestions: readonly AutocompleteFullTextSuggestion[];
}

export type PlacesState =
  | { readonly kind: 'initial' }
  | { readonly kind: 'found'; readonly found: Found }
  | { readonly kind: 'nothing'; readonly text: string }
  | { readonly kind: 'failure'; readonly error: SdkError };

type Wish = Pick<AutocompleteRequest, 'isInFranceOnly' | 'keepStationsOnly' | 'returnsSuggestions' | 'usage'>;

/**
 * One letter leads back to the initial state, two start a search.
 */
const shortest = 2;
/**
 * In milliseconds, counted from the last keystroke: letters typed 100 apart lead to one request,
 * 200 after the last.
 */
const pause = 200;

/** The places that fit what is being typed. Those near the passenger come first. */
export class PlacesCubit extends Cubit<PlacesState> {
  #text = '';
  #timer: ReturnType<typeof setTimeout> | undefined;
  /**
   * Undefined until the phone tells; searches before that go without it.
   */
  #location: Location | undefined;

  constructor(private readonly wish: Partial<Wish> = {}) {
    super({ kind: 'initial' });
    // Nobody waits for it: a phone can take seconds to tell.
    void locationService()
      .getLocation(true)
      .then((location) => (this.#location = location));
  }

  /** Waits for a pause in the typing. What was found stays until there is something newer. */
  search = (text: string): void => {
    // The text is noted even when it is too short, so that an answer still on its way to a longer
    // one is dropped.
    clearTimeout(this.#timer);
    this.#text = text;
    if (text.length < shortest) this.emit({ kind: 'initial' });
    else this.#timer = setTimeout(() => void this.#find(text), pause);
  };

  async #find(searchTerm: string): Promise<void> {
    const { response, error } = await autocompleteSdk().autocomplete({
      ...this.wish,
      searchTerm,
      location: this.#location && new AutocompleteLocation(this.#location),
    });
    // If `Paris` is typed while `Par` is being asked, the answer to `Par` ends here. It stands
    // before the error check, so that a late failure doesn't show either.
    if (searchTerm !== this.#text) return;
    if (error) return this.emit({ kind: 'failure', error });
    const { places } = response;
    const suggestions = response.suggestions?.fullTextSuggestions ?? [];
    // Suggestions alone are enough for `found`, so a view must be ready for that state without
    // places.
    if (places.totalResults.length + suggestions.length === 0) return this.emit({ kind: 'nothing', text: searchTerm });
    const { transportPlaces, addresses, pois } = places;
    this.emit({ kind: 'found', found: { transportPlaces, addresses, pois, suggestions } });
  }

  override close(): void {
    // Otherwise a search still waiting for its pause would start after the cubit has closed.
    clearTimeout(this.#timer);
    super.close();
  }
}
