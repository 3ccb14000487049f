/*
 * Walks through the whole tour in a rendered app, then closes it. The stops are recognised by
 * their level 2 headings, so a changed French title breaks the walk. The router must end
 * uncovered, with the sheet gone from above the catalogue.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { appRouter, openLink } from '#/ostrelo/app_router';
import { RouterView } from '#/platform/router/view';
import { expectAccessible } from '#test/accessible';
import { tutorialPilot } from './tutorial_pilot';

test('the tour has six stops, and ends where it began', async () => {
  await openLink('/catalogue');
  const router = appRouter();
  const screen = await render(<RouterView router={router} Sheet={Sheet} />);
  tutorialPilot.showTutorial(router);
  const stop = (name: string) => expect.element(screen.getByRole('heading', { level: 2, name })).toBeVisible();

  await stop('Achetez vos billets');
  await expectAccessible(screen.container);
  // Progress counts to five, not six: the sixth stop shows none. This click slides to the next
  // stop, while the later ones go through Continuer.
  await screen.getByRole('button', { name: 'écran 1 sur 5' }).click();
  for (const name of ['Bien + que du train', 'Tout pour voyager malin', "Besoin d'aide", 'Pourquoi des couleurs']) {
    await stop(name);
    await screen.getByRole('button', { name: 'Continuer' }).click();
  }
  await stop("Vous n'avez plus qu'à monter à bord");
  await screen.getByRole('main').getByRole('button', { name: 'Fermer' }).last().click();
  await expect.poll(() => router.isCovered).toBe(false);
});
