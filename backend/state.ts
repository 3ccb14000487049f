import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import type { Booking, Buyer, Purchase } from './bookings';
import type { Traveler } from './travelers';

/** What a passenger asked for last, so that "earlier" and "later" can go on from there. */
export interface Search {
  origin: string;
  destination: string;
  /** Names the travel there, when the way back is searched. */
  outward: string | undefined;
  day: string;
  /** Minutes since midnight from which the passenger wants to travel, or by which to arrive. */
  time: number;
  isArrival: boolean;
  travelers: Traveler[];
  coaches: boolean;
  filters: { direct: boolean; via: string | undefined; transporters: readonly string[] };
  /** The first and the last journey shown, as places in the day's list. */
  shown: { day: string; first: number; last: number };
}

export interface Cart {
  bookings: Booking[];
  /** How many payments in a row the bank has refused. */
  refusals: number;
}

/** A cart on its way to being paid. */
export interface Finalization {
  device: string;
  bookings: Booking[];
  buyer: Buyer;
  /** By the ids of the bookings. */
  deliveryModes: Record<string, string>;
  /** In milliseconds since 1970. */
  end: number;
  /** While the buyer is at the bank's page. */
  atBank?: { returnUrl: string; isAccepted: boolean; willRefuse: boolean };
  isPaid?: boolean;
}

/** Someone who is signed in on a device. */
export interface Session {
  email: string;
  accountToken: string;
  /** When the account token ends, in milliseconds since 1970. */
  end: number;
  refreshToken: string;
  /** Counts until the new one does: a device can lose the answer that brings it. */
  formerRefreshToken?: string;
}

/** A trip or ticket. */
export interface StoredTrip {
  /** An e-mail address, or the id of a device. */
  owner: string;
  purchase?: Purchase;
  /** In place of a purchase, ready-made as JSON. */
  trip?: object;
}

/** What is switched on for all requests. */
export interface Control {
  unsupportedVersion?: boolean;
  waitingRoom?: boolean;
  delayMs?: number;
  /** How long the cart keeps a travel. */
  holdMinutes?: number;
  /** Stops the clock at this time, such as "2031-01-15T08:00Z". */
  now?: string;
}

/** Everything the backend remembers. */
interface Data {
  /** By the id of the itinerary, the direction and the means of transport. */
  searches: Record<string, Search>;
  /** The stations that a device has searched last, the latest first. */
  stations: Record<string, string[]>;
  /** Favourite places as JSON, by their owner: an e-mail address, or the id of a device. */
  favoritePlaces: Record<string, unknown[]>;
  /** The subjects that someone wants notifications on, by their e-mail address or the id of their device. */
  optIns: Record<string, string[]>;
  /** By the id of the device: a cart outlives signing in. */
  carts: Record<string, Cart>;
  finalizations: Record<string, Finalization>;
  /** E-mail addresses by the codes that signing in has led back with. */
  codes: Record<string, string>;
  sessions: Session[];
  trips: Record<string, StoredTrip>;
  control: Control;
}
const empty = (): Data => ({
  searches: {},
  stations: {},
  favoritePlaces: {},
  optIns: {},
  carts: {},
  finalizations: {},
  codes: {},
  sessions: [],
  trips: {},
  control: {},
});

/** Kept in memory and written after each change, so that a restart loses nothing. Without a file it only lives in memory. */
export class State {
  data: Data;
  constructor(private readonly file?: string) {
    this.data = { ...empty(), ...(file && existsSync(file) && JSON.parse(readFileSync(file, 'utf8'))) };
  }

  /** On the clocks of the stations. */
  now(): Temporal.ZonedDateTime {
    const { now } = this.data.control;
    const instant = now ? Temporal.Instant.from(now) : Temporal.Now.instant();
    return instant.toZonedDateTimeISO('Europe/Paris');
  }

  /** To be called after each change. The file is replaced in one step: a killed process leaves the old one whole. */
  save(): void {
    if (!this.file) return;
    mkdirSync(dirname(this.file), { recursive: true });
    writeFileSync(`${this.file}.new`, JSON.stringify(this.data));
    renameSync(`${this.file}.new`, this.file);
  }

  reset(): void {
    this.data = empty();
    this.save();
  }
}
