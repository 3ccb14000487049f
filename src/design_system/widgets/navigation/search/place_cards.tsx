import { Spoken } from '#/design_system/widgets/components/spoken';
import { ColorIcon } from '#/design_system/widgets/icons/color_icon';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import type { FavoritePlace } from '#/sdk_model/places/favourite_places';
import css from './place_cards.module.css';

const icons: Record<string, 'home' | 'work'> = { HOME: 'home', WORK: 'work' };

/** A place that the passenger has saved, for the row of places above the search. */
export const FavoritePlaceCard = ({ favorite, onPress }: { favorite: FavoritePlace; onPress: () => void }) => (
  <button type="button" className={css.card} onClick={onPress}>
    <ColorIcon kind={icons[favorite.type] ?? 'location'} />
    <span className={css.text}>
      <Spoken as={`${i18n('accessibility_favoritePlaces_srLabel')} ${favorite.label}`}>{favorite.label}</Spoken>
      <small>{favorite.place.label}</small>
    </span>
  </button>
);

const kinds = {
  HOME: () => i18n('favoritePlaces_home_label'),
  WORK: () => i18n('favoritePlaces_work_label'),
  OTHER: () => i18n('favoritePlaces_other_label'),
};

/** Saves another place. */
export const AddPlaceCard = ({ kind, onPress }: { kind: keyof typeof kinds; onPress: () => void }) => (
  <button type="button" className={css.card} onClick={onPress}>
    <span className={css.text}>
      <Spoken as={`${i18n('accessibility_favoritePlaces_srLabel')} ${i18n('favoritePlaces_add_label')}`}>
        {i18n('favoritePlaces_add_label')}
      </Spoken>
      <small>{kinds[kind]()}</small>
    </span>
    <span className={css.add}>
      <Icon name="NavigationAndAction/add_full" />
    </span>
  </button>
);
