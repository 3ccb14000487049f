/*
 * Finds the ways to travel between two stations on a day, directly or with one change, and turns
 * them into ids and back. The search gathers direct rides and pairs of rides, makes journeys of
 * them and drops those that another one beats. An id holds only the day, the train numbers and the
 * stations, so reading it looks the trains up again in the timetable of that day. Stations are
 * compared by identity, so they must be the timetable's own objects.
 */
import { type Station, stationById, type Train, trainsOn } from './timetable';

/** A ride on one train. */
export interface Ride {
  readonly train: Train;
  readonly from: Train['calls'][number];
  readonly to: Train['calls'][number];
}
export interface Journey {
  readonly day: Temporal.PlainDate;
  /**
   * The type demands at least one ride, which lets the departure be read from the first without a
   * check.
   */
  readonly rides: readonly [Ride, ...Ride[]];
  /** Minutes since midnight of the day. */
  readonly departure: number;
  readonly arrival: number;
}

/**
 * Both limits are in minutes and inclusive: after an arrival at 600, trains leaving from 612 to
 * 720 can be reached.
 */
const shortestChange = 12;
const longestChange = 120;

/** All journeys of a day, with one change at the most, by departure. Trains and coaches don't mix. */
export function journeys(day: Temporal.PlainDate, from: Station, to: Station, coaches = false): Journey[] {
  const running = trainsOn(day).filter(({ mode }) => (mode === 'COACH') === coaches);
  const direct = running.flatMap((train) => ride(train, from, to) ?? []);
  // Indexed once by boarding station, so that each first ride finds its onward trains without
  // going through all trains again.
  const onwards = ridesTo(to, running);
  // Trains that call at the destination are left out here, as nobody needs to change from them to
  // get there.
  const changing = running
    .filter((train) => !calls(train, to))
    .flatMap((train) => ridesFrom(from, train))
    .flatMap((first) =>
      (onwards.get(first.to.station) ?? [])
        .filter((next) => canChange(first, next))
        .map((next) => [first, next] as const),
    );
  const found = [...direct.map((only) => [only] as const), ...changing].map((rides) => journeyOf(day, rides));
  return withoutDetours(found);
}

const calls = (train: Train, at: Station) => train.calls.some(({ station }) => station === at);

function ride(train: Train, from: Station, to: Station): Ride | undefined {
  const start = train.calls.findIndex(({ station }) => station === from);
  const end = train.calls.findIndex(({ station }) => station === to);
  // A missing destination gives -1, which is never above start, so this one comparison also covers
  // it, as well as the wrong direction and equal stations.
  return start < 0 || end <= start ? undefined : { train, from: train.calls[start]!, to: train.calls[end]! };
}

function ridesFrom(station: Station, train: Train): Ride[] {
  const start = train.calls.findIndex((call) => call.station === station);
  return start < 0 ? [] : train.calls.slice(start + 1).map((to) => ({ train, from: train.calls[start]!, to }));
}

/** By the stations where they can be taken. */
function ridesTo(station: Station, trains: readonly Train[]): ReadonlyMap<Station, Ride[]> {
  const rides = new Map<Station, Ride[]>();
  for (const train of trains) {
    const end = train.calls.findIndex((call) => call.station === station);
    // Without Math.max an end of -1 would make slice return all calls but the last, for a train
    // that doesn't stop at the station.
    for (const from of train.calls.slice(0, Math.max(0, end))) {
      rides.set(from.station, [...(rides.get(from.station) ?? []), { train, from, to: train.calls[end]! }]);
    }
  }
  return rides;
}

function canChange(first: Ride, next: Ride): boolean {
  const wait = next.from.departure - first.to.arrival;
  return wait >= shortestChange && wait <= longestChange;
}

/** Leaves out what nobody would take: another one leaves no earlier and arrives no later. */
function withoutDetours(all: readonly Journey[]): Journey[] {
  // At equal times the journey with fewer rides comes first, and so it is the one that is kept.
  const latestFirst = all.toSorted(
    (a, b) => b.departure - a.departure || a.arrival - b.arrival || a.rides.length - b.rides.length,
  );
  let earliest = Infinity;
  const kept = latestFirst.filter(({ arrival }) => {
    // Going from the latest departure backwards, a journey must arrive before all those that leave
    // later. After 600 to 700, one from 590 to 710 is dropped, and one from 580 to 690 stays.
    const isFaster = arrival < earliest;
    if (isFaster) earliest = arrival;
    return isFaster;
  });
  return kept.reverse();
}

const journeyOf = (day: Temporal.PlainDate, rides: Journey['rides']): Journey => ({
  day,
  rides,
  departure: rides[0].from.departure,
  arrival: rides.at(-1)!.to.arrival,
});

/** Names the day and each train with the stations where it is taken and left. */
export const idOf = ({ day, rides }: Journey): string =>
  [day, ...rides.map(({ train, from, to }) => `${train.number}-${from.station.id}-${to.station.id}`)].join('.');

/** The journey that an id names, when such trains run. */
export function journeyById(id: string): Journey | undefined {
  const [date = '', ...parts] = id.split('.');
  if (!/^\d{4}-\d\d-\d\d$/.test(date)) return undefined;
  const day = Temporal.PlainDate.from(date);
  const rides = parts.flatMap((part) => {
    const [number, from = '', to = ''] = part.split('-');
    const train = trainsOn(day).find((each) => each.number === number);
    const [start, end] = [stationById(from), stationById(to)];
    // A part that names no running train or no possible ride vanishes here; the comparison of
    // lengths below then rejects the whole id.
    return (train && start && end && ride(train, start, end)) ?? [];
  });
  const [first, ...others] = rides;
  return first && rides.length === parts.length ? journeyOf(day, [first, ...others]) : undefined;
}

/**
 * Minutes from 1440 on lead into the next day, as for trains that run past midnight.
 */
export const instant = (day: Temporal.PlainDate, minutes: number): Temporal.ZonedDateTime =>
  day.toZonedDateTime('Europe/Paris').add({ minutes });
