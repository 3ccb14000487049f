import { SdkError } from './sdk_error';

/** What a facade gives, never an exception: `const { response, error } = await tripSdk().pullTrips()`. */
export type SdkResponse<T> =
  | { readonly response: T; readonly error?: undefined }
  | { readonly response?: undefined; readonly error: SdkError };

/** For those who go on only with a response, such as the action of a value state. */
export function valueOrThrow<T>(answer: SdkResponse<T>): T {
  if (answer.error) throw answer.error;
  return answer.response;
}

/** For what can't be asked, as something is missing that should have been there before. */
export const notAsked = (reason: string) => ({ error: new SdkError('technicalError', undefined, new Error(reason)) });

/** The same call, which does something with its answer before it hands it on. */
export const andThen =
  <G extends unknown[], A>(
    call: (...given: G) => Promise<SdkResponse<A>>,
    effect: (answer: SdkResponse<A>) => void | Promise<void>,
  ) =>
  async (...given: G): Promise<SdkResponse<A>> => {
    const answer = await call(...given);
    await effect(answer);
    return answer;
  };
