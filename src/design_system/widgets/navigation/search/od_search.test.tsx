import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { userEvent } from 'vitest/browser';
import { OdFields, type Side } from './od_search';

test('a swap exchanges the places, and the focus goes with the one being typed', async () => {
  const onChange = vi.fn();
  const Sample = () => {
    const [places, setPlaces] = useState({ origin: 'Rennes', destination: '' });
    return (
      <OdFields
        {...places}
        active="origin"
        onChange={(side: Side, text) => {
          onChange(side, text);
          setPlaces({ ...places, [side]: text });
        }}
        onSwap={() => setPlaces({ origin: places.destination, destination: places.origin })}
      />
    );
  };
  const screen = await render(<Sample />);
  const origin = screen.getByRole('textbox', { name: 'Départ :' });
  const destination = screen.getByRole('textbox', { name: 'Arrivée :' });
  await expect.element(origin).toHaveFocus();
  await userEvent.keyboard('{End}2');
  expect(onChange.mock.calls).toEqual([['origin', 'Rennes2']]);

  await screen.getByRole('button', { name: /Intervertir .* Rennes2 vide/ }).click();
  await expect.element(destination).toHaveValue('Rennes2');
  await expect.element(destination).toHaveFocus();
  await expect.element(origin).toHaveValue('');
  expect(onChange).toHaveBeenCalledTimes(1);

  await screen.getByRole('button', { name: 'Supprimer le contenu' }).click();
  await expect.element(destination).toHaveValue('');
  await expect.element(destination).toHaveFocus();
});
