import type { HttpFailure, HttpRequest, HttpResponse, Interceptor } from '#/platform/http';
import { fullUrl } from '#/platform/http';

/** Names of headers and fields whose values never reach a log. */
const secret = /token|password|x-bff-key|cvv|cvc|cryptogram|securitycode|cardnumber|authorization|cookie/i;

export const masked = (value: unknown): unknown =>
  JSON.parse(JSON.stringify(value ?? null, (name, inner) => (secret.test(name) && inner !== null ? '***' : inner)));

const parsed = (text: string) => {
  try {
    return JSON.parse(text);
  } catch {
    return '(unreadable)';
  }
};

/** Writes every exchange to the console. For test servers only. */
export function requestLog(write: (...parts: unknown[]) => void = console.debug): Interceptor {
  const time = () => new Date().toISOString();
  const answered = ({ request, status, headers, data }: HttpResponse) => {
    const now = time();
    // A long answer takes a while to write; whoever waits for it comes first.
    setTimeout(() => write(now, status, request.method, request.path, masked(headers), masked(data)), 500);
  };
  return {
    onRequest(request: HttpRequest) {
      const body = request.body && masked(parsed(request.body));
      write(time(), request.method, fullUrl(request), masked(request.headers), body);
      return request;
    },
    onResponse(response) {
      answered(response);
      return response;
    },
    onError(failure: HttpFailure) {
      if (failure.response) answered(failure.response);
      else write(time(), failure.kind, failure.request.method, failure.request.path);
      return failure;
    },
  };
}
