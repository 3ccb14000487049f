import { currentLocale, i18n } from '#/i18n';

type Time = Temporal.ZonedDateTime;

const write = (time: Time, options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(currentLocale().replace('_', '-'), { ...options, timeZone: time.timeZoneId }).format(
    time.epochMilliseconds,
  );
const date = (time: Time) => write(time, { day: '2-digit', month: '2-digit', year: 'numeric' });
const hours = (time: Time) => write(time, { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' });

export const validatedOn = (time: Time): string => i18n('ticketCardValidateOn', date(time), hours(time));

export const validFromTo = (start: Time, end: Time): string =>
  i18n('ticketCardValidityPeriod', date(start), hours(start), date(end), hours(end));

/** How long a ticket still is valid, in its two largest units: "1 heure 5 minutes". */
export function remainingLabel(seconds: number): string {
  const units = [
    ['formatDay', Math.floor(seconds / 86_400)],
    ['formatHour', Math.floor(seconds / 3600) % 24],
    ['formatMinute', Math.floor(seconds / 60) % 60],
    ['formatSecond', Math.floor(seconds) % 60],
  ] as const;
  const largest = units.findIndex(([, count]) => count > 0);
  const shown = largest < 0 ? units.slice(-1) : units.slice(largest, largest + 2);
  const label = shown.map(([unit, count]) => i18n(unit, count)).join(' ');
  return i18n('ticketCardProgressLabel', label.toLowerCase());
}
