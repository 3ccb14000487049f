import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { useRunning } from '#/design_system/widgets/utils/running';
import { i18n } from '#/i18n';
import css from './action_swipe.module.css';

type Action = () => void | Promise<void>;

type Props = {
  children: ReactNode;
  /** Runs when the row is pushed out to the left; the owner then leaves the row out. */
  onDelete?: Action | undefined;
  /** Runs when the row is pushed to the right, from where it comes back. */
  onRead?: Action | undefined;
};

/**
 * A row of a list with actions beside it: a swipe brings one into view and runs it. They are buttons as well, so that
 * keys and screen readers reach them.
 */
export function ActionSwipe({ children, onDelete, onRead }: Props) {
  const scroller = useRef<HTMLDivElement>(null);
  const row = useRef<HTMLDivElement>(null);
  const isSwiped = useRef(false);
  const [, run] = useRunning();

  const rest = (behavior: ScrollBehavior = 'auto') => {
    void scroller.current?.scrollTo({ left: row.current!.offsetLeft, behavior });
  };
  useLayoutEffect(() => rest('instant'), []);

  const act = (action: Action) => void run(action).then(() => requestAnimationFrame(() => rest()));

  function settle({ scrollLeft, clientWidth }: HTMLElement) {
    const side = Math.round((scrollLeft - row.current!.offsetLeft) / clientWidth);
    const action = side < 0 ? onRead : side > 0 ? onDelete : undefined;
    if (!isSwiped.current || !action) return;
    isSwiped.current = false;
    act(action);
  }

  // A panel that comes into view because it is focused waits to be pressed.
  const panel = (tone: string, icon: IconName, label: string, action: Action) => (
    <button
      type="button"
      className={css.panel}
      data-tone={tone}
      onClick={() => act(action)}
      onFocus={() => void (isSwiped.current = false)}
      onBlur={() => rest()}
    >
      <span>
        <Icon name={icon} />
        {label}
      </span>
    </button>
  );

  return (
    <div
      ref={scroller}
      className={css.scroller}
      onTouchStart={() => void (isSwiped.current = true)}
      onScrollEnd={(event) => event.target === event.currentTarget && settle(event.currentTarget)}
    >
      {onRead && panel('read', 'Communication/bubble', i18n('notifications_center_read_title'), onRead)}
      <div ref={row} className={css.row}>
        {children}
      </div>
      {onDelete && panel('delete', 'NavigationAndAction/bin', i18n('delete'), onDelete)}
    </div>
  );
}
