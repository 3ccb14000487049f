/*
 * Drives the bike screen in a browser, from the pilot's call to the answer that its promise gives.
 * Each test starts on a fresh router at the home page, opens the sheet through the shared helper,
 * presses what a passenger would press and then awaits the promise. The fixture holds one priced
 * carrier for unfolded bikes and two kinds of folded ones.
 */
import { beforeEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { page as browser } from 'vitest/browser';
import { Page } from '#/design_system/widgets/navigation/page';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { page } from '#/platform/router/page';
import { createRouter, type Router } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { BikePanelInformations } from '#/sdk_model/itinerary_request/bike_panel_informations';
import { expectAccessible } from '../../../../test/accessible';
import { EditBikeScreenRoute, EditBikeScreenRouter } from './bikes_pages';
import { bikesPilot } from './bikes_pilot';

const panel = (title: string) => ({ moreInformationsLink: { title: 'En savoir plus', url: '' }, title });
const conveyer = (title: string, priceLabel: string, hasTitle = false) => ({
  icons: ['INTERCITY'],
  price: { hasTitle, priceLabel },
  title,
});
/**
 * The carrier list is empty, so an open card holds a single list item, the one made from
 * otherConveyers.
 */
const folded = (title: string) => ({ conveyers: [], otherConveyers: conveyer(`Pour un ${title}`, 'Gratuit'), title });
const bikePanelInformations = BikePanelInformations.read({
  foldedBikeTypePanel: { bikePanel: panel('Plié'), foldedBikeTypes: [folded('vélo pliant'), folded('vélo démonté')] },
  unfoldedBikeTypePanel: {
    bikePanel: panel('Non plié'),
    cancelLabel: 'Retirer le vélo',
    conveyers: [conveyer('Intercités', '10 €', true)],
    title: 'À bord',
    validateLabel: 'Prendre le vélo',
  },
});

const Home = page('/', async () => ({ default: () => <Page title="Accueil" /> }));
let router: Router;
beforeEach(async () => {
  const pages = { Home, EditBikeScreenRouter, EditBikeScreenRoute };
  router = createRouter([Home, [EditBikeScreenRouter, EditBikeScreenRoute]], pages);
  await router.open('/');
  await render(<RouterView router={router} Sheet={Sheet} />);
});
/**
 * The promise settles when the sheet closes, so the tests keep it and await it after their last
 * click; awaited earlier, it would block them.
 */
const choose = (wishBike: boolean) => bikesPilot.showEditBikeScreenModal(router, { bikePanelInformations, wishBike });

test.each([
  [false, 'Prendre le vélo', true],
  [true, 'Retirer le vélo', false],
])('with a bike: %s, "%s" answers %s', async (wishBike, name, answer) => {
  const chosen = choose(wishBike);
  // The prefix comes from hasTitle being true: "10 €" alone in the fixture is shown as "à partir
  // de 10 €".
  await expect.element(browser.getByRole('listitem')).toHaveTextContent('à partir de 10 €');
  await expectAccessible();
  await browser.getByRole('button', { name }).click();
  expect(await chosen).toBe(answer);
});

test('folded bikes need no answer, and are explained one at a time', async () => {
  const chosen = choose(false);
  await browser.getByRole('tab', { name: 'Plié', exact: true }).click();
  for (const name of ['vélo pliant', 'vélo démonté']) {
    await browser.getByRole('button', { name }).click();
    // The locator has to match one item, so this also proves that opening the second kind has
    // closed the first.
    await expect.element(browser.getByRole('listitem')).toHaveTextContent(`Pour un ${name}`);
  }
  await expect.element(browser.getByRole('button', { name: 'Prendre le vélo' })).not.toBeInTheDocument();
  await browser.getByRole('button', { name: 'Fermer' }).click();
  expect(await chosen).toBeUndefined();
});
