import { ScrollRow } from '#/design_system/widgets/navigation/scroll_row';
import { CatalogMainSearchApiResult, CatalogSearchApiResult } from '#/sdk_model/catalog/catalog_product_search';
import { IconId } from '#/sdk_model/common/icons_and_links';
import { ShortItineraryIcon } from '#/sdk_model/itinerary_results/short_itinerary_icon';
import { FavoritePlace } from '#/sdk_model/places/favourite_places';
import { Place, PlaceType, RecentSearchPlace } from '#/sdk_model/places/places';
import { AutocompleteCatalog } from './autocomplete_catalog';
import { AutocompleteSuggestion } from './autocomplete_suggestion';
import { AddPlaceCard, FavoritePlaceCard } from './place_cards';

const press = () => {};
const home = new Place({ codes: [], geolocation: false, id: '1', label: '12 rue de la Gare, Rennes' });

export const Favorites = () => (
  <ScrollRow>
    <FavoritePlaceCard favorite={new FavoritePlace({ label: 'Maison', place: home, type: 'HOME' })} onPress={press} />
    <AddPlaceCard kind="WORK" onPress={press} />
    <AddPlaceCard kind="OTHER" onPress={press} />
  </ScrollRow>
);

const bus = new ShortItineraryIcon({ iconSource: 'MODE', label: 'Bus', name: 'bus' });
const station = new RecentSearchPlace({
  id: '2',
  label: 'Lyon Part-Dieu',
  linesIcons: Array.from({ length: 14 }, () => bus),
  type: new PlaceType({ iconId: new IconId({ iconGroup: 'Mobility', iconName: 'station' }), label: 'Gare' }),
});

export const Suggestion = () => <AutocompleteSuggestion place={station} position={1} total={3} onPress={press} />;

export const Catalog = () => (
  <AutocompleteCatalog
    term="metro"
    onPress={press}
    groups={[
      new CatalogMainSearchApiResult({
        label: 'Billets',
        listResults: [
          new CatalogSearchApiResult({ id: '1', label: 'Carnet Métropole', parents: 'Rennes Métropole' }),
          new CatalogSearchApiResult({ id: '2', label: 'Billet pour le métro' }),
        ],
      }),
    ]}
  />
);
