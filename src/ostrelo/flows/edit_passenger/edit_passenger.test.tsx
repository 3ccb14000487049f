/*
 * Tests the forms for one passenger and the choice of companions in a browser, from the pilot's
 * call to the value its promise gives. The router is rebuilt for each test with both sheets, and
 * helpers open a form, find its fields and press the validating button. Tests start the flow
 * without awaiting it, act on the screens and then look at the traveller that comes back.
 * Sub-screens are validated apart from the main form, which is why some tests validate twice.
 */
import { afterEach, beforeEach, describe, expect, it, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { page as browser } from 'vitest/browser';
import { Snackbars } from '#/design_system/widgets/components/snackbar';
import { Page } from '#/design_system/widgets/navigation/page';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { sampleTravelerOptions as travelerOptions } from '#/ostrelo/shared/travelers/sample_traveler_options';
import { page } from '#/platform/router/page';
import { createRouter, type Router } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { expectAccessible } from '../../../../test/accessible';
import * as pages from './edit_passenger_pages';
import { editPassengerPilot } from './edit_passenger_pilot';
// Fetched before the clock of the first test runs.
import './ui/discount_cards_screen';
import './ui/edit_passenger_screen';

const Home = page('/', async () => ({ default: () => <Page title="Accueil" /> }));
/**
 * Listed under both sheets below, since the form for one passenger can also be reached from the
 * choice of companions.
 */
const forms = [
  pages.EditPassengerScreenRoute,
  pages.DiscountCardsScreenRoute,
  pages.ChooseLoyaltyCardScreenRoute,
  pages.DisabilityGuideScreenRoute,
];
let router: Router;
beforeEach(async () => {
  router = createRouter(
    [
      Home,
      [pages.EditPassengerRouter, ...forms],
      [pages.SelectCompanionsRouter, pages.SelectCompanionsScreenRoute, ...forms],
    ],
    { Home, ...pages },
  );
  await router.open('/');
  await render(
    <>
      <RouterView router={router} Sheet={Sheet} />
      <Snackbars />
    </>,
  );
});
// Takes down whatever a test has left open; the last one ends with its sheet still there.
afterEach(() => void router.popToFirst());

/**
 * Fixed, because ages are expected as of this day and would shift with the real date.
 */
const outwardDateTime = Temporal.ZonedDateTime.from('2027-06-14T08:00[Europe/Paris]');
/**
 * Fields given by a test come last and override the defaults of a bare adult.
 */
const passengerOf = (traveler: object) =>
  ItineraryPassenger.read({ discountCards: [], id: '0', typology: 'ADULT', ...traveler });
const edit = (traveler: object) =>
  editPassengerPilot.editPassenger(router, {
    traveler: passengerOf(traveler),
    travelerOptions,
    index: 0,
    outwardDateTime,
    guideEligible: true,
  });

/**
 * A string has to match the whole name, so "Cartes de réduction" doesn't also find "Cartes de
 * réduction et abonnements". A pattern may match a part.
 */
const button = (name: string | RegExp) => browser.getByRole('button', { name, exact: typeof name === 'string' });
const field = (name: string | RegExp) => browser.getByRole('textbox', { name });
const validate = () => button(/^Valider/).click();

test('a young traveller is entered with a card, once the age is right', async () => {
  const edited = edit({});
  await browser.getByRole('combobox', { name: 'Type de voyageur' }).selectOptions('young');
  await expect.element(field('Âge')).toHaveFocus();
  // One year above the upper bound of 27, so asking for the cards has to fail: the message appears
  // and the focus returns to the age.
  await field('Âge').fill('28');
  await button('Cartes de réduction et abonnements').click();
  await expect.element(field('Âge')).toHaveAccessibleDescription("L'âge indiqué doit être compris entre 12 et 27 ans");
  await expect.element(field('Âge')).toHaveFocus();

  await field('Âge').fill('25');
  await button('Cartes de réduction et abonnements').click();
  await expectAccessible();
  await browser.getByRole('checkbox', { name: 'Jeune' }).click();
  // The first press accepts the cards and returns to the form, the second accepts the form.
  await validate();
  await validate();
  expect((await edited)?.traveler).toMatchObject({ age: 25, typology: 'YOUNG', discountCards: [{ code: 'JEUNE' }] });
});

test('a card asks for what belongs to it, in sight, and comes back as it was', async () => {
  const edited = edit({ typology: 'YOUNG', age: 24 });
  await button('Cartes de réduction et abonnements').click();
  await browser.getByRole('checkbox', { name: 'Jeune' }).click();
  // Typed without its first two digits; the card comes back as "29" followed by these fifteen.
  await field('Numéro').fill('123456789012345');
  await button('Cartes de réduction').click();
  await validate();
  // The missing birth date keeps the screen open and draws the focus, instead of letting the card
  // through.
  await expect.element(field('Date de naissance')).toHaveFocus();
  // Digits alone are enough: they are read as 1 March 2002. On the day of departure that makes 25,
  // which replaces the age of 24 given at the start.
  await field('Date de naissance').fill('01032002');
  await button(/Supprimer la sélection, Jeune/).click();
  await expect.element(field('Numéro')).not.toBeInTheDocument();
  // Undoes the removal, and the number has to come back with the card.
  await button('Annuler').click();
  await expect.element(field('Numéro')).toHaveValue('123456789012345');
  await validate();
  await validate();
  expect((await edited)?.traveler).toMatchObject({
    age: 25,
    dateOfBirth: '2002-03-01T00:00:00.000',
    discountCards: [{ code: 'JEUNE', number: '29123456789012345' }],
  });
});

test('a loyalty card is kept with its whole number, and without the one of another programme', async () => {
  const edited = edit({
    dateOfBirth: '1990-03-01',
    loyaltyCard: { code: 'PLUS', label: 'Railvo Plus', number: '29091' },
  });
  await button('Programme de fidélité').click();
  // The field leaves out the leading "2909" of the stored number, so "29091" is shown as "1". On
  // the way back it is put in front again: "10000000009" becomes "290910000000009".
  await expect.element(field('Numéro de fidélité')).toHaveValue('1');
  await expect.element(field('Date de naissance')).toHaveValue('01/03/1990');
  // Leaving the programme and choosing it again must empty the number, or one programme's number
  // could end up under another.
  await browser.getByRole('radio', { name: 'Sans programme' }).click();
  await browser.getByRole('radio', { name: 'Railvo Plus' }).click();
  await expect.element(field('Numéro de fidélité')).toHaveValue('');
  await field('Numéro de fidélité').fill('10000000009');
  await expectAccessible();
  await validate();
  await validate();
  expect((await edited)?.traveler?.loyaltyCard).toMatchObject({ code: 'PLUS', number: '290910000000009' });
});

test('whoever turns back from the choice of a guide stays one, until they are disabled themselves', async () => {
  const guide = { label: 'Guide d’une personne aveugle', value: 'BLINDNESS_GREEN_STAR' };
  const edited = edit({ disabilityGuideInformation: guide });
  await button('Guide PSH').click();
  await expect.element(browser.getByRole('radio', { name: guide.label })).toBeChecked();
  await expectAccessible();
  // Going back without validating keeps the guide that was there before.
  await button('Retour à la page précédente').click();
  await expect.element(browser.getByText(guide.label)).toBeVisible();
  await browser.getByRole('checkbox', { name: 'Voyageur en situation de handicap' }).click();
  await browser.getByRole('checkbox', { name: 'Voyage en fauteuil roulant' }).click();
  // Being disabled and being a guide exclude each other, so the entry goes away once the first is
  // ticked.
  await expect.element(button('Guide PSH')).not.toBeInTheDocument();
  await validate();
  const { traveler } = (await edited)!;
  expect(traveler?.disabilityInformation?.wheelchair).toBe(true);
  // The key itself has to be gone; one that is present with undefined would fail here.
  expect(traveler).not.toHaveProperty('disabilityGuideInformation');
});

test('an agent is taken along on a staff fare with their number', async () => {
  const edited = editPassengerPilot.editPassenger(router, {
    traveler: passengerOf({}),
    travelerOptions,
    index: 1,
    outwardDateTime,
    guideEligible: false,
    pomviType: 'RECIPIENT',
  });
  await browser.getByRole('switch', { name: 'Cette personne voyage en facilités' }).click();
  await browser.getByRole('radio', { name: 'Agent' }).click();
  await browser.getByRole('radio', { name: 'Avec réservation' }).click();
  await expectAccessible();
  // Six digits and a letter are refused, and the focus goes to the field; seven digits and a
  // letter pass.
  await field('Numéro de CP').fill('123456B');
  await validate();
  await expect.element(field('Numéro de CP')).toHaveFocus();
  await field('Numéro de CP').fill('1234567B');
  // Typed in lower case, and expected in capitals in the result.
  await field('Code avantage').fill('ete2027');
  await validate();
  expect((await edited)?.traveler).toMatchObject({
    pomviOptions: { claim: 'WITHRESERVATIONFEE', role: 'AGENT', secondaryAgentId: '1234567B' },
    promoCode: 'ETE2027',
  });
});

describe('the choice of companions', () => {
  const params = new SearchTripParams({ outwardDateTime, selectedTravelers: [passengerOf({})] });
  const choose = () =>
    editPassengerPilot.showSelectCompanionsScreen(router, {
      params,
      travelerOptions,
      bikePanelInformations: undefined,
    });

  it('takes several at once, and asks for a birth date that the account lacks', async () => {
    const chosen = choose();
    // Without a selection there is no button to add anyone.
    await expect.element(button(/^Ajouter \d/)).not.toBeInTheDocument();
    await browser.getByRole('checkbox', { name: /Olga/ }).click();
    await browser.getByRole('checkbox', { name: /Léa/ }).click();
    // Robin's birth date is missing, so the entry is a button that leads to the form; once the
    // date is validated it turns into a ticked checkbox.
    await button(/Robin/).click();
    await field('Date de naissance').fill('12041988');
    await validate();
    await expect.element(browser.getByRole('checkbox', { name: /Robin/ })).toBeChecked();
    await expectAccessible();
    // The count takes in the pet: Léa, Robin and Olga make 3, though the result keeps travellers
    // and pets in separate lists.
    await button('Ajouter 3 Voyageurs').click();
    expect(await chosen).toMatchObject({
      travelers: [{ firstName: 'Léa' }, { firstName: 'Robin', dateOfBirth: '1988-04-12T00:00:00.000' }],
      pets: [{ name: 'Olga' }],
    });
  });

  it('ends with somebody new, who comes last', async () => {
    const chosen = choose();
    await browser.getByRole('checkbox', { name: /Léa/ }).click();
    await button('Ajouter un autre voyageur').click();
    // Validating the new traveller ends the whole choice at once, and Léa, ticked before, comes
    // along.
    await validate();
    expect((await chosen)?.travelers.map(({ id }) => id)).toEqual(['lea', '1']);
  });

  it('is not lost by a slip', async () => {
    // Left without an answer on purpose: the sheet stays open, so awaiting the promise would hang
    // the test.
    void choose();
    await browser.getByRole('checkbox', { name: /Léa/ }).click();
    await button('Fermer').click();
    // Declining the question that closing brings up returns to the list with the selection kept.
    await button('Non, annuler').click();
    await expect.element(browser.getByRole('checkbox', { name: /Léa/ })).toBeChecked();
  });
});
