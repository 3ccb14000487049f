import { expect, test } from 'vitest';
import { fetchTransport, HttpClient } from '#/platform/http';
import { MobileCheckVersionIncitement } from '#/sdk_model/account/features_and_version';
import { Link } from '#/sdk_model/common/icons_and_links';
import { nothing } from '#/sdk_model/model';
import { AppEnvironmentService, appEnvironmentService } from '../app_environment_service';
import { httpClient } from '../http_client';
import { get, post, unreadableAnswers } from './endpoint';

const json = { 'content-type': 'application/json' };
const sent: [string, RequestInit][] = [];

/** Has every request answered in this way. */
function answer(status: number, body: unknown, headers: Record<string, string> = json) {
  sent.length = 0;
  const send = (url: string, init: RequestInit) => {
    sent.push([url, init]);
    return new Response(typeof body === 'string' ? body : JSON.stringify(body), { status, headers });
  };
  appEnvironmentService.use(new AppEnvironmentService('/bff', new Intl.Locale('fr-FR')));
  httpClient.use(new HttpClient('/bff', fetchTransport({ send })));
}
const incitement = get('/incitement', MobileCheckVersionIncitement);
const outputOf = (type: string) => ({
  behaviour: 'RECOVERABLE',
  description: { title: 'Oups' },
  simpleRedirectionType: 'NONE',
  title: 'Oups',
  type,
});

test('a request carries its inputs in path, query and body, and leaves out what is absent', async () => {
  answer(200, {});
  const update = post('/line/{lineId}/alert?from&to&day', Link, MobileCheckVersionIncitement);
  const headers = { 'x-page-id': 'home', 'x-geolocation': undefined };
  await update({ lineId: 'a/b?c#d', from: 0, day: ['1', '2'] }, { title: 'Aide', url: '/aide' }, { headers });

  const [url, init] = sent[0]!;
  expect(url).toBe('/bff/line/a%2Fb%3Fc%23d/alert?from=0&day=1&day=2');
  expect(init.method).toBe('POST');
  expect(init.body).toBe('{"$":"Link","title":"Aide","url":"/aide"}');
  expect(init.headers).toMatchObject({ 'x-page-id': 'home', 'content-type': 'application/json' });
  expect(init.headers).not.toHaveProperty('x-geolocation');

  const redirect = get('/links?*', MobileCheckVersionIncitement);
  for (const query of [{ to: 'shop', from: undefined }, {}]) await redirect(query);
  expect(sent.slice(1).map(([address]) => address)).toEqual(['/bff/links?to=shop', '/bff/links']);
});

test.each([
  [503, outputOf('/waiting-room'), 'waitingRoom'],
  [503, outputOf('/service-unavailable'), 'serviceUnavailable'],
  [503, '<html>', 'serverError'],
  [410, outputOf('/authentication/too-many-requests'), 'noLongerSupportedAppVersion'],
  [401, outputOf('/authentication/bad-legacy-token'), 'invalidTokenError'],
  [429, outputOf('/authentication/too-many-requests'), 'tooManyRequests'],
  [400, '', 'functionalError'],
])('a %i answer with %o is a failure of the type %s', async (status, body, type) => {
  answer(status, body);
  const { error } = await incitement();
  expect(error?.type).toBe(type);
  expect(error?.output?.title).toBe(typeof body === 'string' ? undefined : 'Oups');
});

test.each([
  ['JSON of the wrong kind', { incitementMessage: 3 }, '/deserialization/error', 1],
  ['a text that is no JSON', '{"incit', '/deserialization/error', 1],
  ['no content at all', '', 'unknown', 0],
])('%s is a technical error', async (_, body, type, told) => {
  answer(200, body);
  const unreadable: string[] = [];
  const stop = unreadableAnswers.listen(({ path }) => unreadable.push(path));
  const { error } = await incitement();
  stop();
  expect(error).toMatchObject({ type: 'technicalError', output: { type } });
  expect(unreadable).toHaveLength(told);
});

test('an answer that nobody reads is a success whatever it holds', async () => {
  answer(200, '<html>');
  expect((await post('/check-version', nothing, nothing)()).error).toBe(undefined);
});

test('a failed connection is told as such', async () => {
  appEnvironmentService.use(new AppEnvironmentService('/bff', new Intl.Locale('fr-FR')));
  httpClient.use(new HttpClient('/bff', fetchTransport({ send: () => Promise.reject(new TypeError('offline')) })));
  expect((await incitement()).error?.type).toBe('connectivityError');
});
