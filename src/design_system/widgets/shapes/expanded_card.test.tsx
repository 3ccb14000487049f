import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ExpandedCard } from './expanded_card';

test('a title of its own does not open the card, the arrow does', async () => {
  const follow = vi.fn();
  const toggle = vi.fn();
  const screen = await render(
    <ExpandedCard title="Gare de Rennes" onTitlePress={follow} onToggle={toggle}>
      <button type="button">Départs</button>
    </ExpandedCard>,
  );
  await screen.getByRole('button', { name: 'Gare de Rennes' }).click();
  expect(follow).toHaveBeenCalled();
  await expect.element(screen.getByRole('button', { name: 'Départs' })).not.toBeInTheDocument();

  await screen.getByRole('button', { name: 'Plié.' }).click();
  await expect.element(screen.getByRole('button', { name: 'Départs' })).toBeVisible();
  await screen.getByRole('button', { name: 'Déplié.' }).click();
  expect(toggle.mock.calls).toEqual([[true], [false]]);
});
