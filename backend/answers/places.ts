import { TransporterCode } from '#/sdk_model/itinerary_results/proposal_segments';
import {
  AutocompleteGroup,
  AutocompleteResult,
  AutocompleteSuggestionGroup,
} from '#/sdk_model/places/autocomplete_request_and_results';
import { Highlight, HighlightedPlace, PlaceType, RecentSearchPlace } from '#/sdk_model/places/places';
import { SearchSuggestionsResult } from '#/sdk_model/places/search_suggestions_and_universal_search';
import type { Answers } from '../app';
import type { Labels } from '../labels';
import { type Station, stationById, stations } from '../railway/timetable';
import { icon } from './trains';
import { troubledStations } from './trouble';

/** As a passenger may type it: without accents, case and marks. */
const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').replace(/[-'’]/g, ' ').toLowerCase();

export const places: Answers = {
  findSearchPlaces({ body: { searchTerm }, labels }) {
    const term = plain(searchTerm.trim());
    const troubled = troubledStations.filter(({ label }) => plain(label) === term);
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
    return new AutocompleteResult({
      places: new AutocompleteGroup({ addresses: [], pois: [], transportPlaces }),
      suggestions: new AutocompleteSuggestionGroup({ fullTextSuggestions: [] }),
    });
  },

  findSearchSuggestionsForType({ visitor, state, labels, keepFor }) {
    keepFor(300);
    const searched = state.data.stations[visitor['x-user-device-id']!] ?? [];
    return new SearchSuggestionsResult({
      favoritePlaces: [],
      recentSearches: searched
        .flatMap((id) => stationById(id) ?? [])
        .map((station) => new RecentSearchPlace(placeOf(station, labels))),
    });
  },
};

const placeOf = ({ id, label }: Pick<Station, 'id' | 'label'>, { texts }: Labels) => ({
  codes: [new TransporterCode({ type: 'KORDEL', value: `FR${id}` })],
  id,
  label,
  linesIcons: [],
  type: new PlaceType({ iconId: icon('Mobility', 'station'), label: texts.station }),
});
