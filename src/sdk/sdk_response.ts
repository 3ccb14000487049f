import { SdkError } from './sdk_error';

/** What a facade gives, never an exception: a response or an error; neither, when the backend's answer was empty. */
export interface SdkResponse<T> {
  readonly response?: T;
  readonly error?: SdkError;
}

/** Calls one of the two. An empty answer counts as a failure here. */
export const when = <T, R>(
  { response, error }: SdkResponse<T>,
  success: (value: T) => R,
  failure: (error: SdkError) => R,
): R => (response === undefined ? failure(error ?? SdkError.technical('unknown', 'unknown')) : success(response));

/** For those who go on only with a response, such as the action of a value state. */
export const valueOrThrow = <T>(answer: SdkResponse<T>): T =>
  when(
    answer,
    (value) => value,
    (error) => {
      throw error;
    },
  );
