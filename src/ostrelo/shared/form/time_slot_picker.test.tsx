/*
 * Submits a small form around the picker, first with a slot that is refused, then with one that is
 * right. `Schedule` owns the slot, and `isSubmitted` shows whether the form let it through.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Button } from '#/design_system/widgets/forms/button';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { HourOfDay, TimeSlot } from '#/sdk_model/alerts/days_and_times';
import { findFlaws } from '#test/accessible';
import { TimeSlotPicker } from './time_slot_picker';

const hours = [6, 7, 8, 9].map((hour) => new HourOfDay({ hour, label: `${hour} h` }));
let isSubmitted = false;

function Schedule() {
  // Starts and ends at 8 h. Equal hours are no slot, so the form is wrong before anything is
  // chosen.
  const [slot, setSlot] = useState(new TimeSlot({ start: hours[2]!, end: hours[2]! }));
  return (
    <InputForm onSubmit={() => void (isSubmitted = true)}>
      <TimeSlotPicker titles={{ start: 'De', end: 'À' }} hours={hours} slot={slot} onChange={setSlot} />
      <Button type="submit">Valider</Button>
    </InputForm>
  );
}

test('a time slot has to end after its start', async () => {
  const screen = await render(<Schedule />);
  const submit = screen.getByRole('button', { name: 'Valider' });
  await submit.click();
  const problem = screen.getByText("Veuillez renseigner une heure de début antérieure à l'heure de fin");
  await expect.element(problem).toBeVisible();
  expect(isSubmitted).toBe(false);
  expect(await findFlaws(screen.container)).toEqual([]);

  // From 7 h to 8 h is in order, so the same button now submits and the error goes.
  await screen.getByRole('combobox', { name: 'De' }).selectOptions('7 h');
  await submit.click();
  await expect.element(problem).not.toBeInTheDocument();
  expect(isSubmitted).toBe(true);
});
