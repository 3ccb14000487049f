/*
 * Keeps two fields, origin and destination, and one active side to which typing and choosing
 * apply. Both sides share one cubit for matches and one for suggestions, so a change of side has
 * to search and fetch anew. A choice fills the active field; if the other end is still open the
 * screen turns to it, otherwise both places go to autocompletePlaceSelected. Two ends with the
 * same id are refused with an alert.
 */
import { useState } from 'react';
import { Alert } from '#/design_system/widgets/components/alert';
import { Page } from '#/design_system/widgets/navigation/page';
import { OdFields, type Side } from '#/design_system/widgets/navigation/search/od_search';
import { i18n } from '#/i18n';
import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { type FavoriteType, favoritesPilot } from '#/ostrelo/flows/favorites/favorites_pilot';
import { PlacesCubit } from '#/ostrelo/shared/places/places_cubit';
import { usePlacesNews } from '#/ostrelo/shared/places/use_places_news';
import { useRouter } from '#/platform/router/view';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import type { AutocompletePlace } from '#/sdk_model/places/places';
import type { SearchOdOptions } from '../autocomplete_pages';
import { autocompletePlaceSelected } from '../autocomplete_pilot';
import { SuggestionsCubit } from '../logic/suggestions_cubit';
import { PlaceChoices } from './place_choices';

const Places = scope<PlacesCubit>();
const Suggested = scope<SuggestionsCubit>();

/** Asks for both ends of a journey, and is done when the second is chosen. */
export default function SearchOdScreen(options: SearchOdOptions) {
  const { usage } = options;
  // With an origin given, the destination comes first, even if it is filled as well; otherwise the
  // origin does.
  const focus = options.focus ?? (options.origin ? 'destination' : 'origin');

  function createSuggestions() {
    const suggestions = new SuggestionsCubit();
    void suggestions.fetch(focus);
    return suggestions;
  }

  return (
    <Provide scope={Places} create={() => new PlacesCubit({ keepStationsOnly: false, usage })}>
      <Provide scope={Suggested} create={createSuggestions}>
        <OdSearch {...options} focus={focus} />
      </Provide>
    </Provide>
  );
}

/** What is typed, and the place chosen for it. */
interface Field {
  readonly text: string;
  /**
   * Absent while the text is merely typed. A field counts as filled by this, not by its text.
   */
  readonly chosen?: AutocompletePlace | undefined;
}
const filledWith = (chosen: AutocompletePlace | undefined): Field => ({ text: chosen?.place.label ?? '', chosen });

function OdSearch({ focus, ...options }: SearchOdOptions & { focus: Side }) {
  const router = useRouter();
  const places = useScoped(Places);
  const state = useCubit(places);
  const suggested = useScoped(Suggested);
  const suggestions = useCubit(suggested);
  const [side, setSide] = useState(focus);
  const [fields, setFields] = useState({
    origin: filledWith(options.origin),
    destination: filledWith(options.destination),
  });
  usePlacesNews(places);

  // The new field has no `chosen`, so editing a chosen place undoes the choice. After choosing
  // Lyon, typing "Lyon P" leaves that end open until a place is chosen again.
  function type(typedIn: Side, text: string) {
    setSide(typedIn);
    setFields({ ...fields, [typedIn]: { text } });
    places.search(text);
  }

  // Takes the field as an argument because after setFields the `fields` of this rendering still
  // hold the old values.
  function turnTo(next: Side, { text, chosen }: Field) {
    setSide(next);
    // The empty search clears the matches of the side just left. A field with a chosen place stays
    // at that and offers suggestions; one with unfinished text is searched for again.
    places.search('');
    if (!chosen) places.search(text);
    void suggested.fetch(next).then(() => trackingService().trackClickEvent('RechercheAutoCompletion'));
  }

  // The active side moves along with its content, so the text being edited stays active and its
  // matches still apply without a new search.
  function swap() {
    setSide(otherSide[side]);
    setFields({ origin: fields.destination, destination: fields.origin });
  }

  // With an origin chosen and the destination active, a place completes the pair. With the
  // destination empty and the origin active, the same step fills the origin and turns to the
  // destination.
  function choose(place: AutocompletePlace) {
    const next = { ...fields, [side]: filledWith(place) };
    const [origin, destination] = [next.origin.chosen, next.destination.chosen];
    if (!origin || !destination) {
      setFields(next);
      turnTo(otherSide[side], next[otherSide[side]]);
    } else if (origin.place.id === destination.place.id) void refuseSamePlace();
    else autocompletePlaceSelected(router, { origin, destination }, options);
  }

  // The refused place was not written to the fields. Once the alert is gone the active side is
  // emptied, while the other end keeps its place.
  async function refuseSamePlace() {
    const message = i18n('odSearch_identical_origin_destination');
    await router.push(Alert({ message, choices: { proceed: i18n('proceed') } }));
    type(side, '');
  }

  async function addFavorite(favoriteType: FavoriteType) {
    const favorite = await favoritesPilot.showFavoritePlaceEditPlace(router, favoriteType);
    if (favorite) choose(favorite.toAutocompletePlace());
  }

  // Focus on the side that is already active is ignored, as turning to it would search and fetch
  // suggestions again for nothing.
  return (
    <Page
      title={options.title ?? i18n('search')}
      spokenTitle={
        side === 'origin' ? i18n('accessibility_search_origin_title') : i18n('accessibility_search_destination_title')
      }
      closeLabel={i18n('cancel')}
      pinned={
        <OdFields
          origin={fields.origin.text}
          destination={fields.destination.text}
          active={side}
          onChange={type}
          onFocus={(next) => next !== side && turnTo(next, fields[next])}
          onSwap={swap}
        />
      }
    >
      <PlaceChoices
        places={state}
        suggestions={suggestions}
        hasPosition={side === 'origin'}
        hasFavorites
        hasRecentSearches
        onChoose={choose}
        onAddFavorite={(favoriteType) => void addFavorite(favoriteType)}
      />
    </Page>
  );
}

/**
 * Gives the opposite end, for swapping and for moving on after a choice.
 */
const otherSide = { origin: 'destination', destination: 'origin' } as const;
