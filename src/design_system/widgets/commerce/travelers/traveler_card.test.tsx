import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { TravelerCard } from './traveler_card';

test('a traveller can be chosen, and what is missing is told with them', async () => {
  const onSelect = vi.fn();
  const screen = await render(
    <TravelerCard
      title="Camille Durand"
      initials="CD"
      labels={[{ text: 'Carte Pallisto' }]}
      state={{ kind: 'error' }}
      selection={{ isSelected: true, onSelect }}
    />,
  );
  const box = screen.getByRole('checkbox');
  await expect.element(box).toHaveAccessibleName('Camille Durand Carte Pallisto Informations manquantes');
  await box.click();
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(false);
});
