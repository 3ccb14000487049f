import type { ReactNode } from 'react';
import { CounterIndicator } from '#/design_system/widgets/forms/choices/counter_indicator';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { useHold } from './hold';
import css from './card.module.css';

/** Where a card leads: to a page of the app, out of it, to an explanation, or to adding something. */
export type Leads = 'on' | 'outside' | 'details' | 'new';

export type CardProps = {
  children?: ReactNode;
  /** Drawn as a border in that colour. */
  tone?: 'ecology' | 'positive' | 'info' | 'warning' | 'alert' | undefined;
  /** Has that colour fill the card. */
  isFilled?: boolean;
  /** What the card lies on. */
  on?: 'background' | 'surface';
  /** Makes the whole card a button, but for its footer. */
  onPress?: (() => void) | undefined;
  onLongPress?: (() => void) | undefined;
  leads?: Leads | undefined;
  /** How much is new behind the card, and what screen readers say of it. */
  count?: number | undefined;
  countLabel?: string | undefined;
  /** Reaches the card's edges, above its other content. */
  header?: ReactNode;
  /** Stands under a line, out of the button. */
  footer?: ReactNode;
};

const signs = {
  on: () => <Icon name="NavigationAndAction/arrow_right" />,
  outside: () => <Icon name="NavigationAndAction/external_link" label={i18n('external_link_srLabel')} />,
  details: () => <Icon name="NavigationAndAction/info" label={i18n('information_textButton')} />,
  new: () => <Icon name="NavigationAndAction/add_full" />,
};

/** The box that nearly everything lies in. */
export function Card(card: CardProps) {
  const { children, tone, isFilled = false, on = 'background', header, footer } = card;
  const { onPress, onLongPress, leads, count = 0, countLabel } = card;
  const hold = useHold(onLongPress);
  const content = (
    <>
      <div className={css.body}>{children}</div>
      {count > 0 && <CounterIndicator count={count} spoken={countLabel} />}
      {leads && <span className={css.sign}>{signs[leads]()}</span>}
    </>
  );
  return (
    <div className={css.card} data-tone={tone} data-filled={isFilled} data-on={on}>
      {header}
      {onPress ? (
        <button type="button" className={css.content} onClick={onPress} {...hold}>
          {content}
        </button>
      ) : (
        children !== undefined && <div className={css.content}>{content}</div>
      )}
      {footer && <div className={css.footer}>{footer}</div>}
    </div>
  );
}
