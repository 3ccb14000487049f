import { service } from './service';

/** By what ads know the phone. */
export interface AdvertisingIds {
  /** On iOS the system asks the passenger first, if it hasn't yet. */
  advertisingId(): Promise<string | undefined>;
  vendorId(): Promise<string | undefined>;
  /** Whether the phone's settings forbid to follow the passenger. */
  isTrackingLimited(): Promise<boolean>;
}

/** A browser has none. */
export const advertisingIds = service<AdvertisingIds>(() => ({
  advertisingId: async () => undefined,
  vendorId: async () => undefined,
  isTrackingLimited: async () => false,
}));
