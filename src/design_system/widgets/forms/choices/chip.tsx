import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { CounterIndicator } from './counter_indicator';
import css from './chip.module.css';

type Props = {
  children?: string | undefined;
  /** Without one the chip is shown but cannot be pressed. */
  action?: (() => void) | undefined;
  /** Whether it is the one chosen; nothing for a chip that only acts. */
  selected?: boolean | undefined;
  icon?: IconName | undefined;
  /** Stands after the text. */
  trailing?: IconName | undefined;
  /** How many are chosen behind the chip; with none it offers to add one. */
  count?: number | undefined;
  size?: 'small' | 'large';
  /** What the chip lies on. */
  on?: 'background' | 'surface';
  /** What screen readers say in place of the text. */
  spoken?: string | undefined;
};

/** A short text to press: a choice, a filter or a small action. */
export function Chip({
  children,
  action,
  selected,
  icon,
  count,
  trailing,
  size = 'small',
  on = 'background',
  spoken,
}: Props) {
  const end = trailing ?? (count === 0 ? 'NavigationAndAction/add_full' : undefined);
  return (
    <button
      type="button"
      className={css.chip}
      data-size={size}
      data-on={on}
      disabled={!action}
      aria-pressed={selected}
      aria-label={spoken}
      onClick={action}
    >
      <span>
        {icon && <Icon name={icon} size={size === 'large' ? 24 : 16} />}
        {children}
        {end && <Icon name={end} size={20} />}
        {!!count && <CounterIndicator count={count} type="base" spoken={String(count)} />}
      </span>
    </button>
  );
}
