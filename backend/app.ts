/*
 * Assembles the whole backend as one Hono app: the pages beside the endpoints, a route for each
 * entry in the endpoint table under both roots, and the fallbacks. A request passes through
 * visitor, control settings, session and body before its answer function runs, and the result is
 * written by the kind that the endpoint names. Whatever is thrown on that path ends in onError,
 * which turns it into JSON. All handlers share the one state given to createBackend.
 */
import { Hono, type Context } from 'hono';
import { type Kind, nothing, type ValueOf } from '#/sdk_model/model';
import { cardBrands } from './answers/card_brands';
import { cart } from './answers/cart';
import { contact } from './answers/contact';
import { home } from './answers/home';
import { optIns } from './answers/opt_ins';
import { payment } from './answers/payment';
import { places } from './answers/places';
import { salesOpening } from './answers/sales_opening';
import { search } from './answers/search';
import { session } from './answers/session';
import { startUp } from './answers/start_up';
import { trips } from './answers/trips';
import { universalSearch } from './answers/universal_search';
import { bankPage } from './bank_page';
import { applyControl, controlPage } from './control';
import type { Endpoint } from './endpoint';
import { endpoints } from './endpoints';
import { Labels } from './labels';
import { paymentProvider } from './payment_provider';
import { Refusal } from './refusal';
import { sessionOf } from './sessions';
import { signInPages } from './sign_in_pages';
import type { Session, State } from './state';
import { ticketFiles } from './ticket_files';
import { visitorOf } from './visitor';
import { checkWaitingRoom } from './waiting_room';

/** What an answer is made from. */
export interface Call<B = unknown> {
  readonly body: B;
  /** The values in the path and in the query. */
  readonly params: Readonly<Record<string, string>>;
  readonly visitor: Readonly<Record<string, string>>;
  /** Of someone who is signed in. */
  readonly session: Session | undefined;
  readonly labels: Labels;
  readonly state: State;
  /** Where the pages beside these endpoints can be reached. */
  readonly origin: string;
  /** Refuses until the passenger has waited. */
  waitInRoom(): void;
  /** Says how long the client may keep the answer. */
  keepFor(seconds: number): void;
}
type Table = typeof endpoints;
/**
 * Takes the kinds of body and answer out of the table entry, so the compiler holds each answer
 * function to the endpoint whose name it bears.
 */
type Answer<E> =
  E extends Endpoint<infer B, infer A> ? (call: Call<ValueOf<B>>) => ValueOf<A> | Promise<ValueOf<A>> : never;

/** The endpoints that are built; every other one says that it isn't. */
export type Answers = { readonly [K in keyof Table]?: Answer<Table[K]> };
/**
 * Names must differ between these groups: of two equal ones the later spread would win without an
 * error.
 */
const answers: Answers = {
  ...startUp,
  ...session,
  ...home,
  ...places,
  ...search,
  ...salesOpening,
  ...optIns,
  ...cart,
  ...contact,
  ...cardBrands,
  ...payment,
  ...trips,
  ...universalSearch,
};

/** An address that contains "test" turns on the app's tools for developers. */
const roots = ['/bff', '/test/bff'];

export function createBackend(state: State, log: (line: string) => void = () => {}): Hono {
  const app = new Hono();
  app.route('/control', controlPage(state));
  app.route('/psp', paymentProvider());
  app.route('/acs', bankPage(state));
  app.route('/files', ticketFiles(state));
  for (const root of roots) app.route(root, signInPages(state));
  // Hono tries routes in the order in which they were added, so paths with fewer variables have to
  // come first. "/boards/favorites" counts 1 and "/boards/:id" counts 2, since split yields one
  // part more than there are variables.
  const routes = Object.entries<Endpoint>(endpoints).sort(([, a], [, b]) => variables(a) - variables(b));
  for (const [name, endpoint] of routes) {
    // Undefined for an endpoint without an answer. Its route is added all the same, so that a call
    // gets a 501 with the name and not the 404 for unknown paths.
    const answer = (answers as Record<string, Answer<Endpoint> | undefined>)[name];
    for (const root of roots) {
      app[endpoint.verb](root + endpoint.path, async (context) => {
        // The visitor is read first, so a missing header is refused before any delay or
        // switched-on refusal applies. Those in turn come before the 501, and hold for endpoints
        // that aren't built too.
        const visitor = visitorOf(context);
        await applyControl(context, state.data.control);
        const session = sessionOf(state, context.req.path, context.req.header('zelmo-account-token'));
        if (!answer) throw new Refusal(501, { type: '/not-built', details: `${name} is not built yet.` });
        // A wrong body is refused before the answer function starts. Values from the path are
        // spread last and win over the query: for a path "/trips/:id", "/trips/7?id=9" gives the
        // id 7.
        const value = await answer({
          body: await bodyOf(context, endpoint.body),
          params: { ...context.req.query(), ...context.req.param() },
          visitor,
          session,
          labels: Labels.accepted(context.req.header('accept-language')),
          state,
          origin: new URL(context.req.url).origin,
          waitInRoom: () => checkWaitingRoom(context),
          // Sets the header on the context, so an answer has to call this before it returns and
          // the response is made.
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
  // A Refusal brings its own status and output. Any other error becomes a 500 that carries its
  // message, while the stack goes to the log alone.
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
  // Unreadable JSON, a wrong type name and a failing read all end in the same catch, so the client
  // gets a 400 for each, with the cause in the details.
  try {
    const json = await context.req.json();
    if (json.$ !== kind.typeName) throw new Error(`A body of the type ${kind.typeName} must come, not ${json.$}.`);
    return kind.read(json);
  } catch (cause) {
    throw new Refusal(400, { type: '/client/wrong-body', details: String(cause) });
  }
}
