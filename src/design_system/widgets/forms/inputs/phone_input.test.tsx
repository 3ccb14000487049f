import { useState } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { userEvent } from 'vitest/browser';
import { SampleApp } from '#/design_system/widgets/navigation/sample_app';
import { PhoneInput } from './phone_input';

function Screen() {
  const [number, setNumber] = useState('+33612345678');
  return (
    <>
      <PhoneInput value={number} onChange={setNumber} />
      <output aria-label="Stored">{number}</output>
    </>
  );
}
const screens = [Screen];

test('a number from abroad brings its country along, and another country can be chosen', async () => {
  const screen = await render(<SampleApp screens={screens} />);
  const stored = screen.getByRole('status', { name: 'Stored' });
  const number = screen.getByRole('textbox', { name: 'Numéro de mobile' });
  await expect.element(number).toHaveValue('0612345678');

  await number.fill('');
  await expect.element(stored).toHaveTextContent(/^$/);
  await number.click();
  await userEvent.keyboard('+32 470 12 34 56');
  await expect.element(number).toHaveValue('0470123456');
  await expect.element(stored).toHaveTextContent('+32470123456');

  await screen.getByRole('button', { name: 'Changer le pays, Belgique' }).click();
  await expect.element(screen.getByRole('textbox', { name: 'Chercher par pays' })).toHaveFocus();
  await userEvent.keyboard('allem');
  await screen.getByRole('button', { name: 'Allemagne +49' }).click();
  await expect.element(screen.getByRole('button', { name: 'Changer le pays, Allemagne' })).toBeInTheDocument();
  await expect.element(stored).toHaveTextContent('+49470123456');
});
