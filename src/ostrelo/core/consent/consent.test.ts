/*
 * Plays whole app starts against the consent service and checks what each outside service has
 * learnt by the end. `startApp` puts in fresh recording clients, `init` tells the partners the
 * answer kept so far, and `answering` gives a router that replies at once in the passenger's
 * place. `useApp` then triggers tracking, and `learnt` sums up what came through. Partners are
 * switched by a listener that nobody awaits, so several tests wait for the stored vendors before
 * they go on.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AbTestClientWithFlags, abTestClient } from '#/ostrelo/core/ab_tests/ab_test_client';
import { abTestSdk } from '#/ostrelo/core/ab_tests/ab_test_sdk';
import { type AttributionClient, attributionClient } from '#/ostrelo/core/analytics/adjust_sdk';
import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { type UxAnalyticsClient, uxAnalyticsClient } from '#/ostrelo/core/analytics/ux_analytics_service';
import { type CrashReporter, crashReporter } from '#/ostrelo/core/errors/app_error';
import { PushProviderInMemory, pushProvider } from '#/ostrelo/core/push/push_provider';
import { advertisingIds } from '#/platform/advertising_ids';
import { device } from '#/platform/device';
import { preferences } from '#/platform/preferences';
import { recorder } from '#/platform/recorder';
import type { Router } from '#/platform/router/router';
import { appEnvironmentService } from '#/sdk/app_environment_service';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { storageSdk } from '#/sdk/storage_sdk';
import { FeatureToggleStatus } from '#/sdk_model/account/features_and_version';
import { connectBackend, type TestBackend } from '#test/backend';
import { adsFlags } from './ads_flags';
import { appTrackingTransparencyService } from './app_tracking_transparency_service';
import { consentCubit } from './consent_cubit';
import { consentService } from './consent_service';
import { vendors } from './vendors';

/**
 * `learnt` recognises the passenger by this value: a push user that carries it has been
 * identified.
 */
const hashedEmail = 'a1'.repeat(20);
let backend: TestBackend;
let outside: ReturnType<typeof startApp>;

/** Starts the app with outside services that know nothing of earlier starts. */
function startApp() {
  backend.restartApp();
  appEnvironmentService().settings.advertisingId = 'ad-id';
  const statuses = ['FLAGSHIP_APP', 'CONTENTSQUARE_SDK'].map(
    (name) => new FeatureToggleStatus({ name, status: 'ENABLED' }),
  );
  // Both toggles have to be on: without CONTENTSQUARE_SDK the UX service would stay silent even
  // for a passenger who agrees, and the test of consent would prove nothing.
  featureToggleSdk().setFeatureToggleStatuses(statuses);
  const services = {
    ux: recorder<UxAnalyticsClient>(),
    push: new PushProviderInMemory(),
    abTests: new AbTestClientWithFlags({ newHome: true }),
    attribution: recorder<AttributionClient>(),
  };
  // The clients are replaced before a test calls `init`, so that the first round of consent
  // already reaches the ones that are inspected.
  uxAnalyticsClient.use(services.ux);
  pushProvider.use(services.push);
  abTestClient.use(services.abTests);
  attributionClient.use(services.attribution);
  return services;
}

beforeEach(async () => {
  backend = connectBackend();
  await preferences().opened;
  backend.answer('/api/v1/t/vendors/s2s', { vendors: [vendors.ads, vendors.app] });
  await storageSdk().emailStronger.set(hashedEmail);
  outside = startApp();
});

/** Stands for the page on which the passenger answers. */
const answering = (answer?: readonly string[]) => ({ push: async () => answer }) as unknown as Router;

/** Does what each service would like to know of. */
function useApp() {
  trackingService().setRoute({ name: 'HomeScreenRoute' });
  trackingService().setRoute({ name: 'AccountScreenRoute' });
  trackingService().trackClickEvent('BotAide');
  abTestSdk().getTestValue('newHome');
  abTestSdk().sendScreen('HomeScreenRoute');
}

/** What the outside services have learnt. */
const learnt = () => ({
  ux: outside.ux.calls.filter(([name]) => name.startsWith('send')).length > 0,
  push: outside.push.events.length > 0 || outside.push.user.identifier === hashedEmail,
  abTests: outside.abTests.hits.length + outside.abTests.exposed.size > 0,
  attribution: outside.attribution.calls.filter(([name]) => name === 'setEnabled').at(-1)?.[1] ?? false,
  ads: adsFlags().adsConsentGiven,
});
/**
 * Counts the backend requests that carried the advertising id in their headers.
 */
const advertisingIdsSent = () => backend.requests.filter(({ headers }) => headers['x-advertising-id']).length;
const nobody = { ux: false, push: false, abTests: false, attribution: false, ads: false };
const everybody = { ux: true, push: true, abTests: true, attribution: true, ads: true };

test('nobody follows a passenger who hasn’t answered or has refused, also after a restart', async () => {
  await consentService().init();
  expect(consentService().shouldConsentBeCollected()).toBe(true);
  // Nothing has been answered yet, so this use must leave no trace.
  useApp();
  expect(learnt()).toEqual(nobody);

  await consentService().showNotice(answering([]));
  useApp();
  expect(learnt()).toEqual(nobody);

  outside = startApp();
  // Used once before `init`: the refusal is already on the device, but the partners haven't been
  // told of it, and they must be silent in that gap too.
  useApp();
  await consentService().init();
  expect(consentService().shouldConsentBeCollected()).toBe(false);
  useApp();
  expect(learnt()).toEqual(nobody);
  expect(advertisingIdsSent()).toBe(0);
});

test('all follow a passenger who agrees, until they change their mind', async () => {
  await consentService().init();
  await consentService().showNotice(answering(Object.values(vendors)));
  // The passenger agreed to all seven vendors, but the list stored is the one that the test
  // backend answers with, which has two. Its arrival shows that the update of the backend is
  // through.
  await vi.waitFor(() => expect(storageSdk().consentVendors.get()).toEqual([vendors.ads, vendors.app]));
  useApp();
  expect(learnt()).toEqual(everybody);

  outside = startApp();
  const onReady = vi.fn();
  await consentService().init(onReady);
  // `init` calls this only after all partners have settled, so they can be checked straight away.
  expect(onReady).toHaveBeenCalledOnce();
  useApp();
  expect(learnt()).toEqual(everybody);

  await vi.waitFor(() => expect(advertisingIdsSent()).toBeGreaterThan(0));

  // Marks how much was recorded while the passenger still agreed. Whatever is added after the
  // refusal shows up as a difference from these counts.
  const [hits, events, sent] = [outside.abTests.hits.length, outside.push.events.length, outside.ux.calls.length];
  expect(consentService().showPreferences(answering([]))).toBe(true);
  // `showPreferences` returns before the answer has been dealt with, so the refusal is awaited by
  // way of its last trace in the storage.
  await vi.waitFor(() => expect(storageSdk().consentVendors.get()).toEqual([]));
  useApp();
  // Only these two show the present state. The other parts of `learnt` look at all calls since the
  // restart, including those from before the refusal, and are therefore compared by their counts
  // below.
  expect(learnt()).toMatchObject({ attribution: false, ads: false });
  expect(outside.abTests.hits).toHaveLength(hits);
  expect(outside.push.events).toHaveLength(events);
  expect(outside.push.user).toEqual({ identifier: undefined, attributes: { consent: false } });
  // The single new call is the opt-out itself; the use of the app after it adds none.
  expect(outside.ux.calls.slice(sent)).toEqual([['optOut']]);
  // The attribution SDK is initialised only in the first round after a start. A change of mind
  // goes through `updateConsent` and must not start the client a second time.
  expect(outside.attribution.calls.filter(([name]) => name === 'start')).toHaveLength(1);
});

test('each partner is switched on its own, and the views hear of it', async () => {
  // Creating the cubit here makes it listen to the platform before the answer is given; one
  // created afterwards would have missed that change.
  consentCubit().init();
  await consentService().init();
  await consentService().showNotice(answering([vendors.ads]));
  await vi.waitFor(() => expect(consentService().isConsentPartiallyGranted).toBe(true));
  useApp();
  expect(learnt()).toEqual({ ...nobody, ads: true });
  // The test backend names `vendors.app` as well, but this method and the cubit go by the
  // platform's own answer, which holds `vendors.ads` alone. Hence 'velk' is 'false'.
  expect(consentService().getEnabledPartners()).toEqual({ google: 'true', adjust: 'false', velk: 'false' });
  expect(consentCubit().state).toEqual({ consentAd: true, isVelkConsentEnabled: false });
});

// No `init` here, so the platform isn't ready. Only `shouldConsentBeCollected` reports that;
// `showPreferences` just returns false, which makes one report in all.
test('before the platform is ready nothing can be asked, and that is reported', () => {
  const reports = recorder<CrashReporter>();
  crashReporter.use(reports);
  expect(consentService().shouldConsentBeCollected()).toBe(false);
  expect(consentService().showPreferences(answering([]))).toBe(false);
  expect(reports.calls).toHaveLength(1);
});

test('a partner that fails keeps no other from its answer', async () => {
  const start = () => {
    throw new Error('Not installed');
  };
  // The service wraps each partner in an async function, so an error thrown here becomes a
  // rejection that `Promise.allSettled` collects, and the other partners still get their answer.
  attributionClient.use(recorder<AttributionClient>({ start }));
  await consentService().init();
  await consentService().showNotice(answering([vendors.ads]));
  expect(adsFlags().adsConsentGiven).toBe(true);
});

test.each([
  { platform: 'ios', isTrackingLimited: true, isAsked: true },
  { platform: 'ios', isTrackingLimited: false, isAsked: false },
  { platform: 'android', isTrackingLimited: true, isAsked: false },
] as const)('iOS asks whether the passenger may be followed: %o', async ({ platform, isTrackingLimited, isAsked }) => {
  device.use({ platform, isTablet: false });
  // One stored vendor is enough for consent to be partially granted. That holds in each row, so
  // only the platform and the limit decide.
  void storageSdk().consentVendors.set([vendors.app]);
  let isLimited: boolean = isTrackingLimited;
  advertisingIds.use({
    async advertisingId() {
      // Fetching the id lifts the limit, as when the passenger agrees to the system's question.
      isLimited = false;
      return 'ad-id';
    },
    vendorId: () => Promise.reject(new Error('None')),
    isTrackingLimited: async () => isLimited,
  });
  const service = appTrackingTransparencyService();
  // Has to come before the asking, which changes the limit. In the first row iOS, partial consent
  // and a limit give true; afterwards the limit is gone, so `askAppTrackingTransparency` gives
  // true as well.
  expect(await service.shouldAskAppTrackingTransparency()).toBe(isAsked);
  expect(await service.askAppTrackingTransparency()).toBe(true);
  expect(appEnvironmentService().settings.advertisingId).toBe('ad-id');
});
