/*
 * Shows what can be chosen without typing: examples, the current position, favourites and recent
 * searches, each if the caller allows it. Places from the last three are turned into the same kind
 * of place and leave through `onChoose`, so the caller need not know where one came from.
 * Favourites and recent searches wait for the fetched suggestions, whereas the position does not
 * depend on them. Adding a favourite is left to the caller.
 */
import { useState } from 'react';
import { Alert } from '#/design_system/widgets/components/alert';
import { Loader } from '#/design_system/widgets/components/loader';
import { Icon } from '#/design_system/widgets/icons/icon';
import { ScrollRow } from '#/design_system/widgets/navigation/scroll_row';
import { AutocompleteSuggestion } from '#/design_system/widgets/navigation/search/autocomplete_suggestion';
import { AddPlaceCard, FavoritePlaceCard } from '#/design_system/widgets/navigation/search/place_cards';
import { useRunning } from '#/design_system/widgets/utils/running';
import { i18n } from '#/i18n';
import type { FavoriteType } from '#/ostrelo/flows/favorites/favorites_pilot';
import { getGeolocationPlace } from '#/ostrelo/shared/places/geolocation_place';
import { LocationPermissionCubit } from '#/ostrelo/shared/services/location_permission_cubit';
import { useRouter } from '#/platform/router/view';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import type { FavoritePlace } from '#/sdk_model/places/favourite_places';
import type { AutocompletePlace, RecentSearchPlace } from '#/sdk_model/places/places';
import type { SuggestionsState } from '../logic/suggestions_cubit';
import { closeTutorial } from '../logic/tutorial_visits';
import { TutorialCard } from './tutorial_card';
import css from './suggestions.module.css';

type Props = {
  /**
   * May also be 'loading' or 'none'. With 'none' there is no loader and no list, and just the
   * position can remain.
   */
  suggestions: SuggestionsState;
  hasTutorial?: boolean;
  hasPosition: boolean;
  hasFavorites: boolean;
  hasRecentSearches: boolean;
  onChoose: (place: AutocompletePlace) => void;
  onAddFavorite: (type: FavoriteType) => void;
};

/** What a passenger can choose before typing anything. */
export function Suggestions({ suggestions, hasTutorial = false, onChoose, onAddFavorite, ...has }: Props) {
  // Needed beside the stored flag: storing it does not render this component again, and the
  // suggestions already fetched still contain the examples.
  const [isTutorialClosed, setTutorialClosed] = useState(false);
  // The states without a result are strings, so the type check alone tells them from a real
  // result.
  const known = typeof suggestions === 'object' ? suggestions : undefined;
  const tutorial = hasTutorial && !isTutorialClosed && known?.tutorialSuggestions;

  function hideTutorial() {
    closeTutorial();
    setTutorialClosed(true);
  }

  // The loader stands in for recent searches and is left out where those are not wanted. The
  // length is made a boolean because React would print a bare 0 for an empty list.
  return (
    <div className={css.sections}>
      {tutorial && <TutorialCard tutorial={tutorial} onClose={hideTutorial} />}
      {has.hasPosition && (
        <Provide scope={Permission} create={() => new LocationPermissionCubit()}>
          <CurrentPosition onChoose={onChoose} />
        </Provide>
      )}
      {has.hasFavorites && known && (
        <Favorites favorites={known.favoritePlaces} onChoose={onChoose} onAdd={onAddFavorite} />
      )}
      {has.hasRecentSearches && suggestions === 'loading' && (
        <div className={css.loading}>
          <Loader />
        </div>
      )}
      {has.hasRecentSearches && !!known?.recentSearches.length && (
        <RecentSearches places={known.recentSearches} onChoose={onChoose} />
      )}
    </div>
  );
}

/**
 * Declared below its first use, which works because that use runs at rendering, after the whole
 * module has been evaluated.
 */
const Permission = scope<LocationPermissionCubit>();

/**
 * One button with two tasks. Until the permission is 'accepted', a press asks for it and chooses
 * nothing; after that, a press takes the position. The loader covers both, since both go through
 * the same `run`.
 */
function CurrentPosition({ onChoose }: Pick<Props, 'onChoose'>) {
  const router = useRouter();
  const permission = useScoped(Permission);
  const isAllowed = useCubit(permission) === 'accepted';
  const [isLocating, run] = useRunning();

  // A position can be missing even with the permission granted. The passenger then gets an alert,
  // and `onChoose` is not called.
  async function choose() {
    const here = await getGeolocationPlace();
    if (here) onChoose(here.toAutocompletePlace());
    else void router.push(Alert({ message: i18n('geolocationUnavailable'), choices: { proceed: i18n('proceed') } }));
  }

  return (
    <button
      type="button"
      className={css.position}
      aria-busy={isLocating}
      onClick={() => void run(isAllowed ? choose : permission.askLocationPermission)}
    >
      <Icon name="Mobility/position" />
      {isAllowed ? i18n('use_geoloc_cta') : i18n('enable_geoloc_cta')}
      {isLocating && <Loader />}
    </button>
  );
}

/**
 * From this many favourites of the type 'OTHER' on, no card for adding another is offered.
 */
const mostOthers = 5;

type FavoritesProps = Pick<Props, 'onChoose'> & {
  favorites: readonly FavoritePlace[];
  onAdd: (type: FavoriteType) => void;
};

/**
 * Favourites are keyed by label, so their labels have to differ from one another for React to tell
 * the cards apart.
 */
function Favorites({ favorites, onChoose, onAdd }: FavoritesProps) {
  const count = (wanted: FavoriteType) => favorites.filter(({ type }) => type === wanted).length;
  // Each entry is a kind that can still be added, or false, which the rendering skips. With one
  // HOME, no WORK and five OTHER this gives [false, 'WORK', false], hence a single card for
  // adding. `as const` keeps the kinds as literal types, as `onAdd` needs them.
  const missing = [!count('HOME') && 'HOME', !count('WORK') && 'WORK', count('OTHER') < mostOthers && 'OTHER'] as const;
  return (
    <ScrollRow>
      {favorites.map((favorite) => (
        <FavoritePlaceCard
          key={favorite.label}
          favorite={favorite}
          onPress={() => onChoose(favorite.toAutocompletePlace())}
        />
      ))}
      {missing.map((kind) => kind && <AddPlaceCard key={kind} kind={kind} onPress={() => onAdd(kind)} />)}
    </ScrollRow>
  );
}

type RecentSearchesProps = Pick<Props, 'onChoose'> & { places: readonly RecentSearchPlace[] };

/**
 * The section's label includes the number of results. Positions count from 1, so the first of
 * three places is given as position 1 with a total of 3.
 */
const RecentSearches = ({ places, onChoose }: RecentSearchesProps) => (
  <section className={css.recent} aria-label={`${i18n('recentSearches')} ${i18n('results', places.length)}`}>
    <h2>{i18n('recentSearches')}</h2>
    <ul>
      {places.map((place, index) => (
        <li key={place.id}>
          <AutocompleteSuggestion
            place={place}
            position={index + 1}
            total={places.length}
            onPress={() => onChoose(place.toAutocompletePlace())}
          />
        </li>
      ))}
    </ul>
  </section>
);
