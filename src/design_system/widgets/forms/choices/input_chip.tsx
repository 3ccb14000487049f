import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './input_chip.module.css';

type Props = {
  children: string;
  onRemove?: (() => void) | undefined;
  onPress?: (() => void) | undefined;
  /** What the chip lies on. */
  on?: 'background' | 'surface';
  /** What screen readers say in place of the text. */
  spoken?: string | undefined;
};

/** Something that was entered or chosen, and can be taken away again. */
export function InputChip({ children, onRemove, onPress, on = 'background', spoken = children }: Props) {
  return (
    <span className={css.chip} data-on={on}>
      {onPress ? (
        <button type="button" aria-label={spoken} onClick={onPress}>
          {children}
        </button>
      ) : (
        <span>{children}</span>
      )}
      {onRemove && (
        <button
          type="button"
          aria-label={`${i18n('tooltip_inputChip_deleteMessage')}, ${spoken}`}
          title={i18n('tooltip_inputChip_deleteMessage')}
          onClick={onRemove}
        >
          <Icon name="NavigationAndAction/remove_full" size={18} />
        </button>
      )}
    </span>
  );
}
