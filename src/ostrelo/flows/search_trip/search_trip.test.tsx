/*
 * Runs the search page in a real router and browser, with the search itself and the pages that
 * follow replaced by mocks. `start` opens a home page and pushes the loader above it, which begins
 * to search at once; answers therefore have to be queued before `start` is called. The tests then
 * cover a failure that can be retried, one that closes the page, and an answer that arrives while
 * a place is being changed.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { page as browser } from 'vitest/browser';
import { Page } from '#/design_system/widgets/navigation/page';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { autocompletePilot } from '#/ostrelo/flows/autocomplete/autocomplete_pilot';
import { shopPilot } from '#/ostrelo/flows/shop/shop_pilot';
import { page } from '#/platform/router/page';
import { createRouter } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { ItinerarySdk, itinerarySdk } from '#/sdk/itinerary_sdk';
import { SdkError } from '#/sdk/sdk_error';
import type { SdkResponse } from '#/sdk/sdk_response';
import { Description, OutputErrorMessage } from '#/sdk_model/common/messages';
import { ItineraryLongDistance, ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import { Place } from '#/sdk_model/places/places';
import { expectAccessible } from '#test/accessible';
import { SearchTripLoaderScreenRoute } from './search_trip_pages';
import { searchTripPilot } from './search_trip_pilot';

const [rennes, lyon, brest] = ['Rennes', 'Lyon', 'Brest'].map((id) =>
  new Place({ codes: [], geolocation: false, id, label: id }).toAutocompletePlace(),
);
/**
 * An answer with the status `TRAVELERS` holds no trains yet: it makes the page ask who travels,
 * which the spy below records.
 */
const question: SdkResponse<ItineraryOutput> = {
  response: new ItineraryOutput({
    longDistance: new ItineraryLongDistance({ informationBanners: [], status: 'TRAVELERS' }),
  }),
};
/**
 * `behaviour` decides what follows once the alert is closed: `RECOVERABLE` keeps the page,
 * `UNRECOVERABLE` closes it.
 */
const refusal = (behaviour: string): SdkResponse<ItineraryOutput> => {
  const description = new Description({ title: 'Gare fermée' });
  const output = { behaviour, description, simpleRedirectionType: 'HOME', title: '', type: '' } as const;
  return { error: new SdkError('functionalError', new OutputErrorMessage(output)) };
};

const askWhoTravels = vi.spyOn(shopPilot, 'showSelectPassengersScreen').mockImplementation(() => {});
const search = vi.fn<ItinerarySdk['search']>();

async function start() {
  // Lies beneath the search, so that there is a page to return to when the search closes.
  const Home = page('/', async () => ({ default: () => <Page title="Accueil" /> }));
  const router = createRouter([Home, SearchTripLoaderScreenRoute], { Home, SearchTripLoaderScreenRoute });
  await router.open('/');
  await render(<RouterView router={router} Sheet={Sheet} />);
  searchTripPilot.showSearchTripLoaderScreen(router, { origin: rennes!, destination: lyon! });
}
beforeEach(() => {
  // Clears the recorded calls, while the empty implementation of `askWhoTravels` stays in place.
  vi.clearAllMocks();
  itinerarySdk.use(Object.assign(new ItinerarySdk(), { search }));
});

test('where searching again can help, what was asked for stays', async () => {
  // Two answers in a row: the search on opening is refused, and the one started by the button
  // succeeds.
  search.mockResolvedValueOnce(refusal('RECOVERABLE')).mockResolvedValueOnce(question);
  await start();
  await browser.getByRole('alertdialog', { name: 'Gare fermée' }).getByRole('button').click();
  await expectAccessible();
  await browser.getByRole('button', { name: 'Rechercher', exact: true }).click();
  await vi.waitFor(() => expect(askWhoTravels).toHaveBeenCalledOnce());
  // The second argument holds the search parameters; the first is the router.
  expect(askWhoTravels.mock.lastCall?.[1]).toMatchObject({ origin: rennes, destination: lyon });
});

test('from where there is no way on, the page closes', async () => {
  search.mockResolvedValueOnce(refusal('UNRECOVERABLE'));
  await start();
  await browser.getByRole('alertdialog').getByRole('button').click();
  await expect.element(browser.getByRole('heading', { name: 'Recherche' })).not.toBeInTheDocument();
});

test('nothing opens over the place that the passenger is changing', async () => {
  // Placeholders until the promises below are created. A promise runs its executor immediately, so
  // both variables hold the real `resolve` functions before the page starts.
  let answer: (found: typeof question) => void = () => {};
  let choose: (places: object) => void = () => {};
  // The first search stays open until `answer` is called. Any later one gets its answer straight
  // away.
  search.mockReturnValueOnce(new Promise((resolve) => (answer = resolve))).mockResolvedValue(question);
  vi.spyOn(autocompletePilot, 'showAutoComplete').mockReturnValue(new Promise((resolve) => (choose = resolve)));
  await start();
  await browser.getByRole('button', { name: /Arrivée/ }).click();
  // Arrives after the press has stopped the search, and so must lead nowhere.
  answer(question);
  // That something does not happen can't be waited for, so a page that opens wrongly gets 50 ms to
  // show up.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(askWhoTravels).not.toHaveBeenCalled();
  // Ends the choice with Brest instead of Lyon, which starts the second search; its parameters
  // show that the new place was used.
  choose({ origin: rennes, destination: brest });
  await vi.waitFor(() =>
    expect(askWhoTravels.mock.lastCall?.[1]).toMatchObject({ origin: rennes, destination: brest }),
  );
});
