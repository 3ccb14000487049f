/*
 * Lists carriers as rows of logos, an optional title and a price or a size. Two exported lists map
 * their own kind of data onto the same private row, which turns carrier codes into icons and takes
 * the rest as children.
 */
import type { ReactNode } from 'react';
import { Price } from '#/design_system/widgets/commerce/price';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import type {
  ConveyerBikePanelInformation,
  ConveyerDimension,
} from '#/sdk_model/itinerary_request/bike_panel_informations';
import css from './conveyers.module.css';

/** The carriers that take a bike, each with its price. */
export const Conveyers = ({ conveyers }: { conveyers: readonly ConveyerBikePanelInformation[] }) => (
  <ul className={css.conveyers}>
    {conveyers.map(({ icons, iconsDescription, price, subTitle, title }, index) => (
      <Conveyer key={index} {...{ icons, iconsDescription, title, subTitle }}>
        <Price size="extraSmall" price={price.priceLabel} prefix={price.hasTitle ? i18n('price_from') : undefined} />
      </Conveyer>
    ))}
  </ul>
);

/** The carriers that take a folded bike, each with the size it allows. */
export const ConveyerDimensions = ({ conveyers }: { conveyers: readonly ConveyerDimension[] }) => (
  <ul className={css.conveyers}>
    {conveyers.map(({ icons, iconsDescription, value }, index) => (
      <Conveyer key={index} icons={icons} title={iconsDescription}>
        <Price size="extraSmall" price={value} />
      </Conveyer>
    ))}
  </ul>
);

type Props = {
  /** The codes of the carriers. */
  icons: readonly string[];
  /**
   * When given, the logos are announced as one image with this name; without it they get neither
   * role nor label.
   */
  iconsDescription?: string | undefined;
  /**
   * Has to be passed, though it may be undefined, in which case the subtitle is left out along
   * with it.
   */
  title: string | undefined;
  subTitle?: string | undefined;
  children: ReactNode;
};

/**
 * Codes are lower-cased before the lookup, so "INTERCITY" is sought as "intercity" in the group
 * "Supplier". They are also the keys of the logos, so a row needs distinct codes.
 */
const Conveyer = ({ icons, iconsDescription, title, subTitle, children }: Props) => (
  <li>
    <span role={iconsDescription && 'img'} aria-label={iconsDescription} className={css.logos}>
      {icons.map((code) => (
        <span key={code}>
          <Icon name={findIcon({ iconGroup: 'Supplier', iconName: code.toLowerCase() })} size={32} />
        </span>
      ))}
    </span>
    {title && (
      <span className={css.title}>
        {title}
        {subTitle && <small>{subTitle}</small>}
      </span>
    )}
    {children}
  </li>
);
