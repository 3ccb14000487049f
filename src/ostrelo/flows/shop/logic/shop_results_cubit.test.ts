/*
 * Checks which questions `ShopResultsCubit` puts to the backend, and which dates and results it
 * holds afterwards. `found` makes a cubit and waits for its first search; the tests then move it
 * with `changeDay`, `jumpDay` or `showMode`. They compare its state with the requests from
 * `asked`, where index 0 is the latest one. Counting these requests before and after a step shows
 * whether it searched at all.
 */
import { beforeEach, expect, test } from 'vitest';
import { type Criteria, SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { Place } from '#/sdk_model/places/places';
import { connectBackend, type TestBackend } from '#test/backend';
import { ShopResultsCubit } from './shop_results_cubit';

const [paris, marseille] = ['PAR', 'MAR'].map((id) =>
  new Place({ codes: [], geolocation: false, id, label: id }).toAutocompletePlace(),
);
const selectedTravelers = [new ItineraryPassenger({ discountCards: [], id: '0', typology: 'ADULT' })];
/**
 * Times are those of Paris, an hour ahead of UTC in January: 10:00 here is 09:00Z in a request.
 */
const at = (time: string) => Temporal.ZonedDateTime.from(`${time}[Europe/Paris]`);
const outwardDateTime = at('2031-01-15T10:00');

let backend: TestBackend;
// `void` keeps the hook from returning the backend, since Vitest takes a function returned from
// `beforeEach` for a clean-up.
beforeEach(() => void (backend = connectBackend()));

/** What the backend was asked, the last question first. */
const asked = (): any[] =>
  backend.requests.flatMap(({ path, body }) => (/itineraries/.test(path) ? [body] : [])).reverse();
/**
 * The constructor starts its search without handing out a promise, so the status is polled. A
 * failure ends the wait too, and is left to the expectations of the test.
 */
const settled = (results: ShopResultsCubit) =>
  expect.poll(() => results.state.status).toMatch(/shopShowResultsSuccess|failure/);

async function found(criteria: Criteria = {}): Promise<ShopResultsCubit> {
  const params = new SearchTripParams({
    origin: paris,
    destination: marseille,
    outwardDateTime,
    selectedTravelers,
    ...criteria,
  });
  const results = new ShopResultsCubit(params);
  await settled(results);
  return results;
}
const timesOf = ({ state: { searchParams } }: ShopResultsCubit) =>
  [searchParams.outwardDateTime, searchParams.inwardDateTime].map((time) =>
    time?.toPlainDateTime().toString({ smallestUnit: 'minute' }),
  );

test('what was found before is shown without another question', async () => {
  const { state } = await found();
  const questions = asked().length;
  // Checked without waiting: with journeys given, the constructor sets the state at once and
  // returns before it searches.
  const again = new ShopResultsCubit(state.searchParams, state.trainResults);
  expect(again.state).toMatchObject({ status: 'shopShowResultsSuccess', trainResults: state.trainResults });
  expect(asked()).toHaveLength(questions);
});

// All start from 17:30 on the 15th. The next day is set to 05:00, the day before only loses a day.
// In the last row the way back, at 23:00 on the 15th, would come before 05:00 on the 16th, and so
// takes that same time.
test.each([
  ['the next day begins in the morning', true, {}, ['2031-01-16T05:00', undefined]],
  ['the day before keeps the hour', false, {}, ['2031-01-14T17:30', undefined]],
  [
    'a way back that would come first moves along',
    true,
    { inwardDateTime: at('2031-01-15T23:00') },
    ['2031-01-16T05:00', '2031-01-16T05:00'],
  ],
])('%s', async (_, isNext, criteria, times) => {
  const results = await found({ outwardDateTime: at('2031-01-15T17:30'), ...criteria });
  const before = asked()[0];
  await results.changeDay(isNext);
  expect(timesOf(results)).toEqual(times);
  // The same itinerary is continued, so its id must not change from the first search to this one.
  expect(asked()[0]).toMatchObject({ next: isNext, outward: true, itineraryId: before.itineraryId });
});

test('a day that fails leaves nothing of the other one, and can be searched again', async () => {
  const results = await found();
  backend.isReachable = false;
  await results.changeDay(true);
  expect(results.state).toMatchObject({ status: 'failure', trainResults: undefined });
  backend.isReachable = true;
  await results.initOD();
  // The date moved before the request failed, so the new search is for the 16th: 05:00 in Paris is
  // 04:00Z.
  expect(asked()[0].schedule.outward.date).toBe('2031-01-16T04:00:00.000Z');
});

test('an answer for a day that the passenger has left is dropped', async () => {
  const results = await found();
  // The order matters: `changeDay` is waiting for its answer when `jumpDay` replaces the state, by
  // which it later sees that its answer is out of date.
  await Promise.all([results.changeDay(true), results.jumpDay(at('2031-01-20T10:00'), false)]);
  const { departure } = results.state.trainResults!.longDistance!.proposals!.proposals[0]!;
  expect(departure.dateLabel).toBe('lundi 20 janvier');
});

test('another day is searched as such, and the way back follows a day later', async () => {
  const results = await found({ inwardDateTime: at('2031-01-16T18:00') });
  await results.jumpDay(at('2031-01-18T10:00'), true);
  // The way back on the 16th would come before the 18th, so it moves to a day after the new date,
  // at the same hour.
  expect(timesOf(results)).toEqual(['2031-01-18T10:00', '2031-01-19T10:00']);
  expect(asked()[0]).toMatchObject({ searchItineraryAction: 'WEEKLY', metadataY: { decisionAction: 'WEEKLY' } });
});

test('coaches are searched once, and the trains are still there', async () => {
  const results = await found();
  const { trainResults } = results.state;
  await results.showMode(false);
  expect(results.state.busResults?.longDistance?.proposals?.proposals).not.toHaveLength(0);
  // Taken after the first change to coaches, which does cost a search; the two changes that follow
  // must add none.
  const questions = asked().length;
  await results.showMode(true);
  expect(results.state).toMatchObject({
    status: 'shopShowResultsSuccess',
    trainResults,
    searchParams: { trainExpected: true },
  });
  await results.showMode(false);
  expect(asked()).toHaveLength(questions);
});

test('a choice of carriers ends with the kind of transport it was made for', async () => {
  const results = await found({ carriers: ['Grande Vitesse'] });
  await results.showMode(false);
  await results.showMode(true);
  // Latest first: the trains found at the start were only those of one carrier, so they are not
  // kept, and coming back to trains takes a third search.
  expect(asked().map(({ transporterLabels }) => transporterLabels)).toEqual([[], [], ['Grande Vitesse']]);
});

test('the way back is asked for as the way there, with its offer', async () => {
  const { state } = await found({ inwardDateTime: at('2031-01-18T10:00') });
  const offer = state.trainResults!.longDistance!.proposals!.proposals.flatMap(({ offers }) => offers)[0]!;
  const selectedOutward = { offer, proposalType: 'TRAIN', placements: [], services: [] };
  const results = new ShopResultsCubit(state.searchParams.invertOriginDestination().with({ selectedOutward }));
  await settled(results);
  // The parameters are turned round, from MAR to PAR, yet the backend gets the journey as it was
  // first asked for, with the outward offer beside it.
  expect(asked()[0]).toMatchObject({
    mainJourney: { origin: { id: 'PAR' }, destination: { id: 'MAR' } },
    selectedOutwardId: offer.id,
  });
  await results.changeDay(true);
  // Only the leg that is searched moves: the 18th becomes the 19th at 05:00, and the way there
  // stays.
  expect(timesOf(results)).toEqual(['2031-01-15T10:00', '2031-01-19T05:00']);
  expect(asked()[0]).toMatchObject({ outward: false });
});

test('railway staff travel without discount cards', async () => {
  const staff = ItineraryPassenger.read({
    discountCards: [{ code: 'WEEKEND_PASS', label: '' }],
    id: '0',
    pomviOptions: { claim: 'NINETY_PERCENT', role: 'AGENT' },
    typology: 'ADULT',
  });
  await found({ selectedTravelers: [staff] });
  // The empty list has to match exactly, while `{}` only asks for an object to be there, whatever
  // it holds.
  expect(asked()[0].passengers).toMatchObject([{ discountCards: [], pomviOptions: {} }]);
});
