/*
 * Checks the age limit and the weekday filter against fixed dates.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loadTexts } from '#/i18n';
import { isOnOtherDayThan, minAgeCheck } from './form_checks';

// The clock stands at 7 June 2026, so ages do not depend on the day of the run.
beforeEach(async () => {
  await loadTexts('fr');
  vi.useFakeTimers({ now: new Date('2026-06-07T10:00:00Z') });
});
afterEach(() => vi.useRealTimers());

// The first turns 15 on that very day and passes; the second is 14 for one day more.
test.each([
  ['07/06/2011', undefined],
  ['08/06/2011', 'Vous devez avoir 15 ans minimum.'],
])('someone born on %s is told: %s', (birthDate, problem) => expect(minAgeCheck(15)(birthDate)).toBe(problem));

// A Saturday, a Sunday and a Monday.
test('a calendar leaves out the days of the week that are forbidden', () => {
  const isOffered = isOnOtherDayThan(['SATURDAY', 'SUNDAY']);
  expect(['2026-06-06', '2026-06-07', '2026-06-08'].map((day) => isOffered(Temporal.PlainDate.from(day)))).toEqual([
    false,
    false,
    true,
  ]);
});
