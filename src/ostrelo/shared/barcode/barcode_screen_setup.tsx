/*
 * Raises brightness and keeps the phone on while its children are mounted and the app is at the
 * front, and puts both back otherwise. The component only turns mounting and app states into calls
 * of `prepare`, `reset` and `release`. `PhoneForBarcode` queues the plugin calls behind these, so
 * that quick changes of state are handled in the order they came.
 */
import { type ReactNode, useEffect } from 'react';
import { type OstreloPlugin, ostreloPlugin } from '#/bridges/ostrelo_plugin/ostrelo_plugin';
import { appMonitoring } from '#/ostrelo/core/analytics/app_monitoring';
import { appLifecycle } from '#/platform/app_lifecycle';
import { device } from '#/platform/device';
import { Lock } from '#/platform/lock';

type Props = { autoUpdateBrightnessEnabled?: boolean; children: ReactNode };

/** Makes a barcode easy to scan while its screen is shown: the phone is at its brightest and stays on. */
export function BarcodeScreenSetup({ autoUpdateBrightnessEnabled = true, children }: Props) {
  useEffect(() => {
    const phone = new PhoneForBarcode(ostreloPlugin(), autoUpdateBrightnessEnabled);
    phone.prepare();
    // `inactive` resets as well, not only `paused`. Going through both on the way out is harmless,
    // as the second finds nothing saved.
    const stopListening = appLifecycle().listen((state) => (state === 'resumed' ? phone.prepare() : phone.reset()));
    // Listening stops first, so that no late `resumed` can prepare the phone again after its
    // release.
    return () => {
      stopListening();
      phone.release();
    };
  }, [autoUpdateBrightnessEnabled]);

  return children;
}

class PhoneForBarcode {
  /**
   * Set only between a `prepare` and the `reset` that follows; empty means there is nothing to put
   * back.
   */
  #saved: { brightness: number; isKeptOn: boolean } | undefined;
  /** One step after the other: else the values saved could be those that this class has set. */
  readonly #steps = new Lock();

  constructor(
    private readonly plugin: OstreloPlugin,
    private readonly changesBrightness: boolean,
  ) {}

  /**
   * Asking for the suppression stays outside the queue, so a slow answer does not hold up the
   * brightness.
   */
  prepare(): void {
    void this.#suppressPasses();
    this.#do(async () => {
      if (!this.changesBrightness) return;
      // Both values are read before either is set: a phone at 0.3 has 0.3 saved, then goes to 1.
      const [brightness, isKeptOn] = [await this.plugin.getScreenBrightness(), await this.plugin.isScreenKeptOn()];
      this.#saved = { brightness, isKeptOn };
      await Promise.all([this.plugin.setScreenBrightness(1), this.plugin.setKeepScreenOn(true)]);
    });
  }

  reset(): void {
    this.#do(async () => {
      if (!this.#saved) return;
      const { brightness, isKeptOn } = this.#saved;
      // Emptied before the calls, so a second `reset` in a row does nothing.
      this.#saved = undefined;
      await Promise.all([
        device().platform === 'ios'
          ? this.plugin.setScreenBrightness(brightness)
          : this.plugin.stopOverrideScreenBrightness(),
        this.plugin.setKeepScreenOn(isKeptOn),
      ]);
    });
  }

  /**
   * The suppression ends only here; a mere `reset` leaves it alone. The queue puts this after any
   * `prepare` still at work.
   */
  release(): void {
    this.#do(() => this.plugin.endSuppressAutomaticPassDetection());
    this.reset();
  }

  /** Otherwise iOS covers the barcode with a card of its own. */
  async #suppressPasses(): Promise<void> {
    const report = (result: string, details?: Record<string, string>) =>
      appMonitoring().reportEvent(`pass-detection-suppression-${result}`, 'AutomaticPassDetection', details);
    try {
      // An empty answer from the plugin is reported as `notAvailable`.
      report((await this.plugin.suppressAutomaticPassDetection()) ?? 'notAvailable');
    } catch (error) {
      report('crash', { error: String(error), stackTrace: (error as Error).stack ?? '' });
    }
  }

  /**
   * Callers do not wait, so a failed step goes to the browser's `reportError` and not to them.
   */
  #do(step: () => Promise<void>): void {
    this.#steps.run(step).catch(reportError);
  }
}
