/*
 * Tries the ways out of a sheet that holds a half-filled form and checks that typed text is lost
 * only after a yes. A real router follows the browser's history, with a home page below and the
 * form in a sheet above it. `open` brings a test to that point with some text typed; the tests
 * then leave, answer and look at the field.
 */
import { useState } from 'react';
import { afterEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { page as browser, userEvent } from 'vitest/browser';
import { Input } from '#/design_system/widgets/forms/inputs/input';
import { Page } from '#/design_system/widgets/navigation/page';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { followHistory } from '#/platform/router/history';
import { page, sheet, step } from '#/platform/router/page';
import { createRouter, type Router } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { useConfirmedLeave } from './use_confirmed_leave';

const Home = page('/', async () => ({ default: () => <Page title="Accueil" /> }));
const Traveler = sheet('/traveler');
/**
 * The empty path makes this the step that the sheet opens with at its own address.
 */
const Name = step('', async () => ({ default: NameScreen }));

function NameScreen() {
  const [name, setName] = useState('');
  // Asks for confirmation as soon as one character is typed.
  useConfirmedLeave(name !== '');
  return (
    <Page title="Voyageur">
      <Input label="Nom" value={name} onChange={setName} />
    </Page>
  );
}

let router: Router;
let forgetHistory: () => void;
/**
 * Read while the module loads, before a router changes it, so that `afterEach` can put the test
 * page's address back.
 */
const address = location.pathname + location.search;

/**
 * History is followed once the home page is open, so the sheet comes as an entry above it. The
 * push is not awaited: `fill` waits for the field to appear.
 */
async function open(typed: string) {
  router = createRouter([Home, [Traveler, Name]], { Home, Traveler, Name });
  await router.open('/');
  forgetHistory = followHistory(router);
  await render(<RouterView router={router} Sheet={Sheet} />);
  void router.push(Traveler(Name()));
  await browser.getByRole('textbox', { name: 'Nom' }).fill(typed);
}
afterEach(() => {
  forgetHistory();
  history.replaceState(null, '', address);
});

/**
 * Finds the scroller by the `--open` in its inline style, puts a finger on it and jumps to the
 * top, where the sheet is out of sight. The jump is instant, so no animation has to be waited for.
 */
function dragAway() {
  const scroller = document.querySelector('[style*="--open"]')!;
  const finger = new Touch({ identifier: 1, target: scroller, clientX: 200 });
  scroller.dispatchEvent(new TouchEvent('touchstart', { bubbles: true, touches: [finger] }));
  scroller.scrollTo({ top: 0, behavior: 'instant' });
}
/**
 * Some of these return a promise and some do not; the test awaits either.
 */
const ways: Record<string, () => unknown> = {
  'the browser’s back': () => history.back(),
  Escape: () => userEvent.keyboard('{Escape}'),
  'the button that closes': () => browser.getByRole('button', { name: 'Fermer' }).click(),
  'a tap beside the sheet': () =>
    document.elementFromPoint(200, 4)!.dispatchEvent(new MouseEvent('click', { bubbles: true })),
  'a drag': dragAway,
};
/**
 * A locator searches anew at each use, so one serves all the tests.
 */
const field = browser.getByRole('textbox', { name: 'Nom' });

// Goes the same way out twice. After the no, the text must still be there and the way must still
// work; after the yes, the sheet is gone and the home page is the only entry left.
test.each(Object.entries(ways))('%s loses nothing that was typed, unless the passenger says so', async (_, leave) => {
  await open('Martin');
  for (const answer of ['Non, annuler', 'Oui, quitter']) {
    await expect.element(field).toHaveValue('Martin');
    await leave();
    await browser.getByRole('button', { name: answer }).click();
  }
  await expect.element(field).not.toBeInTheDocument();
  expect(router.entries).toHaveLength(1);
});

// The second back is spent on the question itself: it closes the dialog, not the sheet.
test('back in place of an answer leaves the form as it is', async () => {
  await open('Martin');
  history.back();
  await expect.element(browser.getByRole('alertdialog')).toBeVisible();
  history.back();
  await expect.element(browser.getByRole('alertdialog')).not.toBeInTheDocument();
  await expect.element(field).toHaveValue('Martin');
});

// With nothing typed no question comes up, so a single Escape is enough.
test('a form that is still empty closes at once', async () => {
  await open('');
  await ways.Escape!();
  await expect.element(field).not.toBeInTheDocument();
});
