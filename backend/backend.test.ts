/*
 * Sends requests through whole backends and checks what a client would see: refusals, cookies and
 * control switches. Most of it calls createBackend directly, without a network port, and the first
 * test goes through the generated client instead.
 */
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { beforeEach, expect, test } from 'vitest';
import { paygControllerApi } from '#/sdk/api/payg_controller_api';
import { connectBackend } from '#test/backend';
import { createBackend } from './app';
import { State } from './state';

beforeEach(() => void connectBackend());

const headers = {
  accept: 'application/json',
  'x-app-version': '1',
  'x-bff-key': 'k',
  'x-client-app-id': 'front-responsive',
  'x-market-locale': 'fr_FR',
};

test('an endpoint that is not built says so', async () => {
  const { error } = await paygControllerApi.getCgu();
  expect(error?.output).toMatchObject({ type: '/not-built', status: 501 });
});

test('requests without ids get the same new ones, and a missing header or a wrong body is named', async () => {
  const backend = createBackend(new State());
  const ids = await Promise.all(
    [1, 2].map(async () => (await backend.request('/bff/api/v1/features', { headers })).headers.getSetCookie()),
  );
  // Neither request brings an id of its own and both run at once, so equal cookies show that they
  // were given the same identity.
  expect(ids[0]).toHaveLength(4);
  expect(ids[0]).toEqual(ids[1]);

  const { accept: _, ...less } = headers;
  const refused = await backend.request('/bff/api/v1/features', { headers: less });
  expect(await refused.json()).toMatchObject({ status: 400, details: 'The header accept is missing.' });

  const wrong = await backend.request('/bff/api/v1/autocomplete', { method: 'POST', headers, body: '{"$":"Link"}' });
  expect((await wrong.json()).details).toContain('AutocompleteRequest must come, not Link');
});

test('what is switched on holds for all requests and over a restart, until a reset', async () => {
  const file = join(mkdtempSync(join(tmpdir(), 'backend-')), 'state.json');
  // Both helpers build a new State from the same file on every call, so each step also proves that
  // the change before it was written and read back.
  const control = (change: object) =>
    createBackend(new State(file)).request('/control', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(change),
    });
  const status = async () => (await createBackend(new State(file)).request('/bff/api/v1/features', { headers })).status;

  await control({ unsupportedVersion: true });
  expect(await status()).toBe(410);
  // The first switch must be turned off by name, as a change leaves alone what it doesn't mention,
  // and the 410 would come before the 503.
  await control({ unsupportedVersion: false, waitingRoom: true });
  expect(await status()).toBe(503);
  // The button shows the value it would set next, so "false" means that the waiting room is on.
  expect(await (await createBackend(new State(file)).request('/control')).text()).toContain('waitingRoom: false');
  await control({ reset: true });
  expect(await status()).toBe(200);
});
