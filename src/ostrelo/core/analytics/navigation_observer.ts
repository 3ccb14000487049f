/*
 * Passes every change of route it hears of to tracking, monitoring, crash reports and A/B tests
 * through one handler. The handler remembers the name of the page in view between calls, because
 * the frames it collects belong to the page being left. It runs once by hand for the start page
 * and then whenever the router reports a change.
 */
import { abTestSdk } from '#/ostrelo/core/ab_tests/ab_test_sdk';
import { consentService } from '#/ostrelo/core/consent/consent_service';
import { crashReporter } from '#/ostrelo/core/errors/app_error';
import type { Change, Entry, Router } from '#/platform/router/router';
import { log } from '#/sdk/log';
import { appMonitoring } from './app_monitoring';
import { frameMonitor } from './frame_monitor';
import { trackingService } from './tracking_service';

const kinds = { push: 'PUSH', pop: 'POP', replace: 'REPLACE', tab: 'CHANGE TAB' } as const;
const nameOf = (entry: Entry | undefined) => entry?.page.name || '/not_named_route';

/** Tells the analytics and the monitoring where the passenger is, from the page in view on. */
export function observeNavigation(router: Router): void {
  let shown = '';

  function show({ kind, to, from }: Change): void {
    const name = nameOf(to);
    const line = `Route changed: ${nameOf(from)} -> ${name} (${kinds[kind]})`;
    log('debug', line);
    const args = kind === 'tab' ? undefined : to?.route.args;
    trackingService().setRoute({ name: to?.page.name, args }, { isPopped: kind === 'pop' });
    appMonitoring().setView(name);
    crashReporter().setKey('routeName', line);
    crashReporter().log(line);

    // Has to come before shown is overwritten. The first call has no page to report on, but still
    // starts a new count of frames.
    const frames = frameMonitor().collectAndStart();
    if (frames && shown) appMonitoring().reportFrameMetrics(shown, frames, consentService().getEnabledPartners());
    shown = name;

    abTestSdk().sendScreen(name);
    abTestSdk().currentScreen = name;
  }

  show({ kind: 'push', to: router.innermost.top });
  router.app.observers.add(show);
}
