/*
 * Finds stations by typed text and keeps each passenger's favorite places. Search compares
 * simplified forms of term and label, then maps the match back to the real label for highlighting.
 * Recent searches are stored per device, favorites per owner. Every change to favorites goes
 * through keep, which reads the stored JSON into objects, applies the change, writes it back and
 * answers with the new list.
 */
import { TransporterCode } from '#/sdk_model/itinerary_results/proposal_segments';
import {
  AutocompleteExample,
  AutocompleteFullTextSuggestion,
  AutocompleteGroup,
  AutocompleteResult,
  AutocompleteSuggestionGroup,
  AutocompleteTutorial,
} from '#/sdk_model/places/autocomplete_request_and_results';
import { FavoritePlace, FavoritePlaceResult } from '#/sdk_model/places/favourite_places';
import { Highlight, HighlightedPlace, PlaceType, RecentSearchPlace } from '#/sdk_model/places/places';
import { SearchSuggestionsResult } from '#/sdk_model/places/search_suggestions_and_universal_search';
import type { Answers, Call } from '../app';
import type { Labels } from '../labels';
import { type Station, stationById, stations } from '../railway/timetable';
import { icon } from './trains';
import { ownerOf } from './trips';
import { troubledStations } from './trouble';

/** As a passenger may type it: without accents, case and marks. */
export const plain = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replace(/[-'’]/g, ' ').toLowerCase();

export const places: Answers = {
  findSearchPlaces({ body: { searchTerm, returnsSuggestions }, labels }) {
    // For example, "Saint-Étienne" becomes "saint etienne". Accented letters turn into one plain
    // letter each and marks into one space, so positions in the simplified text also fit the
    // label, as long as labels are stored with composed accents.
    const term = plain(searchTerm.trim());
    // These stations turn up only when their full name has been typed, unlike the ordinary ones,
    // which match on any part.
    const troubled = troubledStations.filter(({ label }) => plain(label) === term);
    // An earlier match ranks higher, and equal positions go by label. For "lyon", a label "Lyon
    // Part-Dieu" matches at 0 and comes before "Paris Gare de Lyon", which matches at 14 and gets
    // the highlight 14 to 18. Testing the term itself matters because indexOf finds an empty term
    // at 0 in every label.
    const found = [...stations, ...troubled]
      .map((station) => ({ station, at: plain(station.label).indexOf(term) }))
      .filter(({ at }) => term && at >= 0)
      .sort((a, b) => a.at - b.at || a.station.label.localeCompare(b.station.label));
    const transportPlaces = found.map(
      ({ station, at }) =>
        new HighlightedPlace({
          ...placeOf(station, labels),
          highlight: [new Highlight({ start: at, end: at + term.length })],
          lines: [],
        }),
    );
    // At most the three best matches become suggested questions.
    const questions = returnsSuggestions ? found.slice(0, 3).map(({ station }) => station.label) : [];
    return new AutocompleteResult({
      places: new AutocompleteGroup({ addresses: [], pois: [], transportPlaces }),
      suggestions: new AutocompleteSuggestionGroup({
        fullTextSuggestions: questions
          .map(labels.texts.searching.trainsTo)
          .map((label) => new AutocompleteFullTextSuggestion({ iconId: icon('Mobility', 'train'), id: label, label })),
      }),
    });
  },

  findSearchSuggestionsForType({ visitor, state, session, params, labels, keepFor }) {
    keepFor(300);
    const { title, examples } = labels.texts.searching;
    // Ids that no longer lead to a station are dropped here. The Set below then removes repeats by
    // object identity, so it relies on stationById returning the same object for the same id.
    const searched = (state.data.stations[visitor['x-user-device-id']!] ?? []).flatMap((id) => stationById(id) ?? []);
    return new SearchSuggestionsResult({
      favoritePlaces: favoritesOf({ visitor, state, session }).places,
      recentSearches: [...new Set(searched)].map((station) => new RecentSearchPlace(placeOf(station, labels))),
      tutorialSuggestions: params['autocompleteVisitCount']
        ? new AutocompleteTutorial({
            mainLabel: title,
            examples: examples.map((label) => new AutocompleteExample({ accessibilityLabel: label, label })),
          })
        : undefined,
    });
  },

  findFavoritePlaces1: (call) => favoritesOf(call),
  findFavoritePlacesWithSuggestions: (call) => favoritesOf(call),
  // Adds at the end without looking for a label that is already there.
  findFavoritePlaces: ({ body, ...call }) => keep(call, (kept) => [...kept, ...body.places]),
  // The label serves as the key: every favorite that bears it is replaced in place, and an unknown
  // label changes nothing.
  updateFavoritePlaces: ({ body: { label, favoritePlace }, ...call }) =>
    keep(call, (kept) => kept.map((favorite) => (favorite.label === label ? favoritePlace : favorite))),
  deleteFavoritePlaces: ({ params, ...call }) =>
    keep(call, (kept) => kept.filter(({ label }) => label !== params['label'])),
  // Of the places sent, only those whose suggestion is 'FROM' are added; the others are ignored.
  validateSuggestionsFavoritePlaces: ({ body, ...call }) =>
    keep(call, (kept) => [...kept, ...body.places.filter(({ suggestion }) => suggestion === 'FROM')]),
};

type Owner = Pick<Call, 'session' | 'state' | 'visitor'>;

const favoritesOf = (owner: Owner) =>
  new FavoritePlaceResult({
    favoritePlacesSuggestions: [],
    places: (owner.state.data.favoritePlaces[ownerOf(owner)] ?? []).map((json) => FavoritePlace.read(json)),
    placesSuggestions: [],
  });

/**
 * The change function gets the current list and must return the complete new one, since the result
 * replaces what was stored.
 */
function keep(owner: Owner, change: (kept: readonly FavoritePlace[]) => readonly FavoritePlace[]) {
  owner.state.data.favoritePlaces[ownerOf(owner)] = change(favoritesOf(owner).places).map((place) => place.write());
  return favoritesOf(owner);
}

/**
 * The fields that search results and recent searches have in common.
 */
const placeOf = ({ id, label }: Pick<Station, 'id' | 'label'>, { texts }: Labels) => ({
  codes: [new TransporterCode({ type: 'KORDEL', value: `FR${id}` })],
  id,
  label,
  linesIcons: [],
  type: new PlaceType({ iconId: icon('Mobility', 'station'), label: texts.station }),
});
