import { type DateTime, dateTime, type Kind, real } from '#/sdk_model/model';

// How native SDKs write what the backend writes otherwise.

/** A list or map that has to be there, be it empty. */
export const given = <K extends Kind>(kind: K): K => ({ ...kind, builder: undefined });

/** A number, or a text that holds one. */
export const numberOrText: Kind<number> = {
  typeName: real.typeName,
  read: (json) => real.read(typeof json === 'string' && json.trim() ? Number(json) : json),
  write: real.write,
};

/** Nothing when the value is no text. */
export const dateIfText: Kind<DateTime | undefined> = {
  typeName: dateTime.typeName,
  read: (json) => (typeof json === 'string' ? dateTime.read(json) : undefined),
  write: (value) => value && dateTime.write(value),
};

/** The current time when there is no text. */
export const dateOrNow: Kind<DateTime> = {
  typeName: dateTime.typeName,
  read: (json) => dateIfText.read(json) ?? Temporal.Now.zonedDateTimeISO(),
  write: dateTime.write,
  builder: () => Temporal.Now.zonedDateTimeISO(),
};

/** The word "true" in whatever letters; all else is false. */
export const trueInWords: Kind<boolean> = {
  typeName: 'bool',
  read: (json) => String(json).toLowerCase() === 'true',
  write: (value) => value,
  builder: (value = false) => value,
};

/** A member of an enumeration in whatever letters. */
export const inAnyCase = <T>(kind: Kind<T>): Kind<T> => ({
  typeName: kind.typeName,
  read: (json) => kind.read(String(json).toLowerCase()),
  write: kind.write,
});
