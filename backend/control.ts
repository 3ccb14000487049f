import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { Refusal } from './refusal';
import type { Control, State } from './state';
import { checkWaitingRoom } from './waiting_room';

const actions: Readonly<Record<string, (state: State) => void>> = {
  reset: (state) => state.reset(),
  dropTokens: ({ data }) => data.sessions.forEach((session) => (session.end = 0)),
};
const switches: readonly (keyof Control)[] = ['unsupportedVersion', 'waitingRoom'];

/** Provokes what no passenger can type. Takes JSON such as `{ "waitingRoom": true }`. */
export function controlPage(state: State): Hono {
  const app = new Hono();
  app.get('/', (context) => {
    const buttons = [
      ...Object.keys(actions).map((name) => ({ name, next: 'true' })),
      ...switches.map((name) => ({ name, next: String(!state.data.control[name]) })),
    ];
    return context.html(html`
      <title>Backend</title>
      <form method="post">
        ${buttons.map(({ name, next }) => html`<p><button name="${name}" value="${next}">${name}: ${next}</button></p>`)}
      </form>
    `);
  });
  app.post('/', async (context) => {
    const isJson = context.req.header('content-type')?.includes('json');
    const asked: Record<string, unknown> = isJson ? await context.req.json() : await context.req.parseBody();
    for (const [name, value] of Object.entries(asked)) {
      if (actions[name]) actions[name](state);
      else Object.assign(state.data.control, { [name]: JSON.parse(String(value)) });
    }
    state.save();
    return isJson ? context.json(state.data.control) : context.redirect('/control');
  });
  return app;
}

export async function applyControl(context: Context, control: Control): Promise<void> {
  if (control.delayMs) await new Promise((resolve) => setTimeout(resolve, control.delayMs));
  if (control.unsupportedVersion) {
    throw new Refusal(410, { type: '/version/unsupported', title: 'Cette version ne fonctionne plus' });
  }
  if (control.waitingRoom) checkWaitingRoom(context);
}
