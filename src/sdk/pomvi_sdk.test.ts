import { expect, test } from 'vitest';
import { connectBackend } from '#test/backend';
import { mobileVersionCheckControllerApi as versions } from './api/mobile_version_check_controller_api';
import { pomviSdk } from './pomvi_sdk';

test('a staff-travel profile goes along with requests until signing out of it, even when that fails', async () => {
  const backend = connectBackend();
  const pomvi = { dprCounter: 2, tokenId: 'agent-token' };
  for (const path of ['anonymous', 'agent', 'recipient/linkedTravelClassCode/2']) {
    backend.answer(`/api/v1/pomvi/${path}`, { message: 'ok', pomvi });
  }
  await pomviSdk().authenticateAgent('7', true, 'code');
  await backend.signIn('jeanne.martin@example.fr');
  await pomviSdk().authenticateAgent('7', true, 'code');
  const { response } = await pomviSdk().updateRecipientLinkedTravelClass('second');
  expect(response?.pomvi.tokenId).toBe('agent-token');

  backend.restartApp();
  backend.isReachable = false;
  expect((await pomviSdk().logout()).error?.type).toBe('connectivityError');
  backend.isReachable = true;
  await versions.getIncitement();
  expect(backend.requests.map(({ path, headers }) => [path, headers['x-velk-agent-id']])).toEqual([
    ['/api/v1/pomvi/anonymous', undefined],
    ['/api/v1/authenticate/apply', 'agent-token'],
    ['/api/v1/pomvi/agent', 'agent-token'],
    ['/api/v1/pomvi/recipient/linkedTravelClassCode/2', 'agent-token'],
    ['/api/v1/pomvi/logout', 'agent-token'],
    ['/api/v1/incitement', undefined],
  ]);
});
