import { applyTo, type Change, type Changes, DeviceStore } from './device_store';
import { service } from './service';

export type Preference = boolean | number | string | readonly string[];

/** Small values that the app keeps on the device. All are held in memory too, so reading one costs nothing. */
export class Preferences {
  readonly #store: DeviceStore<Preference>;
  #values: Map<string, Preference> | undefined;
  /** The values can be read from then on. */
  readonly opened: Promise<void>;

  /** Without a name nothing is kept: for tests. */
  constructor(name?: string) {
    this.#store = new DeviceStore(name);
    this.opened = this.#store.entries().then((entries) => {
      this.#values = new Map(entries);
    });
  }

  get #open(): Map<string, Preference> {
    if (!this.#values) throw new Error('Wait for `preferences().opened` first.');
    return this.#values;
  }

  get(key: string): Preference | undefined {
    return this.#open.get(key);
  }
  keys(prefix = ''): string[] {
    return [...this.#open.keys()].filter((key) => key.startsWith(prefix));
  }

  /** Can be read at once. Tells whether the device keeps them. */
  set(changes: Changes<Preference>): Promise<boolean> {
    applyTo(this.#open, changes);
    return this.update([], () => changes);
  }
  remove(keys: readonly string[]): Promise<boolean> {
    return this.set(Object.fromEntries(keys.map((key) => [key, undefined])));
  }

  /** Makes new values of old ones in one step: see `DeviceStore.update`. */
  async update(keys: readonly string[], change: Change<Preference>): Promise<boolean> {
    const changes = await this.#store.update(keys, change);
    if (changes && keys.length) applyTo(this.#open, changes);
    return changes !== undefined;
  }

  /** Takes over what another tab has made of these values. */
  async reload(keys: readonly string[]): Promise<void> {
    await this.update(keys, (...values) => Object.fromEntries(keys.map((key, index) => [key, values[index]])));
  }
}

export const preferences = service(() => new Preferences('preferences'));
