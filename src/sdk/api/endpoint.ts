import type { CacheOptions } from '#/platform/cache';
import type { Ticket } from '#/platform/lock';
import { Channel } from '#/platform/state';
import { json, type Kind, type Model, nothing, serialize, type ValueOf } from '#/sdk_model/model';
import { headersSdk } from '../headers_sdk';
import { httpClient } from '../http_client';
import { SdkError } from '../sdk_error';
import type { SdkResponse } from '../sdk_response';

type Verb = 'GET' | 'POST' | 'PUT' | 'DELETE';
type Value = string | number | boolean | readonly string[] | undefined;

/** The values that a path names: "/lines/{lineId}?page" takes a line's id, and maybe a page, "/links?*" whatever it gets. */
type Inputs<P extends string> = P extends `${infer Path}?${infer Query}`
  ? { readonly [K in InPath<Path>]: string } & { readonly [K in Split<Query>]?: Value }
  : { readonly [K in InPath<P>]: string };
type InPath<P extends string> = P extends `${string}{${infer Name}}${infer Rest}` ? Name | InPath<Rest> : never;
type Split<Q extends string> = Q extends `${infer Head}&${infer Tail}`
  ? Head | Split<Tail>
  : Q extends '*'
    ? string
    : Q;

/** What the record of a request holds, or such a record itself. */
type Body<B> = B extends new (fields: infer F) => unknown ? F : never;

/** What a caller may add to a request. */
export interface Sending {
  headers?: Readonly<Record<string, string | undefined>>;
  /** Lets the answer come from a cache, and be kept there: `{}` for the one that all share. */
  cache?: CacheOptions;
  /** Of the session's lock, when the caller holds it: the request then doesn't wait for itself. */
  lock?: Ticket | undefined;
}

type Given<P extends string, B> = [
  ...(P extends `${string}${'{' | '?'}${string}` ? [inputs: Inputs<P>] : []),
  ...(B extends typeof nothing ? [] : [body: Body<B>]),
  sending?: Sending,
];
export type Endpoint<P extends string, B, A> = (...given: Given<P, B>) => Promise<SdkResponse<ValueOf<A>>>;

/** Tells of every answer that could not be read. */
export const unreadableAnswers = new Channel<{ path: string; error: SdkError }>();

export const get = <P extends string, A extends Kind>(path: P, answer: A) => endpoint('GET', path, nothing, answer);
export const remove = <P extends string, A extends Kind>(path: P, answer: A) =>
  endpoint('DELETE', path, nothing, answer);
export const post = <P extends string, B extends Kind, A extends Kind>(path: P, body: B, answer: A) =>
  endpoint('POST', path, body, answer);
export const put = <P extends string, B extends Kind, A extends Kind>(path: P, body: B, answer: A) =>
  endpoint('PUT', path, body, answer);

function endpoint<P extends string, B extends Kind, A extends Kind>(
  method: Verb,
  path: P,
  body: B,
  answer: A,
): Endpoint<P, B, A> {
  const [route = '', query] = path.split('?');
  const takesInputs = route.includes('{') || query !== undefined;
  const BodyRecord = body as unknown as new (fields: object) => Model;

  return async (...given: unknown[]) => {
    const inputs = (takesInputs ? given.shift() : {}) as Record<string, Value>;
    const content = body === (nothing as Kind) ? undefined : (given.shift() as object);
    const { headers, cache, lock } = (given[0] ?? {}) as Sending;
    const filled = route.replace(/\{(\w+)\}/g, (_, name) => encodeURIComponent(String(inputs[name])));
    try {
      const allHeaders = await headersSdk().headers(headers);
      const { data } = await httpClient().request({
        method,
        path: filled,
        query: query === '*' ? inputs : Object.fromEntries(query?.split('&').map((name) => [name, inputs[name]]) ?? []),
        headers: allHeaders,
        ...(content && { body: JSON.stringify(serialize(new BodyRecord(content))) }),
        cache,
        lock,
      });
      return { response: read(answer, data, filled) };
    } catch (cause) {
      return { error: SdkError.from(cause) };
    }
  };
}

function read<A extends Kind>(answer: A, data: unknown, path: string): ValueOf<A> {
  const isRead = answer !== (nothing as Kind);
  if (isRead && data === undefined) throw SdkError.technical('unknown', 'unknown');
  try {
    // Not quoted by the error, as it may be half of an answer that holds a token.
    if (isRead && typeof data === 'string' && answer !== (json as Kind)) throw new TypeError('The answer is no JSON.');
    return answer.read(data) as ValueOf<A>;
  } catch (cause) {
    const error = SdkError.technical('/deserialization/error', 'DeserializationError', cause);
    unreadableAnswers.add({ path, error });
    throw error;
  }
}
