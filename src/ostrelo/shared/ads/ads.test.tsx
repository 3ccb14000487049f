/*
 * Tests the ad views, the unit ids and the full-screen ads in a browser, against a fake mobileAds.
 * The fake records what is requested and released, and hasAds decides whether a load gives an ad
 * or throws. Before each test the services are set up again with both consent flags on, an Android
 * device and the locale fr-BE, so a test changes only what it is about.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { adsFlags } from '#/ostrelo/core/consent/ads_flags';
import { device } from '#/platform/device';
import { Preferences, preferences } from '#/platform/preferences';
import { forgetServices } from '#/platform/service';
import { AppEnvironmentService, appEnvironmentService } from '#/sdk/app_environment_service';
import { BannerAd, NativeAd } from './ad_view';
import { getAdUnitId } from './ads_ids';
import { adsSdk } from './ads_sdk';
import { type AdRequest, type AdSize, mobileAds } from './mobile_ads';

let requests: AdRequest[];
let released: string[];
let hasAds: boolean;
/**
 * Showing a full-screen ad adds its resolver here; calling that resolver closes the ad.
 */
const close: (() => void)[] = [];

beforeEach(async () => {
  forgetServices();
  preferences.use(new Preferences());
  await preferences().opened;
  appEnvironmentService.use(new AppEnvironmentService('/bff', new Intl.Locale('fr-BE')));
  device.use({ platform: 'android', isTablet: false });
  Object.assign(adsFlags(), { adsConsentGiven: true, adsAvailable: true });
  [requests, released, hasAds] = [[], [], true];

  async function load(request: AdRequest, format: AdSize | string) {
    // Recorded before the failure, so a test can tell a failed request from one that was never
    // made.
    requests.push(request);
    if (!hasAds) throw new Error('No fill');
    return {
      // The text tells which ad came: a template's name, or a banner's width such as 320 px.
      showIn: (element: HTMLElement) => element.append(typeof format === 'string' ? format : `${format.width} px`),
      release: () => void released.push(request.adUnitId),
    };
  }
  mobileAds.use({
    loadBanner: load,
    loadNative: load,
    loadInterstitial: async (request) => ({
      ...(await load(request, '')),
      show: () => new Promise((resolve) => close.push(resolve)),
    }),
    getAdaptiveSize: async (width) => (hasAds ? { width, height: 60 } : undefined),
  });
});

// An id joins the market, the platform in capitals and the placement: en-US on ios gives ENen, IOS
// and /HP/BP_2.
test.each([
  ['ios', 'en-US', '/5813/ENen-IOS/HP/BP_2'],
  ['android', 'fr-FR', '/5813/FRfr-ANDROID/HP/BP_2'],
] as const)('a place for ads on %s in %s is called %s', (platform, locale, id) => {
  device.use({ platform, isTablet: false });
  appEnvironmentService.use(new AppEnvironmentService('/bff', new Intl.Locale(locale)));
  expect(getAdUnitId('/HP/BP_2')).toBe(id);
});

test('an ad takes its room once it is there, and is released with its view', async () => {
  const onLoaded = vi.fn();
  const screen = await render(
    <>
      <BannerAd placement="/HP/BANNER_1" size={{ width: 320, height: 100 }} targeting={{ op: 'Home' }} />
      <BannerAd placement="/HP/STICKY" onLoaded={onLoaded} />
      <NativeAd placement="/HP/BP_1" template="horizontal_template" height={130} />
    </>,
  );
  await expect.element(screen.getByText('320 px')).toBeVisible();
  // This banner has no size and asks with innerWidth, so the test relies on a window 390 pixels
  // wide.
  await expect.element(screen.getByText('390 px')).toBeVisible();
  expect(screen.getByText('horizontal_template').element().clientHeight).toBe(130);
  expect(onLoaded).toHaveBeenCalledOnce();
  // The first banner has its size and asks at once, while the second must wait for an adaptive
  // size. The locale fr-BE gives the market BEfr.
  expect(requests[0]).toEqual({ adUnitId: '/5813/BEfr-ANDROID/HP/BANNER_1', targeting: { op: 'Home' } });
  // Unmounting runs the cleanup of all three views, and each releases its own ad.
  await screen.unmount();
  expect(released).toHaveLength(3);
});

test('without an ad the place stays empty', async () => {
  hasAds = false;
  const onFailed = vi.fn();
  const screen = await render(
    <>
      <BannerAd placement="/HP/STICKY" />
      <NativeAd placement="/HP/BP_1" template="vertical_template" height={270} onFailed={onFailed} />
    </>,
  );
  await expect.poll(() => onFailed.mock.calls.length).toBe(1);
  // The banner got no adaptive size and so never asked. Only the native ad did, and failed.
  expect(requests.map(({ adUnitId }) => adUnitId)).toEqual(['/5813/BEfr-ANDROID/HP/BP_1']);
  expect(screen.container.clientHeight).toBe(0);
});

test('the app goes on when an ad over the screen is closed, or there is none', async () => {
  const next = vi.fn();
  adsSdk().loadInterstitial('/ATTENTE/INTERSTITIEL', { pageName: 'Devis', metadata: { villedepart: 'Rennes' }, next });
  await expect.poll(() => close.length).toBe(1);
  // The ad is open at this point, and next has to wait until it is closed.
  expect(next).not.toHaveBeenCalled();
  // The page name becomes op and the metadata stands beside it; getTargeting adds the rest.
  const targeting = { op: 'Devis', langue: 'fr', env: 'production', pays: 'BE', connexion: '0', villedepart: 'Rennes' };
  expect(requests[0]!.targeting).toEqual(targeting);
  close[0]!();
  await expect.poll(() => next.mock.calls.length).toBe(1);
  // Now the load throws. The error is logged and next runs all the same, so its count goes from 1
  // to 2.
  hasAds = false;
  adsSdk().loadInterstitial('/OUVERTURE_PAGE/INTERSTITIEL', { next });
  await expect.poll(() => next.mock.calls.length).toBe(2);
});

// One flag turned off is enough, as the other stays true from the setup.
test.each([{ adsConsentGiven: false }, { adsAvailable: false }])('no ad is asked for with %o', async (flag) => {
  Object.assign(adsFlags(), flag);
  await render(<BannerAd placement="/HP/BANNER_1" size={{ width: 320, height: 100 }} />);
  adsSdk().loadInterstitial('/OUVERTURE_PAGE/INTERSTITIEL');
  // Nothing signals that a request was not made, so a late one gets 50 ms to show up.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(requests).toEqual([]);
});
