import type { ReactNode } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { RadioGroup } from '#/design_system/widgets/forms/choices/radio_group';
import { i18n } from '#/i18n';
import { DayPicker } from './day_picker';
import { HourPicker, MinutePicker } from './wheel_picker';
import css from './door_to_door_date_picker.module.css';

/** When to leave, or to arrive by. */
export type PickerMode = {
  /** The first day to choose from. */
  today: Temporal.ZonedDateTime;
  selectedDate: Temporal.ZonedDateTime;
  /** Whether the date is that of the departure. */
  departureMode: boolean;
};

type Props = {
  pickerMode: PickerMode;
  onPickerModeUpdated: (pickerMode: PickerMode) => void;
  onApply: () => void | Promise<void>;
  departureModeSwitchDisplayed?: boolean;
  numberOfDays?: number | undefined;
  message?: ReactNode;
};

/** The day and time of a journey from door to door. */
export function DoorToDoorDatePicker({
  pickerMode,
  onPickerModeUpdated,
  onApply,
  departureModeSwitchDisplayed = true,
  numberOfDays,
  message,
}: Props) {
  const { today, selectedDate, departureMode } = pickerMode;
  const pick = (part: { year: number; month: number; day: number } | { hour: number } | { minute: number }) =>
    onPickerModeUpdated({ ...pickerMode, selectedDate: selectedDate.with(part) });

  return (
    <div className={css.picker}>
      {departureModeSwitchDisplayed && (
        <RadioGroup
          label={i18n('datepickerDoorToDoorSearchTypeAria')}
          look="switch"
          options={[
            { value: true, label: i18n('toGo_label') },
            { value: false, label: i18n('toArrive_label') },
          ]}
          selected={departureMode}
          onSelect={(value) => onPickerModeUpdated({ ...pickerMode, departureMode: value })}
        />
      )}
      {message}
      <DayPicker
        today={today.toPlainDate()}
        numberOfDays={numberOfDays}
        selected={selectedDate.toPlainDate()}
        onSelect={({ year, month, day }) => pick({ year, month, day })}
      />
      <div className={css.time}>
        <HourPicker value={selectedDate.hour} onChange={(hour) => pick({ hour })} />
        <MinutePicker value={selectedDate.minute} onChange={(minute) => pick({ minute })} />
      </div>
      <Button action={onApply}>{i18n('apply')}</Button>
    </div>
  );
}
