import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { hueOfName } from './name_hue';
import css from './avatar.module.css';

const icons = {
  nursery: 'ServicesOnBoard/nursery',
  visitor: 'Typology/default_avatar_plain',
  pet: 'Typology/pet_default',
  disabled: 'ServicesOnBoard/accessibility',
  bike: 'ServicesOnBoard/bike',
  foldedBike: 'ServicesOnBoard/folded_bike',
  home: 'NavigationAndAction/home',
  calendar: 'Payment/calendar',
  agent: 'Typology/agent',
} as const satisfies Record<string, IconName>;

export type AvatarType = keyof typeof icons;

export type AvatarProps = {
  /** Shown in place of the initials. Without either, it is somebody still unknown. */
  type?: AvatarType | undefined;
  initials?: string | undefined;
  /** The address of a photo. */
  picture?: string | undefined;
  /** Gives the person a colour: their place in a list, or the full name where they should always have the same. */
  colorOf?: number | string | undefined;
  size?: 'extraSmall' | 'small' | 'large' | 'extraLarge';
  isSelected?: boolean;
};

const iconSizes = { extraSmall: 16, small: 24, large: 32, extraLarge: 56 };

/** Stands for a person, a pet or a bike. The name is told beside it. */
export function Avatar({ type, initials, picture, colorOf, size = 'small', isSelected = false }: AvatarProps) {
  const hue = typeof colorOf === 'string' ? hueOfName(colorOf) : colorOf !== undefined && colorOf % 3;
  return (
    <span className={css.avatar} data-size={size} data-hue={hue} data-selected={isSelected} aria-hidden>
      {picture ? (
        <img src={picture} alt="" />
      ) : type || !initials ? (
        <Icon name={icons[type ?? 'visitor']} size={iconSizes[size]} />
      ) : (
        initials
      )}
    </span>
  );
}
