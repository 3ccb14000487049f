import { useState } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { userEvent } from 'vitest/browser';
import { RadioGroup } from './radio_group';

function Payment() {
  const [means, setMeans] = useState('CARD');
  return (
    <RadioGroup
      label="Moyen de paiement"
      look="cards"
      selected={means}
      onSelect={setMeans}
      options={[
        { value: 'CARD', label: 'Carte bancaire', content: <input aria-label="Numéro" /> },
        { value: 'SPLIT', label: 'En plusieurs fois', content: 'Trois versements' },
      ]}
    />
  );
}

test('the selected card shows its content, and keys move the selection', async () => {
  const screen = await render(<Payment />);
  await expect.element(screen.getByRole('textbox', { name: 'Numéro' })).toBeVisible();
  await screen.getByText('En plusieurs fois').click();
  await expect.element(screen.getByRole('radio', { name: 'En plusieurs fois' })).toBeChecked();
  await expect.element(screen.getByText('Trois versements')).toBeVisible();
  await expect.element(screen.getByRole('textbox')).not.toBeInTheDocument();
  await userEvent.keyboard('{ArrowUp}');
  await expect.element(screen.getByRole('radio', { name: 'Carte bancaire' })).toBeChecked();
});
