import { currentLocale } from '#/i18n';

/**
 * A calendar day as `YYYY-MM-DD`. Such texts sort and compare like the days they name, and a calendar of hundreds of
 * them is drawn in no time.
 */
export type Day = string;

export const toDay = ({ year, month, day }: { year: number; month: number; day: number }): Day =>
  write(new Date(Date.UTC(year, month - 1, day)));

const read = (day: Day) => new Date(`${day}T00:00Z`);
const write = (date: Date): Day => date.toISOString().slice(0, 10);

export function addDays(day: Day, count: number): Day {
  const result = read(day);
  result.setUTCDate(result.getUTCDate() + count);
  return write(result);
}

/** The first day of the month that lies `count` months after the day's own. */
export function addMonths(day: Day, count: number): Day {
  const date = read(day);
  return write(new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + count, 1)));
}

/** Monday is 0. */
export const weekday = (day: Day) => (read(day).getUTCDay() + 6) % 7;

/** Writes days in the user's language. Making a format is slow: make one and use it for all the days. */
export function dayFormat(options: Intl.DateTimeFormatOptions): (day: Day) => string {
  const formatter = new Intl.DateTimeFormat(currentLocale(), { ...options, timeZone: 'UTC' });
  return (day) => formatter.format(read(day));
}

/** The weeks, Monday first, that touch the month that begins on the day. */
export function weeksOf(month: Day): Day[][] {
  const weeks: Day[][] = [];
  for (let day = addDays(month, -weekday(month)); day < addMonths(month, 1); day = addDays(day, 7)) {
    const monday = day;
    weeks.push(Array.from({ length: 7 }, (_, index) => addDays(monday, index)));
  }
  return weeks;
}
