import { parseSetCookie } from '#/platform/cookies';
import type { HttpResponse, Interceptor } from '#/platform/http';
import { createVisitorId, storageSdk } from './storage_sdk';

/** Keeps the ids that the backend hands out as cookies. They travel back as headers. */
export const cookieInterceptor = (): Interceptor => ({
  onResponse(response) {
    keepCookies(response);
    const { visitorId } = storageSdk();
    if (!visitorId.get()) void visitorId.set(createVisitorId());
    return response;
  },
  onError(failure) {
    if (failure.response) keepCookies(failure.response);
    return failure;
  },
});

function keepCookies({ setCookies }: HttpResponse): void {
  const stored = storageSdk();
  for (const cookie of setCookies.map(parseSetCookie)) {
    const { value, expires } = cookie ?? {};
    if (!value) continue;
    if (cookie?.name === 'x-user-device-id') void stored.userDeviceId.set(value);
    if (cookie?.name === 'x-correlationid') void stored.correlationId.set(value);
    if (cookie?.name === 'x-nav-session-id') void stored.navigationSession.set(value);
    if (cookie?.name === 'x-visitor-id') void stored.visitorId.set(value, expires);
    if (cookie?.name === 'x-zavk-sas') stored.setWaitingRoomData(value, expires);
  }
}
