import { useState } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { userEvent } from 'vitest/browser';
import { NumberPicker } from './number_picker';

function Passengers() {
  const [count, setCount] = useState(1);
  return (
    <NumberPicker
      label="Passagers"
      value={count}
      min={0}
      max={2}
      onChange={setCount}
      decreaseLabel="Retirer"
      increaseLabel="Ajouter"
    />
  );
}

test('the number stops at its limits, says so and keeps the focus', async () => {
  const screen = await render(<Passengers />);
  const number = screen.getByRole('status');
  const add = screen.getByRole('button', { name: 'Ajouter' });
  await add.click();
  await expect.element(number).toHaveTextContent('Passagers 2');
  await expect.element(add).toHaveAccessibleName('Ajouter, maximum atteint');
  await userEvent.keyboard('{Enter}');
  await expect.element(number).toHaveTextContent('Passagers 2');
  await expect.element(add).toHaveFocus();

  const remove = screen.getByRole('button', { name: 'Retirer' });
  await remove.click();
  await remove.click();
  await expect.element(number).toHaveTextContent('Passagers 0');
  await expect.element(remove).toHaveAccessibleName('Retirer, minimum atteint');
});
