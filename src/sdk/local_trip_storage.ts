import { preferences } from '#/platform/preferences';
import { serialize } from '#/sdk_model/model';
import { TripItem, TripRetrieveData } from '#/sdk_model/trips/trip_list';
import { parseList, type StoredRecord, writeList } from './stored_list';

interface StoredTrips {
  readonly trips: readonly TripItem[];
  /** Ids of those that an earlier version of the app has written in a form of its own. */
  readonly unreadable: readonly string[];
}
interface TripChanges {
  readonly add?: readonly TripItem[];
  /** Ids. They go first, so that a new form of a trip can take the place of the old one. */
  readonly remove?: readonly string[];
}

/**
 * Trips and tickets on the device: a list for each account, and one of what was bought without an account. A trip
 * is in one list only. What can't be read stays as it is.
 */
export class LocalTripStorage {
  read(accountId?: string): StoredTrips {
    const lists = keysOf(accountId).map((key) => parseList(preferences().get(key)));
    const trips: TripItem[] = [];
    const unreadable: string[] = [];
    for (const stored of lists.reverse().flat()) {
      try {
        trips.push(TripItem.read(stored));
      } catch {
        if (typeof stored.id === 'string') unreadable.push(TripRetrieveData.read(stored).id);
      }
    }
    return { trips, unreadable };
  }

  /** In one step: whatever ends the app meanwhile, no trip is lost. */
  update({ add = [], remove = [] }: TripChanges, accountId?: string): Promise<boolean> {
    const added = add.map((trip) => serialize(trip) as StoredRecord);
    return preferences().update(keysOf(accountId), (...texts) => {
      const [anonymous = [], own] = texts.map((text) => without(parseList(text), remove));
      const stay = added.filter(({ id }) => !own || anonymous.some((trip) => trip.id === id));
      const move = added.filter((trip) => !stay.includes(trip));
      const lists = [merge(anonymous, stay), ...(own ? [merge(own, move)] : [])];
      return Object.fromEntries(keysOf(accountId).map((key, index) => [key, writeList(lists[index]!)]));
    });
  }
}

const keysOf = (accountId?: string) => ['trips', ...(accountId ? [`trips_${accountId}`] : [])];

const without = (trips: readonly StoredRecord[], ids: readonly unknown[]) =>
  trips.filter(({ id }) => !ids.includes(id));

const merge = (trips: readonly StoredRecord[], newer: readonly StoredRecord[]) => [
  ...without(
    trips,
    newer.map(({ id }) => id),
  ),
  ...newer,
];
