import { expect, test } from 'vitest';
import { addInward, type Bounds, chooseDay, hoursOf, leaveTomorrow, nearestHour } from './travel_hours';

/** Compared as texts: the polyfill's times all look alike to `toEqual`. */
const write = (time: Temporal.ZonedDateTime | undefined) =>
  time?.toPlainDateTime().toString({ smallestUnit: 'minute' });
const at = (text: string) => Temporal.ZonedDateTime.from(`${text}[Europe/Paris]`);
const day = (text: string) => Temporal.PlainDate.from(text);
const from = (now: string, first = now): Bounds => ({
  now: at(now),
  first: at(first),
  last: at(now).add({ days: 365 }),
});
const bounds = from('2026-03-02T14:30');

test.each([
  ['an ordinary day', '2026-03-10T10:00', bounds, [4, 6, 8, 10, 12, 14, 16, 18, 20, 22]],
  ['today', '2026-03-02T15:00', bounds, [14, 16, 18, 20, 22]],
  ['the first day', '2026-03-10T10:00', from('2026-03-02T14:30', '2026-03-10T09:40'), [10, 12, 14, 16, 18, 20, 22]],
  [
    'a first day that begins at night',
    '2026-03-10T10:00',
    from('2026-03-02T14:30', '2026-03-10T03:00'),
    [6, 8, 10, 12, 14, 16, 18, 20, 22],
  ],
  ['tonight', '2026-03-02T23:00', from('2026-03-02T23:05'), []],
])('the hours of %s', (_, outward, bounds, hours) =>
  expect(hoursOf('outward', { outward: at(outward) }, bounds)).toEqual(hours),
);

test('on one day, the return begins where the outward journey ends', () => {
  const dates = { outward: at('2026-03-10T14:00'), inward: at('2026-03-10T18:00') };
  expect(hoursOf('inward', dates, bounds)).toEqual([14, 16, 18, 20, 22]);
  expect(hoursOf('outward', dates, bounds)).toEqual([4, 6, 8, 10, 12, 14, 16, 18]);
});

test.each([
  ['2026-03-10T14:00', 14],
  ['2026-03-10T15:20', 14],
  ['2026-03-10T23:00', 22],
  ['2026-03-02T09:00', 14],
])('%s is shown as %i h', (outward, hour) =>
  expect(nearestHour('outward', { outward: at(outward) }, bounds)).toBe(hour),
);

test.each([
  ['2026-03-10', bounds, '2026-03-10T06:00'],
  ['2026-03-02', bounds, '2026-03-02T14:00'],
  ['2026-03-10', from('2026-03-02T14:30', '2026-03-10T09:40'), '2026-03-10T09:40'],
  ['2026-03-10', from('2026-03-02T14:30', '2026-03-10T05:00'), '2026-03-10T06:00'],
  ['2027-03-02', from('2026-03-02T03:30'), '2027-03-02T03:00'],
])('choosing %s for the outward journey', (chosen, bounds, outward) =>
  expect(write(chooseDay('outward', day(chosen), { outward: at('2026-03-05T08:00') }, bounds).outward)).toBe(outward),
);

test('a return is never chosen before the outward journey', () => {
  const dates = { outward: at('2026-03-10T14:00') };
  expect(write(chooseDay('inward', day('2026-03-12'), dates, bounds).inward)).toBe('2026-03-12T06:00');
  expect(write(chooseDay('inward', day('2026-03-10'), dates, bounds).inward)).toBe('2026-03-10T14:00');
});

test('an added return follows by an hour, and a late evening leads to tomorrow', () => {
  expect(write(addInward({ outward: at('2026-03-10T10:30') }).inward)).toBe('2026-03-10T11:00');
  expect(write(addInward({ outward: at('2026-03-10T23:10') }).inward)).toBe('2026-03-11T00:00');
  expect(write(leaveTomorrow(at('2026-03-02T23:00'), at('2026-03-02T22:10')))).toBe('2026-03-03T23:00');
  expect(write(leaveTomorrow(at('2026-03-02T23:00'), at('2026-03-02T21:59')))).toBe('2026-03-02T23:00');
});
