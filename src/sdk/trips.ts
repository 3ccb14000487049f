import type { Metadata } from '#/sdk_model/common/metadata';
import type { TripItem } from '#/sdk_model/trips/trip_list';

/** The passenger's trips and tickets as screens show them. */
export class Trips {
  /** The next one first. */
  readonly onGoingTrips: readonly TripItem[];
  /** The last one first. */
  readonly passedTrips: readonly TripItem[];
  /** Held, but not paid yet. */
  readonly preReservedTrips: readonly TripItem[];

  constructor(
    trips: readonly TripItem[],
    readonly metadata?: Metadata,
  ) {
    const now = Temporal.Now.zonedDateTimeISO();
    const sorted = trips.toSorted((a, b) => Temporal.ZonedDateTime.compare(a.sortDate, b.sortDate));
    const bought = sorted.filter(({ status }) => status !== 'OPTION');
    this.onGoingTrips = bought.filter((trip) => !trip.isPassed(now));
    this.passedTrips = bought.filter((trip) => trip.isPassed(now)).reverse();
    this.preReservedTrips = sorted.filter(({ status }) => status === 'OPTION');
  }

  get all(): readonly TripItem[] {
    return [...this.onGoingTrips, ...this.passedTrips, ...this.preReservedTrips];
  }
}
