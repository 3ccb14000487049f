/*
 * Lets a start and an end be picked on two wheels and has the surrounding form refuse a slot that
 * does not run forward. The slot belongs to the owner: a turn of a wheel makes a new one with that
 * end replaced and hands it to `onChange`.
 */
import { useId } from 'react';
import { ErrorMessage } from '#/design_system/widgets/forms/inputs/error_message';
import { useField } from '#/design_system/widgets/forms/inputs/input_form';
import { WheelPicker } from '#/design_system/widgets/forms/pickers/wheel_picker';
import { i18n } from '#/i18n';
import type { HourOfDay, TimeSlot } from '#/sdk_model/alerts/days_and_times';
import css from './time_slot_picker.module.css';

type Props = {
  /** Stand beside the two hours. */
  titles: Readonly<Record<'start' | 'end', string>>;
  /**
   * The wheels show these in the order given. The slot's hours are found among them by number, so
   * they need not be the same objects.
   */
  hours: readonly HourOfDay[];
  slot: TimeSlot;
  onChange: (slot: TimeSlot) => void;
};

/** From one hour to a later one. */
export function TimeSlotPicker({ titles, hours, slot, onChange }: Props) {
  const id = useId();
  // Strictly before: 8 to 8 is refused, and so is 22 to 6, as no slot runs past midnight.
  const isOrdered = slot.start.hour < slot.end.hour;
  // A wrong slot still reaches the owner while the wheels turn; it is the form's check that holds
  // it back.
  const [problem] = useField({ validate: () => (isOrdered ? undefined : i18n('lowPriceAlert_hourError')) });
  return (
    <div role="group" aria-describedby={id} aria-invalid={problem !== undefined} tabIndex={-1}>
      <div className={css.wheels}>
        {(['start', 'end'] as const).map((end) => (
          <div key={end} className={css.wheel}>
            <span aria-hidden>{titles[end]}</span>
            <WheelPicker
              label={titles[end]}
              options={hours.map(({ label }) => label)}
              selected={hours.findIndex(({ hour }) => hour === slot[end].hour)}
              onSelect={(index) => onChange(slot.rebuild({ [end]: hours[index]! }))}
              loops
            />
          </div>
        ))}
      </div>
      <ErrorMessage id={id} text={problem} />
    </div>
  );
}
