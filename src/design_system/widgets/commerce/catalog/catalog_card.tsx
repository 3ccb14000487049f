import type { ReactNode } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Card } from '#/design_system/widgets/shapes/card';
import { Logo } from '#/design_system/widgets/shapes/logo';
import type { CatalogAction } from '#/sdk_model/catalog/catalog_actions_and_links';
import type { CatalogCardPrice, CatalogDiscoveryImage } from '#/sdk_model/catalog/catalog_images_and_prices';
import type {
  CatalogCardComponent,
  CatalogCarouselComponentItemsType,
} from '#/sdk_model/catalog/catalog_page_components';
import { Price, type PriceProps } from '../price';
import { CatalogProductCard } from './catalog_product_card';
import { Picture } from './picture';
import { TitleSubtitle } from './title_subtitle';
import css from './catalog_card.module.css';

type Props = {
  item: CatalogCardComponent;
  /** What the card is for, as the list around it says. */
  type: CatalogCarouselComponentItemsType;
  /** Stands in a list that goes down, in place of a row to scroll through. */
  isWide?: boolean;
  onAction: (action: CatalogAction) => void;
};

/** One entry of the catalogue: a product, a network, a folder with more of them. */
export function CatalogCard({ item, type, isWide = false, onAction }: Props) {
  const { label, subLabel, image, additionalImage, price, onClick } = item;
  const onPress = onClick && (() => onAction(onClick));
  const addressOf = (picture?: CatalogDiscoveryImage) => (isWide ? picture?.homeAppScalable : picture?.homeApp);
  const text = <TitleSubtitle title={label} subtitle={subLabel} />;

  if (type === 'VELK' || type === 'LORIQ') {
    return (
      <CatalogProductCard
        title={label}
        subtitle={subLabel}
        picture={addressOf(image)}
        tag={price?.stamp}
        price={price && <Price {...priceOfCatalog(price)} size="small" />}
        onPress={onPress}
      />
    );
  }
  if (type === 'MEDIA') {
    const content = (
      <>
        <span className={css.picture}>
          <Picture address={addressOf(image)} />
          {additionalImage && <img src={addressOf(additionalImage)} alt="" loading="lazy" />}
        </span>
        {text}
      </>
    );
    return onPress ? (
      <button type="button" className={css.media} onClick={onPress}>
        {content}
      </button>
    ) : (
      <div className={css.media}>{content}</div>
    );
  }
  const sign = signOf(type, isWide, item);
  return (
    <Card onPress={onPress}>
      <div className={css.content} data-wide={isWide} data-type={type}>
        {sign}
        {text}
      </div>
    </Card>
  );
}

function signOf(type: CatalogCarouselComponentItemsType, isWide: boolean, item: CatalogCardComponent): ReactNode {
  if (type === 'FOLDER') {
    return (
      <span className={css.tile}>
        <Icon name="Payment/tickets" />
      </span>
    );
  }
  const logo = type === 'AIRWEB' ? item.image : type === 'IDFM' && isWide ? item.additionalImage : undefined;
  return (
    logo?.homeApp && (
      <span className={css.logo}>
        <Logo>
          <Picture address={logo.homeApp} fit="contain" />
        </Logo>
      </span>
    )
  );
}

/** What the price of a product puts into a `Price`. */
export const priceOfCatalog = ({ amount, originalAmount, periodicity }: CatalogCardPrice): PriceProps => ({
  price: periodicity ? `${amount}/${periodicity}` : amount,
  formerPrice: originalAmount,
});
