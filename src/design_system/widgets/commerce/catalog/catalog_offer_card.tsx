import type { ReactNode } from 'react';
import { Tag } from '#/design_system/widgets/shapes/tag';
import { Price, type PriceProps } from '../price';
import css from './catalog_offer_card.module.css';

type Props = {
  title: string;
  subtitle?: string | undefined;
  /** Says what is special, such as a discount. */
  tag?: string | undefined;
  price?: PriceProps | undefined;
  /** Buys the product. */
  action?: ReactNode;
  /** Leaves the title alone, with the room that the price takes. */
  isCollapsed?: boolean;
};

/** Heads the page of a product. */
export const CatalogOfferCard = ({ title, subtitle, tag, price, action, isCollapsed = false }: Props) => (
  <section className={css.offer} data-collapsed={isCollapsed}>
    <h2>{title}</h2>
    {subtitle && <p>{subtitle}</p>}
    {tag && <Tag topic="discount" text={tag} />}
    {price && (
      <div className={css.price}>
        <Price {...price} size="extraLarge" />
      </div>
    )}
    {action}
  </section>
);
