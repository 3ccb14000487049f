/*
 * Drives `SearchTripCubit` against a test backend and checks the order of statuses, the criteria
 * left in the state and the bodies of the requests. `searched` builds a cubit and either runs a
 * first search or, given a known status, leaves it idle, so that a test can begin as if after a
 * search. `asked` is read at index 0 for the latest request. Each test gets a fresh backend; the
 * French texts are loaded once, as some expectations quote them.
 */
import { beforeAll, beforeEach, expect, test } from 'vitest';
import { loadTexts } from '#/i18n';
import { geolocation } from '#/platform/geolocation';
import { permissions } from '#/platform/permissions';
import { MetadataY } from '#/sdk_model/common/metadata';
import { ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import {
  ExcludableConnection,
  ExcludableLineCategory,
  IncludibleTransportType,
} from '#/sdk_model/itinerary_request/line_and_connection_filters';
import { Offer } from '#/sdk_model/offers/offer';
import { Place } from '#/sdk_model/places/places';
import { connectBackend, type TestBackend } from '#test/backend';
import { doorToDoorChips } from './door_to_door_chips';
import { SearchTripCubit } from './search_trip_cubit';
import { type Criteria, SearchTripParams } from './search_trip_params';
import { carriersToFilter, choicesOf, type SearchTripStatus } from './search_trip_state';

const placeOf = (id: string, isHere = false) =>
  new Place({ codes: [], geolocation: isHere, id, label: id }).toAutocompletePlace();
const [rennes, lyon, paris, marseille] = ['REN', 'LYO', 'PAR', 'MAR'].map((id) => placeOf(id));
const here = placeOf('48.1;-1.6', true);
const adult = new ItineraryPassenger({ discountCards: [], id: '0', typology: 'ADULT' });
/**
 * Has to lie ahead of the clock: `fromNowOn` would replace a past date in door-to-door searches,
 * and the expected dates would no longer match.
 */
const outwardDateTime = Temporal.ZonedDateTime.from('2031-01-15T08:00[Europe/Paris]');

beforeAll(() => loadTexts('fr'));

let backend: TestBackend;
beforeEach(() => {
  backend = connectBackend();
});

/** What the backend was asked, the last question first. */
const asked = (): any[] =>
  backend.requests.flatMap(({ path, body }) => (path.endsWith('/itineraries') ? [body] : [])).reverse();

/**
 * With `known` no request is sent here and the statuses recorded are those of the test's own
 * calls. Without it the first search has ended by the time this returns.
 */
async function searched(criteria: Criteria, known?: { status: SearchTripStatus }) {
  const params = new SearchTripParams({ origin: paris, destination: marseille, outwardDateTime, ...criteria });
  const search = new SearchTripCubit(params, known);
  const statuses: SearchTripStatus[] = [];
  // Records a status only when it differs from the one before, so several emissions with the same
  // status count once.
  search.listen(({ status }, previous) => status !== previous?.status && statuses.push(status));
  if (!known) await search.initOD();
  return { search, statuses };
}

test('a search asks who travels, then finds journeys, and remembers what the backend needs next', async () => {
  const { search, statuses } = await searched({});
  expect(search.state.searchParams.cachedTravelerOptions?.travelers).toBeDefined();
  // `change` only edits the criteria, so the second search needs its own call.
  search.change({ selectedTravelers: [adult] });
  await search.initOD();
  // Three statuses for two searches: the cubit starts as 'loading', so the first search's own
  // 'loading' is no change and goes unrecorded.
  expect(statuses).toEqual(['shopAskInfoSuccess', 'loading', 'shopShowResultsSuccess']);
  expect(search.state.searchParams).toMatchObject({ branch: 'SHOP', itineraryId: expect.any(String) });
  expect(search.state.trainResults?.longDistance?.proposals?.proposals).toHaveLength(6);
  expect(carriersToFilter(search.state)).toEqual(expect.any(Array));
});

// The last column has two uses. A row with an error type must have sent one request; the row
// without one must have sent none, because a missing end is noticed before the backend is asked.
test.each([
  ['a technical fault', { destination: placeOf('BRO') }, 'failure', 'technicalError'],
  ['a refusal', { destination: placeOf('PLR') }, 'failure', 'functionalError'],
  ['no end', { destination: undefined }, 'shopAskInfoSuccess', undefined],
])('%s ends a search', async (_, criteria, status, type) => {
  const { search } = await searched({ selectedTravelers: [adult], ...criteria });
  expect(search.state).toMatchObject({ status });
  expect(search.state.error?.type).toBe(type);
  expect(asked()).toHaveLength(type ? 1 : 0);
});

test('an answer without journeys of either kind is a failure', async () => {
  backend.answer('/api/v1/itineraries', {});
  // The branch starts as 'SHOP' so that finding it undefined below proves that the failure has
  // cleared it.
  const { search } = await searched({ branch: 'SHOP' });
  expect(search.state).toMatchObject({ status: 'failure', error: { output: { title: 'Undefined itinerary' } } });
  expect(search.state.searchParams.branch).toBeUndefined();
});

test('only the last of several searches is heard of, once the passenger pauses', async () => {
  const { search, statuses } = await searched({ selectedTravelers: [adult] }, { status: 'shopShowResultsSuccess' });
  // None of the three is awaited before the next begins. The first finds no search under way and
  // asks at once, from REN. The swap and the last one wait 500 ms, after which the swap sees that
  // it has been replaced and ends without a request.
  await Promise.all([search.updateOD(rennes, lyon), search.swapOD(), search.updateOD(paris, lyon)]);
  expect(statuses).toEqual(['loading', 'shopShowResultsSuccess']);
  // Two requests for three calls, the newest on top. The answer for REN is dropped on arrival,
  // which is why the statuses above show a single result.
  expect(asked().map((body) => body.mainJourney.origin.id)).toEqual(['PAR', 'REN']);
  expect(search.state.searchParams).toMatchObject({ origin: paris, destination: lyon });
});

test('a search starts where the passenger is now, or says that it does not know', async () => {
  const position = { latitude: 48, longitude: 2.35, accuracy: 9, altitude: 0, heading: 0, speed: 0, speedAccuracy: 0 };
  // The stub below reads this variable at each call, so setting it later grants the permission
  // without installing the stub again.
  let isAllowed = false;
  permissions.use({
    ...permissions(),
    isServiceOn: async () => true,
    status: async () => (isAllowed ? 'granted' : 'denied'),
  });
  geolocation.use({ ...geolocation(), read: async () => ({ ...position, time: Date.now() }) });

  const { search } = await searched({ origin: here, selectedTravelers: [adult] });
  expect(search.state).toMatchObject({
    status: 'functionalFailure',
    problem: "Nous n'arrivons pas à obtenir votre position. Merci de l'indiquer explicitement.",
  });
  // A refused position ends the search before the backend is asked.
  expect(asked()).toEqual([]);

  isAllowed = true;
  await search.initOD();
  // The id now comes from the reading, 48.0;2.35, instead of the 48.1;-1.6 that `here` was made
  // with, while the label is still the one of `here`.
  expect(asked()[0].mainJourney.origin).toMatchObject({ geolocation: true, id: '48.0;2.35', label: here.place.label });

  // With refreshing switched off the coordinates go out as they were stored, although a new
  // reading would be allowed by now.
  await searched({ origin: here, shouldRefreshGeolocation: false });
  expect(asked()[0].mainJourney.origin.id).toBe(here.place.id);
});

test('nobody plans a journey into the past, but one can ask the shop about it', async () => {
  const yesterday = Temporal.Now.zonedDateTimeISO().subtract({ days: 1 });
  for (const [branch, isKept] of [
    ['PLAN', false],
    ['SHOP', true],
  ] as const) {
    const { search } = await searched({ branch, outwardDateTime: yesterday });
    // Only whether the date was kept is compared. The date that replaces it depends on the clock,
    // so it isn't pinned.
    expect(search.state.searchParams.outwardDateTime.equals(yesterday)).toBe(isKept);
  }
});

test('the way back is asked for from where the way there has led, for the same passengers', async () => {
  // `searchItineraries` takes nothing but the id from the offer, so an object with just that is
  // enough.
  const offer = { id: 'outward' } as Offer;
  const selectedOutward = { offer, placements: [], proposalType: '', services: [] };
  await searched({
    selectedOutward,
    inwardDateTime: outwardDateTime.add({ days: 2 }),
    wishBike: true,
    trainExpected: false,
  });
  // `searched` sets Paris to Marseille, and the body has the ends the other way round. The
  // criteria themselves aren't inverted, only what is sent.
  expect(asked()[0]).toMatchObject({
    mainJourney: { origin: { id: 'MAR' }, destination: { id: 'PAR' } },
    selectedOutwardId: 'outward',
    trainExpected: false,
    wishBike: true,
  });
});

// Each row pairs a change with the part of the body it must produce; `toMatchObject` ignores the
// rest. `originId` is expected only where the earlier metadata is carried on, for a refresh and
// for dates. A change of places starts new metadata, so those rows check the action alone.
test.each<[string, (search: SearchTripCubit) => unknown, object]>([
  [
    'another origin',
    (search) => search.updateOD(rennes, marseille),
    { forceDisplayResults: true, metadataY: { decisionAction: 'ORIGIN' } },
  ],
  ['another destination', (search) => search.updateOD(paris, lyon), { metadataY: { decisionAction: 'DESTINATION' } }],
  [
    'the other way round',
    (search) => search.swapOD(),
    { mainJourney: { via: { id: 'LYO' } }, metadataY: { decisionAction: 'SWAP' } },
  ],
  ['a new look', (search) => search.onRefresh(), { metadataY: { decisionAction: 'REFRESH', originId: 'a' } }],
  [
    'another return',
    (search) => search.updateDates({ outwardDateTime, inwardDateTime: outwardDateTime.add({ days: 1 }) }),
    { metadataY: { decisionAction: 'INWARD DATE', originId: 'a' } },
  ],
  [
    'another day',
    (search) => search.updateDates({ outwardDateTime: outwardDateTime.add({ days: 1 }) }),
    { metadataY: { decisionAction: 'OUTWARD DATE', originId: 'a' } },
  ],
])('the backend hears that the passenger wants %s', async (_, change, expected) => {
  // Begins with both an action and an id, so that the rows can tell the replaced action from the
  // kept id.
  const yMetadata = new MetadataY({ decisionAction: 'ORIGIN', originId: 'a' });
  // The known status matters for the first row: nobody is selected as a traveler, so
  // `forceDisplayResults` is true only because journeys were already shown.
  const { search } = await searched({ via: lyon, yMetadata }, { status: 'shopShowResultsSuccess' });
  await change(search);
  expect(asked()[0]).toMatchObject(expected);
});

test('a via that becomes an end is dropped, and one that is an end already is refused', async () => {
  const { search, statuses } = await searched({ via: lyon }, { status: 'shopShowResultsSuccess' });
  await search.filterVia(paris, { reloadSearch: true });
  // No 'loading' in between: a refused via starts no search, even with `reloadSearch` set. The
  // second change leaves `problem` alone, so the text can still be read afterwards.
  expect(statuses).toEqual(['functionalFailure', 'shopAskInfoSuccess']);
  expect(search.state).toMatchObject({ problem: 'Les champs Départ et Trajet Via sont identiques' });
  // Lyon was the via and is now the origin, so keeping it would ask for a stop where the journey
  // starts.
  await search.updateOD(lyon, marseille);
  expect(search.state.searchParams.via).toBeUndefined();
});

test('a via and direct journeys exclude each other, of which the passenger hears', async () => {
  const { search } = await searched({}, { status: 'shopAskInfoSuccess' });
  const warnings: (boolean | undefined)[] = [];
  search.listen(({ isShowFilterWarning }) => warnings.push(isShowFilterWarning));
  // Without a reload each filter only edits the state, with one emission apiece. That gives three
  // warnings to compare and no request.
  const later = { reloadSearch: false };
  await search.filterDirectJourney(true, later);
  await search.filterVia(lyon, later);
  expect(search.state.searchParams).toMatchObject({ via: lyon, directJourneyOnly: false });
  await search.filterDirectJourney(true, later);
  expect(search.state.searchParams).toMatchObject({ via: undefined, directJourneyOnly: true });
  // The first filter displaces nothing, as there is no via yet. The second switches off direct
  // journeys and the third drops the via, so both warn.
  expect(warnings).toEqual([false, true, true]);
  expect(asked()).toEqual([]);
});

test('a filter that no journey passes is taken back', async () => {
  const { search } = await searched({ selectedTravelers: [adult], via: placeOf('BRE'), branch: 'SHOP' });
  expect(search.state.status).toBe('shopShowResultsSuccess');
  // The status shows that journeys were found, and the missing via that `correctionsBy` has taken
  // the filter out of the criteria.
  expect(search.state.searchParams.via).toBeUndefined();
});

test('filters from door to door keep what is chosen, and their chips tell it', async () => {
  const { search } = await searched({}, { status: 'doorToDoorDisplaySuccess' });
  const filters = () => search.state.searchParams.shortItineraryFilters;
  const mode = (label: string, isChecked: boolean) => new IncludibleTransportType({ code: label, isChecked, label });
  const connection = (isChecked: boolean) =>
    new ExcludableConnection({ excludeStationId: 'a', isChecked, label: 'Nation' });
  const icon = { iconSource: 'MODE', label: 'Bus', name: 'bus' };
  const line = (label: string, isChecked: boolean) => ({ exclusionId: label, icon, isChecked, label });
  const category = (...excludableLines: object[]) =>
    ExcludableLineCategory.read({ excludableLines, icon, label: 'Bus', segmentType: 'BUS' });

  // Started together, yet none undoes another: each writes its filters into the state before it
  // first waits, so the next one builds on them.
  await Promise.all([
    search.filterTransportModes([mode('Métro', true), mode('Bus', false)]),
    search.filterExcludedConnections([connection(false)]),
    search.filterExcludedLines([category(line('A', false)), category(line('B', false), line('C', true))]),
  ]);
  // Modes are kept with the unchecked ones, so both remain, whereas the single unchecked
  // connection leaves an empty list.
  expect(filters().includibleTransportTypes).toHaveLength(2);
  expect(filters().excludableConnections).toEqual([]);
  // A is unchecked and was alone, so its category goes as well. The other category loses B and
  // stays with C.
  expect(
    filters().excludableLineCategories.map(({ excludableLines }) => excludableLines.map(({ label }) => label)),
  ).toEqual([['C']]);
  // The chips count what is checked, not what is stored: two modes are kept and one is counted.
  // `toEqual` takes an undefined `label` for a missing one, which is why `excludedConnections`
  // needs no key for it.
  expect(doorToDoorChips(search.state.searchParams)).toEqual({
    transportModes: {
      count: 1,
      label: 'Métro',
      semanticsLabel: 'Filtre "Métro" actif. 1 mode de transport sélectionné - modifier la sélection',
    },
    excludedConnections: {
      count: 0,
      semanticsLabel: 'Filtre "Éviter une correspondance" inactif, ajouter une correspondance',
    },
    excludedLines: { count: 1, label: 'C', semanticsLabel: 'Filtre "Éviter C" actif, modifier la sélection' },
  });
  // A copy with another status, made by hand, so that `choicesOf` can be asked about a search
  // under way without starting one.
  const loading = { ...search.state, status: 'loading' } as const;
  expect(choicesOf('includibleTransportTypes', loading)).toHaveLength(2);
  // An emptied filter gives undefined here, not an empty list.
  expect(choicesOf('excludableConnections', loading)).toBeUndefined();

  await search.swapOD();
  // The swap empties the exclusions but keeps both modes, the unchecked one too.
  expect(filters()).toMatchObject({ includibleTransportTypes: [{}, {}], excludableLineCategories: [] });
});
