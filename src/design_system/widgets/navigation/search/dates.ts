import { toCapitalizedFirstLetterCase } from '#/design_system/widgets/utils/texts';
import { i18n } from '#/i18n';
import { formatHours, formatTime } from '#/i18n/dates';

type Time = Temporal.ZonedDateTime;

/** 12 mai, 08:30 */
export const dayAndTime = (time: Time) => formatTime(time, 'technical_searchDateFormat');

/** Demain, or lun. 12 mai */
function shortDay(time: Time): string {
  const today = Temporal.Now.plainDateISO(time.timeZoneId);
  const { days } = today.until(time.toPlainDate(), { largestUnit: 'day' });
  return { 0: i18n('today'), 1: i18n('tomorrow') }[days] ?? formatTime(time, 'technical_travelFormat');
}

/** Demain 08:30, or "now" for what is over or begins within the minute */
export function departureTime(time: Time): string {
  const now = Temporal.Now.instant().epochMilliseconds;
  return time.epochMilliseconds < now + 60_000 - (now % 60_000)
    ? i18n('now')
    : `${shortDay(time)} ${formatHours(time)}`;
}

type Search = {
  time: Time;
  place: string;
  leg?: 'outward' | 'inward';
  /** Whether the time is that of the arrival. */
  isArrival?: boolean;
};

/** What was searched, in two lines for the bar of the results: `<Page {...searchSummary(…)}>` */
export function searchSummary({ time, place, leg = 'outward', isArrival = false }: Search) {
  const day = formatTime(time, 'technical_searchSummaryDateFormat');
  const hours = formatTime(time, 'technical_timeHourFormat');
  const minutes = formatTime(time, 'technical_timeMinutesFormat');
  const text = isArrival
    ? i18n('searchSummaryDateTimeArrival', day, hours, minutes)
    : i18n('searchSummaryDateTimeDeparture', day, hours, minutes);
  return {
    title: `${leg === 'outward' ? i18n('trip_outwardLabel') : i18n('trip_inwardLabel')} : ${place}`,
    subtitle: toCapitalizedFirstLetterCase(text),
  };
}
