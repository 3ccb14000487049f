/*
 * Passes screens, variables and transactions on to a UX analytics client, but only once
 * `updateConsent` has found the vendor in the passenger's answer while the feature toggle was on.
 * Until then the consent flag is false, and what is tracked is dropped, not queued. Screens and
 * transactions look at the toggle again on each call, whereas variables rely on the flag alone.
 */
import { vendors } from '#/ostrelo/core/consent/vendors';
import { recorder } from '#/platform/recorder';
import { service } from '#/platform/service';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';

/** Records what passengers do on the screens. */
export interface UxAnalyticsClient {
  optIn(): void;
  optOut(): void;
  sendScreen(name: string): void;
  sendVariable(key: string, value: string): void;
  sendTransaction(transaction: { amount: number; currency: string; id: string }): void;
}

export const uxAnalyticsClient = service<UxAnalyticsClient>(() => recorder<UxAnalyticsClient>());

const withoutScreen = ['_placeHolder_', 'MainScreenRoute'];

/** Tells the recording service where the passenger is, once they have agreed to it. */
export class UXAnalyticsService {
  #hasConsent = false;

  trackScreen(name: string | undefined): void {
    if (!this.#hasConsent) return;
    // A screen without a name, or one of `withoutScreen`, isn't sent, but the app version below
    // still is.
    if (name && !withoutScreen.includes(name) && this.#isEnabled) uxAnalyticsClient().sendScreen(name);
    this.trackDynamicVar('App version', import.meta.env.VITE_APP_VERSION);
  }
  trackDynamicVar(key: string, value: string): void {
    if (this.#hasConsent) uxAnalyticsClient().sendVariable(key, value);
  }
  trackTransaction(amount: number, id: string): void {
    if (this.#hasConsent && this.#isEnabled) uxAnalyticsClient().sendTransaction({ amount, currency: 'EUR', id });
  }

  updateConsent(consentedVendors: readonly string[]): void {
    // The toggle counts as it stands now: if it is switched on later, tracking starts only after
    // the next call of this method.
    this.#hasConsent = consentedVendors.includes(vendors.uxAnalytics) && this.#isEnabled;
    if (this.#hasConsent) uxAnalyticsClient().optIn();
    else uxAnalyticsClient().optOut();
  }

  get #isEnabled(): boolean {
    return featureToggleSdk().isEnabled('CONTENTSQUARE_SDK');
  }
}

export const uxAnalyticsService = service(() => new UXAnalyticsService());
