/*
 * Reaches the phone's screen, wallet, screen reader and theme through one native channel. Several
 * methods look at the platform first and, where it doesn't fit, do nothing or give a fixed answer.
 * Keeping the screen on also works in a browser, through a wake lock that the instance holds until
 * the next call.
 */
import { device } from '#/platform/device';
import { nativeCode } from '#/platform/native_code';
import { service } from '#/platform/service';

/**
 * The order matters: iOS answers with a position in this list, so 0 is "notSupported" and 4 is
 * "success".
 */
const suppressionResults = ['notSupported', 'alreadyPresenting', 'denied', 'cancelled', 'success'] as const;
/** What iOS answers when it is asked not to present wallet passes on its own. */
export type PassSuppressionResult = (typeof suppressionResults)[number];

/** The app's own native code. What only phones have does nothing elsewhere. */
export class OstreloPlugin {
  readonly #channel = nativeCode().channel('/ostrelo_plugin');
  /**
   * Used in browsers alone; kept because a lock can only be released through its own sentinel.
   */
  #wakeLock: WakeLockSentinel | undefined;

  async setKeepScreenOn(keepOn: boolean): Promise<void> {
    if (isPhone()) await this.#channel.invoke('setScreenKeepOn', { keepOn });
    else await this.#keepPageAwake(keepOn);
  }
  async isScreenKeptOn(): Promise<boolean> {
    return isPhone() ? this.#askFlag('isScreenKeptOn') : false;
  }

  /** From 0 to 1. */
  async setScreenBrightness(brightness: number): Promise<void> {
    if (isPhone()) await this.#channel.invoke('setScreenBrightness', { brightness });
  }
  /** Gives the brightness back to the system. */
  async stopOverrideScreenBrightness(): Promise<void> {
    // Android alone is asked; on iOS and in a browser this does nothing.
    if (device().platform === 'android') await this.#channel.invoke('stopOverrideScreenBrightness');
  }
  async getScreenBrightness(): Promise<number> {
    // A browser isn't asked, and counts as fully bright.
    if (!isPhone()) return 1;
    const brightness = await this.#channel.invoke('getScreenBrightness');
    if (typeof brightness !== 'number') throw new TypeError('getScreenBrightness gave no number.');
    return brightness;
  }

  async suppressAutomaticPassDetection(): Promise<PassSuppressionResult | undefined> {
    if (device().platform !== 'ios') return undefined;
    // A null answer becomes -1, which is no position in the list, so the result is undefined, as
    // it is on other systems.
    return suppressionResults[Number((await this.#channel.invoke('suppressAutomaticPassDetection')) ?? -1)];
  }
  async endSuppressAutomaticPassDetection(): Promise<void> {
    if (device().platform === 'ios') await this.#channel.invoke('endSuppressAutomaticPassDetection');
  }

  async addToWallet(encodedPasses: readonly string[]): Promise<void> {
    await this.#channel.invoke('addToWallet', encodedPasses);
  }
  arePassesInWallet = (ids: readonly string[]): Promise<boolean> => this.#askFlag('arePassesInWallet', ids);

  /**
   * The native method is spelt with a small "b", unlike this one, and has to stay so to be found.
   */
  isTalkBackEnabled = (): Promise<boolean> => this.#askFlag('isTalkbackEnabled');

  async updateAppTheme(appTheme: string): Promise<void> {
    if (isPhone()) await this.#channel.invoke('updateAppTheme', { appTheme });
  }

  /**
   * A null answer throws rather than counting as false, so a missing reply isn't mistaken for a
   * "no".
   */
  async #askFlag(method: string, argument?: unknown): Promise<boolean> {
    const answer = await this.#channel.invoke(method, argument);
    if (typeof answer !== 'boolean') throw new TypeError(`${method} gave no truth value.`);
    return answer;
  }

  /** A browser may refuse, such as on a low battery. */
  async #keepPageAwake(keepOn: boolean): Promise<void> {
    // The old lock goes first, so calling twice with true leaves one lock and not two.
    await this.#wakeLock?.release();
    // Where the browser has no wake lock the whole chain gives undefined, and a refusal is caught
    // and gives the same, so neither makes the caller fail.
    this.#wakeLock = keepOn ? await navigator.wakeLock?.request('screen').catch(() => undefined) : undefined;
  }
}

export const ostreloPlugin = service(() => new OstreloPlugin());

/**
 * Anything but the web counts as a phone, tablets included.
 */
const isPhone = () => device().platform !== 'web';
