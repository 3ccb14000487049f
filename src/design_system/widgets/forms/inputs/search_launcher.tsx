import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './search_launcher.module.css';

type Props = {
  placeholder: string;
  /** Opens the search. */
  onPress: () => void;
  /** What the round button at the end does. */
  action: { icon: IconName; label: string; run: () => void };
};

/** Looks like the field of a search, and opens it. */
export function SearchLauncher({ placeholder, onPress, action }: Props) {
  return (
    <div className={css.launcher}>
      <button type="button" aria-label={i18n('searchLauncher_button_srlabel', placeholder)} onClick={onPress}>
        {placeholder}
      </button>
      <button type="button" aria-label={action.label} onClick={action.run}>
        <Icon name={action.icon} />
      </button>
    </div>
  );
}
