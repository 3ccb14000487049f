import { type Kind, nothing } from '#/sdk_model/model';

/** What stands in the table of endpoints. */
export interface Endpoint<B extends Kind = Kind, A extends Kind = Kind> {
  readonly verb: 'get' | 'post' | 'put' | 'delete';
  readonly path: string;
  readonly body: B;
  readonly answer: A;
}

const endpoint =
  (verb: Endpoint['verb']) =>
  <B extends Kind, A extends Kind>(path: string, body: B, answer: A): Endpoint<B, A> => ({ verb, path, body, answer });

export const post = endpoint('post');
export const put = endpoint('put');
export const get = <A extends Kind>(path: string, answer: A) => endpoint('get')(path, nothing, answer);
export const remove = <A extends Kind>(path: string, answer: A) => endpoint('delete')(path, nothing, answer);
