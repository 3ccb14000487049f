import { expect, test } from 'vitest';
import { FavoriteItineraryAlertPlanning } from '#/sdk_model/itinerary_request/favourite_itinerary_alert_planning';
import { toDaysOfWeek } from './days_and_times';
import { LowPriceAlertEligibilityRequest } from './low_price_alert_eligibility';
import { RegularLineAlertPlanning } from './regular_line';

test('a date has its day', () => {
  expect(['2026-06-07', '2026-06-08'].map((date) => toDaysOfWeek(Temporal.PlainDate.from(date)))).toEqual([
    'SUNDAY',
    'MONDAY',
  ]);
});

test('a text that names no day is Monday for a line, and nothing for an itinerary', () => {
  const days = ['FRIDAY', 'sunday', 'EVERY_DAY'];
  const time = { hours: 7, minutes: 0 };
  const line = RegularLineAlertPlanning.read({ days, daysSummaryLabel: '', timeSlot: { end: time, start: time } });
  expect([...line.daysOfWeek]).toEqual(['FRIDAY', 'SUNDAY', 'MONDAY']);
  expect([...FavoriteItineraryAlertPlanning.read({ days }).daysOfWeek]).toEqual(['FRIDAY']);
});

test.each([
  [false, ['outward'], false, false],
  [true, [], false, false],
  [true, ['outward'], true, true],
  [true, ['outward', 'inward'], true, false],
])('a low-price alert with a return: %s, and the schedules %o', (roundTrip, chosen, isInward, hasOnlyOutward) => {
  const hour = { hour: 7, label: '7 h' };
  const place = { geolocation: false, id: 'a', label: 'a' };
  const schedules = Object.fromEntries(chosen.map((way) => [way, { timeSlot: { end: hour, start: hour } }]));
  const request = LowPriceAlertEligibilityRequest.read({ destination: place, origin: place, roundTrip, ...schedules });
  expect([request.isInward, request.hasOutwardInRoundTrip]).toEqual([isInward, hasOnlyOutward]);
});
