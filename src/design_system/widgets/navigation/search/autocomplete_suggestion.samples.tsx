import { IconId } from '#/sdk_model/common/icons_and_links';
import { ShortItineraryIcon } from '#/sdk_model/itinerary_results/short_itinerary_icon';
import { HighlightedPlace, PlaceType, RecentSearchPlace } from '#/sdk_model/places/places';
import { AutocompleteResult, AutocompleteSuggestion } from './autocomplete_suggestion';

const bus = new ShortItineraryIcon({ iconSource: 'MODE', label: 'Bus', name: 'bus' });
const station = new RecentSearchPlace({
  id: '2',
  label: 'Lyon Part-Dieu',
  linesIcons: Array.from({ length: 14 }, () => bus),
  type: new PlaceType({ iconId: new IconId({ iconGroup: 'Mobility', iconName: 'station' }), label: 'Gare' }),
});

export const Suggestion = () => <AutocompleteSuggestion place={station} position={1} total={3} onPress={() => {}} />;

const stop = new HighlightedPlace({
  ...station,
  codes: [],
  description: 'Villeurbanne',
  distance: '850 m',
  highlight: [],
  lines: [],
  linesIcons: [bus],
});
export const Result = () => <AutocompleteResult place={stop} position={1} total={3} onPress={() => {}} />;
