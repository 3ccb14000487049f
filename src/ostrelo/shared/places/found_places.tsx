/*
 * Lists the outcome of a search in up to three titled groups, below a row of suggested questions.
 * It keeps no state: what was found comes in through props, and a press hands the chosen place or
 * question back to the caller. Positions run on across the groups, so that the results count as
 * one list.
 */
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { ScrollRow } from '#/design_system/widgets/navigation/scroll_row';
import { AutocompleteResult } from '#/design_system/widgets/navigation/search/autocomplete_suggestion';
import { Tag } from '#/design_system/widgets/shapes/tag';
import { i18n } from '#/i18n';
import type { AutocompleteFullTextSuggestion } from '#/sdk_model/places/autocomplete_request_and_results';
import type { HighlightedPlace } from '#/sdk_model/places/places';
import type { Found } from './places_cubit';
import css from './found_places.module.css';

type Props = {
  found: Found;
  onPlace: (place: HighlightedPlace) => void;
  /** Without it, questions aren't offered. */
  onSuggestion?: ((suggestion: AutocompleteFullTextSuggestion) => void) | undefined;
};

/** The places that fit what is typed, by kind. */
export function FoundPlaces({ found, onPlace, onSuggestion }: Props) {
  const { transportPlaces, addresses, pois, suggestions } = found;
  // Suggestions aren't counted: they have no position among the results.
  const total = transportPlaces.length + addresses.length + pois.length;

  // `before` is the number of places in the groups above. With 3 stations, 2 addresses and 4
  // points of interest, the total is 9, the first address is number 3 + 0 + 1 = 4 and the first
  // point of interest 5 + 0 + 1 = 6. An empty group gives false, so its title doesn't show either.
  const group = (title: string, places: readonly HighlightedPlace[], before: number) =>
    places.length > 0 && (
      <section className={css.group}>
        <h2>{title}</h2>
        <ul>
          {places.map((place, index) => (
            <li key={place.id}>
              <AutocompleteResult
                place={place}
                position={before + index + 1}
                total={total}
                onPress={() => onPlace(place)}
              />
            </li>
          ))}
        </ul>
      </section>
    );

  // The offsets passed to `group` have to follow the order in which the groups stand here; moving
  // one means changing them. Suggestions need both a handler and at least one entry, and one whose
  // icon isn't in the catalogue gets the tip icon.
  return (
    <div role="group" aria-label={i18n('results', total)}>
      {onSuggestion && suggestions.length > 0 && (
        <section>
          <h2 className={css.hidden}>{i18n('suggestions')}</h2>
          <ScrollRow>
            {suggestions.map((suggestion) => (
              <button
                key={suggestion.id}
                type="button"
                className={css.suggestion}
                onClick={() => onSuggestion(suggestion)}
              >
                <Tag
                  topic="tips"
                  size="small"
                  icon={findIcon(suggestion.iconId) ?? 'Divers/tip_full'}
                  text={suggestion.label}
                />
              </button>
            ))}
          </ScrollRow>
        </section>
      )}
      {group(i18n('citiesAndStations'), transportPlaces, 0)}
      {group(i18n('addresses'), addresses, transportPlaces.length)}
      {group(i18n('pois'), pois, transportPlaces.length + addresses.length)}
    </div>
  );
}
