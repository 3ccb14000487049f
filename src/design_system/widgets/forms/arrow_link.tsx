import type { ReactNode } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import css from './arrow_link.module.css';

/** A row that leads on. */
export function ArrowLink({ children, action }: { children: ReactNode; action: () => void }) {
  return (
    <button type="button" className={css.row} onClick={action}>
      <span>{children}</span>
      <Icon name="NavigationAndAction/arrow_right" />
    </button>
  );
}
