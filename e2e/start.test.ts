import type { Page, Route } from 'playwright';
import { expect, inject, test } from 'vitest';
import { onPhone } from './passenger';

/** A phone that has never seen the app. */
const newPhone = { storageState: { cookies: [], origins: [] } };
const backend = /\/bff\//;
const title = (page: Page, name: string) => page.getByRole('heading', { level: 1, name }).waitFor();

const faults: Record<string, (route: Route) => Promise<void>> = {
  'is out of reach': (route) => route.abort(),
  'answers nonsense': (route) => route.fulfill({ contentType: 'text/html', body: '<h1>Welcome to the hotel</h1>' }),
  'never answers': async () => {},
};
test.each(Object.keys(faults))('the app can be used when the backend %s', (fault) =>
  onPhone(async (page) => {
    await page.route(backend, faults[fault]!);
    await page.reload({ waitUntil: 'commit' });
    expect(await page.locator('body').innerText()).not.toBe(''); // a splash, if not more
    await title(page, 'Voyager');
    await page.getByRole('button', { name: 'Billets' }).click();
  }),
);

test('a version that is no longer served ends at a gate, whatever the link', () =>
  onPhone(async (page) => {
    await page.route(backend, (route) => route.fulfill({ status: 410, json: {} }));
    await page.goto(`${inject('url')}catalogue`);
    await page.getByRole('alertdialog', { name: /trop ancienne/ }).waitFor();
    await page.goBack().catch(() => {});
    expect(await page.getByRole('navigation').count()).toBe(0);
  }));

test('a link waits until the app has introduced itself', () =>
  onPhone(async (page) => {
    await page.goto(`${inject('url')}traffic_info`);
    await title(page, 'Bienvenue sur Railvo');
    for (const name of ['Découvrir', 'Tout refuser', 'Suivant', 'Suivant', 'Plus tard']) {
      await page.getByRole('button', { name, exact: true }).click();
    }
    await page.waitForURL('**/traffic_info');
  }, newPhone));

test('without scripts the splash says what to do', () =>
  onPhone(async (page) => {
    await page.route(/\.js$/, (route) => route.abort());
    await page.reload();
    await page.getByRole('link', { name: 'Réessayer' }).click();
    await page.getByText('Veuillez vérifier votre connexion').waitFor();
  }));
