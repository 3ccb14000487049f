/*
 * Lets the passenger type and choose one place of a journey or, with `withBot`, ask a question.
 * The outer component settles which place is wanted and creates two cubits, one for matches of the
 * text and one for suggestions; the inner one reads both and passes their states to the list. A
 * chosen place joins those already known and goes to autocompletePlaceSelected, which hands them
 * back or leads on. A question goes to the backend, and a loader takes the place of the search
 * meanwhile.
 */
import { useState } from 'react';
import { ContentLoader } from '#/design_system/widgets/components/content_loader';
import { Page } from '#/design_system/widgets/navigation/page';
import { SearchPage } from '#/design_system/widgets/navigation/search_page';
import { useRunning } from '#/design_system/widgets/utils/running';
import { i18n } from '#/i18n';
import { botPilot } from '#/ostrelo/flows/bot/bot_pilot';
import { type FavoriteType, favoritesPilot } from '#/ostrelo/flows/favorites/favorites_pilot';
import { announce } from '#/ostrelo/shared/announce';
import { PlacesCubit } from '#/ostrelo/shared/places/places_cubit';
import { usePlacesNews } from '#/ostrelo/shared/places/use_places_news';
import { useRouter } from '#/platform/router/view';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import type { AutocompletePlace } from '#/sdk_model/places/places';
import type { AutocompleteOptions, AutocompleteType } from '../autocomplete_pages';
import { autocompletePlaceSelected } from '../autocomplete_pilot';
import { SuggestionsCubit } from '../logic/suggestions_cubit';
import { countTutorialVisit } from '../logic/tutorial_visits';
import { askBackend } from '../logic/universal_search';
import { PlaceChoices } from './place_choices';

const Places = scope<PlacesCubit>();
const Suggested = scope<SuggestionsCubit>();

/** Asks for one place of a journey, and from the home screen for anything else as well. */
export default function AutocompleteScreen(options: AutocompleteOptions) {
  const { initialValue = '', withBot = false } = options;
  // Without a named type, the origin is asked for when a destination is there already. With no
  // places, or with just an origin, it is the destination.
  const type = options.type ?? (options.destination ? 'origin' : 'destination');

  // A via is looked for among stations unless the caller says otherwise. The first search runs
  // with the same initial value that fills the text field, so list and field agree from the start.
  function createPlaces() {
    const places = new PlacesCubit({
      keepStationsOnly: options.keepStationsOnly ?? type === 'via',
      isInFranceOnly: options.isInFranceOnly,
      returnsSuggestions: withBot,
    });
    places.search(initialValue);
    return places;
  }
  function createSuggestions() {
    const suggestions = new SuggestionsCubit();
    // Counting has a side effect: the first call in a start of the app raises the stored count. It
    // therefore belongs here, where the cubit is created, and not in the rendering.
    void suggestions.fetch(type, countTutorialVisit());
    return suggestions;
  }

  return (
    <Provide scope={Places} create={createPlaces}>
      <Provide scope={Suggested} create={createSuggestions}>
        <PlaceSearch {...options} {...{ type, initialValue, withBot }} />
      </Provide>
    </Provide>
  );
}

/**
 * The outer component has filled in these three, so they are required here although the options
 * leave them open.
 */
type Props = AutocompleteOptions & { type: AutocompleteType; initialValue: string; withBot: boolean };

function PlaceSearch({ type, initialValue, withBot, ...options }: Props) {
  const router = useRouter();
  const places = useScoped(Places);
  const state = useCubit(places);
  const suggestions = useCubit(useScoped(Suggested));
  const [text, setText] = useState(initialValue);
  const [isAsking, run] = useRunning();
  const { title, speakTitle, announceChoice } = texts[type];
  usePlacesNews(places);

  const ask = (question: string, suggestionId?: string) => void run(() => askBackend(router, question, suggestionId));

  // The computed key comes last and replaces a place of the same type. With origin A, destination
  // B and type 'destination', choosing C gives origin A and destination C.
  function choose(place: AutocompletePlace) {
    const { origin, destination, via } = options;
    announce(announceChoice(place.place.label));
    autocompletePlaceSelected(router, { origin, destination, via, [type]: place }, options);
  }

  // A favourite that was just added counts as the choice too; turning back from the editor gives
  // nothing and leaves the search as it was.
  async function addFavorite(favoriteType: FavoriteType) {
    const favorite = await favoritesPilot.showFavoritePlaceEditPlace(router, favoriteType);
    if (favorite) choose(favorite.toAutocompletePlace());
  }

  // This return has to stay below the hooks, which must run in every rendering. The typed text is
  // state of this component, so it is still there if the search comes back after an error.
  if (isAsking) {
    return (
      <Page title={i18n('loading')}>
        <ContentLoader loading />
      </Page>
    );
  }
  // Submitting sends the text as a question if `withBot` is set and the text is not empty;
  // otherwise it does nothing. The microphone also needs the type to be 'destination'.
  return (
    <SearchPage
      title={options.title ?? title()}
      spokenTitle={options.title ?? speakTitle()}
      placeholder={options.placeholder ?? i18n('searchOriginPlaceholder_app')}
      value={text}
      onChange={(value) => {
        setText(value);
        places.search(value);
      }}
      onSubmit={() => withBot && text && ask(text)}
      onMicro={withBot && type === 'destination' ? () => botPilot.showBot(router) : undefined}
    >
      <PlaceChoices
        places={state}
        suggestions={suggestions}
        hasTutorial={withBot}
        hasPosition={options.shouldShowGeolocation ?? type === 'origin'}
        hasFavorites={options.shouldShowFavoritePlaces ?? type !== 'via'}
        hasRecentSearches={options.shouldShowSuggestions ?? true}
        onChoose={choose}
        onAddFavorite={(favoriteType) => void addFavorite(favoriteType)}
        onQuestion={withBot ? ask : undefined}
      />
    </SearchPage>
  );
}

/**
 * Functions rather than strings, so that each text is looked up when it is shown and not when the
 * module loads.
 */
const texts = {
  origin: {
    title: () => i18n('titleOrigin'),
    speakTitle: () => i18n('accessibility_search_origin_title'),
    announceChoice: (place: string) => i18n('accessibility_search_origin_selected_annonce', place),
  },
  destination: {
    title: () => i18n('titleSearch'),
    speakTitle: () => i18n('accessibility_search_destination_title'),
    announceChoice: (place: string) => i18n('accessibility_search_destination_selected_annonce', place),
  },
  via: {
    title: () => i18n('titleSearch'),
    speakTitle: () => i18n('searchFilters_viaJourney'),
    announceChoice: (place: string) => i18n('searchFilters_viaStation', place),
  },
};
