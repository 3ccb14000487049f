/*
 * Keeps the sessions in the backend's state: they are opened, renewed in place, closed, and found
 * again by the token of a request. Changes are saved at once. The start of an e-mail address can
 * shorten a session or make its renewal fail.
 */
import { randomUUID } from 'node:crypto';
import { Refusal } from './refusal';
import type { Session, State } from './state';

const hour = 3600;
/** Whoever signs in so has a token that the app must renew ten seconds later. */
const isShort = (email: string) => /^(short|revoked|busy)@/.test(email);
/**
 * In seconds; tokensFor turns it into a time in milliseconds.
 */
export const lifetimeOf = (email: string): number => (isShort(email) ? 130 : hour);

const tokensFor = (email: string) => ({
  accountToken: randomUUID(),
  end: Date.now() + lifetimeOf(email) * 1000,
  refreshToken: randomUUID(),
});

export function openSession(state: State, email: string): Session {
  const session = { email, ...tokensFor(email) };
  state.data.sessions.push(session);
  state.save();
  return session;
}

export function renewSession(state: State, token: string): Session {
  const session = findByRefreshToken(state, token);
  // An address with revoked@ signs in normally and is refused at its first renewal.
  if (!session || session.email.startsWith('revoked@')) {
    throw new Refusal(401, {
      type: '/authentication/invalid-refresh-token',
      behaviour: 'UNRECOVERABLE',
      title: 'Vous avez été déconnecté',
    });
  }
  if (session.email.startsWith('busy@')) {
    throw new Refusal(429, { type: '/authentication/too-many-requests', behaviour: 'IGNORE' });
  }
  // If token A brings B and that answer is lost, A still works: it brings C, stays the former
  // token, and B no longer counts.
  Object.assign(session, tokensFor(session.email), { formerRefreshToken: token });
  state.save();
  return session;
}

export function closeSession(state: State, refreshToken: string): void {
  // An unknown token gives undefined, and the filter then keeps all sessions.
  const closed = findByRefreshToken(state, refreshToken);
  state.data.sessions = state.data.sessions.filter((session) => session !== closed);
  state.save();
}

const findByRefreshToken = ({ data }: State, token: string) =>
  data.sessions.find(({ refreshToken, formerRefreshToken }) => [refreshToken, formerRefreshToken].includes(token));

/** What is asked before or beside a session, so that an old token is no reason to refuse it. */
const open = /\/(authenticate|reauthenticate|logout|check-version|features|t\/|home\/image)/;

/** The session that a request names. */
export function sessionOf({ data }: State, path: string, accountToken?: string): Session | undefined {
  // An ended session counts as none here, but renewSession can still find it.
  const session = data.sessions.find((each) => each.accountToken === accountToken && each.end > Date.now());
  if (accountToken && !session && !open.test(path)) {
    throw new Refusal(401, { type: '/authentication/invalid-jwt-token' });
  }
  return session;
}
