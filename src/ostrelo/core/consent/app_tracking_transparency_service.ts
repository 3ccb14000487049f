import { advertisingService } from '#/ostrelo/core/analytics/advertising_service';
import { device } from '#/platform/device';
import { service } from '#/platform/service';
import { log } from '#/sdk/log';
import { consentService } from './consent_service';

/** iOS asks a question of its own before an app may follow its user. */
export class AppTrackingTransparencyService {
  async shouldAskAppTrackingTransparency(): Promise<boolean> {
    const isIOS = device().platform === 'ios';
    const { isConsentPartiallyGranted } = consentService();
    const isLimited = await advertisingService().isLimitAdTrackingEnabled();
    log(
      'info',
      `isOS ${isIOS} isConsentPartiallyGranted ${isConsentPartiallyGranted} isLimitAdTrackingEnabled ${isLimited}`,
    );
    return isIOS && isConsentPartiallyGranted && isLimited;
  }

  /** Whether the app may follow the passenger now. */
  async askAppTrackingTransparency(): Promise<boolean> {
    await advertisingService().updateAdvertisingId();
    return !(await advertisingService().isLimitAdTrackingEnabled());
  }
}

export const appTrackingTransparencyService = service(() => new AppTrackingTransparencyService());
