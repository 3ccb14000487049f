import type { Journey } from './journeys';
import type { Mode } from './timetable';

const perKm: Readonly<Record<Mode, number>> = { HST: 0.115, INTERCITY: 0.1, LORIQ: 0.14, COACH: 0.045 };

/** A number from 0 to 1 that a text always gives again. */
export function chance(text: string): number {
  let hash = 2166136261;
  for (const character of text) hash = Math.imul(hash ^ character.charCodeAt(0), 16777619);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

const key = (journey: Journey) => `${journey.day} ${journey.rides.map(({ train }) => train.number).join('+')}`;

/** The lowest price of a seat in second class, in cents. Long-distance trains grow dearer as the day comes closer. */
export function fare(journey: Journey, today: Temporal.PlainDate): number {
  const lead = Math.max(0, today.until(journey.day).days);
  const euros = journey.rides.reduce((sum, { train, from, to }) => {
    const base = (to.km - from.km) * perKm[train.mode];
    if (train.mode === 'LORIQ') return sum + base;
    return sum + base * (0.6 + 0.6 * chance(key(journey)) + 0.4 * Math.exp(-lead / 10));
  }, 0);
  return Math.max(3, Math.round(euros)) * 100;
}

/** Long-distance trains are full on 1 May, on other days about one in seventeen. */
export const isSoldOut = (journey: Journey): boolean =>
  journey.rides.some(({ train }) => train.mode === 'HST' || train.mode === 'INTERCITY') &&
  ((journey.day.month === 5 && journey.day.day === 1) || chance(`full ${key(journey)}`) < 1 / 17);
