import { abTestSdk } from '#/ostrelo/core/ab_tests/ab_test_sdk';
import { adjustSdk } from '#/ostrelo/core/analytics/adjust_sdk';
import { appMonitoring, monitoringAgent } from '#/ostrelo/core/analytics/app_monitoring';
import { uxAnalyticsService } from '#/ostrelo/core/analytics/ux_analytics_service';
import { appError } from '#/ostrelo/core/errors/app_error';
import { batchService } from '#/ostrelo/core/push/batch_service';
import { Lock } from '#/platform/lock';
import type { Router } from '#/platform/router/router';
import { service } from '#/platform/service';
import { storageSdk } from '#/sdk/storage_sdk';
import { trackingSdk } from '#/sdk/tracking_sdk';
import { adsFlags } from './ads_flags';
import { consentPlatform } from './consent_platform';
import { vendors } from './vendors';

/** Switches every partner on or off as the passenger wishes. All are off until the passenger's answer is known. */
export class ConsentService {
  /** In turn, so that the last answer is the one that stays. */
  readonly #backendUpdates = new Lock();

  /** Completes, and then runs `onReady`, once every partner knows the answers given so far. */
  async init(onReady?: () => void): Promise<void> {
    const platform = consentPlatform();
    platform.changes.listen(() => void this.#setPartnersConsentStatus());
    try {
      await platform.start();
    } catch (error) {
      return appError().reportError(new Error('Could not init the consent platform', { cause: error }));
    }
    await this.#setPartnersConsentStatus({ isFirst: true });
    onReady?.();
  }
  cancelVendorsInit(): void {
    abTestSdk().cancelInit();
  }

  shouldConsentBeCollected(): boolean {
    if (consentPlatform().isReady) return consentPlatform().shouldConsentBeCollected();
    appError().reportError(new Error('Requested consent but the consent platform is NOT ready yet'));
    return false;
  }
  /** Asks who may learn of the passenger; completes once they have left the notice. */
  showNotice = (router: Router): Promise<void> => consentPlatform().showNotice(router);
  /** False when they can't be shown. */
  showPreferences(router: Router): boolean {
    if (consentPlatform().isReady) void consentPlatform().showPreferences(router);
    return consentPlatform().isReady;
  }

  get userVendors(): readonly string[] {
    return consentPlatform().isReady ? consentPlatform().consentedVendors : [];
  }
  get isVelkConsented(): boolean {
    return this.userVendors.includes(vendors.app);
  }
  /** What the passenger has said of positions alone counts more. */
  get isGeolocConsented(): boolean {
    return storageSdk().userGeolocConsent.get() ?? this.isVelkConsented;
  }
  /** Whether the backend may pass on anything at all. */
  get isConsentPartiallyGranted(): boolean {
    return !!storageSdk().consentVendors.get()?.length;
  }
  getEnabledPartners(): Record<'google' | 'adjust' | 'velk', string> {
    const isEnabled = (vendor: string) => String(this.userVendors.includes(vendor));
    return { google: isEnabled(vendors.ads), adjust: isEnabled(vendors.attribution), velk: isEnabled(vendors.app) };
  }

  async #setPartnersConsentStatus({ isFirst = false } = {}): Promise<void> {
    const agreed = this.userVendors;
    const partners = [
      () => {
        adsFlags().adsConsentGiven = agreed.includes(vendors.ads);
        report('google', agreed.includes(vendors.ads));
      },
      () => {
        if (isFirst) adjustSdk().init();
        adjustSdk().updateConsent(agreed.includes(vendors.attribution));
        report('adjust', agreed.includes(vendors.attribution));
      },
      async () => {
        // A refusal ends what the passenger allowed before it.
        if (!isFirst && !agreed.includes(vendors.app)) await storageSdk().userGeolocConsent.remove();
      },
      () => uxAnalyticsService().updateConsent(agreed),
      () => batchService().optInAndUpdate(agreed),
      () =>
        this.#backendUpdates.run(() =>
          trackingSdk().updateConsentData(this.userVendors, consentPlatform().consentString),
        ),
      async () => {
        if (isFirst) await abTestSdk().init(storageSdk().visitorId.get() ?? '', agreed);
        else await abTestSdk().updateConsentAndFetchFlags(agreed);
        appMonitoring().reportSessionTime('pre-app-run-flagship');
      },
    ];
    // One that fails leaves the others as the passenger wants them.
    const outcomes = await Promise.allSettled(partners.map(async (setConsent) => setConsent()));
    for (const outcome of outcomes) if (outcome.status === 'rejected') appError().reportError(outcome.reason);
  }
}

export const consentService = service(() => new ConsentService());

const report = (partner: string, isEnabled: boolean) =>
  monitoringAgent().report({ name: `Partner-${partner}`, meta: { enabled: String(isEnabled) } });
