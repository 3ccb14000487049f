import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { page as browser } from 'vitest/browser';
import { type Connection, network } from '#/platform/connectivity';
import { Channel } from '#/platform/state';
import { OfflineNotice } from './offline_notice';

test('what needs a connection says so as long as there is none', async () => {
  const changes = new Channel<Connection>();
  network.use({ connection: async () => 'none', changes });
  await render(<OfflineNotice title="Aucune connexion internet" text="Connectez-vous." />);
  const title = browser.getByRole('heading', { name: 'Aucune connexion internet' });
  await expect.element(title).toBeVisible();
  changes.add('mobile');
  await expect.element(title).not.toBeInTheDocument();
  changes.add('none');
  await expect.element(title).toBeVisible();
  network.use();
});
