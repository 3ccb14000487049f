import { useId, useState } from 'react';
import { Slider } from '#/design_system/widgets/forms/choices/slider';
import { ErrorMessage } from '#/design_system/widgets/forms/inputs/error_message';
import { useField } from '#/design_system/widgets/forms/inputs/input_form';
import css from './slider_input.module.css';

type Props = {
  title: string;
  /** As it was typed, so maybe no number at all: see `numberWithin`. */
  value: string;
  onChange: (value: string) => void;
  min: number;
  max: number;
  /** Follows the number. */
  unit: string;
  /** What the two ends of the slider stand for. */
  ends: readonly [string, string];
  errorText: string;
};

/** The number that was typed, if it lies within the bounds. */
export function numberWithin(value: string, min: number, max: number): number | undefined {
  const number = value.trim() ? Number(value.replace(',', '.')) : NaN;
  return number >= min && number <= max ? number : undefined;
}

/** A number that is typed, or chosen on a slider. */
export function SliderInput({ title, value, onChange, min, max, unit, ends, errorText }: Props) {
  const id = useId();
  const number = numberWithin(value, min, max);
  const [problem] = useField({ validate: () => (number === undefined ? errorText : undefined) });
  // The slider waits where it is while something else is typed.
  const [shown, setShown] = useState(number ?? min);
  if (number !== undefined && number !== shown) setShown(number);

  return (
    <div className={css.slider}>
      <label className={css.head}>
        {title}
        <input
          inputMode="decimal"
          value={value}
          aria-invalid={problem !== undefined}
          aria-describedby={id}
          onChange={(event) => onChange(event.target.value)}
        />
        <b>{unit}</b>
      </label>
      <ErrorMessage id={id} text={problem} />
      <Slider
        label={title}
        value={shown}
        min={min}
        max={max}
        spoken={`${Math.trunc(shown)} ${unit}`}
        onChange={(next) => onChange(String(Math.trunc(next)))}
      />
      <p className={css.ends}>
        <span>{ends[0]}</span>
        <span>{ends[1]}</span>
      </p>
    </div>
  );
}
