import { service } from '#/platform/service';

/** Ads are asked for only when both are true. */
export const adsFlags = service(() => ({
  /** The passenger lets the ad network learn of them. */
  adsConsentGiven: false,
  /** The phone can show ads, and the backend has switched them on. */
  adsAvailable: false,
}));

export const isAdsEnabled = (): boolean => adsFlags().adsConsentGiven && adsFlags().adsAvailable;
