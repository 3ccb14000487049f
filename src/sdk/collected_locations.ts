import { type Preference, preferences } from '#/platform/preferences';
import { service } from '#/platform/service';
import { deserialize, serialize } from '#/sdk_model/model';
import { Location } from '#/sdk_model/tracking/location_tracking';

const key = 'collected-locations';

/** Where the device has been, until the backend knows. */
export class CollectedLocations {
  /** Each once, the oldest first. */
  getAll(): readonly Location[] {
    return [...new Set(stored(preferences().get(key)))].flatMap((json) => {
      try {
        return [deserialize(Location, JSON.parse(json))];
      } catch {
        return [];
      }
    });
  }
  add = (locations: readonly Location[]): Promise<boolean> => change((known) => [...known, ...locations.map(write)]);
  delete(locations: readonly Location[]): Promise<boolean> {
    const gone = new Set(locations.map(write));
    return change((known) => known.filter((json) => !gone.has(json)));
  }
  clear = (): Promise<boolean> => preferences().remove([key]);
}

export const collectedLocations = service(() => new CollectedLocations());

const stored = (value?: Preference) => (value ?? []) as readonly string[];
const write = (location: Location) => JSON.stringify(serialize(location));
const change = (next: (known: readonly string[]) => readonly string[]) =>
  preferences().update([key], (known) => ({ [key]: next(stored(known)) }));
