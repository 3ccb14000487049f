import { device } from './device';
import { service } from './service';

export type GooglePlayServicesAvailability =
  | 'success'
  | 'serviceMissing'
  | 'serviceUpdating'
  | 'serviceVersionUpdateRequired'
  | 'serviceDisabled'
  | 'serviceInvalid'
  | 'notAvailableOnPlatform'
  | 'unknown';

/** Asks an Android phone. */
export const playServices = service<{ check(): Promise<GooglePlayServicesAvailability> }>(() => ({
  check: async () => 'unknown',
}));

/** Whether the phone has the services that ads and wallets need. */
export class GoogleApiAvailabilityService {
  checkGooglePlayServicesAvailability = async (): Promise<GooglePlayServicesAvailability> =>
    device().platform === 'android' ? playServices().check() : 'notAvailableOnPlatform';
  isGoogleAdsAvailable = async (): Promise<boolean> =>
    device().platform !== 'android' || (await playServices().check()) === 'success';
}

export const googleApiAvailabilityService = service(() => new GoogleApiAvailabilityService());
