import { ScrollRow } from '#/design_system/widgets/navigation/scroll_row';
import { FavoritePlace } from '#/sdk_model/places/favourite_places';
import { Place } from '#/sdk_model/places/places';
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
