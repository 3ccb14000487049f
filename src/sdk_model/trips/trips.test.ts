import { afterEach, describe, expect, test, vi } from 'vitest';
import { dateTime } from '#/sdk_model/model';
import { TripItem, TripList, TripRetrieveData, TripsConsultation } from './trip_list';
import body from './trip_list.body.json';
import { Trips } from './trips';

const { response } = TripList.read(body);
const [journey] = response.trips;
const [pass, card] = response.passedTrips;
const trip = journey!.trip!;
const { outwardJourney } = trip.tripDetails;
const at = (text: string) => dateTime.read(text);

const item = (id: string, status: string, passed: string, sorted = passed) =>
  new TripItem({ id, type: 'TRIP', status, passedDate: at(passed), sortDate: at(sorted) });

test('an answer is read and written with all its keys', () => {
  const written = new TripList({ response }).write();
  expect(written).toMatchObject(body);
  expect(TripList.read(written).equals(TripList.read(body))).toBe(true);
});

describe('stored trips', () => {
  afterEach(() => void vi.useRealTimers());

  test('are sorted by their dates, and options by their status', () => {
    vi.useFakeTimers({ now: new Date('2026-05-10T12:00:00Z') });
    const trips = new Trips([
      item('option late', 'OPTION', '2026-01-01', '2026-05-03'),
      item('option soon', 'OPTION', '2026-08-01', '2026-05-01'),
      item('passed first', 'PAID', '2026-05-09', '2026-05-01'),
      item('passed last', 'PAID', '2026-05-10T11:59:59Z', '2026-05-05'),
      item('to come later', 'PASSED', '2026-05-10T12:00:00Z', '2026-05-04'),
      item('to come next', 'PAID', '2026-06-01', '2026-05-02'),
    ]);
    const ids = (items: readonly TripItem[]) => items.map(({ id }) => id);
    expect(ids(trips.onGoingTrips)).toEqual(['to come next', 'to come later']);
    expect(ids(trips.passedTrips)).toEqual(['passed last', 'passed first']);
    expect(ids(trips.preReservedTrips)).toEqual(['option soon', 'option late']);
    expect(trips.all).toHaveLength(6);
  });

  test('come from an answer once each, without the cancelled ones', () => {
    const again = pass!.rebuild({ id: journey!.id });
    const cancelled = [card!, pass!.rebuild({ type: 'TRIP' }), pass!, again];
    const answer = new TripsConsultation({ ...response, cancelledTrips: cancelled, passedTrips: [again, card!] });
    expect(answer.allTrips).toEqual([journey, card, ...response.preReservedTrips]);
    expect(answer.firstCancelledTrip).toBeUndefined();
    expect(answer.firstCancelledTripPass).toBe(pass);
  });

  test('can be fetched again when their form is outdated', () => {
    const outdated = { ...journey!.write(), trip: { label: 'Lyon' } };
    expect(() => TripItem.read(outdated)).toThrow('TripSummaryConsultation');
    expect(TripRetrieveData.read(outdated).id).toBe(journey!.id);
  });

  test.each([
    ['PAID_WITHOUT_TICKETING', { UPCOMING: true, PASSED: false, ALL: true }],
    ['CANCELLED', { UPCOMING: false, PASSED: true, ALL: true }],
    ['REFUNDED', { UPCOMING: false, PASSED: false, ALL: true }],
  ])('with the status %s match the filters %o', (status, expected) => {
    const stored = item('1', status, '2026-05-10');
    const matches = (['UPCOMING', 'PASSED', 'ALL'] as const).map((filter) => [filter, stored.matches(filter)]);
    expect(Object.fromEntries(matches)).toEqual(expected);
  });

  test('lose one suggestion at a time', () => {
    const { r30, ...others } = trip.write();
    expect(r30).toBeDefined();
    expect(journey!.without('r30').trip!.write()).toEqual(others);
    expect(card!.without('r30').equals(card)).toBe(true);
  });
});

describe('a journey', () => {
  test.each([
    ['2026-05-15T07:56:00Z', undefined, false],
    ['2026-05-15T07:56:01Z', undefined, true],
    ['2026-05-15T08:00:00Z', '2026-05-15T08:08:00Z', false],
    ['2026-05-15T08:00:00Z', '2026-05-15T07:30:00Z', true],
  ])('at %s, with a disrupted arrival at %s, has arrived: %s', (now, disrupted, expected) => {
    const late = outwardJourney.rebuild({ disruptedArrivalDate: disrupted ? at(disrupted) : undefined });
    expect(late.isArrived(at(now))).toBe(expected);
    const details = trip.tripDetails.rebuild({ outwardJourney: late });
    expect(details.upComingJourney(at(now)).isInward).toBe(expected);
  });

  test('back is announced on the whole days before it, wherever the phone is', () => {
    const days = (now: string, zone = 'Europe/Paris') => trip.daysBeforeInward(at(now).withTimeZone(zone));
    expect(days('2026-05-15T07:00:00Z')).toBeUndefined();
    expect(days('2026-05-15T16:05:00Z', 'Europe/London')).toBe(3);
    expect(days('2026-05-18T16:04:00Z')).toBe(1);
    expect(days('2026-05-18T16:05:00Z')).toBeUndefined();
    const cancelled = trip.rebuild((builder) => void (builder.dateDetailLabel.isPassedOrCanceled = true));
    expect(cancelled.daysBeforeInward(at('2026-05-16'))).toBeUndefined();
  });
});

test('a return pass shows each ticket for both ways, and a zone pass once', () => {
  const shown = pass!.tripPass!.ticketingToDisplay.map(({ origin, destination, walletPassId }) => [
    origin,
    destination,
    walletPassId,
  ]);
  expect(shown).toEqual([
    ['Tours', 'Saumur', 'pass-9'],
    ['Saumur', 'Tours', undefined],
  ]);
  expect(pass!.tripPass!.rebuild({ isTrip: false }).ticketingToDisplay).toHaveLength(1);
});
