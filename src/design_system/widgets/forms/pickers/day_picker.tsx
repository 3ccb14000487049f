import { i18n } from '#/i18n';
import { addDays, dayFormat, toDay } from './days';
import { WheelPicker } from './wheel_picker';

type Props = {
  /** The first day of the list. */
  today: Temporal.PlainDate;
  numberOfDays?: number | undefined;
  selected: Temporal.PlainDate;
  onSelect: (day: Temporal.PlainDate) => void;
};

/** A wheel of days, from today on. */
export function DayPicker({ today, numberOfDays = 365, selected, onSelect }: Props) {
  const first = toDay(today);
  const days = Array.from({ length: numberOfDays }, (_, index) => addDays(first, index));
  const near = [i18n('today'), i18n('tomorrow')];
  const short = dayFormat({ weekday: 'short', day: 'numeric', month: 'short' });
  const long = dayFormat({ dateStyle: 'full' });
  return (
    <WheelPicker
      label={i18n('datepickerDoorToDoor_selectDay')}
      options={days.map((day, index) => near[index] ?? short(day))}
      spoken={days.map((day, index) => near[index] ?? long(day))}
      selected={today.until(selected, { largestUnit: 'day' }).days}
      onSelect={(index) => onSelect(today.add({ days: index }))}
    />
  );
}
