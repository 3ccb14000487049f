import { type ReactNode, useRef, useState } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { readDate, writeDate } from './dates';
import { edit, type Format } from './editing';
import { Field } from './field';
import { useField } from './input_form';
import css from './input.module.css';

/** What there is to know about a kind of field; `input_descriptors.ts` has those of the app. */
export type InputDescriptor = {
  label: string;
  mandatory?: boolean | undefined;
  /** What is wrong with the value, or nothing. */
  validate?: ((value: string) => string | undefined) | undefined;
  maxLength?: number | undefined;
  /** Stands before the value and is no part of it. */
  prefix?: string | undefined;
  keyboard?: 'text' | 'numeric' | 'tel' | 'email';
  autoComplete?: string;
  autoCapitalize?: 'none' | 'words' | 'characters';
  /** Applied to whatever is typed. */
  format?: Format | undefined;
  /** Applied when the form is submitted. */
  sanitize?: (value: string) => string;
  /** Hides the value until the user asks to see it. */
  isSecret?: boolean;
  /** Offers the calendar for a day that can be typed as well. */
  days?: SelectableDays | undefined;
};

export type SelectableDays = {
  /** Today, unless another is given. */
  first?: Temporal.PlainDate | undefined;
  /** A year from now, unless another is given. */
  last?: Temporal.PlainDate | undefined;
  isSelectable?: (day: Temporal.PlainDate) => boolean;
  /** Shown for a day that is not selectable. */
  refusal?: string;
};

type Props = InputDescriptor & {
  value: string;
  onChange: (value: string) => void;
  /** What the owner found wrong; it is shown until the field is judged again. */
  error?: string | undefined;
  disabled?: boolean | undefined;
  autoFocus?: boolean | undefined;
  enterKeyHint?: 'done' | 'next' | 'search' | 'send' | undefined;
  /** Stands in the field, before the value. */
  before?: ReactNode;
  /** Adds a button that explains the field. */
  onInfo?: (() => void) | undefined;
};

/** A field for one line of text: `<Input {...inputEmailDescriptor()} value={email} onChange={setEmail} />`. */
export function Input({
  label,
  mandatory,
  validate,
  maxLength,
  prefix,
  keyboard = 'text',
  autoComplete = 'off',
  autoCapitalize = 'none',
  format,
  sanitize,
  isSecret = false,
  days,
  value,
  onChange,
  error,
  disabled,
  autoFocus = false,
  enterKeyHint,
  before,
  onInfo,
}: Props) {
  const [isHidden, setHidden] = useState(isSecret);
  const input = useRef<HTMLInputElement>(null);

  const refuse = (text: string) => {
    const day = days?.isSelectable && readDate(text);
    return day && !days.isSelectable!(day) ? days.refusal : undefined;
  };
  const [problem, showProblem] = useField({
    validate: () => (disabled ? undefined : (validate?.(value) ?? refuse(value))),
    tidy: () => sanitize && sanitize(value) !== value && onChange(sanitize(value)),
    error,
  });

  function type(field: HTMLInputElement) {
    const typed = { text: field.value, caret: field.selectionStart ?? field.value.length };
    const { text, caret } = edit(value, typed, { format, prefix, maxLength });
    // Written by hand: React would leave the caret at the end.
    if (text !== field.value) {
      field.value = text;
      field.setSelectionRange(caret, caret);
    }
    if (text !== value) onChange(text);
  }

  function pick(day: Temporal.PlainDate) {
    onChange(writeDate(day));
    showProblem(refuse(writeDate(day)));
  }

  function clear() {
    onChange('');
    input.current!.focus();
  }

  return (
    <Field
      {...{ label, mandatory, disabled, problem, prefix, before, onInfo }}
      after={
        days ? (
          <DayButton days={days} value={readDate(value)} disabled={disabled} onPick={pick} />
        ) : isSecret ? (
          <button
            type="button"
            className={css.button}
            aria-label={i18n(isHidden ? 'formInput_showPassword' : 'formInput_hidePassword')}
            disabled={disabled}
            onClick={() => setHidden(!isHidden)}
          >
            <Icon name={isHidden ? 'Divers/eye_open' : 'Divers/eye_visually-impaired'} />
          </button>
        ) : (
          // Out of the way of the Tab key, as keys clear a field without it.
          <button
            type="button"
            className={css.clear}
            tabIndex={-1}
            aria-label={i18n('formInput_cleanField', label)}
            onMouseDown={(event) => event.preventDefault()}
            onClick={clear}
          >
            <Icon name="Native/close_material" />
          </button>
        )
      }
    >
      {(attributes) => (
        <input
          ref={input}
          type={isHidden ? 'password' : 'text'}
          inputMode={keyboard}
          placeholder=" "
          spellCheck={false}
          {...{ value, autoComplete, autoCapitalize, autoFocus, enterKeyHint }}
          onChange={(event) => type(event.target)}
          {...attributes}
        />
      )}
    </Field>
  );
}

type DayButtonProps = {
  days: SelectableDays;
  value: Temporal.PlainDate | undefined;
  disabled: boolean | undefined;
  onPick: (day: Temporal.PlainDate) => void;
};

/** Opens the calendar of the platform. */
function DayButton({ days, value, disabled, onPick }: DayButtonProps) {
  const calendar = useRef<HTMLInputElement>(null);
  const today = Temporal.Now.plainDateISO();
  return (
    <span className={css.days}>
      <input
        ref={calendar}
        type="date"
        tabIndex={-1}
        aria-hidden
        min={(days.first ?? today).toString()}
        max={(days.last ?? today.add({ days: 365 })).toString()}
        value={value?.toString() ?? ''}
        onChange={(event) => event.target.value && onPick(Temporal.PlainDate.from(event.target.value))}
      />
      <button
        type="button"
        className={css.button}
        aria-label={i18n('formInput_selectDate')}
        disabled={disabled}
        onClick={() => calendar.current!.showPicker()}
      >
        <Icon name="Payment/calendar" />
      </button>
    </span>
  );
}
