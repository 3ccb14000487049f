import { Button } from '#/design_system/widgets/forms/button';
import { ScrollRow } from '#/design_system/widgets/navigation/scroll_row';
import type { CatalogAction } from '#/sdk_model/catalog/catalog_actions_and_links';
import type { CatalogCarouselComponent } from '#/sdk_model/catalog/catalog_page_components';
import { CatalogCard } from './catalog_card';
import css from './catalog_carousel.module.css';

type Props = { carousel: CatalogCarouselComponent; onAction: (action: CatalogAction) => void };

/** A row of cards to scroll through. Many of them take two rows. */
export function CatalogCarousel({ carousel: { items, itemsType, anchor }, onAction }: Props) {
  const rows = items.length > 6 && itemsType !== 'VELK' ? 2 : 1;
  return (
    <div className={css.carousel}>
      <ScrollRow>
        <ul className={css.cards} data-type={itemsType} style={{ '--columns': Math.ceil(items.length / rows) }}>
          {items.map((item, index) => (
            <li key={index}>
              <CatalogCard item={item} type={itemsType} onAction={onAction} />
            </li>
          ))}
        </ul>
      </ScrollRow>
      {anchor?.onClick.openUrl && (
        <Button kind="secondary" action={() => onAction(anchor.onClick)}>
          {anchor.label}
        </Button>
      )}
    </div>
  );
}
