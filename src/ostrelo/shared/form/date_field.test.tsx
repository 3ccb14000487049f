/*
 * Types into the field as a passenger would and checks which days reach the owner.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { DateField } from './date_field';

test('the owner of a date hears of days that the calendar has, and of no other', async () => {
  const days: string[] = [];
  const screen = await render(
    <DateField label="Début" date={undefined} days={{}} onChange={(day) => days.push(day.toString())} />,
  );
  const field = screen.getByRole('textbox', { name: 'Début' });
  // In turn: a 31 February, a year one digit short, and a real leap day, which alone is told.
  for (const typed of ['31022024', '2902202', '29022024']) await field.fill(typed);
  await expect.element(field).toHaveValue('29/02/2024');
  expect(days).toEqual(['2024-02-29']);
});
