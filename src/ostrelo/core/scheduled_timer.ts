import { preferences } from '#/platform/preferences';

/** The longest time that a browser's timer can wait. */
const longest = 2 ** 31 - 1;

/** Does something once at a given time. A restart of the app before that doesn't change it. */
export class ScheduledTimer {
  #timer: ReturnType<typeof setTimeout> | undefined;
  readonly #key: string;

  constructor(
    readonly id: string,
    private readonly act: () => void,
  ) {
    this.#key = `_scheduled_timer_next_run_${id}`;
    void preferences().opened.then(() => this.start());
  }

  get nextRun(): Date | undefined {
    const time = preferences().get(this.#key);
    return typeof time === 'number' ? new Date(time) : undefined;
  }

  async schedule(time: Date): Promise<void> {
    this.stop();
    await preferences().set({ [this.#key]: time.getTime() });
    this.start();
  }
  async clearSchedule(): Promise<void> {
    this.stop();
    await preferences().remove([this.#key]);
  }

  /** A time that has passed while the app was closed starts nothing. */
  start(): void {
    this.stop();
    const wait = (this.nextRun?.getTime() ?? -1) - Date.now();
    if (wait > longest) this.#timer = setTimeout(() => this.start(), longest);
    else if (wait >= 0) this.#timer = setTimeout(() => void this.#run(), wait);
  }
  stop(): void {
    clearTimeout(this.#timer);
  }

  async #run(): Promise<void> {
    await this.clearSchedule();
    this.act();
  }
}
