import { afterEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { accessibleNavigation } from '#/platform/accessibility';
import { Channel } from '#/platform/state';
import { PaymentConditions } from './payment_conditions';

afterEach(() => accessibleNavigation.use());

const conditions = <PaymentConditions description="Paiement sécurisé" lessDetails="Le début…" fullDetails="Tout" />;

test('the whole text opens on demand, and is there at once for screen readers', async () => {
  const screen = await render(conditions);
  await screen.getByRole('button', { name: 'Lire la suite' }).click();
  await expect.element(screen.getByText('Tout', { exact: true })).toBeVisible();
  await expect.element(screen.getByText('Le début…')).not.toBeInTheDocument();
  await screen.unmount();

  accessibleNavigation.use({ isOn: true, changes: new Channel() });
  const read = await render(conditions);
  await expect.element(read.getByText('Tout', { exact: true })).toBeVisible();
  await expect.element(read.getByRole('button')).not.toBeInTheDocument();
});
