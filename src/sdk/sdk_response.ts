import type { SdkError } from './sdk_error';

/** What a facade gives, never an exception: `const { response, error } = await tripSdk().pullTrips()`. */
export type SdkResponse<T> =
  | { readonly response: T; readonly error?: undefined }
  | { readonly response?: undefined; readonly error: SdkError };

/** For those who go on only with a response, such as the action of a value state. */
export function valueOrThrow<T>(answer: SdkResponse<T>): T {
  if (answer.error) throw answer.error;
  return answer.response;
}
