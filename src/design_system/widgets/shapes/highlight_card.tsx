import type { ReactNode } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { Tag, topicIcons } from './tag';
import css from './highlight_card.module.css';

const types = ['proactivity', 'promo', 'tips', 'travel'] as const;
export type HighlightCardType = (typeof types)[number];

export const highlightCardTypeOf = (code: string): HighlightCardType =>
  types.find((type) => type === code.toLowerCase()) ?? 'tips';

type Props = {
  type: HighlightCardType;
  title: string;
  text: string;
  /** What screen readers say in place of the text. */
  spokenText?: string | undefined;
  onClose?: (() => void) | undefined;
  /** What the card is about, such as another card. */
  children?: ReactNode;
  /** Links to follow the text. */
  links?: ReactNode;
};

/** A suggestion in the colour of what it is about. */
export function HighlightCard({ type, title, text, spokenText, onClose, children, links }: Props) {
  return (
    <section className={css.card} data-type={type}>
      <div className={css.head}>
        <Tag topic={type} text={title} size="small" icon={topicIcons[type]} />
        {onClose && (
          <button type="button" aria-label={i18n('close')} onClick={onClose}>
            <Icon name="Native/close_ios" />
          </button>
        )}
      </div>
      <p>{spokenText ? <Spoken as={spokenText}>{text}</Spoken> : text}</p>
      {children && <div className={css.content}>{children}</div>}
      {links && <div className={css.links}>{links}</div>}
    </section>
  );
}
