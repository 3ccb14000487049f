import type { Page, Route } from 'playwright';
import { expect, inject, test } from 'vitest';
import { onPhone } from './passenger';

/** A phone that has never seen the app. */
const newPhone = { storageState: { cookies: [], origins: [] } };
const backend = /\/bff\//;
const title = (page: Page, name: string) => page.getByRole('heading', { level: 1, name }).waitFor();

/** The splash stands until the first screen takes its place. */
function watchForBlankPage() {
  const look = () => {
    const app = document.readyState !== 'loading' && document.querySelector('#app');
    if (app && !app.firstElementChild) Object.assign(window, { wasBlank: true });
  };
  new MutationObserver(look).observe(document, { childList: true, subtree: true });
}

const faults: Record<string, (route: Route) => Promise<void>> = {
  'is out of reach': (route) => route.abort(),
  'answers nonsense': (route) => route.fulfill({ contentType: 'text/html', body: '<h1>Welcome to the hotel</h1>' }),
  'never answers': async () => {},
};
test.each(Object.keys(faults))('the app can be used when the backend %s', (fault) =>
  onPhone(async (page) => {
    await page.route(backend, faults[fault]!);
    await page.addInitScript(watchForBlankPage);
    await page.reload();
    await title(page, 'Voyager');
    expect(await page.evaluate(() => 'wasBlank' in window)).toBe(false);
    await page.getByRole('button', { name: 'Billets' }).click();
  }),
);

test('a version that is no longer served ends at a gate, whatever the link', () =>
  onPhone(async (page) => {
    await page.route(backend, (route) => route.fulfill({ status: 410, json: {} }));
    await page.goto(`${inject('url')}catalogue`);
    const gate = page.getByRole('alertdialog', { name: /trop ancienne/ });
    await gate.waitFor();
    await page.goBack().catch(() => {});
    await gate.waitFor();
    await page.getByRole('navigation').waitFor({ state: 'detached' });
  }));

test('a link waits until the app has introduced itself', () =>
  onPhone(async (page) => {
    await page.goto(`${inject('url')}traffic_info`);
    for (const [name, ...answers] of [
      ['Bienvenue sur Railvo', 'Découvrir', 'Tout refuser'],
      ["L'information au bon moment", 'Suivant'],
      ['Autorisez-nous à vous guider', 'Suivant'],
      ['Un seul identifiant', 'Plus tard'],
    ] as const) {
      await title(page, name);
      for (const answer of answers) await page.getByRole('button', { name: answer, exact: true }).click();
    }
    await page.waitForURL('**/traffic_info');
  }, newPhone));

test('without scripts the splash says what to do', () =>
  onPhone(async (page) => {
    await page.route(/\.js$/, (route) => route.abort());
    await page.reload({ waitUntil: 'commit' });
    const help = page.getByText('Veuillez vérifier votre connexion');
    expect(await help.isVisible()).toBe(false);
    await page.evaluate(() => document.getAnimations().forEach((each) => (each.currentTime = 14_000)));
    expect(await help.isVisible()).toBe(true);
    await page.getByRole('link', { name: 'Réessayer' }).click();
  }));
