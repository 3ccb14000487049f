/*
 * Counts animation frames while switched on and writes the rate into a box on the page. Its
 * boolean state drives both the box and the counting loop.
 */
import { service } from '#/platform/service';
import { Cubit } from '#/platform/state';

/** Shows above the app how many frames a second it draws. */
class ProfilingOverlay extends Cubit<boolean> {
  readonly #box = document.createElement('output');

  constructor() {
    super(false);
    this.#box.style.cssText =
      'position: fixed; z-index: 9; top: 0; left: 0; padding: 4px; background: #000; color: #fff; font: 12px monospace';
  }

  show(isShown: boolean): void {
    this.emit(isShown);
    if (!isShown) return this.#box.remove();
    document.body.append(this.#box);
    this.#count(performance.now());
  }

  #count(start: number, frames = 0): void {
    requestAnimationFrame((now) => {
      // Switching off ends the loop here, as no further frame is asked for.
      if (!this.state) return;
      if (now - start < 1000) return this.#count(start, frames + 1);
      // Scaled by the time really passed: 30 frames counted over 1200 ms read as 25 fps.
      this.#box.textContent = `${Math.round((frames * 1000) / (now - start))} fps`;
      this.#count(now);
    });
  }
}

export const profilingOverlay = service(() => new ProfilingOverlay());
