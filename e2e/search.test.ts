import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { onPhone } from './passenger';

/** Chooses two stations by what is typed and a day, and reads the trains. */
async function search(page: Page, [from, to]: readonly [string, string], day: Temporal.PlainDate): Promise<string[]> {
  await page.getByRole('button', { name: 'Où allons-nous ?' }).click();
  for (const [field, typed] of [
    ['Départ', from],
    ['Arrivée', to],
  ] as const) {
    await page.getByRole('textbox', { name: field, exact: true }).fill(typed);
    await page.getByRole('listitem').getByRole('button').first().click();
  }
  await page.getByLabel('Date').fill(day.toString());
  await page.getByRole('button', { name: 'Résultats' }).click();
  const trains = page.getByRole('listitem').filter({ hasText: '€' });
  await trains.first().waitFor();
  return trains.allInnerTexts();
}

test('a passenger finds the trains between two stations on the day asked', () =>
  onPhone(async (page) => {
    const friday = Temporal.Now.plainDateISO().add({ days: 9 });
    const toMarseille = await search(page, ['pari', 'marseil'], friday);
    expect(toMarseille[0]).toMatch(/\d\d:\d\d Paris – \d\d:\d\d Marseille/);
    expect(toMarseille[0]).toContain(
      friday.toLocaleString('fr-FR', { weekday: 'long', day: 'numeric', month: 'long' }),
    );

    await page.goBack();
    const toLille = await search(page, ['Lyon', 'etienne'], friday.add({ days: 3 }));
    expect(toLille[0]).toMatch(/Lyon – \d\d:\d\d Saint-Étienne/);
  }));
