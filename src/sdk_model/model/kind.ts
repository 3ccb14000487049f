import { withoutMark } from '#/platform/json';
import { failure } from './errors';

/** How the values of one type are read from JSON and written to it. Every model class is a kind. */
export interface Kind<T = unknown> {
  /** The type's name on the wire and in error texts. */
  readonly typeName: string;
  read(json: unknown): T;
  write(value: T): unknown;
  /** For values that cost much and are seldom looked at: whether this JSON can surely be read, later as well. */
  canWait?(json: unknown): boolean;
  /** The kind of a list's items. */
  readonly item?: Kind;
  /** What a builder holds for such a value, to be changed in place; a plain value has none. */
  builder?(value?: T): unknown;
}

/** A field that may be absent. */
export interface Optional<T = unknown> {
  readonly optional: Kind<T>;
}

/** The type of a kind's values. */
export type ValueOf<K> = K extends abstract new (...args: never) => infer T ? T : K extends Kind<infer T> ? T : never;

function plain<T>(typeName: string, accepts: (json: unknown) => json is T): Kind<T> {
  return {
    typeName,
    read(json) {
      if (accepts(json)) return json;
      throw failure(json, typeName);
    },
    write: (value) => value,
  };
}

export const text = plain('String', (json) => typeof json === 'string');
export const flag = plain('bool', (json) => typeof json === 'boolean');
export const integer = plain('int', (json): json is number => Number.isInteger(json));

const number = plain('double', (json) => typeof json === 'number');
const inWords = new Map<unknown, number>([
  ['NaN', NaN],
  ['INF', Infinity],
  ['-INF', -Infinity],
]);

/** Any number. Those for which JSON has no form travel as texts. */
export const real: Kind<number> = {
  typeName: number.typeName,
  read: (json) => inWords.get(json) ?? number.read(json),
  write: (value) => (Number.isFinite(value) ? value : [...inWords].find((entry) => Object.is(entry[1], value))?.[0]),
};

export function list<K extends Kind>(item: K): Kind<readonly ValueOf<K>[]> {
  return {
    item,
    get typeName() {
      return `list<${item.typeName}>`;
    },
    read(json) {
      if (!Array.isArray(json)) throw failure(json, this.typeName);
      try {
        return Object.freeze(json.map((element) => item.read(element) as ValueOf<K>));
      } catch (cause) {
        throw failure(json, this.typeName, cause);
      }
    },
    write: (values) => values.map((value) => item.write(value)),
    builder: (values = []) => [...values],
  };
}

/** Texts, each with a value. */
export function map<K extends Kind>(entry: K): Kind<ReadonlyMap<string, ValueOf<K>>> {
  return {
    get typeName() {
      return `map<${entry.typeName}>`;
    },
    read(json) {
      if (!isObject(json)) throw failure(json, this.typeName);
      try {
        return new Map(Object.entries(json).map(([key, value]) => [withoutMark(key), entry.read(value) as ValueOf<K>]));
      } catch (cause) {
        throw failure(json, this.typeName, cause);
      }
    },
    write: (values) => Object.fromEntries(Array.from(values, ([key, value]) => [key, entry.write(value)])),
    builder: (values) => new Map(values),
  };
}

export function optional<K extends Kind>(kind: K): Optional<ValueOf<K>> {
  return { optional: kind as Kind<ValueOf<K>> };
}

/** A type that leads back to the one it is used in: the type checker needs it written out, `(): Kind<Page> => Page`. */
export const circular = <T>(kind: () => Kind<T>): Kind<T> => kind();

export const isObject = (json: unknown): json is Readonly<Record<string, unknown>> =>
  typeof json === 'object' && json !== null && !Array.isArray(json);

/** Any JSON, as it came. */
export const json: Kind = { typeName: 'json', read: (value) => value, write: (value) => value };

/** No content: what a request without a body takes, or an answer that nobody reads. */
export const nothing: Kind<void> = { typeName: 'void', read() {}, write: () => undefined };
