import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import css from './scroll_row.module.css';

type Props = {
  /** Adds arrows for those who have no finger to swipe with; they show while there is more on their side. */
  hasArrows?: boolean;
  children: ReactNode;
};

/** Things side by side that may be wider than the page, and fade out towards where there are more. */
export function ScrollRow({ hasArrows = false, children }: Props) {
  const row = useRef<HTMLDivElement>(null);
  return (
    <div className={css.frame}>
      <div ref={row} className={css.row}>
        {children}
      </div>
      {hasArrows && <Arrow side="left" row={row} />}
      {hasArrows && <Arrow side="right" row={row} />}
    </div>
  );
}

const step = 300;

/** Scrolls on a tap, and goes on while held. Keys and screen readers move through the content itself. */
function Arrow({ side, row }: { side: 'left' | 'right'; row: React.RefObject<HTMLDivElement | null> }) {
  const [hasMore, setHasMore] = useState(false);
  const timer = useRef(0);

  useEffect(() => {
    const element = row.current!;
    const look = () => {
      const { scrollLeft, scrollWidth, clientWidth } = element;
      setHasMore(side === 'left' ? scrollLeft > 1 : scrollLeft < scrollWidth - clientWidth - 1);
    };
    const observer = new ResizeObserver(look);
    observer.observe(element);
    element.addEventListener('scroll', look, { passive: true });
    return () => {
      observer.disconnect();
      element.removeEventListener('scroll', look);
    };
  }, [row, side]);

  const scroll = () => row.current!.scrollBy({ left: side === 'left' ? -step : step });
  const stop = () => clearInterval(timer.current);

  return (
    <button
      type="button"
      className={css.arrow}
      data-side={side}
      data-shown={hasMore}
      tabIndex={-1}
      aria-hidden
      onClick={scroll}
      onPointerDown={() => (timer.current = window.setInterval(scroll, step))}
      onPointerUp={stop}
      onPointerLeave={stop}
      onPointerCancel={stop}
    >
      <Icon name={`NavigationAndAction/arrow_${side}`} />
    </button>
  );
}
