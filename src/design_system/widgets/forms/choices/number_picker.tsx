import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './number_picker.module.css';

type Props = {
  /** What is counted; screen readers say it with the number. */
  label: string;
  value: number;
  min: number;
  max: number;
  onChange: (value: number) => void;
  decreaseLabel: string;
  increaseLabel: string;
};

/** A small number between a minus and a plus. */
export function NumberPicker({ label, value, min, max, onChange, decreaseLabel, increaseLabel }: Props) {
  // Still a button at its limit: a disabled one would lose the focus of who has just reached it.
  const button = (next: number, name: string, limit: string) => {
    const isOver = next < min || next > max;
    return {
      type: 'button',
      'aria-disabled': isOver,
      'aria-label': isOver ? `${name}, ${limit}` : name,
      onClick: () => isOver || onChange(next),
    } as const;
  };
  return (
    <div role="group" className={css.picker} aria-label={label}>
      <button {...button(value - 1, decreaseLabel, i18n('number_picker_min_quantity_srLabel'))}>
        <span>
          <Icon name="NavigationAndAction/less" />
        </span>
      </button>
      <output>
        <Spoken as={`${label} ${value}`}>{value}</Spoken>
      </output>
      <button {...button(value + 1, increaseLabel, i18n('number_picker_max_quantity_srLabel'))}>
        <span>
          <Icon name="NavigationAndAction/add" />
        </span>
      </button>
    </div>
  );
}
