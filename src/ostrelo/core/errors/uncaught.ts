import { appMonitoring } from '#/ostrelo/core/analytics/app_monitoring';
import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { log } from '#/sdk/log';
import { appError } from './app_error';
import { toErrorReport } from './error_report';

/** What a browser tells when a part of a page changes its size twice in a frame. */
const harmless = /^ResizeObserver loop/;

/** For an error that nobody has caught; one of a view has kept a page from being drawn. */
export function reportUncaught(error: unknown, isOfView: boolean): void {
  const { name, message, stack } = toErrorReport(error);
  if (harmless.test(message)) return;
  appMonitoring().reportSessionTime('app-crash', { error: message, stackTrace: stack });
  appError().reportError(error, { manualSendErrorToSentry: false });
  log('error', 'App Crash', `${name}: ${message}`, stack);
  if (!isOfView) return;
  const params = { exception: message, library: 'React', stack };
  trackingService().trackError({ message, params, source: 'APP', subtype: message, type: 'React' });
}
