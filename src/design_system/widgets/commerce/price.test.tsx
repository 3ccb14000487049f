import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Price, type PriceProps } from './price';

test.each<[PriceProps, string]>([
  [{ price: '-36,00 €' }, 'moins 36,00 €'],
  [{ price: '45,00 €', prefix: 'dès', note: 'par mois' }, 'dès 45,00 €, par mois'],
  [{ price: '49,00 €', formerPrice: '98,00 €' }, 'ancien prix, 98,00 €, nouveau prix 49,00 €'],
  [
    { price: '49,00 €', prefix: 'dès', formerPrice: '70,00 €', insteadOf: 'au lieu de :' },
    'dès 49,00 €, au lieu de : 70,00 €',
  ],
])('%o is read as one sentence: %s', async (price, sentence) => {
  const { container } = await render(<Price {...price} />);
  container.querySelectorAll('[aria-hidden]').forEach((part) => part.remove());
  expect(container.textContent.trim()).toBe(sentence);
});
