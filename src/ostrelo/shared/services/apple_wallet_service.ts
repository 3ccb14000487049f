import { ostreloPlugin } from '#/bridges/ostrelo_plugin/ostrelo_plugin';
import { PlatformFailure } from '#/platform/native_code';
import { service } from '#/platform/service';
import { SdkError } from '#/sdk/sdk_error';
import { type SdkResponse, valueOrThrow } from '#/sdk/sdk_response';
import type { AppleWallet } from '#/sdk_model/account/wallet_pass';
import type { OutputErrorMessage } from '#/sdk_model/common/messages';
import { walletError } from './wallet_error';

/** Puts tickets and cards into the wallet of an iPhone. */
export class AppleWalletService {
  /**
   * Fails with an `SdkError` that can be shown: the backend's own, the caller's when the passes are in the wallet
   * already, or a general one.
   */
  async addPasses(
    fetchPasses: () => Promise<SdkResponse<AppleWallet>>,
    alreadyInWallet: () => OutputErrorMessage,
    passIds: readonly string[],
  ): Promise<void> {
    try {
      if (await ostreloPlugin().arePassesInWallet(passIds)) throw new SdkError('functionalError', alreadyInWallet());
      await ostreloPlugin().addToWallet(valueOrThrow(await fetchPasses()).encodedPassList);
    } catch (error) {
      throw error instanceof PlatformFailure ? walletError(error) : error;
    }
  }
}

export const appleWalletService = service(() => new AppleWalletService());
