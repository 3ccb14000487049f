import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Button } from '#/design_system/widgets/forms/button';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { SampleApp } from '#/design_system/widgets/navigation/sample_app';
import { card, expired, otherCard, valid } from '../sample_sales';
import { CreditCard } from './credit_card';
import { PaymentCardCVVField } from './payment_card_fields';

test('a tap chooses a card, unless it has expired', async () => {
  const onSelect = vi.fn();
  const choice = { group: 'cards', isSelected: false, onSelect };
  const screen = await render(
    <>
      <CreditCard card={card} expiration={expired} choice={choice} />
      <CreditCard card={otherCard} expiration={valid} choice={choice} />
    </>,
  );
  await screen.getByText('•••• •••• •••• 4242').click({ force: true });
  expect(onSelect).not.toHaveBeenCalled();
  await screen.getByText('•••• •••••• •1005').click();
  expect(onSelect).toHaveBeenCalledOnce();
  await expect
    .element(screen.getByRole('radio', { disabled: false }))
    .toHaveAccessibleName('Carte AMEX Notes de frais Numéro se terminant par 1005 Expire le 31/12/2027');
});

const onSubmit = vi.fn();
function SecurityCode() {
  const [code, setCode] = useState('');
  const [type, setType] = useState<'VISA' | 'AMEX' | 'MAESTRO'>('VISA');
  return (
    <InputForm onSubmit={() => onSubmit(type, code)}>
      <PaymentCardCVVField cardType={type} value={code} onChange={setCode} />
      <Button action={() => setType('AMEX')}>Amex</Button>
      <Button action={() => setType('MAESTRO')}>Maestro</Button>
      <Button type="submit">Payer</Button>
    </InputForm>
  );
}
const screens = [SecurityCode];

test('the security code has the length of its brand, and Maestro does without', async () => {
  const screen = await render(<SampleApp screens={screens} />);
  const field = screen.getByRole('textbox');
  const press = (name: string) => screen.getByRole('button', { name }).click();

  await press('Payer');
  await field.fill('1234');
  await press('Payer');
  expect(onSubmit.mock.lastCall).toEqual(['VISA', '123']);

  await press('Amex');
  await press('Payer');
  expect(onSubmit).toHaveBeenCalledOnce();
  await field.fill('1234');
  await press('Payer');
  expect(onSubmit.mock.lastCall).toEqual(['AMEX', '1234']);

  await press('Maestro');
  await field.fill('');
  await press('Payer');
  expect(onSubmit.mock.lastCall).toEqual(['MAESTRO', '']);

  await press('En savoir plus');
  await expect.element(screen.getByRole('heading', { name: 'Où trouver ce code ?' })).toBeVisible();
});
