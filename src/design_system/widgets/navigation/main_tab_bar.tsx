import { CounterIndicator } from '#/design_system/widgets/forms/choices/counter_indicator';
import { Icon } from '#/design_system/widgets/icons/icon';
import css from './main_tab_bar.module.css';

export interface MainTab {
  title: string;
  icon: `${string}/${string}`;
  selectedIcon: `${string}/${string}`;
  /** Shown as a badge unless 0. */
  count?: number;
}
type Props = { label: string; tabs: readonly MainTab[]; selected: number; onSelect: (index: number) => void };

/** The bar at the lower edge of the main screen, dark in both themes. */
export function MainTabBar({ label, tabs, selected, onSelect }: Props) {
  return (
    <nav className={css.bar} aria-label={label}>
      {tabs.map(({ title, icon, selectedIcon, count = 0 }, index) => (
        <button
          key={title}
          type="button"
          aria-current={index === selected ? 'page' : undefined}
          onClick={() => onSelect(index)}
        >
          <Icon name={index === selected ? selectedIcon : icon} />
          <span className={css.title}>{title}</span>
          {count > 0 && (
            <span className={css.badge}>
              <CounterIndicator count={count} />
            </span>
          )}
        </button>
      ))}
    </nav>
  );
}
