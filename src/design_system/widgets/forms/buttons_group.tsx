import type { MouseEvent, ReactNode } from 'react';
import css from './buttons_group.module.css';

type Props = {
  /** The primary button first. */
  children: ReactNode;
  /** Side by side, they are stacked when there is no room. */
  axis?: 'vertical' | 'horizontal';
  /** Takes the whole width. */
  expand?: boolean;
};

/** The choices that end a screen or a question, all of the same width. While one works, the others wait. */
export function ButtonsGroup({ children, axis = 'vertical', expand = false }: Props) {
  return (
    <div className={css.group} data-axis={axis} data-expand={expand} onClickCapture={waitForBusy}>
      {children}
    </div>
  );
}

function waitForBusy(event: MouseEvent) {
  if (!event.currentTarget.querySelector('[aria-busy="true"]')) return;
  event.preventDefault();
  event.stopPropagation();
}
