import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

/** What a passenger asked for last, so that "earlier" and "later" can go on from there. */
export interface Search {
  origin: string;
  destination: string;
  day: string;
  /** Minutes since midnight from which the passenger wants to travel. */
  from: number;
  passengers: number;
  coaches: boolean;
  /** The first and the last journey shown, as places in the day's list. */
  shown: { day: string; first: number; last: number };
}

/** Everything the backend remembers. */
interface Data {
  searches: Record<string, Search>;
}
const empty = (): Data => ({ searches: {} });

/** Kept in memory and written after each change, so that a restart loses nothing. Without a file it only lives in memory. */
export class State {
  data: Data;
  constructor(private readonly file?: string) {
    this.data = { ...empty(), ...(file && existsSync(file) && JSON.parse(readFileSync(file, 'utf8'))) };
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
