/*
 * Loads an ad for a placement and shows it in a div that has no height until the ad is there.
 * BannerAd and NativeAd only settle the size, width or template; AdView does the loading and
 * releases the ad when the view goes or the screen width changes. A load that ends after that is
 * released without being shown.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { isAdsEnabled } from '#/ostrelo/core/consent/ads_flags';
import { appEnvironmentService } from '#/sdk/app_environment_service';
import { type AdPlacement, getAdUnitId } from './ads_ids';
import { adsLogger } from './ads_logger';
import { type AdSize, type LoadedAd, mobileAds } from './mobile_ads';
import css from './ad_view.module.css';

type Common = {
  placement: AdPlacement;
  targeting?: Readonly<Record<string, string>>;
  onLoaded?: (() => void) | undefined;
};

/** An ad as wide as the screen where it has no size. It takes no room until it is there. */
export function BannerAd({ size, ...common }: Common & { size?: AdSize | undefined }) {
  const [screenWidth, setScreenWidth] = useState(innerWidth);
  useEffect(() => {
    const hear = () => setScreenWidth(innerWidth);
    addEventListener('resize', hear);
    return () => removeEventListener('resize', hear);
  }, []);

  // Only a banner without a size gets the width, so resizing the window reloads that one and
  // leaves a banner of fixed size alone.
  return <AdView {...common} size={size} screenWidth={size ? undefined : screenWidth} />;
}

type NativeProps = Common & {
  template: 'horizontal_template' | 'vertical_template' | 'code_promo_template';
  height: number;
  width?: number | undefined;
  onFailed?: (() => void) | undefined;
};

/** An ad drawn by the shell in the app's own style. */
export const NativeAd = ({ height, width, ...others }: NativeProps) => <AdView {...others} size={{ height, width }} />;

type Props = Common & {
  size?: { width?: number | undefined; height: number } | undefined;
  /** For an ad that fills it. */
  screenWidth?: number | undefined;
  template?: string;
  onFailed?: (() => void) | undefined;
};

function AdView({ placement, targeting = {}, size, screenWidth, template, onLoaded, onFailed }: Props) {
  const frame = useRef<HTMLDivElement>(null);
  const [shownSize, setShownSize] = useState<Props['size']>();
  const request = { adUnitId: getAdUnitId(placement), targeting };

  // The size comes back beside the ad because a banner without one only gets it here: in the tests
  // a width of 390 becomes 390 by 60, and the div then takes that size.
  const load = useEffectEvent(async (): Promise<[LoadedAd, Props['size']] | undefined> => {
    if (template) return [await mobileAds().loadNative(request, template), size];
    const banner = (size as AdSize | undefined) ?? (await mobileAds().getAdaptiveSize(Math.floor(screenWidth!)));
    if (banner) return [await mobileAds().loadBanner(request, banner), banner];
    // Without an adaptive size no ad is requested. The result is undefined, so neither onLoaded
    // nor onFailed runs.
    return void adsLogger.logMessage(request, 'Illegal Ad size argument - It must not be null');
  });
  const succeed = useEffectEvent((ad: LoadedAd, adSize: Props['size']) => {
    ad.showIn(frame.current!);
    setShownSize(adSize);
    onLoaded?.();
  });
  const fail = useEffectEvent((error: unknown) => {
    // After a change of width the div may still have the size of the ad before, so it goes back to
    // no height.
    setShownSize(undefined);
    adsLogger.logError(request, error);
    onFailed?.();
  });

  // The width is the only dependency: a targeting object made anew on each render doesn't load
  // another ad, and neither does a new placement or size.
  useEffect(() => {
    if (!isAdsEnabled()) return;
    let shown: LoadedAd | undefined;
    let isOver = false;
    load().then(
      (loaded) => {
        if (!loaded) return;
        // The cleanup ran while shown was still undefined, so this late ad has to be released
        // here.
        if (isOver) return loaded[0].release();
        [shown] = loaded;
        succeed(...loaded);
      },
      (error) => isOver || fail(error),
    );
    return () => {
      isOver = true;
      shown?.release();
    };
  }, [screenWidth]);

  return (
    <div
      ref={frame}
      className={css.ad}
      style={shownSize ?? { height: 0 }}
      onContextMenu={() => appEnvironmentService().isHorsProdOrDevMode && adsLogger.toastLog(request)}
    />
  );
}
