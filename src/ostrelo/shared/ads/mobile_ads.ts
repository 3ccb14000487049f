import { service } from '#/platform/service';

export interface AdRequest {
  readonly adUnitId: string;
  readonly targeting: Readonly<Record<string, string>>;
}
export interface AdSize {
  readonly width: number;
  readonly height: number;
}

/** An ad inside a screen. */
export interface LoadedAd {
  showIn(element: HTMLElement): void;
  release(): void;
}
/** An ad over the whole screen. */
export interface LoadedInterstitial {
  /** Completes once the passenger has closed it. */
  show(): Promise<void>;
  release(): void;
}

/** The outside service that has ads. Each load fails when there is none. */
export interface MobileAds {
  loadInterstitial(request: AdRequest): Promise<LoadedInterstitial>;
  loadBanner(request: AdRequest, size: AdSize): Promise<LoadedAd>;
  /** A template belongs to the shell's native code. */
  loadNative(request: AdRequest, template: string): Promise<LoadedAd>;
  /** The size of a banner that fills a width. */
  getAdaptiveSize(width: number): Promise<AdSize | undefined>;
}

const noAds = () => Promise.reject(new Error('There are no ads here.'));

export const mobileAds = service<MobileAds>(() => ({
  loadInterstitial: noAds,
  loadBanner: noAds,
  loadNative: noAds,
  getAdaptiveSize: async () => undefined,
}));
