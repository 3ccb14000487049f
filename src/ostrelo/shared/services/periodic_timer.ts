/** Does something again and again. The first time is a period after the start. */
export class PeriodicTimer {
  #timer: ReturnType<typeof setInterval> | undefined;

  constructor(
    private readonly milliseconds: number,
    private act?: () => void,
  ) {}

  /** Starts anew when it is running. */
  start(act = this.act): void {
    this.stop();
    this.act = act;
    this.#timer = setInterval(() => this.act?.(), this.milliseconds);
  }
  stop(): void {
    clearInterval(this.#timer);
  }
}
