/*
 * Lets a tester change how the backend behaves while it runs. The page and its JSON form write to
 * the control settings in the shared state or run an action on it; applyControl then makes each
 * endpoint call feel those settings.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { pageOf } from './page';
import { Refusal } from './refusal';
import type { Control, State } from './state';
import { checkWaitingRoom } from './waiting_room';

const actions: Readonly<Record<string, (state: State) => void>> = {
  reset: (state) => state.reset(),
  // Sessions stay in the data, but their end is set to 0.
  dropTokens: ({ data }) => data.sessions.forEach((session) => (session.end = 0)),
};
/**
 * The satisfies clauses make the compiler reject a name that Control doesn't have.
 */
const switches = ['unsupportedVersion', 'waitingRoom'] as const satisfies readonly (keyof Control)[];
const values = ['delayMs', 'holdMinutes', 'now'] as const satisfies readonly (keyof Control)[];

/** Provokes what no passenger can type. Takes JSON such as `{ "waitingRoom": true }`. */
export function controlPage(state: State): Hono {
  const app = new Hono();
  app.get('/', (context) => {
    const { control } = state.data;
    const buttons = [
      ...Object.keys(actions).map((name) => ({ name, next: 'true' })),
      ...switches.map((name) => ({ name, next: String(!control[name]) })),
    ];
    return context.html(
      pageOf(
        'en',
        'Backend',
        html`
          <form method="post">
            ${buttons.map(({ name, next }) => html`<button name="${name}" value="${next}">${name}: ${next}</button>`)}
          </form>
          <form method="post">
            ${values.map((name) => html`<label>${name} <input name="${name}" value="${control[name] ?? ''}" /></label>`)}
            <button>Set</button>
          </form>
        `,
      ),
    );
  });
  app.post('/', async (context) => {
    const isJson = context.req.header('content-type')?.includes('json');
    const asked = Object.entries(isJson ? await context.req.json() : await context.req.parseBody());
    // All names are checked before the first is applied, so a request with an unknown one changes
    // nothing.
    const unknown = asked.find(
      ([name]) => !(name in actions || [...switches, ...values].some((each) => each === name)),
    );
    if (unknown) throw new Refusal(400, { type: '/control/unknown', details: `There is no switch "${unknown[0]}".` });
    for (const [name, value] of asked) {
      // Serves only as a check: from throws on an unreadable time before it can be stored. An
      // empty value skips it, as that clears the setting.
      if (name === 'now' && value) Temporal.Instant.from(String(value));
      // JSON values are stored as they come, while form fields are text and need typed: "250"
      // becomes the number 250.
      if (actions[name]) actions[name](state);
      else Object.assign(state.data.control, { [name]: isJson ? value : typed(String(value)) });
    }
    state.save();
    return isJson ? context.json(state.data.control) : context.redirect('/control');
  });
  return app;
}

/** What a field of the page stands for; an empty one for nothing. */
const typed = (text: string): unknown => (/^(true|false|\d+)$/.test(text) ? JSON.parse(text) : text || undefined);

/**
 * The delay comes first and so slows down refusals too. With both switches on, the unsupported
 * version wins and the waiting room is never reached.
 */
export async function applyControl(context: Context, control: Control): Promise<void> {
  if (control.delayMs) await new Promise((resolve) => setTimeout(resolve, control.delayMs));
  if (control.unsupportedVersion) {
    throw new Refusal(410, { type: '/version/unsupported', title: 'Cette version ne fonctionne plus' });
  }
  if (control.waitingRoom) checkWaitingRoom(context);
}
