import type { HttpRequest, Interceptor } from '#/platform/http';
import type { Ticket } from '#/platform/lock';
import { accountTokenHeader } from './headers_sdk';
import { SdkError } from './sdk_error';
import { userSdk } from './user_sdk';

/** What works without a session, and what makes or ends one. */
const exempt = ['/authenticate', '/logout', '/reauthenticate', '/t/', '/check-version', '/features', '/home/image'];

/** Has each request leave with an account token that counts. While one request gets a new one, the others wait. */
export const reauthenticationInterceptor = (): Interceptor => ({
  async onRequest(request) {
    if (exempt.some((part) => request.path.includes(part))) return request;
    const renewal = await userSdk().lock.run((lock) => renewIfNecessary(request, lock), request.lock);
    if (renewal?.error?.type === 'connectivityError') throw renewal.error;
    const { accountToken } = userSdk().state;
    if (renewal?.response && !accountToken) throw new SdkError('disconnectedError');
    const { [accountTokenHeader]: _, ...headers } = request.headers;
    const token = !renewal?.error && accountToken;
    return { ...request, headers: token ? { ...headers, [accountTokenHeader]: token } : headers };
  },

  async onError(failure) {
    const { request, response } = failure;
    const data = response?.data as { type?: unknown } | undefined;
    const isRefused = response?.status === 401 && data?.type === '/authentication/invalid-jwt-token';
    // Another request may have got a new token meanwhile.
    const isCurrent = request.headers[accountTokenHeader] === userSdk().state.accountToken;
    if (isRefused && isCurrent) await userSdk().invalidateToken();
    return failure;
  },
});

async function renewIfNecessary({ path }: HttpRequest, lock: Ticket) {
  if (!userSdk().mustReauthenticate) return undefined;
  // Most visitors never sign in: they don't fetch how it is done.
  const { authenticationSdk } = await import('./authentication_sdk');
  return authenticationSdk().reauthenticateIfNecessary(`Interceptor for request: ${path}`, lock);
}
