import { chance } from './fares';
import type { Ride } from './journeys';
import type { Comfort } from './travels';

export interface Seat {
  readonly coach: number;
  readonly number: number;
  readonly isUpstairs: boolean;
  readonly isAtWindow: boolean;
}

/** What a passenger would like, of all that can be asked for. */
export interface SeatWish {
  /** To sit near this one. */
  readonly coach?: number | undefined;
  readonly seat?: number | undefined;
  /** Such as "UPPER" and "WINDOW". */
  readonly choices?: readonly string[];
}

const perDeck = 50;

/** Seats beside each other, always the same ones for the same party. Odd ones are at the window. */
export function seatsFor(party: string, { train }: Ride, comfort: Comfort, count: number, wish: SeatWish = {}): Seat[] {
  const { choices = [] } = wish;
  const any = (from: number, size: number, what: string) =>
    from + Math.floor(chance(`${party} ${train.number} ${what}`) * size);
  const coach = wish.coach || (comfort === 1 ? any(1, 3, 'coach') : any(4, 5, 'coach'));
  const deck = choices.includes('UPPER') ? 1 : choices.includes('LOWER') ? 0 : any(0, 2, 'deck');
  const first = wish.seat ? wish.seat + 1 : deck * perDeck + any(1, perDeck - count, 'seat');
  const isOdd = first % 2 === 1;
  const shift = (choices.includes('WINDOW') && !isOdd) || (choices.includes('AISLE') && isOdd) ? 1 : 0;
  return Array.from({ length: count }, (_, index) => {
    const number = first + shift + index;
    return { coach, number, isUpstairs: number > perDeck, isAtWindow: number % 2 === 1 };
  });
}
