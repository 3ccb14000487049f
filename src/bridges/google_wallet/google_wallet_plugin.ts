import { nativeCode, PlatformFailure } from '#/platform/native_code';
import { service } from '#/platform/service';

/** Tells the wallet that a pass comes as a signed token. */
const signedToken = 2;

/** Google's wallet on an Android phone. */
export class GoogleWalletPlugin {
  readonly #channel = nativeCode().channel('/GoogleWalletApi');

  async initWalletClient(): Promise<void> {
    await this.#send('initWalletClient');
  }

  /** Whether the phone has a wallet that takes passes. */
  async getWalletApiAvailabilityStatus(): Promise<boolean> {
    const isAvailable = await this.#send('getWalletApiAvailabilityStatus');
    if (typeof isAvailable === 'boolean') return isAvailable;
    throw new PlatformFailure('null-error', 'Host platform returned null value for non-null return value.');
  }

  /** The wallet asks the passenger on a screen of its own. */
  async savePasses(pass: string): Promise<void> {
    await this.#send('savePasses', [pass, signedToken]);
  }

  /** Answers come as a list: of the value, or of a failure's code, message and details. */
  async #send(operation: string, values?: readonly unknown[]): Promise<unknown> {
    const reply = await this.#channel.invoke(operation, values);
    if (!Array.isArray(reply)) throw PlatformFailure.notConnected();
    const [value, message, details] = reply;
    if (reply.length > 1) throw new PlatformFailure(String(value), message ?? undefined, details);
    return value;
  }
}

export const googleWalletPlugin = service(() => new GoogleWalletPlugin());
