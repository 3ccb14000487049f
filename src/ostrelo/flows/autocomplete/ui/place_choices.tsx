import type { ComponentProps } from 'react';
import { FoundPlaces } from '#/ostrelo/shared/places/found_places';
import type { PlacesState } from '#/ostrelo/shared/places/places_cubit';
import { NothingFound } from './nothing_found';
import { Suggestions } from './suggestions';

type Props = ComponentProps<typeof Suggestions> & {
  places: PlacesState;
  /** Takes what is no place: one of the questions offered, or with the button above any text. */
  onQuestion?: ((question: string, id: string) => void) | undefined;
};

/** Suggestions as long as nothing is typed, then the places that fit. */
export const PlaceChoices = ({ places, onQuestion, ...suggestions }: Props) => (
  <div onTouchMove={hideKeyboard}>
    {places.kind === 'initial' && <Suggestions {...suggestions} />}
    {places.kind === 'found' && (
      <FoundPlaces
        found={places.found}
        onPlace={(place) => suggestions.onChoose(place.toAutocompletePlace())}
        onSuggestion={onQuestion && (({ label, id }) => onQuestion(label, id))}
      />
    )}
    {places.kind === 'nothing' && <NothingFound text={places.text} canBeAsked={!!onQuestion} />}
  </div>
);

/** Whoever scrolls wants to see more of the list. */
function hideKeyboard() {
  if (document.activeElement instanceof HTMLInputElement) document.activeElement.blur();
}
