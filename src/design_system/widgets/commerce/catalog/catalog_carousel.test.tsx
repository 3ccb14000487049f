import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { SampleApp } from '#/design_system/widgets/navigation/sample_app';
import { carousel } from '../sample_sales';
import { CatalogCarousel } from './catalog_carousel';

test.each([
  ['GENERIC', 6, 1],
  ['VELK', 7, 1],
  ['MEDIA', 7, 2],
])('%s with %i cards takes %i row(s), and a tap gives what the card leads to', async (type, count, rows) => {
  const onAction = vi.fn();
  const cards = carousel(type, count);
  const screens = [() => <CatalogCarousel carousel={cards} onAction={onAction} />];
  const screen = await render(<SampleApp screens={screens} />);

  await screen.getByText('Abonnement Vondo').click();
  expect(onAction).toHaveBeenLastCalledWith(cards.items[1]!.onClick);
  await screen.getByText('Carte cadeau').click();
  expect(onAction).toHaveBeenCalledOnce();
  await screen.getByRole('button', { name: 'Voir toutes les offres' }).click();
  expect(onAction).toHaveBeenLastCalledWith(cards.anchor!.onClick);

  const tops = screen.getByRole('listitem').elements();
  expect(new Set(tops.map((card) => card.getBoundingClientRect().top)).size).toBe(rows);
});
