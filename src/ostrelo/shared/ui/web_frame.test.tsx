import { afterEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { page as browser } from 'vitest/browser';
import { Page } from '#/design_system/widgets/navigation/page';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { followHistory } from '#/platform/router/history';
import { page } from '#/platform/router/page';
import { createRouter } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { WebFrame } from './web_frame';

const answers: string[] = [];
const onArrive = (address: string) => answers.push(new URL(address).search);
const Home = page('/', async () => ({ default: () => <Page title="Accueil" /> }));
const Bank = page('/bank', async () => ({
  default: () => (
    <Page title="Banque" isFilled>
      <WebFrame title="Paiement" address="/src/env.d.ts?step=1" onArrive={onArrive} />
    </Page>
  ),
}));

const address = location.pathname + location.search;
afterEach(() => history.replaceState(null, '', address));

test('back goes through the pages of a frame, and leads on from there once it is closed', async () => {
  const router = createRouter([Home, Bank], { Home, Bank });
  await router.open('/');
  const forgetHistory = followHistory(router);
  await render(<RouterView router={router} Sheet={Sheet} />);
  void router.push(Bank());
  const frame = browser.getByTitle('Paiement');
  await expect.poll(() => answers.at(-1)).toBe('?step=1');
  for (const step of ['?step=2', '?step=3']) {
    (frame.element() as HTMLIFrameElement).contentWindow!.location.assign(`/src/env.d.ts${step}`);
    await expect.poll(() => answers.at(-1)).toBe(step);
  }
  history.back();
  await expect.poll(() => answers.at(-1)).toBe('?step=2');
  await expect.element(frame).toBeVisible();

  router.pop();
  await expect.poll(() => location.pathname).toBe('/');
  void router.push(Bank());
  await expect.poll(() => location.pathname).toBe('/bank');
  history.back();
  await expect.element(frame).not.toBeInTheDocument();
  forgetHistory();
});

test('a frame runs no script of whoever names its address', async () => {
  const screen = await render(<WebFrame title="Paiement" address="javascript:parent.document.title='taken'" />);
  expect(screen.getByTitle('Paiement').element().hasAttribute('src')).toBe(false);
});
