/*
 * Runs the search for places in a browser, from typing to the chosen journey. A replaced sdk
 * answers from a map that each test can fill, and a small router holds a home page and the two
 * search screens. The tests open a screen through the pilot, whose promise gives the chosen ends,
 * and then act as the passenger would.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { page as browser } from 'vitest/browser';
import { Page } from '#/design_system/widgets/navigation/page';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { FavoritePlaceEditPlaceRoute } from '#/ostrelo/flows/favorites/favorites_pages';
import { page } from '#/platform/router/page';
import { createRouter, type Router } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { AutocompleteSdk, autocompleteSdk } from '#/sdk/autocomplete_sdk';
import { SdkError } from '#/sdk/sdk_error';
import type { SdkResponse } from '#/sdk/sdk_response';
import { AutocompleteResult } from '#/sdk_model/places/autocomplete_request_and_results';
import { SearchSuggestionsResult } from '#/sdk_model/places/search_suggestions_and_universal_search';
import { expectAccessible } from '#test/accessible';
import { AutocompleteRouter, AutocompleteScreenRoute, SearchOdScreenRoute } from './autocomplete_pages';
import { autocompletePilot } from './autocomplete_pilot';

const type = { iconId: { iconGroup: 'Mobility', iconName: 'station' }, label: 'Gare' };
const placesOf = (...labels: string[]) =>
  labels.map((label) => ({ codes: [], highlight: [], id: label, label, lines: [], linesIcons: [], type }));
/**
 * Without labels this is a valid answer that has found nothing.
 */
const found = (...labels: string[]): SdkResponse<AutocompleteResult> => ({
  response: AutocompleteResult.read({ places: { addresses: [], pois: [], transportPlaces: placesOf(...labels) } }),
});

/**
 * Keyed by the exact text typed. A promise as value lets a test hold an answer back.
 */
const answers = new Map<string, SdkResponse<AutocompleteResult> | Promise<SdkResponse<AutocompleteResult>>>();
let router: Router;

beforeEach(async () => {
  answers.clear();
  for (const label of ['Rennes', 'Lyon', 'Brest']) answers.set(label.toLowerCase(), found(label));
  const sdk = new AutocompleteSdk();
  // A term that isn't in the map finds nothing, as "xyz" does below. The mock also counts the
  // requests.
  sdk.autocomplete = vi.fn(async ({ searchTerm }) => answers.get(searchTerm) ?? found());
  // Shown without a search, so tests can choose Paris or Nantes without typing.
  const suggested = { favoritePlaces: [], recentSearches: placesOf('Paris', 'Nantes') };
  sdk.suggestions = async () => ({ response: SearchSuggestionsResult.read(suggested) });
  autocompleteSdk.use(sdk);

  const Home = page('/', async () => ({ default: () => <Page title="Accueil" /> }));
  const pages = { Home, AutocompleteRouter, AutocompleteScreenRoute, FavoritePlaceEditPlaceRoute, SearchOdScreenRoute };
  router = createRouter([Home, [AutocompleteRouter, AutocompleteScreenRoute, SearchOdScreenRoute]], pages);
  await router.open('/');
  await render(<RouterView router={router} Sheet={Sheet} />);
});

/**
 * Fits only a screen with a single text field; where both ends are shown, the fields have to be
 * told apart by name.
 */
const field = browser.getByRole('textbox');
const origin = browser.getByRole('textbox', { name: 'Départ' });
const destination = browser.getByRole('textbox', { name: 'Arrivée' });
const place = (label: string) => browser.getByRole('listitem').getByRole('button', { name: label });

test('an old answer never takes the place of a newer one', async () => {
  let answerLate = () => {};
  // The executor runs at once, so answerLate already holds the real resolver when it is called
  // below.
  answers.set('ren', new Promise((resolve) => (answerLate = () => resolve(found('Renage')))));
  void autocompletePilot.showAutoComplete(router);
  await field.fill('ren');
  // The request for "ren" must be under way before more is typed; otherwise there would be no old
  // answer to arrive late.
  await vi.waitFor(() => expect(autocompleteSdk().autocomplete).toHaveBeenCalledOnce());
  await field.fill('rennes');
  await expect.element(place('Rennes')).toBeVisible();
  answerLate();
  // Gives a late answer time to be drawn. Without this pause the check could pass before a wrong
  // result had appeared.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await expect.element(place('Renage')).not.toBeInTheDocument();
  await expectAccessible();
});

test('a pause in the typing asks once, and a single letter or a failure leaves what was typed', async () => {
  answers.set('lyon', { error: new SdkError('connectivityError') });
  void autocompletePilot.showAutoComplete(router);
  await field.click();
  await field.fill('lyon');
  await browser
    .getByRole('alertdialog', { name: /La connexion/ })
    .getByRole('button')
    .click();
  // Four letters filled in at once lead to one request, and its failure doesn't repeat it.
  expect(autocompleteSdk().autocomplete).toHaveBeenCalledOnce();
  await expect.element(field).toHaveValue('lyon');
  await expect.element(field).toHaveFocus();
  // One letter is too short for a search, so the recent searches come back.
  await field.fill('l');
  await expect.element(browser.getByRole('heading', { name: 'Recherches récentes' })).toBeVisible();
  await field.fill('xyz');
  await expect.element(browser.getByRole('heading', { name: 'Aucun résultat pour "xyz"' })).toBeVisible();
});

test('whoever asks for one end of a journey gets it with the end they know', async () => {
  const [rennes] = found('Rennes').response!.places.transportPlaces;
  // The origin is known from the start, so a single choice completes the journey and settles the
  // promise.
  const chosen = autocompletePilot.showAutoComplete(router, {
    type: 'destination',
    origin: rennes!.toAutocompletePlace(),
  });
  await place('Nantes').click();
  expect(await chosen).toMatchObject({ origin: { place: { id: 'Rennes' } }, destination: { place: { id: 'Nantes' } } });
  // The choice is also announced in a status region, for those who can't see the screen change.
  await expect.element(browser.getByRole('status')).toHaveTextContent('Destination sélectionné Nantes');
});

test('both ends are chosen one after the other, swapped on the way, and must not be the same', async () => {
  // The promise is awaited only at the end, because it settles once both ends are chosen.
  const chosen = autocompletePilot.showAutoODScreen(router);
  await expect.element(origin).toHaveFocus();
  await origin.fill('lyon');
  await place('Lyon').click();
  await expect.element(destination).toHaveFocus();
  await expectAccessible();

  // Only the origin is filled at this point. The swap moves Lyon to the destination, and the focus
  // goes to the origin, which is now empty.
  await browser.getByRole('button', { name: /^Intervertir/ }).click();
  await expect.element(destination).toHaveValue('Lyon');
  await expect.element(origin).toHaveFocus();
  // Lyon is already the destination, so choosing it again brings the alert, and the origin is
  // emptied instead of taken.
  await origin.fill('lyon');
  await place('Lyon').click();
  await browser
    .getByRole('alertdialog', { name: /identiques/ })
    .getByRole('button')
    .click();
  await expect.element(origin).toHaveValue('');

  // With the field empty the recent searches are on offer again, so Paris can be chosen without
  // typing.
  await place('Paris').click();
  expect(await chosen).toMatchObject({ origin: { place: { id: 'Paris' } }, destination: { place: { id: 'Lyon' } } });
});

test('from the home screen a destination leads on to the origin, and back finds what was typed', async () => {
  // Here a choice doesn't end the search: it opens the screen with both ends, with Brest already
  // set as the destination.
  void autocompletePilot.showAutoComplete(router, { leadsToSearch: true });
  await field.fill('brest');
  await place('Brest').click();
  await expect.element(destination).toHaveValue('Brest');
  await browser.getByRole('button', { name: 'Retour' }).click();
  // The text is in lower case, as typed, and not the label of the chosen place, which shows that
  // the earlier screen kept its own input.
  await expect.element(field).toHaveValue('brest');
  await expect.element(place('Brest')).toBeVisible();
});
