/*
 * Drives the sheet for editing travellers in a browser, through the same pilot that other code
 * calls. Before each test the user store and the router are made anew and the home page is drawn;
 * change then opens the sheet above it with sample options and the criteria under test. The
 * promise from change settles with the chosen criteria once the sheet closes, so a test that
 * checks the outcome awaits it, while the others look only at what is drawn and leave the closing
 * to afterEach.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { page as browser } from 'vitest/browser';
import { Page } from '#/design_system/widgets/navigation/page';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { EditPassengerRouter, EditPassengerScreenRoute } from '#/ostrelo/flows/edit_passenger/edit_passenger_pages';
import { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { sampleTravelerOptions as options } from '#/ostrelo/shared/travelers/sample_traveler_options';
import { page } from '#/platform/router/page';
import { createRouter, type Router } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { UserSdk, userSdk } from '#/sdk/user_sdk';
import { Account } from '#/sdk_model/account/account';
import { Pomvi } from '#/sdk_model/account/staff_travel_account';
import { ItineraryPassenger, ItineraryPet } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { Place } from '#/sdk_model/places/places';
import { expectAccessible } from '../../../../test/accessible';
import { EditTravelersRouter, EditTravelersScreenRoute } from './select_travelers_pages';
import { selectTravelersPilot } from './select_travelers_pilot';
// Fetched before the clock of the first test runs.
import './ui/edit_travelers_screen';

const Home = page('/', async () => ({ default: () => <Page title="Accueil" /> }));
/**
 * The passenger routes belong here too, since pressing a traveller's card in the sheet opens them.
 */
const pages = { Home, EditTravelersRouter, EditTravelersScreenRoute, EditPassengerRouter, EditPassengerScreenRoute };
let router: Router;
beforeEach(async () => {
  // Replaced before anything is drawn, so that an account signed in by one test isn't found by the
  // screens of the next.
  userSdk.use(new UserSdk());
  router = createRouter(
    [Home, [EditTravelersRouter, EditTravelersScreenRoute], [EditPassengerRouter, EditPassengerScreenRoute]],
    pages,
  );
  await router.open('/');
  await render(<RouterView router={router} Sheet={Sheet} />);
});
// Closes a sheet that a test has left open; void keeps the hook from waiting for it.
afterEach(() => void router.popToFirst());

const place = new Place({ codes: [], geolocation: false, id: 'REN', label: 'Rennes' }).toAutocompletePlace();
/**
 * The ids are the positions as text, from '0' on, so a test can tell who is left after a removal.
 * What is in more comes last and wins over the defaults.
 */
const travelers = (count: number, more = {}) =>
  Array.from({ length: count }, (_, id) =>
    ItineraryPassenger.read({ discountCards: [], displayName: 'adulte', id: `${id}`, typology: 'ADULT', ...more }),
  );
const pets = (count: number) =>
  Array.from({ length: count }, (_, id) => new ItineraryPet({ id: `${id}`, type: options.petTypes[0]! }));
/**
 * Criteria are spread last and may replace the places or options. Without bike information the
 * form offers no card for bikes alone, which keeps the expected cards to three.
 */
const change = (criteria: ConstructorParameters<typeof SearchTripParams>[0]) =>
  selectTravelersPilot.showEditTravelersScreen(router, {
    params: new SearchTripParams({ origin: place, destination: place, cachedTravelerOptions: options, ...criteria }),
    bikePanelInformations: undefined,
  });
/**
 * A plain string matches any part of a name, whatever its case; where that is too wide, a test
 * asks for the exact name itself.
 */
const button = (name: string | RegExp) => browser.getByRole('button', { name });

// People and pets share one limit, and pets have a lower one of their own. Three people leave one
// place, which a pet takes in the second case; one person with two pets has a place left too, but
// only for a person.
test.each([
  [3, 0, ['Voyageurs, animaux, vélos']],
  [3, 1, ['Plus de 9 passagers']],
  [1, 2, ['Ajouter un voyageur']],
  [2, 2, ['Plus de 9 passagers']],
])('beside %d people and %d pets there is room for %o', async (people, animals, offered) => {
  void change({ selectedTravelers: travelers(people), selectedPets: pets(animals) });
  // Waiting for the expected card first proves that the form is drawn; on a page still empty the
  // checks for absence below would pass at once.
  for (const name of offered) await expect.element(button(new RegExp(name))).toBeVisible();
  const all = ['Voyageurs, animaux, vélos', 'Ajouter un voyageur', 'Plus de 9 passagers'];
  for (const name of all.filter((name) => !offered.includes(name))) {
    await expect.element(button(new RegExp(name))).not.toBeInTheDocument();
  }
  await expectAccessible();
});

test('too many pets are told, and one less leads on with those who are left', async () => {
  // Starts with people 0 and 1 and pets 0, 1 and 2. Removing the second person leaves one person
  // with three pets, which the check refuses; removing the last pet leaves two, which it accepts.
  const changed = change({ selectedTravelers: travelers(2), selectedPets: pets(3) });
  await button(/Voyageur 2/).click();
  await button('Supprimer ce voyageur').click();
  await button('Voir les prix').click();
  await expect.element(browser.getByRole('alertdialog')).toHaveTextContent('deux billets');
  await button('Continuer').click();
  // The button stays away for as long as the refused selection is unchanged.
  await expect.element(button('Voir les prix')).not.toBeInTheDocument();
  // Pets are listed below people, so the last of these buttons belongs to pet 2.
  await browser.getByRole('button', { name: 'Supprimer', exact: true }).last().click();
  await button('Voir les prix').click();
  const { selectedPets, selectedTravelers } = (await changed)!;
  expect([selectedTravelers, selectedPets].map((list) => list.map(({ id }) => id))).toEqual([['0'], ['0', '1']]);
});

test('whoever travels with somebody disabled is reminded of a guide', async () => {
  // Having the information at all is what counts, so a wheelchair value of false still makes this
  // a disabled traveller.
  const [disabled] = travelers(1, { disabilityInformation: { wheelchair: false } });
  void change({ selectedTravelers: [disabled!] });
  await expect.element(browser.getByText('Vous voyagez avec un guide ?')).toBeVisible();
  await expect.element(button(/Guide PSH/)).toBeVisible();
});

test('railway staff see their fare, or have to sign in again', async () => {
  // The customerId equals the accountId below, which makes this traveller the owner of the account
  // and gives the card the title "Vous".
  const [agent] = travelers(1, { customerId: '1', pomviOptions: { claim: 'WITH_RESERVATION_FEE', role: 'AGENT' } });
  const personalData = { ageRank: '', displayName: '', editableFields: [], firstname: '', initials: '', lastname: '' };
  const lists = { companions: [], discountCards: [], newsletters: [], paymentCards: [] };
  const account = Account.read({ ...lists, accountId: '1', isDematerialized: true, personalData });
  // A negative number of hours gives a sign-in that has already run out.
  const signIn = (hours: number) => {
    const lastTokenExpiresAt = Temporal.Now.zonedDateTimeISO().add({ hours });
    return userSdk().updatePomvi(new Pomvi({ dprCounter: 8, type: 'AGENT', lastTokenExpiresAt }));
  };
  await userSdk().updateAccount(account);
  await signIn(1);
  void change({ selectedTravelers: [agent!] });
  await expect.element(button(/Vous/)).toHaveTextContent('AgentAvec réservation');
  // The sheet stays open here: the card has to follow the user store by itself, from the staff
  // fare back to the usual labels.
  await signIn(-1);
  await expect.element(button(/Vous/)).toHaveTextContent('Sans carte de réduction');
  await expect.element(button('M’identifier comme agent')).toBeVisible();
});
