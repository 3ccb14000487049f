import type { Ticket } from '#/platform/lock';
import { service } from '#/platform/service';
import { Channel } from '#/platform/state';
import {
  LogoutBackRequest,
  RefreshTokenRequest,
  TokenRequest,
  type UserAccountFound,
  type UserAccountFoundV2,
} from '#/sdk_model/account/session';
import { authenticationControllerApi as api } from './api/authentication_controller_api';
import { appEnvironmentService } from './app_environment_service';
import { featureToggleSdk } from './feature_toggle_sdk';
import { MonitorEventThread } from './monitoring';
import { SdkError } from './sdk_error';
import type { SdkResponse } from './sdk_response';
import { trackingSdk } from './tracking_sdk';
import { userSdk } from './user_sdk';

/** Signing in and out, and the new tokens in between. Whatever changes the session holds its lock. */
export class AuthenticationSdk {
  /** Why a session has ended that the passenger didn't end. */
  readonly sessionErrors = new Channel<SdkError>();
  #isSignInOpen = false;
  #pausedUntil = 0;

  /** The page on which to sign in. It leads back to the app's own address with a code for `authenticate`. */
  openSignIn(loginHint = ''): string {
    this.#isSignInOpen = true;
    const { serverUrl, signInRedirectUri } = appEnvironmentService();
    const redirectUri = encodeURIComponent(signInRedirectUri);
    return `${serverUrl}/api/v1/authenticate?redirectUri=${redirectUri}&loginHint=${encodeURIComponent(loginHint)}`;
  }

  /** A code counts once, and only for a sign-in that the passenger has opened: a foreign link can't bring one. */
  async authenticate(code: string): Promise<SdkResponse<UserAccountFound>> {
    if (!this.#isSignInOpen) return { error: SdkError.technical('/authentication/not-open', 'Error') };
    this.#isSignInOpen = false;
    return userSdk().lock.run(async (lock) => {
      const thread = new MonitorEventThread('authenticate');
      const redirectUri = appEnvironmentService().signInRedirectUri;
      const answer = await api.authenticate(new TokenRequest({ code, redirectUri }), { lock });
      if (answer.response) await this.#open(answer.response, thread);
      else thread.report('update-auth-no-response');
      return answer;
    });
  }

  /** Gives nothing when the account token still counts, or no new one may be asked for. */
  reauthenticateIfNecessary(trigger: string, held?: Ticket): Promise<SdkResponse<UserAccountFoundV2> | undefined> {
    return userSdk().lock.run(async (lock) => {
      if (Date.now() < this.#pausedUntil || !userSdk().mustReauthenticate) return undefined;
      return this.#reauthenticate(trigger, lock);
    }, held);
  }

  /** Completes a session of which the device has only kept a part. */
  refreshOrReauthenticate(): Promise<void> {
    return userSdk().lock.run(async (lock) => {
      if (userSdk().state.accountToken && !userSdk().isAccountTokenExpired) await this.#readAccount(lock);
      else await this.#reauthenticate('refreshOrReauthenticate', lock);
    });
  }

  /** Where the passenger signs out of the website, before `logoutBack` and `logoutApp`. */
  logoutFront = () =>
    api.logoutFront({ redirectUri: `${appEnvironmentService().signInRedirectUri}/logout`, state: '' });
  logoutBack = (refreshToken: string) => api.logoutBack(new LogoutBackRequest({ refreshToken }));
  logoutApp = () => userSdk().logout();

  async #reauthenticate(trigger: string, lock: Ticket): Promise<SdkResponse<UserAccountFoundV2> | undefined> {
    return inOneTab(async () => {
      const before = userSdk().state;
      await userSdk().reload();
      const { accountToken, refreshToken } = userSdk().state;
      if (accountToken && accountToken !== before.accountToken) return undefined; // got by another tab
      if (!refreshToken) return { error: new SdkError('noRefreshTokenError') };

      const refreshTokenHash = await hash(refreshToken);
      const thread = new MonitorEventThread('reauthenticate', { triggeredBy: trigger, refreshTokenHash });
      const answer = await api.reauthenticateV2(new RefreshTokenRequest({ refreshToken }), { lock });
      if (userSdk().state.refreshToken !== refreshToken) return undefined; // the passenger has signed out meanwhile
      if (answer.response) await this.#open(answer.response, thread);
      else await this.#fail(answer.error, thread);
      return answer;
    });
  }

  async #open(answer: UserAccountFound | UserAccountFoundV2, thread: MonitorEventThread): Promise<void> {
    const user = userSdk();
    this.#pausedUntil = 0;
    await user.updateTokens(answer);
    if (answer.account) await user.updateAccount(answer.account);
    if (answer.pomvi) await user.updatePomvi(answer.pomvi);
    trackingSdk().updateEmails(answer.emailHidden, answer.emailStrong, answer.emailStronger);
    featureToggleSdk().setFeatureToggleStatuses(answer.featuresToggleStatus);
    const refreshTokenHash = await hash(answer.refreshToken);
    thread.report(user.state.account ? 'update-auth-ok' : 'update-auth-ok-no-account', { refreshTokenHash });
  }

  async #fail(error: SdkError, thread: MonitorEventThread): Promise<void> {
    const user = userSdk();
    if (error.type === 'invalidTokenError') {
      thread.report('update-auth-logout');
      await user.logout();
    } else if (error.type === 'tooManyRequests') {
      thread.report('update-auth-too-many-requests');
      this.#pausedUntil = Date.now() + 20_000;
      await user.invalidateToken();
    } else {
      thread.report('update-auth-no-response');
    }
    if (error.output && error.output.behaviour !== 'IGNORE') {
      await user.logout();
      this.sessionErrors.add(error);
    }
  }

  async #readAccount(lock: Ticket): Promise<void> {
    const thread = new MonitorEventThread('me');
    const { accountControllerApi } = await import('./api/account_controller_api');
    const { response } = await accountControllerApi.me({ lock });
    if (response) await userSdk().updateAccount(response.account);
    if (response?.pomvi) await userSdk().updatePomvi(response.pomvi);
    thread.report(response ? 'end' : 'end-no-response');
  }
}

export const authenticationSdk = service(() => new AuthenticationSdk());

/** Tabs share a session: two that ask for new tokens at once would use up each other's refresh token. */
const inOneTab = <T>(work: () => Promise<T>): Promise<T> =>
  globalThis.navigator?.locks ? navigator.locks.request('session', work) : work();

async function hash(token: string): Promise<string> {
  const bytes = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(token));
  return Array.from(new Uint8Array(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('');
}
