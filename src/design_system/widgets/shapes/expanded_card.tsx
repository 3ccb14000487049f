import { type ReactNode, useState } from 'react';
import { Expandable } from '#/design_system/widgets/components/expandable';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { Card } from './card';
import css from './expanded_card.module.css';

type Props = {
  title: ReactNode;
  /** Makes the title a button of its own, so that only the arrow opens the card. */
  onTitlePress?: (() => void) | undefined;
  isOpenAtFirst?: boolean;
  /** For an owner that opens and closes the card itself. */
  isOpen?: boolean | undefined;
  onToggle?: ((isOpen: boolean) => void) | undefined;
  children: ReactNode;
};

/** A card that shows its content only when it is opened. */
export function ExpandedCard({ title, onTitlePress, isOpenAtFirst = false, onToggle, children, ...given }: Props) {
  const [isOpenByItself, setIsOpen] = useState(isOpenAtFirst);
  const isOpen = given.isOpen ?? isOpenByItself;

  function toggle() {
    setIsOpen(!isOpen);
    onToggle?.(!isOpen);
  }

  const opener = { type: 'button', 'aria-expanded': isOpen, onClick: toggle } as const;
  const head = onTitlePress ? (
    <div className={css.head}>
      <button type="button" className={css.title} onClick={onTitlePress}>
        {title}
      </button>
      <button
        className={css.arrow}
        aria-label={isOpen ? i18n('accessibility_expanded') : i18n('accessibility_collapsed')}
        {...opener}
      >
        <Icon name="NavigationAndAction/arrow_down" />
      </button>
    </div>
  ) : (
    <button className={css.head} {...opener}>
      <span className={css.title}>{title}</span>
      <span className={css.arrow}>
        <Icon name="NavigationAndAction/arrow_down" />
      </span>
    </button>
  );
  return (
    <Card
      header={
        <>
          {head}
          <Expandable open={isOpen}>{children}</Expandable>
        </>
      }
    />
  );
}
