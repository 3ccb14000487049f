import { uxAnalyticsService } from '#/ostrelo/core/analytics/ux_analytics_service';
import { vendors } from '#/ostrelo/core/consent/vendors';
import { service } from '#/platform/service';
import { Cubit } from '#/platform/state';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { type AbTestStatus, abTestClient } from './ab_test_client';

/** Events for leaving the app on a screen. */
const backgroundKpis: Readonly<Record<string, string>> = {
  XSellPartnerInfoScreenRoute: 'sortie_mla',
  AccountTravelMateScreenRoute: 'sortie_services',
};

/** Whether A/B tests decide what a passenger sees, and how. While disabled, everything has its default. */
export class ABTestSdk extends Cubit<'enabled' | 'disabled'> {
  currentScreen = '';
  #isCancelled = false;
  #hasConsent = false;
  readonly #requested = new Set<string>();

  constructor() {
    super('disabled');
  }

  /** Completes once the service has told its first state. */
  async init(visitorId: string, consentedVendors: readonly string[]): Promise<void> {
    this.#hasConsent = consentedVendors.includes(vendors.abTests);
    if (!featureToggleSdk().isEnabled('FLAGSHIP_APP')) return;
    await new Promise<void>((resolve, reject) => {
      abTestClient().start({ id: visitorId, hasConsent: false }, (status) => {
        if (status !== 'notInitialised') this.#handle(status).then(resolve, reject);
      });
    });
  }
  /** From then on the service comes too late: the first screens are drawn without it. */
  cancelInit(): void {
    this.#isCancelled = true;
  }
  async #handle(status: AbTestStatus): Promise<void> {
    const isInTime = status === 'ready' && !this.#isCancelled;
    if (isInTime) await this.#fetchFlags();
    this.emit(isInTime ? 'enabled' : 'disabled');
  }

  async updateConsentAndFetchFlags(consentedVendors: readonly string[]): Promise<void> {
    this.#hasConsent = consentedVendors.includes(vendors.abTests);
    if (abTestClient().status === 'ready') await this.#fetchFlags();
  }
  async #fetchFlags(): Promise<void> {
    abTestClient().updateVisitor({ hasConsent: this.#hasConsent, context: { consent: this.#hasConsent } });
    await abTestClient().fetchFlags();
  }

  /** Without telling the service. */
  peek = (flag: string): boolean => abTestClient().getFlag(flag)?.value === true;

  /** What a test decides, for a screen that now shows it. */
  getTestValue(flag: string): boolean {
    this.#requested.add(flag);
    const { campaignId = '', variationId = '' } = abTestClient().getFlag(flag) ?? {};
    uxAnalyticsService().trackDynamicVar('flagship_variation', `${campaignId}|${variationId}`);
    if (this.#hasConsent) abTestClient().expose(flag);
    return this.peek(flag);
  }

  get isInABtest(): boolean {
    return abTestClient().status === 'ready' && this.#requested.size > 0;
  }
  sendEvent(action: string): void {
    if (this.isInABtest && this.#hasConsent) {
      abTestClient().sendHit({ type: 'event', category: 'Action Tracking', action });
    }
  }
  sendScreen(location: string): void {
    if (this.isInABtest && this.#hasConsent) abTestClient().sendHit({ type: 'screen', location });
  }
  sendBackgroundKPIEvent(): void {
    const event = backgroundKpis[this.currentScreen];
    if (event) this.sendEvent(event);
  }
}

export const abTestSdk = service(() => new ABTestSdk());
