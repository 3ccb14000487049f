export type { Builder, Changes } from './builder';
export { type DateTime, dateTime } from './date_time';
export { enumeration } from './enumeration';
export { DateFormatError, DeserializationError, NestedFieldError, NullFieldError } from './errors';
export {
  circular,
  flag,
  integer,
  json,
  type Kind,
  list,
  map,
  nothing,
  optional,
  real,
  text,
  type ValueOf,
} from './kind';
export { model } from './model';
export { Model } from './record';
export { deserialize, serialize } from './serialize';
