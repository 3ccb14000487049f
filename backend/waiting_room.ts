import type { Context } from 'hono';
import { setCookie } from 'hono/cookie';
import { Refusal } from './refusal';

const name = 'x-zavk-sas';

/** Lets pass who has waited for ten seconds. The pass says since when. */
export function checkWaitingRoom(context: Context): void {
  const since = Number(context.req.header(name));
  if (since && Date.now() - since >= 10_000) return;
  if (!since) setCookie(context, name, String(Date.now()), { path: '/', expires: new Date(Date.now() + 60_000) });
  throw new Refusal(503, { type: '/waiting-room', title: 'Vous êtes dans la salle d’attente' });
}
