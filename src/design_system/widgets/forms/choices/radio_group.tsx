import { type ReactNode, useId } from 'react';
import { Expandable } from '#/design_system/widgets/components/expandable';
import { ErrorMessage } from '#/design_system/widgets/forms/inputs/error_message';
import { useField } from '#/design_system/widgets/forms/inputs/input_form';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './radio_group.module.css';

type Option<T> = {
  value: T;
  label: string;
  subtitle?: string | undefined;
  icon?: IconName | undefined;
  /** What screen readers say in place of the label. */
  spoken?: string | undefined;
  disabled?: boolean;
  /** Opens below while the option is selected. */
  content?: ReactNode;
};

type Props<T> = {
  /** What is chosen, said by screen readers. */
  label: string;
  options: readonly Option<T>[];
  selected: T | undefined;
  /** Without one the choice is shown but cannot be changed. */
  onSelect?: ((value: T) => void) | undefined;
  /**
   * `line` puts them next to each other, `cards` and `rows` below, the latter for a card around them all. `tiles` are
   * pictures with a name, and `switch` is for two or three short ones.
   */
  look?: 'line' | 'cards' | 'rows' | 'tiles' | 'switch';
  /** What the options lie on. */
  on?: 'background' | 'surface';
  mandatory?: boolean;
  /** Said when the form is submitted without a choice that is mandatory. */
  errorText?: string | undefined;
};

/** One choice among several. */
export function RadioGroup<T>({
  label,
  options,
  selected,
  onSelect,
  look = 'line',
  on = 'background',
  mandatory = false,
  errorText = i18n('formInput_emptyField'),
}: Props<T>) {
  const id = useId();
  const isChosen = options.some(({ value }) => value === selected);
  const [problem] = useField({ validate: () => (mandatory && !isChosen ? errorText : undefined) });

  return (
    <div
      role="radiogroup"
      aria-label={label}
      aria-required={mandatory}
      aria-invalid={problem !== undefined}
      aria-describedby={`${id}-problem`}
    >
      <div className={css.options} data-look={look} data-on={on}>
        {options.map(({ value, label, subtitle, icon, spoken, disabled = false, content }, index) => (
          <div key={index} className={css.option}>
            <label>
              <input
                type="radio"
                name={id}
                checked={value === selected}
                disabled={disabled || !onSelect}
                aria-label={spoken}
                onChange={() => onSelect?.(value)}
              />
              {icon && <Icon name={icon} size={look === 'tiles' ? 40 : 24} />}
              <span className={css.text}>
                {label}
                {subtitle && <small>{subtitle}</small>}
              </span>
            </label>
            {content && (
              <Expandable open={value === selected}>
                <div className={css.content}>{content}</div>
              </Expandable>
            )}
          </div>
        ))}
      </div>
      <ErrorMessage id={`${id}-problem`} text={problem} />
    </div>
  );
}
