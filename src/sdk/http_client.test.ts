import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { connectBackend, type TestBackend } from '#test/backend';
import { homeControllerApi } from './api/home_controller_api';
import { AppEnvironmentService, appEnvironmentService } from './app_environment_service';
import { createHttpClient, httpClient } from './http_client';
import { storageSdk } from './storage_sdk';

let backend: TestBackend;
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  backend = connectBackend();
});
afterEach(() => void vi.useRealTimers());

const getImage = () => homeControllerApi.getHomeImage({ cache: {} });

test('an answer is kept as long as the backend allows, for each language, and sets no ids again', async () => {
  const { response: image } = await getImage();
  await storageSdk().userDeviceId.set('newer');
  expect((await getImage()).response).toEqual(image);
  expect(storageSdk().userDeviceId.get()).toBe('newer');
  expect(backend.requests).toHaveLength(1);

  appEnvironmentService.use(new AppEnvironmentService('/bff', new Intl.Locale('de-CH')));
  await getImage();
  vi.setSystemTime(Date.now() + 301_000);
  await getImage();
  expect(backend.requests).toHaveLength(3);
  expect(backend.requests[1]?.headers).toMatchObject({
    'accept-language': 'de-CH,de;q=0.9',
    'x-market-locale': 'de_CH',
  });
});

test('only a test server can be exchanged, also while the app runs', async () => {
  const asked: string[] = [];
  await storageSdk().apiUrl.set('https://other.test.example/bff');
  for (const builtFor of ['https://a.test.example/bff', 'https://www.example/bff']) {
    appEnvironmentService.use(new AppEnvironmentService(builtFor, new Intl.Locale('fr')));
    vi.spyOn(console, 'debug').mockReturnValue();
    httpClient.use(
      createHttpClient(async ({ baseUrl }) => {
        asked.push(baseUrl);
        throw new TypeError();
      }),
    );
    await getImage();
    await storageSdk().apiUrl.set('https://third.test.example/bff');
    await getImage();
  }
  expect(asked).toEqual([
    'https://other.test.example/bff',
    'https://third.test.example/bff',
    'https://www.example/bff',
    'https://www.example/bff',
  ]);
  expect(appEnvironmentService().environmentName).toBe('www');
});

test('the log of a test server shows no token and no key', async () => {
  const log = vi.spyOn(console, 'debug').mockReturnValue();
  backend.restartApp('/test/bff');
  await backend.signIn('short@example.fr');
  vi.setSystemTime(Date.now() + 11_000);
  await homeControllerApi.getHomeFavoritesPreview();
  const written = JSON.stringify(log.mock.calls);
  expect(written).toContain('/api/v2/reauthenticate');
  const { accountToken, refreshToken, formerRefreshToken } = backend.state.data.sessions[0]!;
  for (const secret of [accountToken, refreshToken, formerRefreshToken, import.meta.env.VITE_BFF_KEY]) {
    expect(written).not.toContain(secret);
  }
});

test.each([
  ['fr-LU', 'fr_LU', 'LUfr'],
  ['fr-CA', 'fr_FR', 'FRfr'],
  ['en-US', 'en_WW', 'ENen'],
  ['nl', 'nl_NL', 'NLnl'],
  ['it-CH', 'it_IT', 'ITit'],
  ['pt-BR', 'fr_FR', 'FRfr'],
])('a phone in %s belongs to the market %s, for ads %s', (locale, market, ads) => {
  const { clientMarket, adClientMarket } = new AppEnvironmentService('/bff', new Intl.Locale(locale));
  expect([clientMarket, adClientMarket]).toEqual([market, ads]);
});
