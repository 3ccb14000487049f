import { cacheInterceptor } from '#/platform/cache';
import { CookieWatch } from '#/platform/cookies';
import { fetchTransport, HttpClient } from '#/platform/http';
import { service } from '#/platform/service';
import { appEnvironmentService } from './app_environment_service';
import { requestLog } from './request_log';

/** The one client of the backend. What a request passes on its way stands here in order. */
export const httpClient = service(() => {
  const { serverUrl, isHorsProdOrDevMode } = appEnvironmentService();
  return new HttpClient(serverUrl, fetchTransport({ cookies: new CookieWatch() }), [
    ...(isHorsProdOrDevMode ? [requestLog()] : []),
    cacheInterceptor(),
  ]);
});
