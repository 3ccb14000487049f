/*
 * Plays the same touches and lifecycle changes three times against a recorded tracking service:
 * with no agreement, with the backend's toggle alone, and with the passenger's consent as well.
 * The listeners are registered once, before anything is agreed, so the test also shows that
 * agreement is looked up at each event.
 */
import { expect, test } from 'vitest';
import { type TrackingService, trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { type ConsentCubit, consentCubit } from '#/ostrelo/core/consent/consent_cubit';
import { appLifecycle } from '#/platform/app_lifecycle';
import { recorder } from '#/platform/recorder';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { FeatureToggleStatus } from '#/sdk_model/account/features_and_version';
import { trackActivity } from './activity_tracking';

const touch = (type: string, clientX: number) => dispatchEvent(new PointerEvent(type, { clientX }));
function use() {
  // 30 pixels apart, a swipe.
  touch('pointerdown', 10);
  touch('pointerup', 40);
  // Exactly 10 pixels apart, which counts as no gesture and so is missing from the expected calls.
  touch('pointerdown', 10);
  touch('pointerup', 20);
  touch('pointerdown', 10);
  const later = new PointerEvent('pointerup', { clientX: 12 });
  // An event's own time can't be set through its constructor, so a property on the object hides
  // it.
  Object.defineProperty(later, 'timeStamp', { value: performance.now() + 200 });
  dispatchEvent(later);
  appLifecycle().add('inactive');
  appLifecycle().add('paused');
}

test('nobody hears how the app is used unless the passenger and the backend agree to it', () => {
  const tracking = recorder<TrackingService>();
  trackingService.use(tracking);
  trackActivity();
  use();
  const status = new FeatureToggleStatus({ name: 'COLLECT_GESTURE_LIFECYCLE', status: 'ENABLED' });
  featureToggleSdk().setFeatureToggleStatuses([status]);
  use();
  expect(tracking.calls).toEqual([]);

  consentCubit.use({ state: { isVelkConsentEnabled: true } } as ConsentCubit);
  use();
  expect(tracking.calls).toEqual([
    ['trackGestureEvent', 'swipe'],
    ['trackGestureEvent', 'long_press'],
    ['trackLifecycleEvent', 'paused'],
  ]);
});
