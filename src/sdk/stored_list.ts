import type { Preference } from '#/platform/preferences';

/** A record as the device keeps it. Its type may have changed since. */
export interface StoredRecord {
  readonly id?: unknown;
}

/** The records of a list that is kept as one text. */
export function parseList(text?: Preference): StoredRecord[] {
  try {
    const { '': records } = JSON.parse(String(text));
    return Array.isArray(records) ? records.filter((record) => record instanceof Object) : [];
  } catch {
    return [];
  }
}
export const writeList = (records: readonly StoredRecord[]): string => JSON.stringify({ $: 'list', '': records });
