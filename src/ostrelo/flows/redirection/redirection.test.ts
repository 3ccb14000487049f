/*
 * Checks where `redirectionPilot` takes the passenger for the answers that a backend can give.
 * Each test builds a raw redirection, has it parsed by `Redirection.read`, and then looks at the
 * innermost router for the page on top. The connected test backend serves the search whose result
 * is used for the redirection to found trains.
 */
import { beforeEach, expect, test } from 'vitest';
import { appRouter, openLink } from '#/ostrelo/app_router';
import { tripSdk } from '#/sdk/trip_sdk';
import { Redirection } from '#/sdk_model/home/redirection_success';
import { connectBackend } from '#test/backend';
import { search } from '#test/customer';
import { redirectionPilot } from './redirection_pilot';

// The backend has to be connected before the link opens, since the opened pages may already ask it
// for data.
beforeEach(async () => {
  connectBackend();
  await openLink('/');
});

/**
 * `parts` is spread last, so a case adds just the part that belongs to its type, or leaves it out
 * to test the fallback.
 */
const redirect = (type: string, parts: object = {}) =>
  redirectionPilot.redirect(appRouter().innermost, Redirection.read({ delay: 0, id: 'r', type, ...parts }));

const tomorrow = Temporal.Now.instant().add({ hours: 24 }).toString();
/**
 * A paid trip that lies ahead, unless `changes` says otherwise: `{ status: 'OPTION' }` turns it
 * into one that is still to be paid.
 */
const trip = (id: string, changes: object = {}) => ({
  id,
  passedDate: tomorrow,
  sortDate: tomorrow,
  status: 'PAID',
  type: 'TRIP',
  ...changes,
});
/**
 * The named trip is `a` whatever trips are passed, so a case that expects the detail page has to
 * include a trip with that id.
 */
const trips = (...all: object[]) => ({
  tripDetailsRedirection: {
    tripId: 'a',
    consultation: { trips: all, passedTrips: [], preReservedTrips: [], cancelledTrips: [] },
  },
});

// The trip rows follow the branches of `findTrips`: one paid trip opens its details, two open the
// list, and a single `OPTION` trip opens the page of reserved trips. The rows that end at home are
// those where the target can't be opened, a required part is missing or the type is unknown.
test.each([
  ['a path', 'SIMPLE', { simpleRedirection: { path: '/traffic_info' } }, 'TrafficInfoScreenRoute'],
  ['a foreign address', 'SIMPLE', { simpleRedirection: { path: 'https://evil.example' } }, 'HomeScreenRoute'],
  ['a path that is missing', 'SIMPLE', {}, 'HomeScreenRoute'],
  ['an answer that is missing', 'BOT', {}, 'HomeScreenRoute'],
  ['subscriptions to buy', 'BUY_SUBSCRIPTIONS', {}, 'CatalogHomeScreenRoute'],
  ['one trip', 'TRIP_DETAILS', trips(trip('a')), 'TripDetailFromStorageScreenRoute'],
  ['several trips', 'TRIP_DETAILS', trips(trip('a'), trip('b')), 'TripsAndTicketsScreenRoute'],
  ['a trip to pay', 'TRIP_DETAILS', trips(trip('a', { status: 'OPTION' })), 'PreReservedTripsListRoute'],
  ['what the app does not know', 'STATION_BOARD', {}, 'HomeScreenRoute'],
])('%s leads to the right page', async (_, type, parts, page) => {
  await redirect(type, parts);
  expect(appRouter().innermost.top!.page.name).toBe(page);
});

test('trips that the backend shows are kept on the phone', async () => {
  await redirect('TRIP_DETAILS', trips(trip('a'), trip('b')));
  expect(
    tripSdk()
      .getAllStoredTrips()
      .all.map(({ id }) => id),
  ).toEqual(['a', 'b']);
});

test('found trains are shown above the question who travels, and that above home', async () => {
  const { response } = await search();
  // Turns the parsed search answer back into its raw form, because the `redirect` helper parses
  // everything again.
  const itineraryOutput = response!.write();
  const journey = { origin: place('PAR'), destination: place('MAR') };
  await redirect('SEARCH', { searchRedirection: { itineraryOutput, request: requestFor(journey) } });
  const { innermost } = appRouter();
  expect(innermost.top!.page.name).toBe('ShopResultsScreenRoute');
  // The results lie in the nested router of `OfferBookingRouter`, so the pages beneath them are
  // found among the entries of its parent.
  expect(innermost.parent!.entries.map(({ page }) => page.name)).toEqual([
    'HomeScreenRoute',
    'SelectTravelersScreenRoute',
    'OfferBookingRouter',
  ]);
});

const place = (id: string) => ({ codes: [], geolocation: false, id, label: id });
const requestFor = (mainJourney: object) => ({
  branch: 'SHOP',
  forceDisplayResults: true,
  itineraryId: 'a',
  mainJourney,
  passengers: [],
  pets: [],
  schedule: { outward: { date: tomorrow } },
  strictMode: false,
  trainExpected: true,
  wishBike: false,
});
