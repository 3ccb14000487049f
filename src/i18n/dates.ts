import { formatPattern, type Moment } from '#/platform/pattern';
import { currentLocale, i18n } from '.';
import type { Texts } from './members';

type Pattern = { [K in Extract<keyof Texts, `technical_${string}`>]: Texts[K] extends [] ? K : never };

/** Writes a time by one of the patterns among the texts: `formatTime(time, 'technical_searchDateFormat')`. */
export const formatTime = (time: Moment, pattern: Pattern[keyof Pattern]): string =>
  formatPattern(time, i18n(pattern), currentLocale());

/** 05/03/2024 */
export const formatDate = ({ year, month, day }: Moment): string =>
  // English alone would put the month first, unlike all other dates that the app shows in English.
  new Intl.DateTimeFormat(currentLocale() === 'en' ? 'en-GB' : currentLocale(), { timeZone: 'UTC' }).format(
    Date.UTC(year, month - 1, day),
  );

/** 08:30 */
export const formatHours = (time: Moment): string => formatTime(time, 'technical_timeMinutesHourFormat');
