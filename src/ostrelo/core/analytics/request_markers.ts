/*
 * Builds an interceptor that opens a marker when a request leaves and closes it on the response or
 * the failure. The marker travels on the request itself, so parallel requests need no shared
 * table. Calls that open or close a marker go through attempt, which turns an exception into a
 * warning.
 */
import { withoutPersonalData } from '#/ostrelo/core/errors/error_report';
import { device } from '#/platform/device';
import type { HttpFailure, HttpRequest, HttpResponse, Interceptor } from '#/platform/http';
import { log } from '#/sdk/log';
import type { MonitoringAgent, RequestMarker } from './app_monitoring';

/**
 * A symbol cannot clash with a field of the request, and copying by spread keeps it.
 */
const marker = Symbol('marker');
type Marked = HttpRequest & { readonly [marker]?: RequestMarker | undefined };

/** Has the monitoring agent follow every request to the backend. */
export function requestMarkers(agent: MonitoringAgent, onFailure: (failure: HttpFailure) => void): Interceptor {
  const start = ({ method, baseUrl, path, headers }: HttpRequest) => {
    const correlationId = headers['x-correlationid'];
    if (correlationId) agent.setMeta('correlationid', correlationId);
    // Without the query, which may hold a position or the first digits of a card.
    return agent.mark(method, baseUrl + withoutPersonalData(path));
  };
  // Does nothing for a request without a marker. A server-timing header of 'intid;desc=abc' gives
  // the tracingId 'abc'.
  const finish = (request: Marked, response?: HttpResponse, error?: string) =>
    attempt(() =>
      request[marker]?.finish({
        status: response?.status,
        tracingId: response?.headers['server-timing']?.replaceAll('intid;desc=', ''),
        error,
      }),
    );

  return {
    onRequest: (request): Marked => ({ ...request, [marker]: attempt(() => start(request)) }),
    onResponse(response) {
      finish(response.request, response);
      return response;
    },
    onError(failure) {
      const { request, response, message } = failure;
      finish(request, response, device().platform === 'android' ? withoutPersonalData(message) : undefined);
      // A request whose marker could not be made is not reported here either.
      if ((request as Marked)[marker]) onFailure(failure);
      return failure;
    },
  };
}

/** A request goes its way whatever the agent does. */
function attempt<T>(work: () => T): T | undefined {
  try {
    return work();
  } catch (error) {
    log('warn', 'Issue during the monitoring of a request', error);
    return undefined;
  }
}
