import { Hono, type Context } from 'hono';
import { type Kind, nothing, type ValueOf } from '#/sdk_model/model';
import { places } from './answers/places';
import { search } from './answers/search';
import { startUp } from './answers/start_up';
import type { Endpoint } from './endpoint';
import { endpoints } from './endpoints';
import { Refusal } from './refusal';
import type { State } from './state';
import { visitorOf } from './visitor';

/** What an answer is made from. */
export interface Call<B = unknown> {
  readonly body: B;
  /** The values in the path and in the query. */
  readonly params: Readonly<Record<string, string>>;
  readonly visitor: Readonly<Record<string, string>>;
  /** Of the labels, such as "fr-FR". */
  readonly language: string;
  readonly state: State;
  /** Says how long the client may keep the answer. */
  keepFor(seconds: number): void;
}
type Table = typeof endpoints;
type Answer<E> =
  E extends Endpoint<infer B, infer A> ? (call: Call<ValueOf<B>>) => ValueOf<A> | Promise<ValueOf<A>> : never;

/** The endpoints that are built; every other one says that it isn't. */
export type Answers = { readonly [K in keyof Table]?: Answer<Table[K]> };
const answers: Answers = { ...startUp, ...places, ...search };

export function createBackend(state: State, log: (line: string) => void = () => {}): Hono {
  const app = new Hono();
  const routes = Object.entries<Endpoint>(endpoints).sort(([, a], [, b]) => variables(a) - variables(b));
  for (const [name, endpoint] of routes) {
    const answer = (answers as Record<string, Answer<Endpoint> | undefined>)[name];
    // An address that contains "test" turns on the app's tools for developers.
    for (const root of ['/bff', '/test/bff']) {
      app[endpoint.verb](root + endpoint.path, async (context) => {
        const visitor = visitorOf(context);
        if (!answer) throw new Refusal(501, { type: '/not-built', details: `${name} is not built yet.` });
        const value = await answer({
          body: await bodyOf(context, endpoint.body),
          params: { ...context.req.query(), ...context.req.param() },
          visitor,
          language: context.req.header('accept-language')?.split(/[,;]/)[0] || 'fr-FR',
          state,
          keepFor: (seconds) => context.header('cache-control', `max-age=${seconds}`),
        });
        return endpoint.answer === nothing
          ? context.body(null, 204)
          : context.json(endpoint.answer.write(value) as object);
      });
    }
  }
  app.notFound((context) =>
    context.json(new Refusal(404, { type: '/not-found', details: context.req.path }).output, 404),
  );
  app.onError((error, context) => {
    log(`${context.req.method} ${context.req.path}: ${error instanceof Refusal ? error.message : error.stack}`);
    const refusal = error instanceof Refusal ? error : new Refusal(500, { type: '/failure', details: error.message });
    return context.json(refusal.output, refusal.status);
  });
  return app;
}

/** So that "/boards/favorites" isn't taken for a station named "favorites". */
const variables = ({ path }: Endpoint) => path.split('/:').length;

/** A body must name its own type and hold what that type asks for. */
async function bodyOf(context: Context, kind: Kind): Promise<unknown> {
  if (kind === nothing) return undefined;
  try {
    const json = await context.req.json();
    if (json.$ !== kind.typeName) throw new Error(`A body of the type ${kind.typeName} must come, not ${json.$}.`);
    return kind.read(json);
  } catch (cause) {
    throw new Refusal(400, { type: '/client/wrong-body', details: String(cause) });
  }
}
