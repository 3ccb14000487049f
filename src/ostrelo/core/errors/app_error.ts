import { recorder } from '#/platform/recorder';
import { service } from '#/platform/service';

export interface CrashReporter {
  record(error: unknown): void;
  log(line: string): void;
  setKey(key: string, value: string): void;
}
export interface ErrorTracker {
  capture(error: unknown): void;
}

export const crashReporter = service<CrashReporter>(() => recorder<CrashReporter>());
export const errorTracker = service<ErrorTracker>(() => recorder<ErrorTracker>());

/** Every unexpected error of the app is reported here. */
export class AppError {
  /** The tracker hears by itself of errors that nobody catches. */
  reportError(error: unknown, { manualSendErrorToSentry = true } = {}): void {
    crashReporter().record(error);
    if (manualSendErrorToSentry) errorTracker().capture(error);
  }
}

export const appError = service(() => new AppError());
