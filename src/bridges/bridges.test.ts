import { beforeEach, describe, expect, test, vi } from 'vitest';
import { device } from '#/platform/device';
import { nativeCode, PlatformFailure } from '#/platform/native_code';
import { PlayedNativeCode } from '#/platform/played_native_code';
import { connectBackend } from '#test/backend';
import { airweb } from './airweb_sdk/airweb';
import { flexSdkPlugin } from './flex_sdk_plugin/flex_sdk_plugin';
import { googleWalletPlugin } from './google_wallet/google_wallet_plugin';
import { createIdfmFeatureFlagsConfig, idfmSdk } from './idfm_sdk/idfm_sdk';
import { ostreloPlugin } from './ostrelo_plugin/ostrelo_plugin';

type Answers = ConstructorParameters<typeof PlayedNativeCode>[0];

function play(answers: Answers = {}, platform: 'android' | 'ios' | 'web' = 'android'): PlayedNativeCode {
  const played = new PlayedNativeCode(answers);
  nativeCode.use(played);
  device.use({ platform, isTablet: false });
  return played;
}

beforeEach(() => void connectBackend());

test.each(['web', 'android'] as const)(
  'without native code, a call on %s says that nobody answers',
  async (platform) => {
    device.use({ platform, isTablet: false });
    const call = nativeCode().channel('/ostrelo_plugin').invoke('isScreenKeptOn');
    await expect(call).rejects.toMatchObject({ name: 'PlatformFailure', code: 'channel-error' });
  },
);

describe('the pay-as-you-go SDK', () => {
  const network = { code: 'tan', label: 'Tan' };
  const stop = {
    iuc: '87481002',
    label: 'Commerce',
    latitude: '47.213',
    longitude: -1.557,
    carrierNetworks: [network],
  };
  const trip = {
    trip: { id: 't1', distributorId: 'd', state: 'STARTED', origin: stop, user: { id: 'u' }, device: { id: 'p' } },
    tripSections: [],
    tripStops: [{ id: 's', tripId: 't1', stop, rank: 1, hasStopped: 'TRUE' }],
  };
  const order = {
    bookedProducts: [],
    carrierNetworkId: 'tan',
    createdAt: '2026-01-02',
    distributorId: 'd',
    id: 'o',
    reference: 'R',
    state: 'FINALIZED',
    totalAmount: '3.40',
    updatedAt: '2026-01-03',
    userId: 'u',
  };

  test('reads stops, trips and orders as the SDK writes them', async () => {
    const played = play({
      '/flex': {
        getAroundStops: () => JSON.stringify([stop]),
        getTripById: () => JSON.stringify(trip),
        getCurrentOrders: () => JSON.stringify([order]),
        startTrip: () => 'started',
      },
    });
    const [around] = (await flexSdkPlugin().getAroundStops()).result!;
    expect(around).toMatchObject({ label: 'Commerce', latitude: 47.213, longitude: -1.557 });
    const { result } = await flexSdkPlugin().getTripDetailById('t1');
    expect(result!.tripStops[0]).toMatchObject({ hasStopped: true, arrivalDateTime: expect.anything() });
    expect((await flexSdkPlugin().getCurrentOrders()).result).toMatchObject([{ state: 'finalized', totalAmount: 3.4 }]);

    await flexSdkPlugin().startTrip(around!);
    expect(JSON.parse(String(played.calls.at(-1)![1]))).toEqual({ ...stop, latitude: 47.213 });
  });

  test('tells a failure, an empty answer and an unreadable one apart', async () => {
    const failure = new PlatformFailure('GPS', 'No position', { tries: '3' });
    const answers: Record<string, () => unknown> = {
      getAroundStops: () => '{}',
      getTripById: () => null,
      getCurrentTrip: () => Promise.reject(failure),
      getCurrentOrders: () => JSON.stringify([{ ...order, state: 'LOST' }]),
      resumeTrip: () => JSON.stringify({ trip: trip.trip, tripSections: [] }),
      finishTrip: () => Promise.reject(failure),
    };
    play({ '/flex': answers });
    const sdk = flexSdkPlugin();
    expect(await sdk.getAroundStops()).toEqual({});
    expect(await sdk.getTripDetailById('t1')).toEqual({ error: { code: 'getTripById returned no response.' } });
    expect(await sdk.getCurrentTrip()).toEqual({
      error: { code: 'GPS', message: 'No position', details: { tries: '3' } },
    });
    await expect(sdk.getCurrentOrders()).rejects.toThrow('FlexOrderStateEnum');
    await expect(sdk.resumeTrip()).rejects.toThrow('tripStops');
    await expect(sdk.finishTrip('t1')).rejects.toBe(failure);
  });

  test('hands over the token with what it says of the passenger, or nothing', async () => {
    const played = play({ '/flex': { setToken: () => null } });
    const tokenOf = (claims: object) => `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x`;
    await expect(flexSdkPlugin().setToken(tokenOf({ userId: 'é' }))).rejects.toThrow(TypeError);
    expect(played.calls).toEqual([]);
    const token = tokenOf({ userId: 'é?>', distributorId: 'velk' });
    await flexSdkPlugin().setToken(token);
    expect(played.calls).toEqual([['setToken', { token, userId: 'é?>', distributorId: 'velk' }]]);
  });

  test('is heard once it has been started, on phones', async () => {
    for (const platform of ['ios', 'web'] as const) {
      const played = play({ '/flex': { init: () => null } }, platform);
      flexSdkPlugin.use();
      const before = vi.fn();
      const after = vi.fn();
      flexSdkPlugin().userEvents.listen(before);
      await flexSdkPlugin().init('horsProd');
      flexSdkPlugin().userEvents.listen((event) => after(event));
      for (const event of ['newStopDetected', 'NEWSTOPDETECTED']) played.send('/flex.event', event);
      expect(played.calls).toEqual([['init', { environmentName: 'main' }]]);
      expect(before).not.toHaveBeenCalled();
      expect(after.mock.calls).toEqual(platform === 'ios' ? [['newStopDetected'], ['unknown']] : []);
    }
  });
});

describe('the ticketing SDK of the Paris region', () => {
  const config = createIdfmFeatureFlagsConfig({ topUp: 'IOS', demat: 'ENABLED', catalogTopUp: 'ANDROID' });

  test('starts with what each system offers', async () => {
    const played = play({ '/idfm': { start: () => null } });
    await idfmSdk().start(config, () => {});
    await idfmSdk().start(undefined, () => {});
    const flags = played.calls.map(([, argument]) => JSON.parse((argument as { featureFlags: string }).featureFlags));
    expect(flags).toEqual([
      {
        iOS: { topUp: true, demat: true, catalogDemat: false, catalogTopUp: false },
        android: { topUp: false, demat: true, catalogDemat: false, catalogTopUp: true },
      },
      null,
    ]);
  });

  test('tells what happens on its screens, and one unreadable event doesn’t end that', async () => {
    const played = play({ '/idfm': { start: () => null } });
    const report = vi.spyOn(globalThis, 'reportError').mockImplementation(() => {});
    const track = vi.fn();
    await idfmSdk().start(config, track);
    const items = [{ itemId: 'carnet', price: 17, quantity: 1 }];
    played.send('/idfm.tracking', JSON.stringify({ screen: { name: 'Home' } }));
    played.send('/idfm.tracking', JSON.stringify({ purchase: { value: '16.90', items } }));
    expect(report).toHaveBeenCalledOnce();
    expect(track).toHaveBeenCalledOnce();
    expect(track.mock.calls[0]![0].purchase).toMatchObject({ value: 16.9, tax: 0, items });
  });
});

describe('the app’s own native code', () => {
  test.each([
    ['android', ['setScreenKeepOn', 'setScreenBrightness', 'stopOverrideScreenBrightness']],
    ['ios', ['setScreenKeepOn', 'setScreenBrightness', 'suppressAutomaticPassDetection']],
    ['web', []],
  ] as const)('does on %s only what that has', async (platform, methods) => {
    const played = play(
      {
        '/ostrelo_plugin': {
          setScreenKeepOn: () => null,
          setScreenBrightness: () => null,
          stopOverrideScreenBrightness: () => null,
          suppressAutomaticPassDetection: () => 4,
        },
      },
      platform,
    );
    const request = vi.fn(async () => ({}));
    vi.stubGlobal('navigator', { wakeLock: { request } });
    const plugin = ostreloPlugin();
    await plugin.setKeepScreenOn(true);
    expect(request).toHaveBeenCalledTimes(platform === 'web' ? 1 : 0);
    await plugin.setScreenBrightness(1);
    await plugin.stopOverrideScreenBrightness();
    expect(await plugin.suppressAutomaticPassDetection()).toBe(platform === 'ios' ? 'success' : undefined);
    expect(played.calls.map(([method]) => method)).toEqual(methods);
  });

  test('gives the values of a screen without a phone, and trusts no answer of another kind', async () => {
    play({}, 'web');
    expect(await ostreloPlugin().getScreenBrightness()).toBe(1);
    expect(await ostreloPlugin().isScreenKeptOn()).toBe(false);
    ostreloPlugin.use();
    play({ '/ostrelo_plugin': { isTalkbackEnabled: () => null, suppressAutomaticPassDetection: () => 7 } }, 'ios');
    await expect(ostreloPlugin().isTalkBackEnabled()).rejects.toThrow(TypeError);
    expect(await ostreloPlugin().suppressAutomaticPassDetection()).toBeUndefined();
  });
});

test.each([
  ['MissingToken', 'channel-error', 'Airweb - MissingToken error'],
  ['Expired', 'Expired', 'no'],
  ['channel-error', 'channel-error', 'Airweb - Unable to establish connection on channel. PlatformFailure: no'],
])('an urban ticket that fails with %s is told as %s', async (code, told, message) => {
  play({ airweb: { showTicket: () => Promise.reject(new PlatformFailure(code, 'no')) } });
  await expect(airweb().showTicket('token')).rejects.toMatchObject({ code: told, message });
});

test('the wallet of an Android phone answers with lists', async () => {
  const played = play({
    '/GoogleWalletApi': {
      getWalletApiAvailabilityStatus: () => [null],
      savePasses: () => ['7', 'No account', null],
    },
  });
  await expect(googleWalletPlugin().getWalletApiAvailabilityStatus()).rejects.toMatchObject({ code: 'null-error' });
  await expect(googleWalletPlugin().savePasses('jwt')).rejects.toMatchObject({ code: '7', message: 'No account' });
  expect(played.calls.at(-1)).toEqual(['savePasses', ['jwt', 2]]);
});
