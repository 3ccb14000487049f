/*
 * Passes wallet calls on to the native plugin and turns its failures into errors for the
 * passenger. `init` and `isAvailable` leave the plugin alone on anything but Android, while
 * `addPass` checks neither platform nor toggle and relies on its caller for that.
 */
import { googleWalletPlugin } from '#/bridges/google_wallet/google_wallet_plugin';
import { device } from '#/platform/device';
import { PlatformFailure } from '#/platform/native_code';
import { service } from '#/platform/service';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { type SdkResponse, valueOrThrow } from '#/sdk/sdk_response';
import type { GoogleWallet } from '#/sdk_model/account/wallet_pass';
import { walletError } from './wallet_error';

/** Puts tickets and cards into the wallet of an Android phone. */
export class GoogleWalletService {
  async init(): Promise<void> {
    if (device().platform === 'android' && featureToggleSdk().isEnabled('GOOGLE_WALLET')) {
      await googleWalletPlugin().initWalletClient();
    }
  }

  /** Whether there is a wallet to add to. */
  async isAvailable(): Promise<boolean> {
    // Two states count as on; a toggle without a state counts as off.
    const isEnabled = ['ENABLED', 'ANDROID'].includes(featureToggleSdk().state.get('GOOGLE_WALLET') ?? '');
    if (device().platform !== 'android' || !isEnabled) return false;
    // A check that fails means that there is no wallet, so callers needn't handle a rejection by
    // the plugin.
    return googleWalletPlugin()
      .getWalletApiAvailabilityStatus()
      .catch(() => false);
  }

  /** Fails with an `SdkError` that can be shown. */
  async addPass(fetchPass: () => Promise<SdkResponse<GoogleWallet>>): Promise<void> {
    // Stays outside the `try`, so an error of the backend reaches the caller unchanged.
    const { encodedGooglePass } = valueOrThrow(await fetchPass());
    try {
      await googleWalletPlugin().savePasses(encodedGooglePass);
    } catch (error) {
      throw error instanceof PlatformFailure ? walletError(error) : error;
    }
  }
}

export const googleWalletService = service(() => new GoogleWalletService());
