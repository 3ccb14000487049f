import { type SyntheticEvent, useEffect, useEffectEvent, useRef } from 'react';
import { i18n } from '#/i18n';
import css from './wheel_picker.module.css';

type Props = {
  label: string;
  options: readonly string[];
  /** The same in the words of screen readers. */
  spoken?: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
  /** The list goes round: the first row follows the last. */
  loops?: boolean;
  disabled?: boolean;
};

/**
 * A list that is turned until the wanted row lies between the two lines. Keyboards and screen readers use the
 * drop-down list that lies over it.
 */
export function WheelPicker({
  label,
  options,
  spoken = options,
  selected,
  onSelect,
  loops = false,
  disabled = false,
}: Props) {
  const list = useRef<HTMLDivElement>(null);
  /** The row that the wheel itself has last come to rest on. */
  const rested = useRef<number>(undefined);
  const rounds = loops ? [0, 1, 2] : [0];
  const count = options.length;

  /** Puts a row between the lines, in the middle round, so that the list can be turned on either way. */
  const show = (row: number) => {
    const { firstElementChild } = list.current!;
    list.current!.scrollTop = ((loops ? count : 0) + row) * firstElementChild!.clientHeight;
  };

  // Never against the finger that turns it on while the owner still takes in the last row.
  const follow = useEffectEvent(() => {
    if (selected !== rested.current) show(selected);
  });
  useEffect(() => follow(), [selected]);

  function rest() {
    const { scrollTop, firstElementChild } = list.current!;
    const row = Math.round(scrollTop / firstElementChild!.clientHeight) % count;
    rested.current = row;
    if (loops) show(row);
    if (row !== selected) onSelect(row);
  }

  function tap({ target }: SyntheticEvent) {
    const row = Array.prototype.indexOf.call(list.current!.children, target);
    if (row >= 0) onSelect(row % count);
  }

  return (
    <div className={css.wheel} inert={disabled}>
      <select
        aria-label={label}
        value={selected}
        disabled={disabled}
        onChange={(event) => onSelect(Number(event.target.value))}
      >
        {spoken.map((option, index) => (
          <option key={index} value={index}>
            {option}
          </option>
        ))}
      </select>
      <div ref={list} className={css.list} aria-hidden tabIndex={-1} onScrollEnd={rest} onClick={tap}>
        {rounds.flatMap((round) =>
          options.map((option, index) => (
            <div key={`${round} ${index}`} data-selected={index === selected && !disabled}>
              {option}
            </div>
          )),
        )}
      </div>
    </div>
  );
}

const upTo = (count: number) => Array.from({ length: count }, (_, value) => String(value).padStart(2, '0'));
const hours = upTo(24);
const minutes = upTo(60);

type NumberProps = { value: number; onChange: (value: number) => void; disabled?: boolean };

export const HourPicker = ({ value, onChange, disabled = false }: NumberProps) => (
  <WheelPicker
    label={i18n('datepickerDoorToDoor_selectHour')}
    options={hours}
    selected={value}
    onSelect={onChange}
    disabled={disabled}
    loops
  />
);

export const MinutePicker = ({ value, onChange, disabled = false }: NumberProps) => (
  <WheelPicker
    label={i18n('datepickerDoorToDoor_selectMinutes')}
    options={minutes}
    selected={value}
    onSelect={onChange}
    disabled={disabled}
    loops
  />
);
