import type { Route } from '#/platform/router/page';
import { service } from '#/platform/service';
import { mobileVersionCheckControllerApi } from '#/sdk/api/mobile_version_check_controller_api';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { log } from '#/sdk/log';
import { storageSdk } from '#/sdk/storage_sdk';
import { userSdk } from '#/sdk/user_sdk';

/** By then the first screen stands, whatever the backend does. */
const limit = 10_000;

/** Completes with the work, or at the limit: then with false. */
export const inTime = (work: Promise<unknown>): Promise<boolean> =>
  Promise.race([work.then(() => true), new Promise<boolean>((end) => setTimeout(end, limit, false))]);

/** Prepares what the first screen needs. All else waits for that screen: see `app_services.ts`. */
export class AppInitializer {
  /** What the monitoring is told of this part of the start. */
  readonly timings: Record<string, string> = {};

  /** Gives the page to begin with, or nothing when the passenger may go where they want. */
  async preAppRun(): Promise<Route | undefined> {
    let first: Route | undefined;
    const tasks = [
      this.time('pre-app-run-init-user-sdk', openSession()),
      this.time('pre-app-run-get-feature_toggles', featureToggleSdk().loadFeatureToggleStatuses()).then(startAbTests),
      this.time('pre-app-run-get-initial_screen-route', chooseFirstPage()).then((page) => {
        first = page;
      }),
    ];
    const isDone = await inTime(Promise.all(tasks.map((task) => task.catch(goOnWithout))));
    if (!isDone) goOnWithout(new Error('The start took too long'));
    performance.mark('pre-app-run');
    return first;
  }

  /** Notes when a part of the start is over. */
  async time<T>(part: string, work: Promise<T>): Promise<T> {
    const result = await work;
    const duration = Math.round(performance.now());
    this.timings[`${part}-startTime`] = String(Date.now());
    this.timings[`${part}-duration`] = String(duration);
    this.timings[`${part}-duration-seconds`] = (duration / 1000).toFixed(3).replace(/0{1,2}$/, '');
    return result;
  }
}

export const appInitializer = service(() => new AppInitializer());

async function openSession(): Promise<void> {
  await userSdk().init();
  if (!userSdk().state.refreshToken) return;
  // Already the first request may find that the session has ended.
  const [{ explainDisconnections }, { appRouter }] = await Promise.all([
    import('./core/errors/disconnection_popup'),
    import('./app_router'),
  ]);
  explainDisconnections(appRouter());
}

/** They decide what a screen shows, so they have to be there before it. */
async function startAbTests(): Promise<void> {
  if (!featureToggleSdk().isEnabled('FLAGSHIP_APP')) return;
  const { consentStart } = await import('./app_services');
  await consentStart().done;
}

async function chooseFirstPage(): Promise<Route | undefined> {
  const { onBoardingViewed, launchCount } = storageSdk();
  const onBoarding =
    (!onBoardingViewed.get() || launchCount.get() === 1) && import('./flows/onboarding/onboarding_pilot');
  const { error } = await mobileVersionCheckControllerApi.checkVersion();
  if (error?.type === 'noLongerSupportedAppVersion') {
    const { chooseGate } = await import('./flows/app_update/app_update_pilot');
    return chooseGate(error);
  }
  return onBoarding ? (await onBoarding).onBoardingPilot.chooseFirstStep() : undefined;
}

function goOnWithout(error: unknown): void {
  log('error', 'PreApp Issue - Nevertheless Launch App in Degraded mode', error);
  void import('./core/errors/app_error').then(({ appError }) => appError().reportError(error));
}
