import { type Station, stationById, type Train, trainsOn } from './timetable';

/** A ride on one train. */
export interface Ride {
  readonly train: Train;
  readonly from: Train['calls'][number];
  readonly to: Train['calls'][number];
}
export interface Journey {
  readonly day: Temporal.PlainDate;
  readonly rides: readonly [Ride, ...Ride[]];
  /** Minutes since midnight of the day. */
  readonly departure: number;
  readonly arrival: number;
}

const shortestChange = 12;
const longestChange = 120;

/** All journeys of a day, with one change at the most, by departure. Trains and coaches don't mix. */
export function journeys(day: Temporal.PlainDate, from: Station, to: Station, coaches = false): Journey[] {
  const running = trainsOn(day).filter(({ mode }) => (mode === 'COACH') === coaches);
  const direct = running.flatMap((train) => ride(train, from, to) ?? []);
  const last = running.filter((train) => calls(train, to));
  const changing = running
    .filter((train) => calls(train, from) && !calls(train, to))
    .flatMap((train) => train.calls.map(({ station }) => ride(train, from, station)))
    .flatMap((first) => last.map((next) => first && withChange(first, next, to)))
    .filter((rides) => rides !== undefined);
  const found = [...direct.map((only): Journey['rides'] => [only]), ...changing].map((rides) => journeyOf(day, rides));
  return found.filter((journey) => !found.some((other) => isBetter(other, journey))).sort(byDeparture);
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
  const day = Temporal.PlainDate.from(date);
  const rides = parts.flatMap((part) => {
    const [number, from = '', to = ''] = part.split('-');
    const train = trainsOn(day).find((each) => each.number === number);
    const [start, end] = [stationById(from), stationById(to)];
    return (train && start && end && ride(train, start, end)) ?? [];
  });
  const [first, ...others] = rides;
  return first && rides.length === parts.length ? journeyOf(day, [first, ...others]) : undefined;
}

const calls = (train: Train, at: Station) => train.calls.some(({ station }) => station === at);

function ride(train: Train, from: Station, to: Station): Ride | undefined {
  const start = train.calls.findIndex(({ station }) => station === from);
  const end = train.calls.findIndex(({ station }) => station === to);
  return start < 0 || end <= start ? undefined : { train, from: train.calls[start]!, to: train.calls[end]! };
}

function withChange(first: Ride, next: Train, to: Station): Journey['rides'] | undefined {
  const second = next === first.train ? undefined : ride(next, first.to.station, to);
  const wait = second ? second.from.departure - first.to.arrival : 0;
  return second && wait >= shortestChange && wait <= longestChange ? [first, second] : undefined;
}

/** Leaves no earlier, arrives no later and isn't the same: nobody would take the other one. */
const isBetter = (a: Journey, b: Journey) =>
  a !== b &&
  a.departure >= b.departure &&
  a.arrival <= b.arrival &&
  (a.departure > b.departure || a.arrival < b.arrival || a.rides.length < b.rides.length);

const byDeparture = (a: Journey, b: Journey) => a.departure - b.departure || a.arrival - b.arrival;

export const instant = (day: Temporal.PlainDate, minutes: number): Temporal.ZonedDateTime =>
  day.toZonedDateTime('Europe/Paris').add({ minutes });
