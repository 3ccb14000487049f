import css from './slider.module.css';

type Props = {
  label: string;
  value: number;
  min: number;
  max: number;
  step?: number;
  /** Called while the thumb moves. Without it the slider cannot be moved. */
  onChange?: ((value: number) => void) | undefined;
  /** The value in words, for screen readers. */
  spoken?: string | undefined;
};

export function Slider({ label, value, min, max, step = 1, onChange, spoken }: Props) {
  return (
    <input
      type="range"
      className={css.slider}
      style={{ '--part': (value - min) / (max - min) }}
      aria-label={label}
      aria-valuetext={spoken}
      disabled={!onChange}
      {...{ value, min, max, step }}
      onChange={(event) => onChange?.(event.target.valueAsNumber)}
    />
  );
}
