import { currentLocale } from '#/i18n';
import { fetchTransport, HttpClient, type Interceptor } from '#/platform/http';
import { AppEnvironmentService, appEnvironmentService } from '#/sdk/app_environment_service';
import { httpClient } from '#/sdk/http_client';
import { createBackend } from '../backend/app';
import { State } from '../backend/state';

/** Connects the backend client with a backend of the test's own, without a network. */
export function connectBackend(interceptors: Interceptor[] = []): State {
  const state = new State();
  const backend = createBackend(state, console.error);
  appEnvironmentService.use(new AppEnvironmentService('/bff', new Intl.Locale(currentLocale())));
  httpClient.use(new HttpClient('/bff', fetchTransport({ send: backend.request }), interceptors));
  return state;
}
