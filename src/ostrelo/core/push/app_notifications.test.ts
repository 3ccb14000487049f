/*
 * Checks which requests leave the phone when a push message is handled, with fetch replaced by a
 * mock that records them. The backend's address, the position and the consent are set before each
 * test, so a test changes only what it is about.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { geolocation } from '#/platform/geolocation';
import { preferences } from '#/platform/preferences';
import { AppEnvironmentService, appEnvironmentService } from '#/sdk/app_environment_service';
import { storageSdk } from '#/sdk/storage_sdk';
import { connectBackend } from '#test/backend';
import { appNotifications } from './app_notifications';

const send = vi.fn(async () => new Response());
beforeEach(async () => {
  connectBackend();
  await preferences().opened;
  await storageSdk().userGeolocConsent.set(true);
  appEnvironmentService.use(new AppEnvironmentService('https://railvo.example/bff', new Intl.Locale('fr-FR')));
  geolocation.use({ read: async () => ({ latitude: 48.1, longitude: -1.6 }) as never, watch: () => () => {} });
  send.mockClear();
  vi.stubGlobal('fetch', send);
});

const address = 'https://railvo.example/bff/push/1';
/**
 * The message id sits in a JSON text within the data, and 'm1' must come out of it as batchId.
 */
const exchange = {
  messageType: 'Product_Exchange_Proactive',
  proactiveExchangeEndpointUrl: address,
  tripId: 't1',
  'com.batch': '{"od":{"di":"m1"}}',
};

test('the backend hears that a message has arrived, once', async () => {
  await appNotifications().handle({ acknowledgeNotificationUrl: address });
  // The same message handed on by the shell must not be acknowledged a second time, and one
  // without an address sends nothing.
  await appNotifications().handle({ acknowledgeNotificationUrl: address }, { isFromShell: true });
  await appNotifications().handle({});
  expect(send.mock.calls).toEqual([[address, { method: 'PUT', headers: { 'x-bff-key': expect.any(String) } }]]);
});

test('it learns where a passenger is who may miss their train, if they agree', async () => {
  await storageSdk().userGeolocConsent.set(false);
  await appNotifications().handle(exchange);
  expect(send).not.toHaveBeenCalled();

  // Only the consent differs from the attempt above, so it alone decides whether the position is
  // sent.
  await storageSdk().userGeolocConsent.set(true);
  await appNotifications().handle(exchange);
  const [[url, { body }]] = send.mock.calls as unknown as [[string, { body: string }]];
  expect([url, JSON.parse(body)]).toEqual([
    address,
    { latitude: 48.1, longitude: -1.6, tripId: 't1', platformName: 'android', batchId: 'm1' },
  ]);
});

// The first host merely begins like the backend's, the second has the right host without https,
// the third parses as a URL but has another protocol, and the last is no URL at all.
test.each(['https://railvo.example.evil.example/x', 'http://railvo.example/bff', 'javascript:alert(1)', 'x'])(
  'no other address is called, such as %s',
  async (other) => {
    await appNotifications().handle({ acknowledgeNotificationUrl: other });
    await appNotifications().handle({ ...exchange, proactiveExchangeEndpointUrl: other });
    expect(send).not.toHaveBeenCalled();
  },
);
