import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { setCookie } from 'hono/cookie';
import { Refusal } from './refusal';

const required = ['accept', 'x-app-version', 'x-bff-key', 'x-client-app-id', 'x-market-locale'];
const thirteenMonths = 13 * 30 * 24 * 3600;
const lifetimes: Record<string, number | undefined> = {
  'x-user-device-id': undefined,
  'x-correlationid': undefined,
  'x-nav-session-id': undefined,
  'x-visitor-id': thirteenMonths,
};

/** When each visit has sent its last request. After half an hour without any, a new one begins. */
const visits = new Map<string, number>();
const isOver = (visit: string) => Date.now() - (visits.get(visit) ?? Date.now()) > 30 * 60_000;

/** Start-up sends several requests before it has any id: they all belong to the same new visitor. */
let latest = { address: '', at: 0, ids: {} as Record<string, string> };

/** Who asks, by the ids that the request carries; those it lacks are given to it. */
export function visitorOf(context: Context): Record<string, string> {
  const { req } = context;
  const missing = required.find((name) => !req.header(name));
  if (missing) throw new Refusal(400, { type: '/client/missing-header', details: `The header ${missing} is missing.` });

  const address = req.header('x-forwarded-for') ?? '';
  if (latest.address !== address || Date.now() - latest.at > 5000) latest = { address, at: Date.now(), ids: {} };
  const ids = Object.fromEntries(
    Object.entries(lifetimes).map(([name, maxAge]) => {
      const given = req.header(name);
      if (given && !(name === 'x-nav-session-id' && isOver(given))) return [name, given];
      const id = (latest.ids[name] ??= randomUUID());
      setCookie(context, name, id, { path: '/', ...(maxAge && { maxAge }) });
      return [name, id];
    }),
  );
  visits.set(ids['x-nav-session-id']!, Date.now());
  return ids;
}
