import type { Moment } from '#/platform/pattern';
import { i18n } from '.';
import { formatDate, formatHours } from './dates';

/** "a, b et c" */
export const and = (texts: readonly string[]): string =>
  texts.length > 1 ? `${texts.slice(0, -1).join(', ')} ${i18n('and').toLowerCase()} ${texts.at(-1)}` : texts.join('');

/** How many travellers and how much luggage a ride takes, spoken. */
export const formatPaxSemantics = (capacities: readonly string[]): string =>
  i18n('rideHailingPaxSemantics', and(capacities));

/** A duration in its two largest units: "2 jours 5 heures" */
export function displayLargestUnitLabel(seconds: number): string {
  const units = [
    ['formatDay', Math.floor(seconds / 86_400)],
    ['formatHour', Math.floor(seconds / 3600) % 24],
    ['formatMinute', Math.floor(seconds / 60) % 60],
    ['formatSecond', Math.floor(seconds) % 60],
  ] as const;
  const largest = units.findIndex(([, count]) => count > 0);
  const shown = largest < 0 ? units.slice(-1) : units.slice(largest, largest + 2);
  return shown.map(([unit, count]) => i18n(unit, count)).join(' ');
}

/** How long a ticket is still valid. */
export const cardProgressLabel = (seconds: number): string =>
  i18n('ticketCardProgressLabel', displayLargestUnitLabel(seconds).replaceAll(' ', '\u00a0'));

export const validatedOn = (time: Moment): string => i18n('ticketCardValidateOn', formatDate(time), formatHours(time));

export const validityFromTo = (start: Moment, end: Moment): string =>
  i18n('ticketCardValidityPeriod', formatDate(start), formatHours(start), formatDate(end), formatHours(end));

const dateAndHours = (time: Moment) => `${formatDate(time)} ${formatHours(time)}`;

export const aiwebValidatedOn = (time: Moment): string => i18n('aiwebValidatedOn', dateAndHours(time));

export const aiwebExpiredOn = (time: Moment): string => i18n('aiwebExpiredOn', dateAndHours(time));

export const cardPurchasedOn = (time: Moment): string => i18n('ticketCardPurchasedOn', formatDate(time));

export const cityType = (city: string, type: string): string => `${city} - ${type}`;

export const urbanSectionTitle = (isLoggedIn: boolean): string =>
  isLoggedIn ? i18n('tripsAndTickets_urban_sectionLabel') : i18n('trips_urban_sectionLabel');
