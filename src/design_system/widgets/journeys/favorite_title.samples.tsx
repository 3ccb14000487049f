import { FavoriteTitle } from './favorite_title';

const menu = [{ label: 'Supprimer', action() {} }];

export const Station = () => <FavoriteTitle title="Rennes" board="Départs" menu={menu} />;
export const Itinerary = () => (
  <FavoriteTitle isDirection origin="4 place de la Mairie, Rennes" title="Paris Montparnasse Hall 1 et 2" menu={menu} />
);
export const BeingSaved = () => <FavoriteTitle title="Saint-Brieuc" board="Arrivées" menu={menu} isBusy />;
