import { preferences } from '#/platform/preferences';
import { deserialize, type Kind, serialize, type ValueOf } from '#/sdk_model/model';
import { log } from './log';

/** Values of one kind on the device, each under a key of its own. A store of a single value needs no key. */
export class LocalStore<K extends Kind> {
  readonly #prefix: string;
  constructor(
    private readonly name: string,
    private readonly kind: K,
  ) {
    this.#prefix = `${name}_`;
  }

  get(key = this.name): ValueOf<K> | undefined {
    const json = preferences().get(this.#prefix + key);
    if (json === undefined) return undefined;
    try {
      return deserialize(this.kind, JSON.parse(String(json)));
    } catch (error) {
      log('error', 'Could not decode stored value', error);
      return undefined;
    }
  }
  getAll(): Map<string, ValueOf<K>> {
    const keys = preferences().keys(this.#prefix);
    const entries = keys.map((key) => key.slice(this.#prefix.length)).map((key) => [key, this.get(key)] as const);
    return new Map(entries.filter((entry): entry is [string, ValueOf<K>] => entry[1] !== undefined));
  }

  save(value: ValueOf<K>, key = this.name): Promise<boolean> {
    return this.saveAll(new Map([[key, value]]));
  }
  /** Others stay, unless there is nothing to save: then all go. */
  saveAll(values: ReadonlyMap<string, ValueOf<K>>): Promise<boolean> {
    if (!values.size) return this.clear();
    const entries = Array.from(values, ([key, value]) => [this.#prefix + key, JSON.stringify(serialize(value))]);
    return preferences().set(Object.fromEntries(entries));
  }
  clear(): Promise<boolean> {
    return preferences().remove(preferences().keys(this.#prefix));
  }
}
