import { Spoken } from '#/design_system/widgets/components/spoken';
import { toAccessibilityAmount } from '#/design_system/widgets/utils/texts';
import css from './day_choice.module.css';

type Props = {
  label: string;
  /** What screen readers say in place of the label, such as the whole date. */
  spoken?: string | undefined;
  /** The lowest of that day. */
  price?: string | undefined;
  isSelected: boolean;
  onPress: () => void;
};

/** A day to choose, or a group of days. */
export const DayChoice = ({ label, spoken = label, price, isSelected, onPress }: Props) => (
  <button
    type="button"
    className={css.day}
    aria-pressed={isSelected}
    onClick={() => {
      navigator.vibrate?.(10);
      onPress();
    }}
  >
    <Spoken as={price ? `${spoken}, ${toAccessibilityAmount(price)}` : spoken}>
      {label}
      {price && <b>{price}</b>}
    </Spoken>
  </button>
);
