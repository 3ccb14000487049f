/*
 * Hands errors to two outside services. The crash reporter gets each error passed to
 * `reportError`, even before any setup; the error tracker joins in only after `setupErrorHandling`
 * has found its toggle on and started it. Both receive the same report, made once from whatever
 * was thrown, and both are given the correlation id and the state of the ads as context.
 */
import { isAdsEnabled } from '#/ostrelo/core/consent/ads_flags';
import { device } from '#/platform/device';
import { googleApiAvailabilityService } from '#/platform/play_services';
import { recorder } from '#/platform/recorder';
import { service } from '#/platform/service';
import { appEnvironmentService } from '#/sdk/app_environment_service';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { storageSdk } from '#/sdk/storage_sdk';
import { type ErrorReport, toErrorReport } from './error_report';

/** The outside service that collects crashes, with the last steps before them. */
export interface CrashReporter {
  record(report: ErrorReport, reason?: string): void;
  log(line: string): void;
  setKey(key: string, value: string): void;
}

export interface ErrorTrackerOptions {
  readonly environment: 'recette' | 'production';
  readonly release: string;
  /** Parts of all errors and of all measurements. */
  readonly sampleRate: number;
  readonly tracesSampleRate: number;
  readonly attachScreenshot: boolean;
  readonly detectsUnresponsiveApp: boolean;
  readonly capturesFailedRequests: false;
}

/** Another one, for errors in their context. It hears by itself of those that nobody catches. */
export interface ErrorTracker {
  start(options: ErrorTrackerOptions): Promise<void>;
  capture(report: ErrorReport): void;
  setContext(key: string, value: string): void;
}

export const crashReporter = service<CrashReporter>(() => recorder<CrashReporter>());
export const errorTracker = service<ErrorTracker>(() => recorder<ErrorTracker>());

/** Every unexpected error of the app is reported here. */
export class AppError {
  /**
   * Becomes true only after the tracker has started. If the toggle is off or the start fails,
   * errors go to the crash reporter alone.
   */
  #isTracked = false;

  async setupErrorHandling(): Promise<void> {
    const reporter = crashReporter();
    const correlationId = storageSdk().correlationId.get();
    reporter.setKey('correlationId', correlationId ?? '');
    // A snapshot: consent given later doesn't change this key. The tracker's context reads the
    // flags afresh, after the awaits in between.
    reporter.setKey('isAdsEnabled', String(isAdsEnabled()));
    reporter.setKey('deviceId', device().id ?? 'unknown');
    // The keys above are set before this wait, so a crash during it already carries them.
    const playServices = await googleApiAvailabilityService().checkGooglePlayServicesAvailability();
    reporter.setKey('googlePlayServicesAvailability', `GooglePlayServicesAvailability.${playServices}`);

    // Read once per setup; switching the toggle on afterwards doesn't start the tracker by itself.
    if (!featureToggleSdk().isEnabled('SENTRY')) return;
    await errorTracker().start(trackerOptions());
    errorTracker().setContext('correlationId', correlationId ?? 'Unknown');
    errorTracker().setContext('isAdsEnabled', String(isAdsEnabled()));
    this.#isTracked = true;
  }

  reportError(error: unknown, { manualSendErrorToSentry = true, reason = 'no reason' } = {}): void {
    const report = toErrorReport(error);
    crashReporter().record(report, reason);
    // A caller can keep an error from the tracker by passing false, but not from the crash
    // reporter.
    if (manualSendErrorToSentry && this.#isTracked) errorTracker().capture(report);
  }
}

export const appError = service(() => new AppError());

function trackerOptions(): ErrorTrackerOptions {
  // Decides how much is sent. A test environment reports everything, with screenshots; in
  // production a rate of 0.01 keeps about 10 of 1000 errors, and 0.2 about 200 of 1000
  // measurements.
  const isTest = appEnvironmentService().isHorsProdOrDevMode;
  return {
    environment: isTest ? 'recette' : 'production',
    release: import.meta.env.VITE_APP_VERSION,
    sampleRate: isTest ? 1 : 0.01,
    tracesSampleRate: isTest ? 1 : 0.2,
    attachScreenshot: isTest,
    detectsUnresponsiveApp: device().platform === 'android',
    capturesFailedRequests: false,
  };
}
