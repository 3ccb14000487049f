/*
 * Checks tracking from the route or click down to the requests that a test backend receives. Each
 * test acts on the tracking service, lets the fake clock run a little, and then compares the
 * addresses and bodies that were recorded. Reading the records also empties them, so an
 * expectation covers just what happened since the one before. Visits told to the push provider are
 * recorded apart, in memory.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { TrackingDataFromIdfm } from '#/bridges/idfm_sdk/idfm_records';
import { vendors } from '#/ostrelo/core/consent/vendors';
import { batchService } from '#/ostrelo/core/push/batch_service';
import { PushProviderInMemory, pushProvider } from '#/ostrelo/core/push/push_provider';
import { preferences } from '#/platform/preferences';
import { connectBackend, type TestBackend } from '#test/backend';
import { resolvePage } from './page_of_route';
import { trackingService } from './tracking_service';

let backend: TestBackend;
let push: PushProviderInMemory;

beforeEach(async () => {
  // Just the timeouts are faked. Promises and Date.now() stay real, so the tests compare no
  // timestamps.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  backend = connectBackend();
  push = new PushProviderInMemory();
  pushProvider.use(push);
  batchService().updateConsent([vendors.push]);
  await preferences().opened;
});
afterEach(() => void vi.useRealTimers());

/** What the backend has been told since the last call: addresses and bodies. */
async function sent() {
  // The async variant also lets pending promises run, which the requests need since nobody awaits
  // them. The 10 ms count towards any timer a test is waiting for.
  await vi.advanceTimersByTimeAsync(10);
  return backend.requests.splice(0).map(({ path, body }) => [path.replace('/api/v1/t/', ''), body]);
}
const visited = () => push.events.splice(0).map(({ label }) => label);

test.each([
  [{ name: 'ShopResultsScreenRoute', args: { searchTripParams: {} } }, 'DevisAller'],
  [{ name: 'ShopResultsScreenRoute', args: { searchTripParams: { selectedOutward: {} } } }, 'DevisRetour'],
  [{ name: 'ShopResultsScreenRoute' }, 'Devis'],
  [{ name: 'AfterSaleExchangeSearchResultScreenRoute', args: { isOutward: false } }, 'EchangeDevisRetour'],
  [{ name: 'AfterSaleExchangeSearchResultScreenRoute' }, 'EchangeDevisError'],
  [{ name: 'AutocompleteRouter' }, undefined],
  [{ name: 'constructor' }, undefined],
  [{}, undefined],
])('the route %o is the page %s', (route, page) => {
  // The name 'constructor' guards the lookup against inherited properties, and the empty route the
  // defaults for name and args.
  expect(resolvePage(route)).toBe(page);
});

test('a new page is told once to the backend, but not every page, and none when one comes back to it', async () => {
  const service = trackingService();
  service.setRoute({ name: 'AccountScreenRoute' });
  expect(await sent()).toMatchObject([['pages/CCLAccueil', { pageName: 'CCLAccueil' }]]);
  service.setRoute({ name: 'AutocompleteRouter' });
  // Without arguments this is the page 'Devis'. The backend gets nothing for it, yet the push
  // provider does, as the last expectation shows.
  service.setRoute({ name: 'ShopResultsScreenRoute' });
  expect(await sent()).toEqual([]);
  // Sent again, since 'Devis' was in view in between. The second pop finds the same page as the
  // last one and sends nothing.
  service.setRoute({ name: 'AccountScreenRoute' }, { isPopped: true });
  expect(await sent()).toHaveLength(1);
  service.setRoute({ name: 'AccountScreenRoute' }, { isPopped: true });
  expect(await sent()).toEqual([]);
  expect(visited()).toEqual(['CCLAccueil', 'Devis', 'CCLAccueil', 'CCLAccueil']);
});

test('clicks and cards wait for the next page, but for those that are told at once', async () => {
  const service = trackingService();
  service.trackClickEvent('BotAide');
  // 'Demat' is given twice on purpose: the header below has it once.
  service.trackPushEvents('Demat', 'PushXSell', 'Demat');
  service.trackUnfoldProposalClick('DevisAller', 'p1', { originId: 'Rennes' });
  service.trackClickUrl('Homepage', 'https://railvo.example/');
  // Just two requests are there: 'BotAide' and the cards are still waiting.
  const [unfold, url] = await sent();
  expect(unfold).toMatchObject([
    'events',
    {
      events: [
        {
          event: 'ClicDetailTrajet',
          eventType: 'CLICK',
          isInternal: true,
          eventParams: { proposalId: 'p1', itineraryId: '', originId: 'Rennes', destinationId: '' },
        },
      ],
    },
  ]);
  expect(url).toMatchObject(['events', { events: [{ event: 'https://railvo.example/', pageName: 'Homepage' }] }]);

  service.trackPage('TrainDetails');
  await vi.advanceTimersByTimeAsync(10);
  // Read from the backend directly, because sent() leaves out the headers.
  const { headers } = backend.requests.at(-1)!;
  expect(headers).toMatchObject({ 'x-events-click': 'BotAide', 'x-events-push': 'Demat,PushXSell' });
});

test.each([
  [{ rawPrefix: 'LP' }, 'LPCarteEleve', 'Catalogue'],
  [{ isPrincingProcess: true }, 'CarteEleve', undefined],
  [{ pageSectionType: 'Villes' }, 'CarteEleve', 'Villes'],
])('the page of a product with %o', async (options, pageName, pageSectionType) => {
  // Spaces, the dash, accents and capitals all have to go: the result is 'CarteEleve', with the
  // prefix 'LP' put in front unchanged.
  trackingService().trackCatalogPage('  Carte — ÉLÈVE ', options);
  const [[path, body]] = (await sent()) as [[string, object]];
  expect([path, body]).toEqual([`pages/${pageName}`, expect.objectContaining({ pageName })]);
  expect((body as { pageSectionType?: string }).pageSectionType).toBe(pageSectionType);
});

test('gestures are sent together, and again after a failure, but none twice', async () => {
  const service = trackingService();
  // No page has been tracked yet, so this tap is dropped and missing from the names below.
  service.trackGestureEvent('tap');
  service.setRoute({ name: 'HomeScreenRoute' });
  service.trackGestureEvent('tap');
  service.trackGestureEvent('tap');
  service.setRoute({ name: 'CartScreenRoute' });
  // Clears away the requests for the two pages. The two taps are still held, as 'Homepage' does
  // not trigger a sending.
  await sent();
  backend.isReachable = false;
  // The third event, and on 'Panier', so a sending starts. It fails, and the three stay in the
  // queue.
  service.trackGestureEvent('swipe');
  expect(await sent()).toMatchObject([['events/user-action', { events: { length: 3 } }]]);

  backend.isReachable = true;
  service.trackGestureEvent('tap');
  service.trackGestureEvent('long_press');
  const batches = await sent();
  // Flattened, so that the test holds however the events are split into requests: what counts is
  // their order and that each comes once.
  const events = batches.flatMap(([, body]) => (body as { events: { event: string }[] }).events);
  const names = ['tap', 'tap', 'swipe', 'tap', 'long_press'].map((name) => `GestureEvent.${name}`);
  expect(events.map(({ event }) => event)).toEqual(names);
});

test('of a burst of changes the last one counts', async () => {
  const service = trackingService();
  service.setRoute({ name: 'HomeScreenRoute' });
  await sent();
  service.trackLifecycleEvent('paused');
  // Stops 100 ms short of the second after which 'paused' would be sent.
  await vi.advanceTimersByTimeAsync(900);
  service.trackLifecycleEvent('resumed');
  await vi.advanceTimersByTimeAsync(900);
  // 910 ms after 'resumed' with the 10 of sent(), so still silent. The next 100 ms pass the limit.
  expect(await sent()).toEqual([]);
  await vi.advanceTimersByTimeAsync(100);
  const event = { event: 'LifecycleEvent.resumed', eventType: 'LIFECYCLE', pageName: 'Homepage', isInternal: true };
  expect(await sent()).toMatchObject([['events/user-action', { events: [event] }]]);
});

test('a purchase in the Paris region is told as an order', async () => {
  // Goes through the reader on purpose: the text '17' has to arrive as the number 17, and the
  // missing shipping as 0.
  const { purchase } = TrackingDataFromIdfm.read({
    purchase: { transactionId: 't', value: '17', tax: 1.5, items: [{ itemId: 'carnet', itemBrand: 'IDFM' }] },
  });
  trackingService().trackIdfmOrder(purchase!);
  const order = { transactionId: 't', totalPrice: 17, taxPrice: 1.5, shippingPrice: 0 };
  expect(await sent()).toMatchObject([['idfm/order', { ...order, items: [{ id: 'carnet', brand: 'IDFM' }] }]]);
});
