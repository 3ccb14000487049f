import type { Metadata } from '#/sdk_model/common/metadata';
import type { TripItem } from './trip_list';

const bySortDate = (a: TripItem, b: TripItem) => Temporal.ZonedDateTime.compare(a.sortDate, b.sortDate);

/** The stored trips as the app lists them. */
export class Trips {
  /** The earliest first. */
  readonly onGoingTrips: readonly TripItem[];
  /** The latest first. */
  readonly passedTrips: readonly TripItem[];
  /** Held without payment, whatever their date; the earliest first. */
  readonly preReservedTrips: readonly TripItem[];

  constructor(
    items: readonly TripItem[],
    readonly metadata?: Metadata,
  ) {
    const now = Temporal.Now.zonedDateTimeISO();
    const sorted = items.toSorted(bySortDate);
    const booked = sorted.filter(({ status }) => status !== 'OPTION');
    this.onGoingTrips = booked.filter((trip) => !trip.isPassed(now));
    this.passedTrips = booked.filter((trip) => trip.isPassed(now)).reverse();
    this.preReservedTrips = sorted.filter(({ status }) => status === 'OPTION');
  }

  get all(): readonly TripItem[] {
    return [...this.onGoingTrips, ...this.passedTrips, ...this.preReservedTrips];
  }
}
