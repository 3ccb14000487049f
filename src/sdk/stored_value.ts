import { type Preference, preferences } from '#/platform/preferences';

/** A value that the device keeps under a key. */
export class StoredValue<T extends Preference, Absent = undefined> {
  constructor(
    readonly key: string,
    private readonly absent: Absent,
  ) {}
  get = (): T | Absent => (preferences().get(this.key) as T | undefined) ?? this.absent;
  set = (value: T): Promise<boolean> => preferences().set({ [this.key]: value });
  remove = (): Promise<boolean> => preferences().remove([this.key]);
}
export const text = (key: string) => new StoredValue<string>(key, undefined);
export const texts = (key: string) => new StoredValue<readonly string[]>(key, undefined);
export const flag = (key: string, absent = false) => new StoredValue<boolean, boolean>(key, absent);

export class Counter extends StoredValue<number, number> {
  constructor(key: string) {
    super(key, 0);
  }
  increment = (): Promise<boolean> => this.set(this.get() + 1);
}

/** A text that counts until a date. The device keeps both in a record. */
export class ExpiringText {
  readonly #json: StoredValue<string>;
  constructor(
    key: string,
    /** The record's name, if it has one, and that of the text in it. */
    private readonly record: string | undefined,
    private readonly field: string,
    private readonly lifetime: () => Date,
  ) {
    this.#json = text(key);
  }

  /** What is kept, expired or not. */
  read(): { readonly value: string; readonly isExpired: boolean } | undefined {
    try {
      const { expirationDate, [this.field]: value } = JSON.parse(this.#json.get() ?? '');
      const end = Date.parse(expirationDate);
      return typeof value === 'string' && end ? { value, isExpired: end < Date.now() } : undefined;
    } catch {
      return undefined;
    }
  }
  get = (): string | undefined => {
    const { value, isExpired } = this.read() ?? {};
    return isExpired ? undefined : value || undefined;
  };
  set = (value: string, expirationDate = this.lifetime()): Promise<boolean> =>
    this.#json.set(JSON.stringify({ $: this.record, expirationDate, [this.field]: value }));
  remove = (): Promise<boolean> => this.#json.remove();
}

export const in30Minutes = (): Date => new Date(Date.now() + 30 * 60_000);

/** At the beginning of this day in a year. */
export function inTwelveMonths(): Date {
  const now = new Date();
  return new Date(now.getFullYear() + 1, now.getMonth(), now.getDate());
}
