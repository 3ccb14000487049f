import { device } from '#/platform/device';
import { nativeCode } from '#/platform/native_code';
import { service } from '#/platform/service';
import { log } from '#/sdk/log';
import { TrackingDataFromIdfm } from './idfm_records';

const flags = ['topUp', 'demat', 'catalogDemat', 'catalogTopUp'] as const;
type Flag = (typeof flags)[number];
type IdfmFeatureFlags = Readonly<Record<Flag, boolean>>;

/** What the SDK offers on each system. */
export interface IdfmFeatureFlagsConfig {
  readonly iOS: IdfmFeatureFlags;
  readonly android: IdfmFeatureFlags;
}

/** From the states of the features' toggles. */
export function createIdfmFeatureFlagsConfig(
  states: Partial<Record<Flag, string | undefined>>,
): IdfmFeatureFlagsConfig {
  const enabledFor = (system: string) =>
    Object.fromEntries(
      flags.map((flag) => [flag, states[flag] === 'ENABLED' || states[flag] === system]),
    ) as IdfmFeatureFlags;
  return { iOS: enabledFor('IOS'), android: enabledFor('ANDROID') };
}

type Track = (data: TrackingDataFromIdfm) => void;

/** Sells and keeps the tickets of the Paris region, on screens of its own. */
export class IdfmSdk {
  readonly #channel = nativeCode().channel('/idfm');
  #track: Track | undefined;

  constructor() {
    if (device().platform === 'web') return;
    nativeCode()
      .channel('/idfm.tracking')
      .listen(
        (event) => this.#track?.(TrackingDataFromIdfm.read(JSON.parse(event as string))),
        (failure) => log('error', 'Did receive error: ', failure),
      );
  }

  /** What happens on the SDK's screens goes to the last `track` given. */
  async start(config: IdfmFeatureFlagsConfig | undefined, track: Track): Promise<void> {
    this.#track = track;
    const featureFlags = JSON.stringify(config ?? null);
    await this.#channel.invoke('start', { merchantID: '', sipsMerchantID: '', featureFlags });
  }
}

export const idfmSdk = service(() => new IdfmSdk());
