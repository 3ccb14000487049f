import type { ReactNode } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { currentLocale, i18n } from '#/i18n';
import type { IconId } from '#/sdk_model/common/icons_and_links';
import css from './header_card.module.css';

const classes = [
  'first',
  'second',
  'pro',
  'subscription',
  'halvex_vondo',
  'vtc_taxi',
  'class_default',
  'class_default_with_od',
  'insurance',
  'airweb',
] as const;
export type HeaderCardClass = (typeof classes)[number];

/** The class for a comfort or product code of the backend. */
export const headerCardClassOf = (code: string | undefined): HeaderCardClass =>
  classes.find((name) => name === code?.toLowerCase()) ?? 'second';

type Props = {
  of: HeaderCardClass;
  icon?: IconId | undefined;
  title: ReactNode;
  subtitle?: string | undefined;
  /** Stands at the end of the title. */
  trailing?: ReactNode;
};

/** The band at the top of a card, in the colour of the comfort class or product that the card is about. */
export function HeaderCard({ of, icon, title, subtitle, trailing }: Props) {
  const iconName = findIcon(icon);
  return (
    <div className={css.band} data-class={of}>
      {iconName && (
        <span className={css.tile}>
          <Icon name={iconName} />
        </span>
      )}
      <div className={css.text}>
        <div className={css.title}>{title}</div>
        {subtitle && <p>{subtitle}</p>}
      </div>
      {trailing && <div className={css.trailing}>{trailing}</div>}
    </div>
  );
}

/** What the card costs, for the end of the band. */
export const HeaderCardPrice = ({ amount, currency }: { amount: number; currency: string }) => (
  <span className={css.price}>{amount.toLocaleString(currentLocale(), { style: 'currency', currency })}</span>
);

/** A journey as the title of the band. */
export const HeaderCardTravelItem = (journey: { isRoundTrip: boolean; origin: string; destination: string }) => {
  const { isRoundTrip, origin, destination } = journey;
  return (
    <Spoken as={i18n('od_ariaLabelWithPrefixRoundTrip', String(isRoundTrip), origin, destination)}>
      <span className={css.journey}>
        {origin}
        <span>
          <Icon name={`NavigationAndAction/${isRoundTrip ? 'roundtrip' : 'oneway'}`} size={16} />
          {destination}
        </span>
      </span>
    </Spoken>
  );
};
