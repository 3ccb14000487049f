import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { SampleApp } from '#/design_system/widgets/navigation/sample_app';
import { areaItem, heldSubscriptionItem, subscriptionItem, ticketItem, tripItem, twoWaysItem } from '../sample_sales';
import { ItemPrices } from './item_prices';
import { ItemSummary } from './item_summary';

test.each([
  ['a trip', () => <ItemSummary item={tripItem} />, ['1 148,00 €'], 'Saint-Pierre-des-Corps'],
  ['a trip with another way back', () => <ItemSummary item={twoWaysItem} />, ['74,00 €', '49,00 €'], 'Tours'],
  ['a trip in an area', () => <ItemSummary item={areaItem} />, ['1 148,00 €'], 'Toute la région Pays de la Loire'],
  ['a subscription', () => <ItemPrices item={subscriptionItem} hidesPrice />, ['329,00 €'], 'La Roche-sur-Yon'],
  ['a subscription of somebody', () => <ItemPrices item={heldSubscriptionItem} hidesPrice />, [], 'Région Bretagne'],
  ['tickets', () => <ItemPrices item={ticketItem} />, ['1,50 €'], 'Le Mans'],
])('%s is told with its prices', async (_name, Item, prices, place) => {
  const screens = [Item];
  const screen = await render(<SampleApp screens={screens} />);
  await expect.element(screen.getByText(place).first()).toBeVisible();
  screen.container.querySelectorAll('[aria-hidden]').forEach((part) => part.remove());
  expect(screen.container.textContent.match(/[\d ]+,\d\d €/g)?.map((price) => price.trim()) ?? []).toEqual(prices);
});
