/*
 * Runs the app's own API clients against a backend that is connected again before each test, and
 * checks searching, paging, prices, refusals and station suggestions. A search leaves its last
 * shown trains in the backend, and asking for more goes on from there, so the order of calls
 * within a test matters. Some tests stop the backend's clock through its control state. Dates are
 * sent in UTC while labels show Paris time, one hour ahead in winter.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { autocompleteControllerApi } from '#/sdk/api/autocomplete_controller_api';
import { itineraryControllerApi } from '#/sdk/api/itinerary_controller_api';
import { MoreItinerariesRequest } from '#/sdk_model/itinerary_request/itinerary_request';
import type { ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import type { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import { AutocompleteRequest } from '#/sdk_model/places/autocomplete_request_and_results';
import { connectBackend, type TestBackend } from '#test/backend';
import { book, fillCart, search } from '#test/customer';

let backend: TestBackend;
// The void keeps the hook from returning anything: Vitest would call a returned function as
// clean-up.
beforeEach(() => void (backend = connectBackend()));

/**
 * An answer without proposals, such as an error, makes the assertions throw here, so a test stops
 * at its first failed search.
 */
const pageOf = (output: ItineraryOutput | undefined) => output!.longDistance!.proposals!;
const timesOf = (proposals: readonly ItineraryProposal[]) =>
  proposals.map(({ departure }) => `${departure.dateLabel} ${departure.timeLabel}`);
/**
 * Names no date or stations: the backend takes them from the search before, so search() has to
 * come first in a test.
 */
const more = async (next: boolean) =>
  pageOf(
    (
      await itineraryControllerApi.moreItineraries(
        new MoreItinerariesRequest({ itineraryId: 'a', next, outward: true, trainExpected: true }),
      )
    ).response,
  );

test('later and earlier trains go on over midnight, and none comes twice', async () => {
  // 16:30 UTC is 17:30 in Paris, so the 18:00 train is the first that can still be taken.
  const first = pageOf((await search({ date: '2031-01-15T16:30:00Z' })).response);
  expect(timesOf(first.proposals)).toEqual(['18:00', '19:00', '20:00'].map((time) => `mercredi 15 janvier ${time}`));
  // The 20:00 train is the last of the day, so the next page has to cross midnight.
  expect(first.pagination.next?.changeDay).toBe(true);
  const later = await more(true);
  expect(timesOf(later.proposals)[0]).toBe('jeudi 16 janvier 06:00');
  expect(later.proposals).toHaveLength(6);
  // This page opens with the first train of 16 January: going back changes the day, while going on
  // still finds trains on the same one.
  expect(later.pagination).toMatchObject({ next: { changeDay: false }, previous: { changeDay: true } });

  const shown = [...first.proposals];
  // Searching again puts the shown range back to the first page. Without it, going back would
  // start from 16 January.
  await search({ date: '2031-01-15T16:30:00Z' });
  // Earlier pages are appended, not put in front, so the last entry afterwards is the last train
  // of the third page back.
  for (const _ of [1, 2, 3]) shown.push(...(await more(false)).proposals);
  // A train shown twice would make the set of ids smaller than the list.
  expect(new Set(shown.map(({ id }) => id)).size).toBe(shown.length);
  expect(timesOf(shown).at(-1)).toContain('mardi 14 janvier');
});

test('going back and forth in a day brings each train once, and the lowest price of them all', async () => {
  const shown = [...pageOf((await search({ date: '2031-01-15T10:00:00Z' })).response).proposals];
  for (const next of [true, false]) {
    const { proposals, bestPriceLabel } = await more(next);
    shown.push(...proposals);
    // A train without a price adds an empty array, which flatMap drops.
    const prices = shown.flatMap((proposal) => proposal.bestPriceLabel ?? []);
    // The label has to cover all trains shown so far, not just the new page. parseFloat reads the
    // number at the head of a label, so 9 sorts before 10, which a comparison as text would turn
    // round.
    expect(bestPriceLabel).toBe(prices.toSorted((a, b) => parseFloat(a) - parseFloat(b))[0]);
  }
  expect(new Set(shown.map(({ id }) => id)).size).toBe(shown.length);
});

test('a page names its lowest price as the proposal and the day do', async () => {
  const { bestPriceLabel, bestPrices, proposals } = pageOf((await search()).response);
  expect(proposals.map((proposal) => proposal.bestPriceLabel)).toContain(bestPriceLabel);
  expect(bestPrices).toHaveLength(7);
  // Of the seven days just the searched one has a departureDay, which marks it in the row of
  // prices.
  expect(bestPrices.filter(({ departureDay }) => departureDay).map(({ label }) => label)).toEqual(['mer. 15 janv.']);
});

test('trains that have left are gone, and at the end of a day the next one is shown', async () => {
  // The clock stands at 17:30 in Paris and the search asks for 07:00. The clock wins: the page
  // starts at 18:00 and has nothing before it.
  backend.state.data.control.now = '2031-01-15T16:30Z';
  const today = pageOf((await search({ date: '2031-01-15T06:00:00Z' })).response);
  expect(timesOf(today.proposals)[0]).toBe('mercredi 15 janvier 18:00');
  expect(today.pagination.previous).toBeUndefined();
  // At 23:30 in Paris no train is left, so the answer moves to the next morning and reports the
  // changed date in fixedRequestDate.
  backend.state.data.control.now = '2031-01-15T22:30Z';
  const { longDistance } = (await search({ date: '2031-01-15T22:30:00Z' })).response!;
  expect(timesOf(longDistance!.proposals!.proposals)[0]).toBe('jeudi 16 janvier 06:00');
  expect(longDistance!.fixedRequestDate!.outwardDate.toPlainDate().toString()).toBe('2031-01-16');
});

test('without passengers it asks who travels; children and cards pay less', async () => {
  const asked = (await search({ passengers: [] })).response!.longDistance!;
  expect([asked.hasResults, asked.proposals]).toEqual([false, undefined]);
  // The answer that asks for travellers also brings what is needed to describe them: a traveller
  // to start from and the codes of the cards.
  const { discountCardGroups, initialTraveler } = asked.travelerOptions!;
  const code = discountCardGroups[0]!.cardOptions[0]!.code;
  const prices = [];
  // The same traveller three times: unchanged, as a child, and as a young person with a card. The
  // order fixes which price is which below.
  for (const changes of [{}, { typology: 'CHILD' }, { typology: 'YOUNG', discountCards: [{ code, label: '' }] }]) {
    const { proposals } = pageOf((await search({ passengers: [{ ...initialTraveler.write(), ...changes }] })).response);
    prices.push(Number.parseInt(proposals[0]!.offers[0]!.priceLabel, 10));
  }
  const [full = 0, child = 0, withCard = 0] = prices;
  // A child pays 0.5 and a card holder 0.7 of the full price. closeTo with one digit allows a
  // difference below 0.05, which absorbs the cut to whole numbers by parseInt.
  expect([child / full, withCard / full]).toEqual([expect.closeTo(0.5, 1), expect.closeTo(0.7, 1)]);
});

test('seats are chosen in fast trains, luggage in intercity trains, nothing in regional ones', async () => {
  const steps = [];
  for (const [from, to] of [
    ['PAR', 'LYO'],
    ['NAN', 'BOR'],
    ['LYO', 'STE'],
  ] as const) {
    const { proposals } = pageOf((await search({ from, to })).response);
    // Full trains are listed without offers, so the first train that has some is taken.
    const offers = proposals.find((proposal) => proposal.offers.length > 0)!.offers;
    // Each row holds the number of offers, whether the first has seats to choose, and whether it
    // has services.
    steps.push([offers.length, offers[0]!.segmentPlacements !== undefined, offers[0]!.segmentServices.length > 0]);
  }
  expect(steps).toEqual([
    [5, true, false],
    [5, false, true],
    [1, false, false],
  ]);
});

test('a filter that nothing passes is dropped with a warning', async () => {
  // No direct train links these two stations, so the filter would leave an empty page.
  const direct = await search({ from: 'LIL', to: 'MAR', changes: { directJourney: true } });
  const via = await search({ changes: { transporterLabels: ['Loriq'] } });
  expect(direct.response!.longDistance!.hasNoExpectedDirectJourney).toBe(true);
  expect(via.response!.longDistance!.hasNoExpectedCarrier).toBe(true);
  // Trains still come although no train passed the filter; the flag alone tells the app.
  expect(pageOf(via.response).proposals.length).toBeGreaterThan(0);
});

test('no train runs at Christmas nor between some stations, and all are full on the first of May', async () => {
  // hasResults stays true on a day without trains: the search itself was answered, just without
  // proposals.
  const christmas = (await search({ date: '2031-12-25T08:00:00Z' })).response!.longDistance!;
  expect([christmas.hasResults, christmas.hasItineraryProposals]).toEqual([true, false]);
  expect(christmas.salesOpeningAlertSuggestion?.noTrainSuggestion).toBeDefined();
  expect((await search({ from: 'REN', to: 'GEN' })).response!.longDistance!.hasItineraryProposals).toBe(false);
  const [full] = pageOf((await search({ date: '2031-05-01T08:00:00Z' })).response).proposals;
  expect(full).toMatchObject({ status: { isBookable: false, label: 'Complet' } });
  // A full train stays in the list, but without a price or offers.
  expect([full!.bestPriceLabel, full!.offers]).toEqual([undefined, []]);
});

const find = async (searchTerm: string) =>
  (await autocompleteControllerApi.findSearchPlaces(new AutocompleteRequest({ searchTerm }))).response!.places;

test('a station is found without its accents, and with the part that matched', async () => {
  const [station] = (await find('ETIENNE')).transportPlaces;
  // The highlight counts in the label as shown, accents included: in "Saint-Étienne" it runs from
  // 6 to 13.
  expect(station?.label.slice(station.highlight[0]?.start, station.highlight[0]?.end)).toBe('Étienne');
});

test.each([
  ['Panne-les-Rails', 'functionalError', 'RECOVERABLE'],
  ['Panne-Totale', 'functionalError', 'UNRECOVERABLE'],
  ['Port-Attente', 'waitingRoom', 'RECOVERABLE'],
  ['Port-Fermé', 'serviceUnavailable', 'RECOVERABLE'],
  ['Brouillon', 'technicalError', 'UNRECOVERABLE'],
])('%s is found by its whole name only, and gives a %s', async (name, type, behaviour) => {
  // One letter short, as in "Panne-les-Rail", finds nothing, so these stations do not turn up
  // while someone types another name.
  expect((await find(name.slice(0, -1))).transportPlaces).toEqual([]);
  const [station] = (await find(name)).transportPlaces;
  const { error } = await search({ to: station!.id });
  expect([error?.type, error?.output?.behaviour]).toEqual([type, behaviour]);
});

test('Lenteville keeps silent for longer than the app waits', async () => {
  // Has to come before the search, so that the timer that ends the waiting is a fake one too.
  vi.useFakeTimers();
  // Not awaited yet: with the clock standing still, the answer would never come.
  const answer = search({ to: 'LEN' });
  await vi.advanceTimersByTimeAsync(66_000);
  vi.useRealTimers();
  expect((await answer).error?.type).toBe('connectivityError');
});

test('the last train of Christmas Eve fills up while it is chosen, and coaches do not mix with trains', async () => {
  const { proposals } = pageOf((await search({ date: '2031-12-24T22:00:00Z' })).response);
  // 22:00 UTC is 23:00 in Paris, and findLast picks the last train that still has offers. It is on
  // sale in the search, and the conflict comes with the booking.
  const sold = await book(proposals.findLast(({ offers }) => offers.length)!.offers[0]!.id);
  expect(sold.error?.output).toMatchObject({ behaviour: 'RECOVERABLE', status: 409 });
  await fillCart();
  const coach = fillCart({ from: 'PAR', to: 'LIL', changes: { trainExpected: false } });
  // fillCart throws the refusal, whereas book hands it back as an error in its result.
  await expect(coach).rejects.toMatchObject({ output: { type: '/booking/unsupported-product-mix' } });
});

test('the stations that were searched last are suggested', async () => {
  await search();
  await search({ from: 'LYO' });
  const { response } = await autocompleteControllerApi.findSearchSuggestionsForType({});
  // The second search runs from Lyon to Marseille, so both come before Paris, and Marseille is
  // named once although it was searched twice.
  expect(response!.recentSearches.map(({ label }) => label)).toEqual(['Lyon', 'Marseille', 'Paris']);
});
