/*
 * Works out which onboarding steps are due at this start. The stored flag and the launch count
 * pick one of two fixed lists, then each step on it is checked for need. What is left keeps its
 * order, and an empty result means that there is nothing to show.
 */
import { pushNotificationService } from '#/ostrelo/core/push/push_notification_service';
import { device } from '#/platform/device';
import { type Permission, permissions } from '#/platform/permissions';
import { storageSdk } from '#/sdk/storage_sdk';
import { userSdk } from '#/sdk/user_sdk';

export type OnBoardingStep = 'welcome' | 'notification' | 'location' | 'account' | 'tracking' | 'backgroundLocation';

const firstStart: readonly OnBoardingStep[] = ['welcome', 'notification', 'location', 'account'];
const secondStart: readonly OnBoardingStep[] = ['tracking', 'backgroundLocation'];

/** What is still to be told or asked at this start. */
export async function findSteps(): Promise<readonly OnBoardingStep[]> {
  const { onBoardingViewed, launchCount } = storageSdk();
  // Once the onboarding is viewed, only a count of exactly 1 brings the second list; 0 or 2 gives
  // no steps.
  if (onBoardingViewed.get()) return launchCount.get() === 1 ? keepNeeded(secondStart) : [];
  return keepNeeded(firstStart);
}

async function keepNeeded(steps: readonly OnBoardingStep[]): Promise<readonly OnBoardingStep[]> {
  // The checks run together but their answers keep the order of the steps, so the index matches:
  // [true, false, true, true] on the first list drops only 'notification'.
  const needed = await Promise.all(steps.map((step) => isNeeded[step]()));
  return steps.filter((_, index) => needed[index]);
}

/** Asked here and not of the services, which would be too much for the very first screen. */
const isGranted = async (permission: Permission): Promise<boolean> =>
  (await permissions().isServiceOn(permission)) && (await permissions().status(permission)) === 'granted';

const isNeeded: Record<OnBoardingStep, () => Promise<boolean>> = {
  welcome: async () => true,
  notification: async () => !(await pushNotificationService().hasNotificationPermissions()),
  // With the location service switched off this step is due even if the permission was granted.
  location: async () => !(await isGranted('location')),
  account: async () => !userSdk().state.refreshToken,
  async tracking() {
    // Leaving early also spares other platforms the import below.
    if (device().platform !== 'ios') return false;
    const module = await import('#/ostrelo/core/consent/app_tracking_transparency_service');
    return module.appTrackingTransparencyService().shouldAskAppTrackingTransparency();
  },
  backgroundLocation: async () =>
    device().platform !== 'web' && // a closed page gets no position
    (await isGranted('location')) &&
    !(await isGranted('backgroundLocation')),
};
