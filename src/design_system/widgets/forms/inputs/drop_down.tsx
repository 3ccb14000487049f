import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { Field } from './field';
import { useField } from './input_form';
import css from './drop_down.module.css';

type Props<T> = {
  label: string;
  options: readonly { value: T; label: string }[];
  selected: T | undefined;
  onSelect: (value: T) => void;
  mandatory?: boolean;
  /** Said when the form is submitted without a choice that is mandatory. */
  errorText?: string | undefined;
  disabled?: boolean;
  /** Shown in place of a choice while disabled. */
  disabledHint?: string | undefined;
};

/** A choice from a list that the platform opens. */
export function DropDown<T>({
  label,
  options,
  selected,
  onSelect,
  mandatory = false,
  errorText = i18n('formInput_emptyField'),
  disabled = false,
  disabledHint,
}: Props<T>) {
  const at = options.findIndex(({ value }) => value === selected);
  const [problem] = useField({ validate: () => (mandatory && !disabled && at < 0 ? errorText : undefined) });
  const hint = disabled ? disabledHint : undefined;

  return (
    <Field {...{ label, mandatory, disabled, problem }}>
      {(attributes) => (
        <>
          {/* A native list cuts long texts off, so it lies unseen over the text. */}
          <span className={css.text} aria-hidden>
            {options[at]?.label ?? hint}
          </span>
          <select
            className={css.list}
            value={at}
            onChange={(event) => onSelect(options[Number(event.target.value)]!.value)}
            {...attributes}
          >
            {at < 0 && <option value={-1}>{hint}</option>}
            {options.map((option, index) => (
              <option key={index} value={index}>
                {option.label}
              </option>
            ))}
          </select>
          <span className={css.arrow}>
            <Icon name="NavigationAndAction/arrow_down" />
          </span>
        </>
      )}
    </Field>
  );
}
