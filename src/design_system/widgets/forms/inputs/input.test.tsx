import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { page, userEvent } from 'vitest/browser';
import { Input, type InputDescriptor } from './input';
import {
  inputBirthDateDescriptor,
  inputDatePickerDescriptor,
  inputLastNameDescriptor,
  inputPasswordDescriptor,
} from './input_descriptors';

function Field(field: InputDescriptor) {
  const [value, setValue] = useState('');
  return <Input {...field} value={value} onChange={setValue} />;
}

test('digits become a date, and one can be mended without losing the place', async () => {
  const screen = await render(<Field {...inputBirthDateDescriptor({ label: 'Né le' })} />);
  const input = screen.getByRole('textbox', { name: 'Né le' });
  await input.click();
  await userEvent.keyboard('14111980');
  await expect.element(input).toHaveValue('14/11/1980');
  await userEvent.keyboard('{ArrowLeft>5}{Backspace}0');
  await expect.element(input).toHaveValue('14/10/1980');
  await userEvent.keyboard('x{Backspace}{Backspace}');
  await expect.element(input).toHaveValue('14/11/980');
});

test('the button that clears a field comes with the focus, which it leaves in place', async () => {
  const screen = await render(<Field {...inputLastNameDescriptor()} />);
  const input = screen.getByRole('textbox', { name: 'Nom' });
  const clear = screen.getByRole('button', { name: 'Vider le champ Nom' });
  await expect.element(clear).not.toBeInTheDocument();
  await input.fill('Durand');
  await clear.click();
  await expect.element(input).toHaveValue('');
  await expect.element(input).toHaveFocus();
});

test('a password can be looked at', async () => {
  const screen = await render(<Field {...inputPasswordDescriptor()} />);
  const input = screen.getByLabelText('Mot de passe*');
  await expect.element(input).toHaveAttribute('type', 'password');
  await screen.getByRole('button', { name: 'Voir le mot de passe' }).click();
  await expect.element(input).toHaveAttribute('type', 'text');
  await screen.getByRole('button', { name: 'Cacher le mot de passe' }).click();
  await expect.element(input).toHaveAttribute('type', 'password');
});

test('a day is picked in the calendar of the platform, unless it is refused', async () => {
  const open = vi.spyOn(HTMLInputElement.prototype, 'showPicker').mockReturnValue();
  const days = {
    first: Temporal.PlainDate.from('2026-03-01'),
    last: Temporal.PlainDate.from('2026-03-31'),
    isSelectable: (day: Temporal.PlainDate) => day.dayOfWeek < 6,
    refusal: 'Date invalide',
  };
  const screen = await render(<Field {...inputDatePickerDescriptor('Début', days)} />);
  await screen.getByRole('button', { name: 'Sélectionner une date' }).click();
  const calendar = open.mock.contexts[0] as HTMLInputElement;
  expect([calendar.min, calendar.max]).toEqual(['2026-03-01', '2026-03-31']);

  const input = screen.getByRole('textbox', { name: 'Début' });
  await page.elementLocator(calendar).fill('2026-03-10');
  await expect.element(input).toHaveValue('10/03/2026');
  await expect.element(input).toHaveAccessibleDescription('');
  await page.elementLocator(calendar).fill('2026-03-14');
  await expect.element(input).toHaveAccessibleDescription('Date invalide');
});
