/*
 * Starts the work beside the screens in two rounds: first monitoring, consent and the account, for
 * which `inTime` waits ten seconds at most, then what can come later. Between the rounds the
 * launch is counted and the times of the earlier steps are reported, even if the first round is
 * still running. Both rounds go through `runAll`, which reports failures and lets the other tasks
 * go on. `consentStart` holds one shared promise: the A/B tests may already have begun it before
 * the first screen, and the first round then waits for that same run.
 */
import { googleApiAvailabilityService } from '#/platform/play_services';
import { service } from '#/platform/service';
import { authenticationSdk } from '#/sdk/authentication_sdk';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { httpClient, openResponseCache } from '#/sdk/http_client';
import { log } from '#/sdk/log';
import { storageSdk } from '#/sdk/storage_sdk';
import { userSdk } from '#/sdk/user_sdk';
import { appInitializer, inTime } from './app_initializer';
import { appRouter } from './app_router';
import { adjustSdk } from './core/analytics/adjust_sdk';
import { advertisingService } from './core/analytics/advertising_service';
import { appMonitoring } from './core/analytics/app_monitoring';
import { frameMonitor } from './core/analytics/frame_monitor';
import { observeNavigation } from './core/analytics/navigation_observer';
import { adsFlags } from './core/consent/ads_flags';
import { consentCubit } from './core/consent/consent_cubit';
import { consentService } from './core/consent/consent_service';
import { appError } from './core/errors/app_error';
import { explainDisconnections } from './core/errors/disconnection_popup';
import { appNotifications } from './core/push/app_notifications';
import { batchService } from './core/push/batch_service';
import { botProtection } from './core/security/bot_protection';
import { keepApp } from './offline/keep_app';
import { adsSdk } from './shared/ads/ads_sdk';
import { accessibilityCubit } from './shared/services/accessibility_cubit';
import { trackActivity } from './shared/services/activity_tracking';
import { assetPreloadService } from './shared/services/asset_preload_service';
import { googleWalletService } from './shared/services/google_wallet_service';
import { locationService } from './shared/services/location_service';
import { userGeoTrackingService } from './shared/services/user_geo_tracking_service';

/** Starts what works beside the screens, once the first of them is there. One that fails keeps no other from it. */
export async function startServices(): Promise<void> {
  const initializer = appInitializer();
  // The outcome is not looked at: at the limit the tasks are not stopped, they go on beside what
  // follows. All of them begin together, so none may count on another being done.
  await inTime(
    runAll(
      startMonitoring,
      trackActivity,
      () => initializer.time('pre-app-run-setup-error-handling', appError().setupErrorHandling()),
      () => initializer.time('pre-app-run-consent-init', consentStart().done),
      refreshAccount,
      () => explainDisconnections(appRouter()),
      () => httpClient().interceptors.push(botProtection()),
      () => advertisingService().fillDeviceSettings(),
      () => locationService().fillDeviceSettings(),
    ),
  );
  consentService().cancelVendorsInit();
  // Comes after the first page has been chosen, which depends on the count of the launches before
  // this one.
  countLaunch();
  for (const step of ['pre-app-run', 'app-run', 'splash']) {
    // A step without a mark gives 0. That is passed on as it is, so `reportSessionTime` does not
    // put the present time in its place.
    const duration = Math.round(performance.getEntriesByName(step)[0]?.startTime ?? 0);
    appMonitoring().reportSessionTime(step, step === 'pre-app-run' ? initializer.timings : {}, duration);
  }

  log('info', `correlationID : ${storageSdk().correlationId.get()}`);
  // This round has no limit: the last report and the response cache wait until each of these tasks
  // has succeeded or failed.
  await runAll(
    () => assetPreloadService().preloadHomeImage(),
    () => appNotifications().setup(),
    () => userGeoTrackingService().setup(),
    () => locationService().getLocation(false, { useCache: false }),
    () => googleWalletService().init(),
    () => adjustSdk().updateDeviceSettingsAdjustId(),
    () => accessibilityCubit().init(),
    () => keepApp(),
  );
  appMonitoring().reportSessionTime('post-app-run');
  await openResponseCache();
}

/** Done once every partner knows what the passenger agrees to. */
export const consentStart = service(() => ({ done: startConsent() }));

async function startConsent(): Promise<void> {
  const { isGoogleAdsAvailable } = googleApiAvailabilityService();
  // Settled before the consent starts, so the flag has its value by the time the callback below
  // asks for the interstitial. The feature toggle is read only where Google's ads are available.
  adsFlags().adsAvailable = (await isGoogleAdsAvailable()) && featureToggleSdk().isEnabled('GOOGLE_ADS_MOBILE');
  await consentService().init(() => {
    const next = () => appMonitoring().reportSessionTime('interstitial-ads-end');
    adsSdk().loadInterstitial('/OUVERTURE_PAGE/INTERSTITIEL', { next });
  });
  consentCubit().init();
}

async function startMonitoring(): Promise<void> {
  // Also completes when the set-up fails, as `setup` catches its own errors; the frame monitor and
  // the navigation observer then start all the same, and their reports are dropped.
  await appMonitoring().setup();
  frameMonitor().init();
  observeNavigation(appRouter());

  const { lastSessionId } = storageSdk();
  const id = appMonitoring().getSessionID();
  // The id of the last start coming back means that the app has started twice within one session.
  // A new id is stored for the next comparison; without an id nothing happens.
  if (id && id === lastSessionId.get()) appMonitoring().reportSessionTime('multiple-app-startup-detected');
  else if (id) void lastSessionId.set(id);
}

async function refreshAccount(): Promise<void> {
  if (!userSdk().mustRefreshAccount) return;
  // A failure here skips the update below and ends up in `runAll`, which reports it.
  await authenticationSdk().refreshOrReauthenticate();
  await batchService().updateBatchUser();
}

function countLaunch(): void {
  const stored = storageSdk();
  stored.initFirstVisit();
  void stored.launchCount.increment();
  void stored.appLaunchCountBeforeSuggestingReview.increment();
  void stored.autocompleteScreenViewed.set(false);
  void stored.autocompleteTutorialClosed.set(false);
  // What an earlier launch has left for the next one becomes the value of this launch.
  void stored.displayReviewSuggestion.set(stored.displayReviewSuggestionOnNextAppLaunch.get());
}

async function runAll(...tasks: readonly (() => unknown)[]): Promise<void> {
  // The async wrapper turns an exception thrown at once into a rejection; without it, a task that
  // throws synchronously would keep those after it from starting. Failures are reported once the
  // last task has settled, in the order of the tasks.
  const outcomes = await Promise.allSettled(tasks.map(async (task) => task()));
  for (const outcome of outcomes) if (outcome.status === 'rejected') appError().reportError(outcome.reason);
}
