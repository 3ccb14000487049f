/** New values by their keys; a key without one is removed. */
export type Changes<T> = Readonly<Record<string, T | undefined>>;
export type Change<T> = (...values: (T | undefined)[]) => Changes<T>;

/** Values that outlive the app. Where a browser refuses to keep any, they last as long as the page. */
export class DeviceStore<T> {
  readonly #memory = new Map<string, T>();
  #database: Promise<IDBDatabase | undefined> | undefined;

  /** Without a name nothing is kept. */
  constructor(private readonly name?: string) {}

  get(key: string): Promise<T | undefined> {
    return this.#run(async (database) => (database ? done(values(database).get(key)) : this.#memory.get(key)));
  }

  entries(): Promise<[string, T][]> {
    return this.#run(async (database) => {
      if (!database) return [...this.#memory];
      const store = values(database);
      const [keys, all] = await Promise.all([done(store.getAllKeys()), done<T[]>(store.getAll())]);
      return keys.map((key, index) => [String(key), all[index]!]);
    });
  }

  /**
   * Writes what `change` makes of the values under these keys, and gives it back, or nothing when the device has no
   * room for it. All of it is kept or none, and no other change comes between, not even one of another tab.
   */
  async update(keys: readonly string[], change: Change<T>): Promise<Changes<T> | undefined> {
    try {
      return await this.#update(keys, change);
    } catch (error) {
      if (!(error instanceof DOMException)) throw error;
      reportError(error);
      return undefined;
    }
  }
  #update(keys: readonly string[], change: Change<T>): Promise<Changes<T>> {
    return this.#run(async (database) => {
      if (!database) {
        const changes = change(...keys.map((key) => this.#memory.get(key)));
        applyTo(this.#memory, changes);
        return changes;
      }
      const store = values(database, 'readwrite');
      const changes = change(...(await Promise.all(keys.map((key) => done<T | undefined>(store.get(key))))));
      for (const [key, value] of Object.entries(changes)) {
        if (value === undefined) store.delete(key);
        else store.put(value, key);
      }
      await new Promise((complete, fail) => {
        store.transaction.oncomplete = complete;
        store.transaction.onabort = () => fail(store.transaction.error ?? new DOMException('', 'AbortError'));
      });
      return changes;
    });
  }

  async #run<R>(work: (database?: IDBDatabase) => Promise<R>): Promise<R> {
    const database = (this.#database ??= this.#open());
    try {
      return await work(await database);
    } catch (error) {
      if (!(error instanceof DOMException)) throw error;
      // A phone closes the connections of an app that sleeps.
      if (this.#database === database) this.#database = undefined;
      return work(await (this.#database ??= this.#open()));
    }
  }

  async #open(): Promise<IDBDatabase | undefined> {
    if (!this.name) return undefined;
    try {
      const opening = indexedDB.open(this.name, 1);
      opening.onupgradeneeded = () => opening.result.createObjectStore('values');
      return await done(opening);
    } catch {
      return undefined;
    }
  }
}

const values = (database: IDBDatabase, mode?: IDBTransactionMode) =>
  database.transaction('values', mode).objectStore('values');

const done = <R>(request: IDBRequest<R>): Promise<R> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

export function applyTo<T>(values: Map<string, T>, changes: Changes<T>): void {
  for (const [key, value] of Object.entries(changes)) {
    if (value === undefined) values.delete(key);
    else values.set(key, value);
  }
}
