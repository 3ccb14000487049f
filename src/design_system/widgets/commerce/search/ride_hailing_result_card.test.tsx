import { afterEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { accessibleNavigation } from '#/platform/accessibility';
import { Channel } from '#/platform/state';
import { ride } from '../sample_sales';
import { RideHailingResultCard } from './ride_hailing_result_card';

afterEach(() => accessibleNavigation.use());

test('an offer opens on a tap, and is always open for screen readers', async () => {
  const actions = { onPress: vi.fn(), onChoose: vi.fn(), onSeeTerms: vi.fn() };
  const card = <RideHailingResultCard proposal={ride} isOpen={false} {...actions} />;
  const screen = await render(card);
  const choose = { name: 'Choisir cette offre' };
  expect(screen.getByRole('button', choose).elements()).toHaveLength(0);
  await screen.getByRole('button', { name: /Peut accueillir 4 passagers et 2 bagages/ }).click();
  expect(actions.onPress).toHaveBeenCalledOnce();
  await screen.unmount();

  accessibleNavigation.use({ isOn: true, changes: new Channel() });
  const read = await render(card);
  await read.getByRole('button', choose).click();
  expect(actions.onChoose).toHaveBeenCalledOnce();
  expect(read.getByRole('button').elements()).toHaveLength(2);
});
