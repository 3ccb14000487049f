import { type CacheStore, cacheInterceptor, MemoryStore } from '#/platform/cache';
import { CookieWatch } from '#/platform/cookies';
import { fetchTransport, HttpClient, type Interceptor, type Transport } from '#/platform/http';
import { service } from '#/platform/service';
import { appEnvironmentService } from './app_environment_service';
import { cookieInterceptor } from './cookie_interceptor';
import { reauthenticationInterceptor } from './reauthentication_interceptor';
import { requestLog } from './request_log';

const responseCache = service<CacheStore>(() => new MemoryStore());

/** Has answers outlive the app. To be called once the first screen is there, as it fetches a database. */
export async function openResponseCache(): Promise<void> {
  const memory = responseCache();
  try {
    const { SqliteStore } = await import('#/platform/sqlite_store');
    const store = await SqliteStore.open();
    if (memory instanceof MemoryStore) await Promise.all(memory.entries.map((entry) => store.set(entry)));
    responseCache.use(store);
  } catch {
    // Then answers last as long as the page.
  }
}

/** The developer menu can change the server while the app runs. */
const chosenServer: Interceptor = {
  onRequest: (request) => ({ ...request, baseUrl: appEnvironmentService().serverUrl }),
};

/** What a request passes on its way stands here in order. */
export function createHttpClient(transport: Transport): HttpClient {
  const { serverUrl, isHorsProdOrDevMode } = appEnvironmentService();
  return new HttpClient(serverUrl, transport, [
    ...(isHorsProdOrDevMode ? [chosenServer] : []),
    reauthenticationInterceptor(),
    cookieInterceptor(),
    ...(isHorsProdOrDevMode ? [requestLog()] : []),
    cacheInterceptor(responseCache),
  ]);
}

/** The one client of the backend. */
export const httpClient = service(() => createHttpClient(fetchTransport({ cookies: new CookieWatch() })));
