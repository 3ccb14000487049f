/*
 * Taps through the real notice and preferences pages in a browser and checks what
 * `OwnConsentPlatform` keeps of the answer. Each test opens the notice through `showNotice`, acts
 * as the passenger, and then awaits `closed`, which resolves once the page has been left and the
 * answer handled. Only after that may the platform be asked for the result.
 */
import { beforeEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { Preferences, preferences } from '#/platform/preferences';
import { page } from '#/platform/router/page';
import { createRouter } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { expectAccessible } from '#test/accessible';
import { OwnConsentPlatform } from './consent_platform';
import { vendors } from './vendors';

const Home = page('/', async () => ({ default: () => <h1 tabIndex={-1}>Accueil</h1> }));
let platform: OwnConsentPlatform;

beforeEach(async () => {
  // Replaced before the platform starts, because `start` waits for the preferences in use at that
  // moment.
  preferences.use(new Preferences());
  platform = new OwnConsentPlatform();
  await platform.start();
});

async function showNotice() {
  const router = createRouter([Home], { Home });
  await router.open('/');
  const screen = await render(<RouterView router={router} Sheet={Sheet} />);
  // Not awaited here: it completes only when the page closes, which takes a tap that is still to
  // come.
  const closed = platform.showNotice(router);
  await expect.element(screen.getByRole('heading', { name: 'Votre vie privée' })).toHaveFocus();
  return { router, screen, closed };
}

test.each([
  ['Tout accepter', Object.values(vendors)],
  ['Tout refuser', []],
])('"%s" takes one tap, and lasts', async (name, consented) => {
  const { screen, closed } = await showNotice();
  await expectAccessible(screen.container);
  await screen.getByRole('button', { name }).click();
  await closed;
  // A second platform has no memory of the first, so it can know the answer only from the
  // preferences.
  const later = new OwnConsentPlatform();
  expect([later.shouldConsentBeCollected(), later.consentedVendors]).toEqual([false, consented]);
});

test('the passenger can choose one by one, and change that later', async () => {
  const { router, screen, closed } = await showNotice();
  await screen.getByRole('button', { name: 'Choisir' }).click();
  await screen.getByRole('switch', { name: 'Mesure d’audience' }).click();
  await expectAccessible(screen.container);
  await screen.getByRole('button', { name: 'Enregistrer' }).click();
  await closed;
  expect(platform.consentedVendors).toEqual([vendors.audience]);

  const left = platform.showPreferences(router);
  await expect.element(screen.getByRole('switch', { name: 'Mesure d’audience' })).toBeChecked();
  await screen.getByRole('switch', { name: 'Mesure d’audience' }).click();
  await screen.getByRole('button', { name: 'Enregistrer' }).click();
  await left;
  // Switching the one vendor off again leaves an empty list, which is kept as an answer in its own
  // right.
  expect(platform.consentedVendors).toEqual([]);
});

test('whoever leaves without an answer has agreed to nothing, and is asked again', async () => {
  const { router, closed } = await showNotice();
  // Going back yields undefined instead of a list. The platform then stores nothing, so the
  // question stays open and the vendors fall back to an empty list.
  await router.back();
  await closed;
  expect([platform.shouldConsentBeCollected(), platform.consentedVendors]).toEqual([true, []]);
});
