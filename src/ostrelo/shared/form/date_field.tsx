/*
 * Turns typed text into a `PlainDate` for its owner. The text lives here as state; each change is
 * stored, then read, and only a whole date goes on to `onChange`.
 */
import { useState } from 'react';
import { readDate, writeDate } from '#/design_system/widgets/forms/inputs/dates';
import { Input, type SelectableDays } from '#/design_system/widgets/forms/inputs/input';
import {
  type InputAdditionalCheck,
  inputDatePickerDescriptor,
} from '#/design_system/widgets/forms/inputs/input_descriptors';

type Props = {
  label: string;
  date: Temporal.PlainDate | undefined;
  /** Hears of whole dates only. */
  onChange: (date: Temporal.PlainDate) => void;
  days: SelectableDays;
  emptyText?: string | undefined;
  error?: string | undefined;
  additionalChecks?: readonly InputAdditionalCheck[];
  disabled?: boolean;
};

/** A day for an owner that thinks in days: the field keeps what is typed until it is one. */
export function DateField({ label, date, onChange, days, emptyText, error, additionalChecks, disabled }: Props) {
  // Takes `date` at mounting only, so a later one does not overwrite what is being typed. A
  // disabled field shows `date` itself.
  const [typed, setTyped] = useState(date && writeDate(date));

  function type(value: string) {
    setTyped(value);
    // Unfinished text reads as no day: the owner hears nothing and keeps the day it had.
    const day = readDate(value);
    if (day) onChange(day);
  }

  return (
    <Input
      {...inputDatePickerDescriptor(label, days, { emptyText, ...(additionalChecks && { additionalChecks }) })}
      value={(disabled ? date && writeDate(date) : typed) ?? ''}
      onChange={type}
      error={error}
      disabled={disabled}
    />
  );
}
