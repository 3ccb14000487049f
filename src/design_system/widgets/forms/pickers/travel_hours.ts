type Time = Temporal.ZonedDateTime;

export type DateMode = 'outward' | 'inward';

export type TravelDates = { outward: Time; inward?: Time | undefined };

/** What a travel date can be. */
export type Bounds = { now: Time; first: Time; last: Time };

const firstHour = 4;
const lastHour = 22;
const usualHour = 6;

const isSameDay = (a: Time, b: Time | undefined) => !!b && a.toPlainDate().equals(b.toPlainDate());
const isBefore = (a: Time, b: Time) => Temporal.ZonedDateTime.compare(a, b) < 0;
const atHour = (time: Time, hour: number) => time.startOfDay().with({ hour });

/** Nobody searches for a train before dawn because the day has just begun. */
const hourByDay = ({ hour }: Time) => (hour < firstHour ? usualHour : hour);

/** The hours to choose from, every second one. */
export function hoursOf(mode: DateMode, { outward, inward }: TravelDates, { now, first, last }: Bounds): number[] {
  const isOneDay = isSameDay(outward, inward);
  let from = firstHour;
  if (mode === 'inward') {
    if (isOneDay) from = outward.hour;
  } else if (isSameDay(outward, first)) from = hourByDay(first);
  else if (isSameDay(outward, now)) from = hourByDay(now);

  let to = lastHour;
  if (mode === 'outward' && isOneDay) to = inward!.hour;
  else if (isSameDay(outward, last)) to = hourByDay(last);

  return Array.from({ length: 12 }, (_, index) => index * 2).filter((hour) => hour >= from && hour <= to);
}

/** The hour that is shown as chosen for a time between two of them. */
export function nearestHour(mode: DateMode, dates: TravelDates, bounds: Bounds): number {
  const time = dates[mode]!;
  const { hour } = isBefore(time, bounds.first) ? bounds.first : time;
  const hours = hoursOf(mode, dates, bounds);
  return hours.find((each) => each > hour - 2) ?? hours[0] ?? 0;
}

/** Late in the evening, a journey today becomes one tomorrow. */
export const leaveTomorrow = (outward: Time, now: Time): Time =>
  now.hour >= lastHour && isSameDay(outward, now) ? outward.add({ days: 1 }) : outward;

/** A return that has just been added follows the outward journey by an hour. */
export const addInward = ({ outward }: TravelDates): TravelDates => ({
  outward,
  inward: outward.round({ smallestUnit: 'hour', roundingMode: 'floor' }).add({ hours: 1 }),
});

/** The dates once a day was chosen for one of them, at its usual hour. The return never comes first. */
export function chooseDay(
  mode: DateMode,
  day: Temporal.PlainDate,
  { outward, inward }: TravelDates,
  { now, first, last }: Bounds,
): TravelDates {
  const start = day.toZonedDateTime(now.timeZoneId);
  const usual = atHour(start, usualHour);
  if (mode === 'inward') return { outward, inward: isBefore(usual, outward) ? outward : usual };

  let chosen = usual;
  if (isSameDay(start, now)) chosen = atHour(start, now.hour);
  else if (isSameDay(start, first) && first.hour > usualHour) chosen = first;
  else if (isSameDay(start, last) && last.hour < usualHour) chosen = atHour(start, last.hour);
  return { outward: inward && isBefore(inward, chosen) ? inward : chosen, inward };
}
