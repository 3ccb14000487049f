import { HttpFailure } from '#/platform/http';
import { Description, OutputErrorMessage } from '#/sdk_model/common/messages';

export type SdkErrorType =
  | 'technicalError'
  | 'noLongerSupportedAppVersion'
  | 'functionalError'
  | 'serverError'
  | 'connectivityError'
  | 'disconnectedError'
  | 'waitingRoom'
  | 'serviceUnavailable'
  | 'invalidTokenError'
  | 'noRefreshTokenError'
  | 'tooManyRequests';

/** The one form in which a failure reaches state containers and screens. */
export class SdkError extends Error {
  override name = 'SdkError';

  constructor(
    readonly type: SdkErrorType,
    /** What the backend says about it, or what the client says in its place. */
    readonly output?: OutputErrorMessage,
    cause?: unknown,
  ) {
    super(output?.details ?? type, { cause });
  }

  /** Of whatever was thrown on the way to the backend and back. An interceptor may throw one itself. */
  static from(cause: unknown): SdkError {
    if (cause instanceof SdkError) return cause;
    if (!(cause instanceof HttpFailure)) return SdkError.technical('/generic/technicalError/0001', 'Error', cause);
    if (cause.cause instanceof SdkError) return cause.cause;
    if (cause.kind !== 'badResponse')
      return new SdkError(cause.kind === 'cancel' ? 'technicalError' : 'connectivityError', undefined, cause);
    const output = read(cause.response?.data);
    return new SdkError(typeOf(cause.response?.status ?? 500, output?.type ?? ''), output, cause);
  }

  /** Of a fault that lies between the backend's answer and the app. */
  static technical(type: string, title: string, cause?: unknown): SdkError {
    const output = new OutputErrorMessage({
      behaviour: 'UNRECOVERABLE',
      description: new Description({ title: '' }),
      details: cause instanceof Error ? cause.message : undefined,
      simpleRedirectionType: 'HOME',
      title,
      type,
    });
    return new SdkError('technicalError', output, cause);
  }
}

type Types = Readonly<Record<string, SdkErrorType>>;
const unavailable: Types = { '/waiting-room': 'waitingRoom', '/service-unavailable': 'serviceUnavailable' };
const refused: Types = {
  '/authentication/invalid-refresh-token': 'invalidTokenError',
  '/authentication/bad-legacy-token': 'invalidTokenError',
  '/authentication/too-many-requests': 'tooManyRequests',
};

function typeOf(status: number, type: string): SdkErrorType {
  if (status === 410) return 'noLongerSupportedAppVersion';
  return status < 500 ? (refused[type] ?? 'functionalError') : (unavailable[type] ?? 'serverError');
}

function read(data: unknown): OutputErrorMessage | undefined {
  try {
    return OutputErrorMessage.read(data);
  } catch {
    return undefined; // an unreadable error body leaves the status to speak
  }
}
