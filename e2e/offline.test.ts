/*
 * Checks in a real browser that the service worker opens the app without a network and that a new
 * version waits for the next start. Both tests first wait for the worker; the second rewrites the
 * built files in dist.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import type { Page } from 'playwright';
import { expect, inject, test } from 'vitest';
import { onPhone } from './passenger';

/** The whole app has to be fetched first. */
const timeout = 120_000;
/**
 * The void keeps the registration out of the result, which has to be serialised on its way out of
 * the page.
 */
const beKept = (page: Page) => page.evaluate(async () => void (await navigator.serviceWorker.ready));

test('the app opens without a network, also the screens that nobody has opened before', { timeout }, () =>
  onPhone(async (page) => {
    await beKept(page);
    await page.context().setOffline(true);
    await page.goto(`${inject('url')}trips`);
    await page.getByRole('button', { name: 'Voyager' }).click();
    await page.getByRole('button', { name: /^Rechercher/ }).click();
    await page.getByRole('textbox', { name: 'Rechercher' }).waitFor();

    // These belong to the server, so the worker must let them fail instead of answering with the
    // app's page.
    for (const path of ['control', 'files/ticket.pdf', 'bff/api/v1/features', 'acs/1']) {
      await expect(page.goto(inject('url') + path)).rejects.toThrow('ERR_INTERNET_DISCONNECTED');
    }
  }),
);

test('a new version takes nothing from whoever is typing, and is there at the next start', { timeout }, () =>
  onPhone(async (page) => {
    await beKept(page);
    await page.getByRole('button', { name: /^Rechercher/ }).click();
    const field = page.getByRole('textbox', { name: 'Rechercher' });
    await field.fill('Renn');

    change('dist/index.html', '</body>', '<!-- newer --></body>');
    // "$&" puts the match back, so "newer " lands at the head of the version. The changed script
    // is what makes the browser install a new worker.
    change('dist/service_worker.js', /"version":"/, '$&newer ');
    await page.evaluate(async () => {
      // Listens before update(), or the change of worker could pass unnoticed.
      const taken = new Promise((resolve) => navigator.serviceWorker.addEventListener('controllerchange', resolve));
      await (await navigator.serviceWorker.ready).update();
      await taken;
    });
    expect(await field.inputValue()).toBe('Renn');
    expect(await page.content()).not.toContain('newer');

    await page.context().setOffline(true);
    await page.goto(inject('url'));
    expect(await page.content()).toContain('newer');
  }),
);

function change(file: string, from: string | RegExp, to: string) {
  writeFileSync(file, readFileSync(file, 'utf8').replace(from, to));
}
