import { service } from '#/platform/service';

/** The time in which a screen shows a frame, in milliseconds. */
const period = 1000 / 60;

/** How the frames went that were drawn while a page was in view. */
export class FrameReport {
  frameCount = 0;
  slowFrameCount = 0;
  frozenFrameCount = 0;
  #displayedMilliseconds = 0;

  /** A frame that took so long. */
  add(milliseconds: number): void {
    this.frameCount++;
    if (milliseconds > 16) this.slowFrameCount++;
    if (milliseconds > 500) this.frozenFrameCount++;
    this.#displayedMilliseconds += period * (Math.floor(milliseconds / period) + 1);
  }
  get averageFps(): number {
    return this.frameCount && Math.round((1000 * this.frameCount) / this.#displayedMilliseconds);
  }
}

const whatMoves = ['pointerdown', 'pointermove', 'keydown', 'scroll', 'wheel'] as const;

/** Measures how long frames take, as long as the passenger moves something: a browser at rest draws none. */
export class FrameMonitor {
  #report = new FrameReport();
  #start = performance.now();
  #watchedUntil = 0;
  #isWatching = false;
  /** A message sent while a frame is made arrives once it is drawn. */
  readonly #drawn = new MessageChannel();

  init(): void {
    this.#drawn.port1.onmessage = ({ data: start }) => this.#report.add(performance.now() - start);
    for (const event of whatMoves) addEventListener(event, this.#watch, { capture: true, passive: true });
  }

  /** Ends the report of the page before, and gives it if that was in view for long enough to count. */
  collectAndStart(): FrameReport | undefined {
    const [report, start] = [this.#report, this.#start];
    this.#report = new FrameReport();
    this.#start = performance.now();
    this.#watch();
    return this.#start - start > 300 ? report : undefined;
  }

  #watch = (): void => {
    this.#watchedUntil = performance.now() + 500;
    if (this.#isWatching) return;
    this.#isWatching = true;
    requestAnimationFrame(this.#measure);
  };
  #measure = (start: number): void => {
    this.#drawn.port2.postMessage(start);
    this.#isWatching = start < this.#watchedUntil;
    if (this.#isWatching) requestAnimationFrame(this.#measure);
  };
}

export const frameMonitor = service(() => new FrameMonitor());
