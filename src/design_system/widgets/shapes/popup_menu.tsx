import { type KeyboardEvent, useId, useRef } from 'react';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './popup_menu.module.css';

type Props = {
  items: readonly { label: string; icon?: IconName; action: () => void }[];
  /** Names the button; the menu is about what stands beside it. */
  label?: string | undefined;
  icon?: IconName;
};

const steps: Record<string, (at: number, count: number) => number> = {
  ArrowUp: (at, count) => (at + count - 1) % count,
  ArrowDown: (at, count) => (at + 1) % count,
  Home: () => 0,
  End: (_, count) => count - 1,
};

/** A button that opens a short list of things to do. */
export function PopupMenu({ items, label, icon = 'NavigationAndAction/more_horizontal' }: Props) {
  const id = useId();
  const menu = useRef<HTMLDivElement>(null);
  const opener = useRef<HTMLButtonElement>(null);

  function place() {
    const { bottom, right } = opener.current!.getBoundingClientRect();
    const { offsetWidth, offsetHeight, style } = menu.current!;
    style.left = `${Math.max(8, right - offsetWidth)}px`;
    style.top = `${Math.max(8, Math.min(bottom, innerHeight - offsetHeight - 8))}px`;
    menu.current!.querySelector('button')!.focus();
  }

  function move(event: KeyboardEvent) {
    const buttons = [...menu.current!.querySelectorAll('button')];
    const step = steps[event.key];
    if (step) buttons[step(buttons.indexOf(event.target as HTMLButtonElement), buttons.length)]!.focus();
    else if (event.key === 'Escape' || event.key === 'Tab') menu.current!.hidePopover();
    else return;
    event.preventDefault();
  }

  return (
    <>
      <button
        ref={opener}
        type="button"
        className={css.opener}
        aria-label={label ?? i18n('accessibility_popupMenu')}
        aria-haspopup="menu"
        popoverTarget={id}
      >
        <Icon name={icon} />
      </button>
      <div
        ref={menu}
        id={id}
        role="menu"
        popover="auto"
        className={css.menu}
        onToggle={({ newState }) => newState === 'open' && place()}
        onKeyDown={move}
      >
        {items.map(({ label, icon, action }) => (
          <button
            key={label}
            type="button"
            role="menuitem"
            tabIndex={-1}
            onClick={() => {
              menu.current!.hidePopover();
              action();
            }}
          >
            {icon && <Icon name={icon} />}
            {label}
          </button>
        ))}
      </div>
    </>
  );
}
