/*
 * Turns lifecycle changes and pointer events into analytics calls. Agreement is checked at every
 * event rather than at the start, so a change of toggle or consent takes effect while the app
 * runs. The monitoring report and the background event go out without it. Call `trackActivity`
 * once: a second call adds more pointer listeners and counts gestures twice.
 */
import { abTestSdk } from '#/ostrelo/core/ab_tests/ab_test_sdk';
import { appMonitoring } from '#/ostrelo/core/analytics/app_monitoring';
import type { GestureEvent } from '#/ostrelo/core/analytics/tracked_names';
import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { consentCubit } from '#/ostrelo/core/consent/consent_cubit';
import { appLifecycle } from '#/platform/app_lifecycle';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';

/** Tells the analytics when the app comes and goes and how it is touched, if backend and passenger agree to that. */
export function trackActivity(): void {
  appLifecycle().listen((state) => {
    appMonitoring().reportEvent(`app-lifecycle-state-${state}`, 'AppLifecycle');
    if (state !== 'inactive' && isWanted()) trackingService().trackLifecycleEvent(state);
    if (state === 'paused') abTestSdk().sendBackgroundKPIEvent();
  });

  let start: PointerEvent | undefined;
  // Capturing on the window sees a touch even if a component stops its propagation, and a passive
  // listener never holds up scrolling.
  const options = { capture: true, passive: true };
  addEventListener('pointerdown', (event) => (start = event), options);
  for (const end of ['pointerup', 'pointercancel'] as const) {
    addEventListener(
      end,
      (event) => {
        const gesture = start && isWanted() && gestureBetween(start, event);
        if (gesture) trackingService().trackGestureEvent(gesture);
      },
      options,
    );
  }
}

const isWanted = () =>
  featureToggleSdk().isEnabled('COLLECT_GESTURE_LIFECYCLE') && consentCubit().state.isVelkConsentEnabled === true;

/**
 * From (0, 0) to (6, 8) is exactly 10 pixels and gives nothing; to (30, 0) it is a swipe. Time
 * matters only below 10.
 */
function gestureBetween(start: PointerEvent, end: PointerEvent): GestureEvent | undefined {
  if (end.type === 'pointercancel') return 'swipe'; // the browser scrolls from here on
  const distance = Math.hypot(end.clientX - start.clientX, end.clientY - start.clientY);
  if (distance === 10) return undefined;
  if (distance > 10) return 'swipe';
  return end.timeStamp - start.timeStamp <= 5 ? 'tap' : 'long_press';
}
