import { credentials, WebCredentials } from '#/platform/credentials';
import { fetchTransport } from '#/platform/http';
import { Preferences, preferences } from '#/platform/preferences';
import { forgetServices } from '#/platform/service';
import { AppEnvironmentService, appEnvironmentService } from '#/sdk/app_environment_service';
import { authenticationSdk } from '#/sdk/authentication_sdk';
import { createHttpClient, httpClient } from '#/sdk/http_client';
import { createBackend } from '../backend/app';
import { State } from '../backend/state';

interface Request {
  readonly path: string;
  readonly headers: Readonly<Record<string, string>>;
  readonly body: unknown;
}

/** A backend of a test's own, and a phone whose app speaks to it without a network. */
export class TestBackend {
  readonly state = new State();
  /** What the app has sent, the oldest first. */
  readonly requests: Request[] = [];
  isReachable = true;
  readonly #byHand = new Map<string, Response>();
  // Refusals are what tests ask for: only other failures are worth a line, and those bring their stack.
  readonly #app = createBackend(this.state, (line) => line.includes('\n') && console.error(line));

  /** Has the app start again on the same phone. */
  restartApp(serverUrl = '/bff'): void {
    const [kept, secrets] = [preferences(), credentials()];
    forgetServices();
    preferences.use(kept);
    credentials.use(secrets);
    appEnvironmentService.use(new AppEnvironmentService(serverUrl, new Intl.Locale('fr-FR')));
    httpClient.use(createHttpClient(fetchTransport({ send: this.#send })));
  }

  /** Has the passenger sign in on the backend's page. */
  async signIn(email: string): Promise<void> {
    const page = `${authenticationSdk().openSignIn(email)}&email=${encodeURIComponent(email)}`;
    const { headers } = await this.#app.request(page);
    const { error } = await authenticationSdk().authenticate(headers.get('location')!.split('code=')[1]!);
    if (error) throw error;
  }

  /** Answers an address by hand from now on, for what the backend doesn't do itself. */
  answer(path: string, body: unknown, status = 200): void {
    this.#byHand.set(path, Response.json(body, { status }));
  }

  #send = async (url: string, init: RequestInit): Promise<Response> => {
    const path = url.replace(/^(\/test)?\/bff/, '');
    const headers = init.headers as Record<string, string>;
    this.requests.push({ path, headers, body: init.body ? JSON.parse(String(init.body)) : undefined });
    if (!this.isReachable) throw new TypeError('Failed to fetch');
    return this.#byHand.get(path)?.clone() ?? this.#app.request(url, init);
  };
}

/** Connects the backend client, as on a new phone, with a backend of the test's own. */
export function connectBackend(): TestBackend {
  preferences.use(new Preferences());
  credentials.use(new WebCredentials());
  const backend = new TestBackend();
  backend.restartApp();
  return backend;
}
