import { inspect } from 'node:util';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { credentials } from '#/platform/credentials';
import { preferences } from '#/platform/preferences';
import { connectBackend, type TestBackend } from '#test/backend';
import { unreadableAnswers } from './api/endpoint';
import { mobileVersionCheckControllerApi as versions } from './api/mobile_version_check_controller_api';
import { authenticationSdk } from './authentication_sdk';
import { featureToggleSdk } from './feature_toggle_sdk';
import { localAccountStore } from './local_account_store';
import { type MonitoringEvent, monitoringEvents } from './monitoring';
import { userSdk } from './user_sdk';

let backend: TestBackend;
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  backend = connectBackend();
});
afterEach(() => void vi.useRealTimers());

const later = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);
const ask = () => versions.getIncitement();
const sent = (path: string) => backend.requests.filter((request) => request.path.startsWith(path));
const tokensSent = () => sent('/api/v1/incitement').map(({ headers }) => headers['zelmo-account-token']);
const session = () => backend.state.data.sessions[0]!;

test('whoever has signed in stays so when the app starts again, with no token in readable storage', async () => {
  await backend.signIn('jeanne.martin@example.fr');
  const { accountToken, refreshToken } = session();
  const readable = JSON.stringify(
    preferences()
      .keys()
      .map((key) => preferences().get(key)),
  );
  expect(readable).toContain('jeanne.martin@example.fr');
  expect(readable).not.toContain(accountToken);
  expect(readable).not.toContain(refreshToken);

  backend.restartApp();
  await ask();
  expect(userSdk().state.account?.personalData.firstname).toBe('Jeanne');
  expect(featureToggleSdk().isEnabled('PAYMENT_CARD_BRANDS_V2')).toBe(true);
  expect(tokensSent()).toEqual([accountToken]);
});

test('a code counts once, and only for a sign-in that the passenger has opened', async () => {
  backend.state.data.codes = { foreign: 'thief@example.fr' };
  expect((await authenticationSdk().authenticate('foreign')).error).toBeDefined();
  expect(backend.requests).toEqual([]);

  authenticationSdk().openSignIn();
  expect((await authenticationSdk().authenticate('unknown')).error?.type).toBe('functionalError');
  expect((await authenticationSdk().authenticate('foreign')).error).toBeDefined();
  expect(userSdk().state.accountToken).toBe(undefined);
});

test('a token that ends soon is renewed once, however many requests wait, and all of them leave with the new one', async () => {
  await backend.signIn('short@example.fr');
  await ask();
  const { accountToken: first } = session();
  later(11);
  const answers = await Promise.all([ask(), ask(), ask()]);
  const { accountToken: second } = session();
  expect(answers.map(({ error }) => error)).toEqual([undefined, undefined, undefined]);
  expect(sent('/api/v2/reauthenticate')).toHaveLength(1);
  expect(tokensSent()).toEqual([first, second, second, second]);

  backend.restartApp();
  await ask();
  expect(tokensSent().at(-1)).toBe(second);
});

test('a renewal that is refused signs out, says why once, and lets the waiting requests go on', async () => {
  await backend.signIn('revoked@example.fr');
  await localAccountStore().profilePicture.save('abc');
  const reasons: (string | undefined)[] = [];
  authenticationSdk().sessionErrors.listen(({ output }) => reasons.push(output?.title));
  later(11);
  const answers = await Promise.all([ask(), ask()]);
  expect(answers.map(({ error }) => error)).toEqual([undefined, undefined]);
  expect(tokensSent()).toEqual([undefined, undefined]);
  expect(reasons).toEqual(['Vous avez été déconnecté']);
  expect(userSdk().state).toEqual({ id: userSdk().state.id });
  expect(await credentials().get('refresh-account-token')).toBe(undefined);
  expect(
    preferences()
      .keys()
      .filter((key) => /account|pomvi/.test(key)),
  ).toEqual([]);
});

test('after too many renewals the next one waits for 20 seconds, and the passenger stays signed in', async () => {
  await backend.signIn('busy@example.fr');
  later(11);
  await ask();
  later(19);
  await ask();
  expect(sent('/api/v2/reauthenticate')).toHaveLength(1);
  expect(tokensSent()).toEqual([undefined, undefined]);

  session().email = 'short@example.fr';
  later(2);
  await ask();
  expect(tokensSent().at(-1)).toBe(session().accountToken);
  expect(userSdk().isUserConnected).toBe(true);
});

test('without a network nothing is renewed and nobody signed out', async () => {
  await backend.signIn('short@example.fr');
  later(11);
  backend.isReachable = false;
  expect((await ask()).error?.type).toBe('connectivityError');
  expect(sent('/api/v1/incitement')).toEqual([]);
  backend.isReachable = true;
  expect((await ask()).error).toBe(undefined);
  expect(tokensSent()).toEqual([session().accountToken]);
});

test('a token that the backend has dropped fails one request, and the next gets another', async () => {
  await backend.signIn('jeanne.martin@example.fr');
  session().end = 0;
  const { error } = await ask();
  expect(error?.output?.type).toBe('/authentication/invalid-jwt-token');
  expect(inspect(error, { depth: 20 })).not.toContain(session().accountToken);
  expect((await ask()).error).toBe(undefined);
});

test('a session without its account is completed at the start', async () => {
  await backend.signIn('jeanne.martin@example.fr');
  await preferences().remove(['user-account']);
  const events: MonitoringEvent[] = [];
  const stop = monitoringEvents.listen((event) => events.push(event));
  for (const seconds of [0, 4000]) {
    later(seconds);
    backend.restartApp();
    await userSdk().init();
    expect(userSdk().mustRefreshAccount).toBe(true);
    await authenticationSdk().refreshOrReauthenticate();
    expect(userSdk().isUserConnected).toBe(true);
    await preferences().remove(['user-account']);
  }
  stop();
  expect(events.map(({ name }) => name)).toEqual([
    'sdk-me: start',
    'sdk-me: end',
    'sdk-reauthenticate: start',
    'sdk-reauthenticate: update-auth-ok',
  ]);
  expect(JSON.stringify(events)).not.toContain(session().formerRefreshToken);
});

test('a tab takes over the tokens that another one has got', async () => {
  await backend.signIn('short@example.fr');
  later(11);
  const renewed = { ...session(), accountToken: 'new', refreshToken: 'newer', end: Date.now() + 3_600_000 };
  backend.state.data.sessions = [renewed];
  await credentials().set({ 'id-account-token': 'new', 'refresh-account-token': 'newer' });
  await ask();
  expect(sent('/api/v2/reauthenticate')).toEqual([]);
  expect(tokensSent()).toEqual(['new']);
});

test('whoever signs out during a renewal stays signed out', async () => {
  await backend.signIn('short@example.fr');
  later(11);
  backend.state.data.control.delayMs = 200;
  const asked = ask();
  await vi.waitFor(() => expect(sent('/api/v2/reauthenticate')).toHaveLength(1));
  await authenticationSdk().logoutApp();
  expect((await asked).error).toBe(undefined);
  expect(tokensSent()).toEqual([undefined]);
  expect(await credentials().get('refresh-account-token')).toBe(undefined);
});

test('an app that ends while the passenger signs out has signed out when it starts again', async () => {
  await backend.signIn('jeanne.martin@example.fr');
  vi.spyOn(preferences(), 'remove').mockImplementationOnce(() => new Promise(() => {}));
  void authenticationSdk().logoutApp();
  await vi.waitFor(() => expect(preferences().remove).toHaveBeenCalled());
  backend.restartApp();
  await userSdk().init();
  expect([userSdk().isUserConnected, userSdk().lastKnownAccountId]).toEqual([false, undefined]);
});

test('signing out leads over the website, and ends the session on both sides', async () => {
  await backend.signIn('jeanne.martin@example.fr');
  const { response } = await authenticationSdk().logoutFront();
  expect(response?.url).toContain('%2Fconnect%2Flogout');
  await authenticationSdk().logoutBack(session().refreshToken);
  await authenticationSdk().logoutApp();
  expect(backend.state.data.sessions).toEqual([]);
  expect(userSdk().isUserConnected).toBe(false);
});

test.each([
  ['an answer of another form', { idToken: 'secret-1', refreshToken: 'secret-2', expireIn: 'soon' }],
  ['half an answer', '{"idToken":"secret-1","refr'],
])('%s is reported without the tokens in it', async (_, body) => {
  await backend.signIn('short@example.fr');
  backend.answer('/api/v2/reauthenticate', body);
  const told: unknown[] = [];
  const stop = unreadableAnswers.listen(({ error }) => told.push(error));
  later(11);
  await ask();
  stop();
  expect(told).toHaveLength(1);
  expect(inspect(told, { depth: 20 })).not.toContain('secret');
});
