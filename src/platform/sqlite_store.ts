import type { CacheEntry, CacheStore } from './cache';
import type { Answer, Call } from './sqlite_store_worker';

/** A cache that outlives the app. The browser's SQLite files are open to workers only. */
export class SqliteStore implements CacheStore {
  readonly #waiting = new Map<number, (answer: Answer) => void>();
  #calls = 0;

  private constructor(private readonly worker: Worker) {
    worker.onmessage = ({ data }: MessageEvent<Answer>) => this.#waiting.get(data.id)?.(data);
    worker.onerror = ({ message }) => {
      for (const [id, answer] of this.#waiting) answer({ id, error: message });
    };
  }

  /** Fails where the file can't be had: in private browsing, and in a second tab. */
  static async open(): Promise<SqliteStore> {
    const worker = new Worker(new URL('./sqlite_store_worker.ts', import.meta.url), { type: 'module' });
    const store = new SqliteStore(worker);
    try {
      await store.#call({ open: true });
      return store;
    } catch (error) {
      worker.terminate();
      throw error;
    }
  }
  close(): void {
    this.worker.terminate();
  }

  get(key: string): Promise<CacheEntry | undefined> {
    return this.#call({ get: key });
  }
  async set(entry: CacheEntry): Promise<void> {
    await this.#call({ set: entry });
  }

  #call(call: Omit<Call, 'id'>): Promise<CacheEntry | undefined> {
    const id = this.#calls++;
    return new Promise((resolve, reject) => {
      this.#waiting.set(id, ({ error, entry }) => {
        this.#waiting.delete(id);
        if (error === undefined) resolve(entry);
        else reject(new Error(error));
      });
      this.worker.postMessage({ id, ...call });
    });
  }
}
