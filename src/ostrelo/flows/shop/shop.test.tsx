/*
 * Opens the pages of the shop in a browser, with a router of their own and prepared answers in
 * place of the searches. Before each test the results page is pushed on top of `Home` with trains
 * 'a' and 'b', so a test starts from trains in view. `left` keeps the promise of that push, which
 * is fulfilled with the criteria once the passenger leaves. The tests cover another day, later
 * trains, and the use of each page in both themes and at two text sizes.
 */
import '#/design_system/theme/fonts.css';
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { page as browser } from 'vitest/browser';
import { Page } from '#/design_system/widgets/navigation/page';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import * as alerts from '#/ostrelo/shared/sales_alert/sales_alert_pages';
import { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { page, type Route } from '#/platform/router/page';
import { createRouter, type Router } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { itinerarySdk } from '#/sdk/itinerary_sdk';
import { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import body from '#/sdk_model/itinerary_results/long_distance_search.body.json';
import { PaginationDescription, PaginationInformation } from '#/sdk_model/itinerary_results/long_itinerary_proposals';
import { Place } from '#/sdk_model/places/places';
import { findFlaws } from '#test/accessible';
import * as pages from './shop_pages';
import { shopPilot } from './shop_pilot';

const sample = ItineraryOutput.read(body);
const {
  bestPrices: [friday],
  proposals: [train],
  pricesRange: prices,
} = sample.longDistance!.proposals!;
/**
 * The day that the first test clicks, 'samedi 13 juin', made from the first price of the sample by
 * adding a day.
 */
const saturday = friday!.rebuild({
  bestPriceDateTime: friday!.bestPriceDateTime.add({ days: 1 }),
  departureDay: false,
});

/** An answer with trains of these ids. */
function answerWith(...ids: string[]): ItineraryOutput {
  // The trains are one and the same but for their ids, so ids should differ within a list and from
  // one answer to the next. Only `next` is given for the pagination, which is the 'Plus tard'
  // button.
  const longDistance = sample.longDistance!;
  const proposals = longDistance.proposals!.rebuild({
    bestPrices: [friday!, saturday],
    pagination: new PaginationInformation({
      next: new PaginationDescription({ changeDay: false, label: 'Plus tard' }),
    }),
    proposals: ids.map((id) => train!.rebuild({ id })),
    proposalsExpirationDate: undefined,
  });
  return sample.rebuild({ longDistance: longDistance.rebuild({ fixedRequestDate: undefined, proposals }) });
}

const [origin, destination] = ['Paris', 'Dijon'].map((label) =>
  new Place({ codes: [], geolocation: false, id: label, label }).toAutocompletePlace(),
);
const searchParams = new SearchTripParams({
  origin,
  destination,
  outwardDateTime: Temporal.PlainDateTime.from('2026-06-12T14:00').toZonedDateTime(Temporal.Now.timeZoneId()),
});

const Home = page('/', async () => ({ default: () => <Page title="Accueil" /> }));
/**
 * The flow stands apart because it heads the list of its own steps in the route table. All other
 * exports of `shop_pages` go into that list, so a value exported there that is not a route would
 * end up in it too.
 */
const { OfferBookingRouter, ...inner } = pages;
const search = vi.fn(async () => ({ response: answerWith('other') }));
let router: Router;
let left: Promise<SearchTripParams | undefined>;

beforeEach(async () => {
  const sdk = itinerarySdk();
  // The spies have to be in place before the page opens. `search` and `more` are replaced, while
  // `fill` still runs and is only watched for its arguments.
  vi.spyOn(sdk, 'search').mockImplementation(search);
  vi.spyOn(sdk, 'more').mockResolvedValue({ response: answerWith('c', 'd').longDistance! });
  vi.spyOn(sdk, 'fill');
  router = createRouter(
    [
      Home,
      [OfferBookingRouter, ...Object.values(inner)],
      [alerts.SalesAlertSubscriptionRouter, alerts.SalesAlertSubscriptionScreenRoute],
    ],
    { Home, ...pages, ...alerts },
  );
  await router.open('/');
  await render(<RouterView router={router} Sheet={Sheet} />);
  // Not awaited, as it is fulfilled only when the flow is left; the next line waits for the page
  // itself.
  left = shopPilot.showOutwardShopResultsScreen(router, searchParams, answerWith('a', 'b'));
  await expect.element(browser.getByRole('tabpanel')).toBeVisible();
});
afterEach(() => void router.popToFirst());

const button = (name: string | RegExp) => browser.getByRole('button', { name });

test('another day is searched for the same hour, and leaving hands the criteria back', async () => {
  await button(/samedi 13 juin/).click();
  // The page was opened with results and did not search, so the one call comes from the click.
  await expect.poll(() => search.mock.calls.length).toBe(1);
  const { outwardDate } = vi.mocked(itinerarySdk().fill).mock.lastCall![0];
  expect(outwardDate?.toPlainDateTime().toString()).toBe('2026-06-13T14:00:00');
  await router.back();
  // What comes back are the criteria as changed on the page, not those it was opened with.
  expect((await left)?.outwardDateTime).toEqual(outwardDate);
});

test('later trains follow those in view, and take the focus', async () => {
  await button('Plus tard').click();
  const trains = browser.getByRole('listitem').filter({ hasText: 'Dijon' });
  await expect.element(trains.nth(3)).toBeInTheDocument();
  // Counted from 0, the list is now 'a', 'b', 'c', 'd': index 2 is 'c', the first of the new
  // trains, where reading should go on.
  await expect.poll(() => trains.nth(2).element().contains(document.activeElement)).toBe(true);
});

const { documentElement: root } = document;
// Theme and text size are set on the root element, which outlasts the rendered pages.
afterAll(() => {
  delete root.dataset.theme;
  root.style.removeProperty('--text-scale');
});

const { alert, display } = train!.trainOpeningAlertSuggestion!;
const forOneTrain = { alert, email: undefined, suggestion: display.moreTrainSuggestion, isForOneTrain: true };

test.each<[string, Route<any> | undefined]>([
  ['the trains', undefined],
  ['the offers', pages.OffersChoiceScreenRoute({ searchParams, proposal: train! })],
  ['the prices', pages.ProposalPricesRangeScreenRoute({ pricesRange: prices! })],
  ['an alert', alerts.SalesAlertSubscriptionRouter(alerts.SalesAlertSubscriptionScreenRoute(forOneTrain))],
])(
  '%s can be used by everyone, in both themes and at both text sizes',
  async (_, page) => {
    // Without a page, the results opened before the test are examined. The push is not awaited,
    // since it would wait for the page to be left.
    if (page) void router.push(page);
    await document.fonts.ready;
    await new Promise((done) => setTimeout(done, 500));
    // Pages further down may still be in the document, so the last `main` is taken for the one on
    // top.
    const shown = document.querySelectorAll('main');
    const flaws: string[] = [];
    for (const theme of ['light', 'dark']) {
      for (const text of ['1', '2']) {
        root.dataset.theme = theme;
        root.style.setProperty('--text-scale', text);
        const found = await findFlaws(shown[shown.length - 1]!);
        // Gathered over all four combinations, so that one run names every flaw with the theme and
        // size it belongs to.
        flaws.push(...found.map((flaw) => `${theme}, text ×${text}: ${flaw}`));
      }
    }
    expect(flaws).toEqual([]);
  },
  60_000,
);
