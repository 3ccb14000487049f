/*
 * Follows a passenger whose first search fails, who then changes the arrival, sees trains, and
 * finds the station again among the recent searches. Each step relies on what the app kept from
 * the one before.
 */
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { onPhone } from './passenger';

/** Chooses a station by the first letters of its name. */
async function choose(page: Page, field: string, typed: string): Promise<void> {
  await page.getByRole('textbox', { name: field, exact: true }).fill(typed);
  // Takes the first suggestion, whatever it is, so the typed text has to bring the wanted station
  // to the top.
  await page.getByRole('listitem').getByRole('button').first().click();
}

test('a passenger finds the trains between two stations, and goes on from a search that fails', () =>
  onPhone(async (page) => {
    await page.getByRole('button', { name: /^Rechercher/ }).click();
    await choose(page, 'Rechercher', 'Panne-les-Rails');
    await choose(page, 'Départ :', 'lyo');
    // No button starts this search: choosing the second station is enough.
    await page.getByRole('alertdialog', { name: 'La recherche n’a pas abouti' }).getByRole('button').click();

    // Just the arrival is replaced; Lyon has to survive the failure, as the train names below
    // show.
    await page.getByRole('button', { name: /modifier l'arrivée/ }).click();
    await choose(page, 'Rechercher', 'etienne');
    await page.getByRole('button', { name: 'Voir les prix' }).click();
    const trains = page.getByRole('button', { name: /^Départ : .* Lyon .* Saint-Étienne/s });
    await trains.first().waitFor();
    expect(await trains.count()).toBeGreaterThan(1);

    await page.goBack();
    await page.getByRole('button', { name: /Saint-Étienne\s+modifier l'arrivée/ }).waitFor();
    await page.goBack();
    await page.getByRole('button', { name: /^Rechercher/ }).click();
    await page.getByRole('heading', { name: 'Recherches récentes' }).waitFor();
    await page.getByRole('listitem').getByRole('button', { name: 'Saint-Étienne' }).waitFor();
  }));
