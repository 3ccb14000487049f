import { type AdvertisingIds, advertisingIds } from '#/platform/advertising_ids';
import { service } from '#/platform/service';
import { appEnvironmentService } from '#/sdk/app_environment_service';
import { log } from '#/sdk/log';

/** By what ads know the phone, as far as its settings allow. None of these fails. */
export class AdvertisingService {
  getAdvertisingId = () => read((ids) => ids.advertisingId(), '', 'Unable to retrieve advertising id');
  getAdvertisingVendorId = () => read((ids) => ids.vendorId(), '', 'Unable to retrieve advertising vendor id');
  isLimitAdTrackingEnabled = () =>
    read((ids) => ids.isTrackingLimited(), false, 'Unable to check if ad tracking is enabled');

  /** Has requests to the backend carry the id from now on. */
  async updateAdvertisingId(): Promise<void> {
    const advertisingId = await this.getAdvertisingId();
    if (advertisingId) appEnvironmentService().settings.advertisingId = advertisingId;
  }

  /** Has requests to the backend carry both ids, unless the phone forbids it. */
  async fillDeviceSettings(): Promise<void> {
    if (await this.isLimitAdTrackingEnabled()) return;
    await this.updateAdvertisingId();
    const vendorId = await this.getAdvertisingVendorId();
    if (vendorId) appEnvironmentService().settings.advertisingVendorId = vendorId;
  }
}

export const advertisingService = service(() => new AdvertisingService());

async function read<T>(ask: (ids: AdvertisingIds) => Promise<T | undefined>, absent: T, problem: string): Promise<T> {
  try {
    return (await ask(advertisingIds())) ?? absent;
  } catch (error) {
    log('warn', problem, error);
    return absent;
  }
}
