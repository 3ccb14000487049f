import type { SeatWish } from './railway/seats';
import { type Travel, travelsById } from './railway/travels';
import { totalOf, type Traveler } from './travelers';

/** What stands in a cart, and later among the trips. */
export interface Booking {
  id: string;
  /** Names the travel there and the one back. */
  travelId: string;
  travelers: Traveler[];
  /** By the numbers of the trains. */
  seatWishes: Record<string, SeatWish>;
  /** Pieces of large luggage, by the numbers of the trains. */
  luggage: Record<string, number>;
  /** The day whose prices hold. */
  soldOn: string;
  /** In milliseconds since 1970. */
  heldUntil: number;
}

/** Who orders. */
export interface Buyer {
  civility: 'MADAM' | 'MISTER';
  firstName: string;
  lastName: string;
  email: string;
}

/** What has been paid for. */
export interface Purchase extends Booking {
  reference: string;
  buyer: Buyer;
  deliveryMode: string;
}

/** For a large piece of luggage, in cents. */
export const luggagePrice = 500;

export function travelsOf({ travelId }: Booking): [Travel, ...Travel[]] {
  const [there, ...back] = travelsById(travelId) ?? [];
  if (!there) throw new Error(`No such train runs any more: ${travelId}`);
  return [there, ...back];
}

/** In cents. */
export function amountOf(booking: Booking): number {
  const pieces = Object.values(booking.luggage).reduce((sum, count) => sum + count, 0);
  const soldOn = Temporal.PlainDate.from(booking.soldOn);
  return travelsOf(booking).reduce(
    (sum, travel) => sum + totalOf(travel, booking.travelers, soldOn),
    pieces * luggagePrice,
  );
}
