import type { ReactNode } from 'react';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { Tag } from '#/design_system/widgets/shapes/tag';
import { Picture } from './picture';
import { TitleSubtitle } from './title_subtitle';
import css from './catalog_product_card.module.css';

type Props = {
  title?: string | undefined;
  /** May hold HTML. */
  subtitle?: string | undefined;
  /** Stands above the title. */
  overline?: string | undefined;
  /** The address of a picture. */
  picture?: string | undefined;
  /** Takes the place of the picture, such as a video. */
  media?: ReactNode;
  /** Lies on the picture. */
  logo?: IconName | undefined;
  /** Says what is special, such as a discount. */
  tag?: string | undefined;
  price?: ReactNode;
  /** Runs on a tap anywhere on the card. */
  onPress?: (() => void) | undefined;
  /** Says what a tap does, in a row of its own. */
  link?: { label: string; isExternal?: boolean } | undefined;
  /** Takes the links in the subtitle; otherwise they open outside of the app. */
  onLinkPress?: ((address: string) => void) | undefined;
  size?: 'medium' | 'large';
};

/** A product with its picture, among others. */
export function CatalogProductCard({ title, subtitle, overline, picture, media, logo, tag, price, ...more }: Props) {
  const { onPress, link, onLinkPress, size = 'medium' } = more;
  return (
    <article className={css.card} data-size={size}>
      <div className={css.media}>
        {media ?? <Picture address={picture} />}
        {logo && <Icon name={logo} size={48} />}
        {tag && (
          <span className={css.tag}>
            <Tag topic="discount" text={tag} />
          </span>
        )}
      </div>
      <div className={css.text}>
        {overline && <p className={css.overline}>{overline}</p>}
        {title && (
          <h3>
            {onPress && !link ? (
              <button type="button" onClick={onPress}>
                {title}
              </button>
            ) : (
              title
            )}
          </h3>
        )}
        {subtitle && <TitleSubtitle subtitle={subtitle} onLinkPress={onLinkPress} />}
        {price && <div className={css.price}>{price}</div>}
      </div>
      {link && (
        <div className={css.link}>
          <LinkButton external={link.isExternal ?? false} arrow="right" action={onPress}>
            {link.label}
          </LinkButton>
        </div>
      )}
    </article>
  );
}
