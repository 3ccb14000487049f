import { recorder } from '#/platform/recorder';
import { service } from '#/platform/service';
import { appEnvironmentService } from '#/sdk/app_environment_service';

/** Finds out which ad has led to an installation. */
export interface AttributionClient {
  start(options: { environment: 'production' }): void;
  setEnabled(isEnabled: boolean): void;
  trackMeasurementConsent(isGiven: boolean): void;
  isEnabled(): Promise<boolean>;
  deviceId(): Promise<string | undefined>;
  /** What iOS says of tracking: 0 not decided, 1 restricted, 2 denied, 3 allowed. */
  appTrackingAuthorizationStatus(): Promise<number>;
}

export const attributionClient = service<AttributionClient>(() =>
  recorder<AttributionClient>({
    isEnabled: async () => false,
    deviceId: async () => undefined,
    appTrackingAuthorizationStatus: async () => 0,
  }),
);

export class AdjustSdk {
  init(): void {
    attributionClient().start({ environment: 'production' });
  }
  updateConsent(isGiven: boolean): void {
    attributionClient().setEnabled(isGiven);
    attributionClient().trackMeasurementConsent(isGiven);
  }
  getAdid = async (): Promise<string | undefined> =>
    (await attributionClient().isEnabled()) ? attributionClient().deviceId() : undefined;

  /** Has requests to the backend carry the id from now on. */
  async updateDeviceSettingsAdjustId(): Promise<void> {
    const adjustId = await this.getAdid();
    if (adjustId) appEnvironmentService().settings.adjustId = adjustId;
  }
}

export const adjustSdk = service(() => new AdjustSdk());
