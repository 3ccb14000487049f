import type { ItineraryPassenger, ItineraryPet } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { priceOf, type Travel } from './railway/travels';

/** The age ranks with the youngest and the oldest age of each. */
export const ranks = {
  CHILD_UNDER_FOUR: [0, 3],
  CHILD: [4, 11],
  YOUNG: [12, 27],
  ADULT: [28, 59],
  SENIOR: [60, 120],
} as const;
export type Rank = keyof typeof ranks;

/** The discount cards, each with the ranks whose travellers can have it. */
export const cards = {
  YOUNG_PASS: ['YOUNG'],
  WEEKEND_PASS: ['ADULT'],
  FAMILY_PASS: ['ADULT'],
  SENIOR_PASS: ['SENIOR'],
  MILITARY: ['YOUNG', 'ADULT'],
  COMMUTER_PASS: ['YOUNG', 'ADULT', 'SENIOR'],
} as const satisfies Record<string, readonly Rank[]>;
export type Card = keyof typeof cards;

/** Someone who travels, in a search, in the cart and on a ticket. */
export interface Traveler {
  id: string;
  rank: Rank | 'PET';
  age?: number | undefined;
  card?: Card | undefined;
  cardNumber?: string | undefined;
  /** A small child on somebody's lap. */
  isOnLap?: boolean | undefined;
  firstName?: string | undefined;
  lastName?: string | undefined;
  /** With or without a time. */
  birthDate?: string | undefined;
}

const isOneOf = <T extends object>(table: T, key: string | undefined): key is keyof T & string =>
  key !== undefined && Object.hasOwn(table, key);

export function travelersOf(passengers: readonly ItineraryPassenger[], pets: readonly ItineraryPet[]): Traveler[] {
  const people = passengers.map(({ age, dateOfBirth, discountCards: [card], firstName, lastName, ...passenger }) => ({
    rank: isOneOf(ranks, passenger.typology) ? passenger.typology : 'ADULT',
    isOnLap: passenger.withoutSeatAssignment,
    age,
    card: isOneOf(cards, card?.code) ? card?.code : undefined,
    cardNumber: card?.number,
    firstName,
    lastName,
    birthDate: dateOfBirth,
  }));
  const animals = pets.map(({ name }) => ({ rank: 'PET' as const, firstName: name }));
  return [...people, ...animals].map((traveler, index) => ({ id: String(index), ...traveler }));
}

/** What they pay of an adult's price. */
export function partOf({ rank, card, isOnLap = false }: Traveler): number {
  if (isOnLap) return 0;
  if (rank === 'PET') return 0.2;
  return (rank.startsWith('CHILD') ? 0.5 : 1) * (card ? 0.7 : 1);
}

/** What all of them pay together, in cents. */
export const totalOf = (travel: Travel, travelers: readonly Traveler[], today: Temporal.PlainDate): number =>
  travelers.reduce((sum, traveler) => sum + priceOf(travel, partOf(traveler), today), 0);

/** How many people and animals there are. */
export function quantitiesOf(travelers: readonly Traveler[]): ReadonlyMap<string, number> {
  const pets = travelers.filter(({ rank }) => rank === 'PET').length;
  return new Map([
    ['PASSENGER', travelers.length - pets],
    ['PET', pets],
  ]);
}
