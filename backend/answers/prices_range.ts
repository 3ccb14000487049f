/*
 * Sums up the journeys of a day as one lowest and one highest price per transport mode. Prices are
 * gathered in cents in a map and turned into labels only at the end.
 */
import { PriceRange, Price, PricesRange, PricesRangeDetails } from '#/sdk_model/itinerary_results/prices_range';
import type { Labels } from '../labels';
import type { Journey } from '../railway/journeys';
import { type Mode, stationById, type Train } from '../railway/timetable';
import { priceOf, travelsOf } from '../railway/travels';
import type { Search } from '../state';
import { icon, transporterOf } from './trains';

/** What an adult pays on a day at least and at most, with each carrier. */
export function pricesRangeOf(
  all: readonly Journey[],
  { origin, destination }: Search,
  today: Temporal.PlainDate,
  labels: Labels,
): PricesRange | undefined {
  // The map keeps the order in which modes first appear, and so do the items shown.
  const prices = new Map<Mode, { train: Train; found: number[] }>();
  for (const journey of all) {
    // A journey with changes counts wholly towards the mode of its first train.
    const { train } = journey.rides[0];
    const found = travelsOf(journey).map((travel) => priceOf(travel, 1, today));
    // Journeys without any travel add no entry, so Math.min and Math.max never get an empty list.
    // Prices of 2900, 4500 and 3900 cents give a range from 2900 to 4500.
    if (found.length) prices.set(train.mode, { train, found: [...(prices.get(train.mode)?.found ?? []), ...found] });
  }
  if (!prices.size) return undefined;

  const { actionLabel, actionTitle, ...texts } = labels.texts.pricesRange;
  const price = (cents: number) => new Price({ label: '', priceLabel: labels.price(cents) });
  return new PricesRange({
    actionLabel,
    actionTitle,
    currencyIcon: icon('Payment', 'euro'),
    destination: stationById(destination)!.label,
    origin: stationById(origin)!.label,
    pricesRangeDetails: new PricesRangeDetails({ ...texts, lowestPriceLink: 'https://www.railvo.example/petits-prix' }),
    pricesRangeItems: [...prices.values()].map(
      ({ train, found }) =>
        new PriceRange({
          priceMin: price(Math.min(...found)),
          priceMax: price(Math.max(...found)),
          transporter: transporterOf(train, labels),
        }),
    ),
  });
}
