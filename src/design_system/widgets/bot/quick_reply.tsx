import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import css from './quick_reply.module.css';

type Props = {
  children: string;
  /** Without one, it can't be chosen. */
  onPress?: (() => void) | undefined;
  /** The bot's own questions come first, those of a chat are outlined, and `row` takes the whole width. */
  kind?: 'primary' | 'secondary' | 'row';
  icon?: IconName | undefined;
  hasArrow?: boolean;
};

/** An answer to choose instead of writing it. */
export const QuickReply = ({ children, onPress, kind = 'primary', icon, hasArrow = false }: Props) => (
  <button type="button" className={css.reply} data-kind={kind} disabled={!onPress} onClick={onPress}>
    {icon && <Icon name={icon} size={20} />}
    {children}
    {hasArrow && <Icon name="NavigationAndAction/arrow_right" size={20} />}
  </button>
);
