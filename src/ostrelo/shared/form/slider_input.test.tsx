/*
 * Puts the slider input in a real form whose owner keeps the text, and drives it from both sides.
 * What the form lets through is gathered in `submitted`.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Button } from '#/design_system/widgets/forms/button';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { findFlaws } from '#test/accessible';
import { numberWithin, SliderInput } from './slider_input';

const submitted: (number | undefined)[] = [];

function Budget() {
  // A comma counts as a decimal point, so the form starts from 57.8.
  const [value, setValue] = useState('57,8');
  return (
    <InputForm onSubmit={() => void submitted.push(numberWithin(value, 10, 300))}>
      <SliderInput
        title="Budget"
        value={value}
        onChange={setValue}
        min={10}
        max={300}
        unit="€"
        ends={['10 €', '300 €']}
        errorText="De 10 à 300 €"
      />
      <Button type="submit">Valider</Button>
    </InputForm>
  );
}

test('the field and the slider follow each other, within the bounds', async () => {
  const screen = await render(<Budget />);
  const field = screen.getByRole('textbox', { name: 'Budget' });
  const slider = screen.getByRole('slider', { name: 'Budget' });
  const submit = screen.getByRole('button', { name: 'Valider' });
  await field.fill('120');
  await expect.element(slider).toHaveValue('120');
  await slider.fill('200');
  await expect.element(field).toHaveValue('200');

  // 500 is over the bound of 300: the form shows the error, and the slider stays at the last good
  // value, 200.
  await field.fill('500');
  await submit.click();
  await expect.element(screen.getByText('De 10 à 300 €')).toBeVisible();
  await expect.element(slider).toHaveValue('200');
  expect(await findFlaws(screen.container)).toEqual([]);

  // The bound itself is allowed. That the list holds 10 alone also proves that the try with 500
  // was never submitted.
  await field.fill('10');
  await submit.click();
  expect(submitted).toEqual([10]);
});
