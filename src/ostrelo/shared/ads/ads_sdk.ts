import { isAdsEnabled } from '#/ostrelo/core/consent/ads_flags';
import { service } from '#/platform/service';
import { type AdPlacement, getAdUnitId } from './ads_ids';
import { adsLogger } from './ads_logger';
import { mobileAds } from './mobile_ads';
import { getTargeting } from './targeting_ads';

interface Options {
  readonly metadata?: Readonly<Record<string, string>>;
  readonly pageName?: string;
  /** Runs when the ad is closed, or none can be shown; never while the app asks for no ads. */
  readonly next?: () => void;
}

export class AdsSdk {
  /** Shows an ad over the whole screen as soon as there is one. Nobody waits for it. */
  loadInterstitial(placement: AdPlacement, { metadata, pageName, next }: Options = {}): void {
    if (isAdsEnabled()) void this.#show(placement, getTargeting(pageName, metadata)).then(next);
  }

  async #show(placement: AdPlacement, targeting: Readonly<Record<string, string>>): Promise<void> {
    const request = { adUnitId: getAdUnitId(placement), targeting };
    try {
      const ad = await mobileAds().loadInterstitial(request);
      await ad.show().finally(() => ad.release());
      adsLogger.logMessage(request, 'onAdDismissedFullScreenContent');
    } catch (error) {
      adsLogger.logError(request, error);
    }
  }
}

export const adsSdk = service(() => new AdsSdk());
