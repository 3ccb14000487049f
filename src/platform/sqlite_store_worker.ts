import initialize, { type Database } from '@sqlite.org/sqlite-wasm';
import type { CacheEntry } from './cache';

export interface Call {
  readonly id: number;
  readonly open?: true;
  readonly get?: string;
  readonly set?: CacheEntry;
}
export interface Answer {
  readonly id: number;
  readonly entry?: CacheEntry | undefined;
  readonly error?: string;
}

let database: Database;

self.onmessage = async ({ data }: MessageEvent<Call>) => {
  self.postMessage(await answer(data));
};

async function answer({ id, open, get, set }: Call): Promise<Answer> {
  try {
    if (open) await openDatabase();
    if (set) database.exec({ sql: 'REPLACE INTO entry VALUES (?, ?, ?)', bind: [set.key, set.body, set.until] });
    const entry = get === undefined ? undefined : database.selectObject('SELECT * FROM entry WHERE key = ?', get);
    return { id, entry: entry as CacheEntry | undefined };
  } catch (error) {
    return { id, error: String(error) };
  }
}

async function openDatabase(): Promise<void> {
  const sqlite = await initialize();
  const files = await sqlite.installOpfsSAHPoolVfs({ name: 'answers' });
  database = new files.OpfsSAHPoolDb('/answers.sqlite3');
  database.exec(`
    CREATE TABLE IF NOT EXISTS entry (key TEXT PRIMARY KEY, body TEXT NOT NULL, until INTEGER NOT NULL);
    DELETE FROM entry WHERE until < ${Date.now()};
  `);
}
