/*
 * Walks through a return trip for two: stations, dates, a discount card, then an offer each way.
 * The dates are reckoned from today, so the test does not age.
 */
import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { onPhone } from './passenger';

const today = Temporal.Now.plainDateISO();
/**
 * Gives a Friday one to seven days ahead: on a Monday (12 - 1) % 7 is 4, and on a Friday the 0
 * becomes 7, so today is never chosen.
 */
const friday = today.add({ days: (12 - today.dayOfWeek) % 7 || 7 });
const sunday = friday.add({ days: 2 });
/**
 * Has to match the names of the calendar's buttons letter for letter.
 */
const write = (day: Temporal.PlainDate) =>
  day.toLocaleString('fr-FR', { weekday: 'long', day: 'numeric', month: 'long', year: 'numeric' });

test('two people, one with a discount card, find a train there on Friday and one back on Sunday', () =>
  onPhone(async (page) => {
    // Where several buttons share a name, the last in the page is pressed.
    const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
    const choose = async (field: string, typed: string) => {
      await page.getByRole('textbox', { name: field, exact: true }).fill(typed);
      await page.getByRole('listitem').getByRole('button', { name: typed }).last().click();
    };
    await press(/^Rechercher/);
    await choose('Rechercher', 'Lyon');
    await choose('Départ :', 'Rennes');

    await press(/modifier la date de départ/);
    await press(write(friday));
    await press('08h');
    await press('Ajouter un retour');
    await press(write(sunday));
    await press('Ok, Enregistrer les dates et horaires');

    await press('Ajouter Voyageurs, animaux, vélos');
    await press('Ajouter un autre voyageur');
    await press('Cartes de réduction et abonnements');
    await page.getByRole('checkbox', { name: 'Carte pallisto Adulte' }).check();
    await press(/^Valider/);
    await press('Valider ce voyageur');
    await press('Voir les prix');

    await page.getByRole('heading', { name: 'Aller : Lyon' }).waitFor();
    // The s flag lets the pattern run over line breaks, and the € passes over trains without a
    // price.
    const fares = await chooseOffer(page, /^Départ : \d\d:\d\d Rennes .*€/s);
    expect(fares).toHaveLength(2);
    // The card was given to the second traveller, so the second fare has to be the lower one.
    expect(fares[1]).toBeLessThan(fares[0]!);

    await page.getByRole('heading', { name: 'Retour : Rennes' }).waitFor();
    await chooseOffer(page, /^Départ : \d\d:\d\d Lyon .*€/s);
    await page.getByRole('heading', { name: 'Patience' }).waitFor();
    await page.goBack();
    await page.getByRole('heading', { name: 'Aller : Lyon' }).waitFor();
  }));

/** Opens a journey, takes its first offer, and gives what each traveller pays. */
async function chooseOffer(page: Page, journey: RegExp): Promise<number[]> {
  await page.getByRole('button', { name: journey }).first().click();
  const offer = page.getByRole('article').first();
  await offer.getByRole('button', { name: 'Ouvrir le détail' }).click();
  // Read before the offer is chosen, as that click leads on to another screen.
  const fares = await offer.getByRole('listitem').filter({ hasText: '€' }).allInnerTexts();
  await offer.getByRole('button', { name: /^Choisir/ }).click();
  // \s also matches a no-break space before the €. parseFloat stops at a comma, so "45,50 €" gives
  // 45.
  return fares.map((fare) => parseFloat(/([\d,]+)\s€/.exec(fare)![1]!));
}
