import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { page } from '#/platform/router/page';
import { createRouter } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { findFlaws } from '#test/accessible';
import { Alert } from './alert';

const Home = page('/', async () => ({ default: () => <h1 tabIndex={-1}>Accueil</h1> }));

async function open() {
  const router = createRouter([Home], { Home });
  await router.open('/');
  return { router, screen: await render(<RouterView router={router} Sheet={Sheet} />) };
}

test('an alert takes the focus, and answers with the choice or with nothing', async () => {
  const { router, screen } = await open();
  const ask = () =>
    router.push(
      Alert({
        message: 'Supprimer ce voyageur ?',
        details: 'Ses cartes le sont aussi.',
        links: { 'En savoir plus': () => {} },
        choices: { cancel: 'Annuler', delete: 'Supprimer' },
      }),
    );
  const answer = ask();
  const alert = screen.getByRole('alertdialog', { name: 'Supprimer ce voyageur ?' });
  await expect.element(alert.getByRole('heading')).toHaveFocus();
  expect(await findFlaws(alert.element() as HTMLElement)).toEqual([]);
  await alert.getByRole('button', { name: 'Supprimer' }).click();
  expect(await answer).toBe('delete');

  const dismissed = ask();
  await expect.element(alert.getByRole('heading')).toHaveFocus();
  await router.back();
  expect(await dismissed).toBe(undefined);
});

test.each([
  'pas une adresse',
  'javascript:alert(1)',
  ' java\nscript:alert(1)',
  'data:text/html,<script>alert(1)</script>',
])('the address %j is not opened, and the user is told so', async (address) => {
  const { router, screen } = await open();
  const launched = tryLaunchUrl(address, router);
  await screen.getByRole('button', { name: 'Continuer' }).click();
  expect(await launched).toBe(false);
});
