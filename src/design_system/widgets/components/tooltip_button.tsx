import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './tooltip_button.module.css';

/** The round button that opens an explanation. */
export function TooltipButton({ onOpen, icon = 'NavigationAndAction/info' }: { onOpen: () => void; icon?: IconName }) {
  return (
    <button type="button" className={css.button} aria-label={i18n('information_textButton')} onClick={onOpen}>
      <Icon name={icon} />
    </button>
  );
}
