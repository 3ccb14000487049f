import { isOnlineThrough, network } from './connectivity';
import { service } from './service';

/** Something to do again and again, also while the app is closed where the system can. */
export interface PeriodicWork {
  readonly name: string;
  readonly seconds: number;
  readonly needsNetwork: boolean;
  readonly needsBattery: boolean;
  readonly needsStorage: boolean;
}
export type WorkInput = Readonly<Record<string, unknown>>;

export interface WorkScheduler {
  /** Names what does the work. */
  initialize(run: (name: string, input?: WorkInput) => Promise<boolean>): Promise<void>;
  /** Takes the place of earlier work of the same name. */
  register(work: PeriodicWork, input: WorkInput): Promise<void>;
  cancel(name: string): Promise<void>;
}

/** A browser works only while the page is open. */
export class PageWorkScheduler implements WorkScheduler {
  readonly #timers = new Map<string, ReturnType<typeof setInterval>>();
  #run: (name: string, input?: WorkInput) => Promise<boolean> = async () => false;

  async initialize(run: (name: string, input?: WorkInput) => Promise<boolean>): Promise<void> {
    this.#run = run;
  }

  async register({ name, seconds, needsNetwork }: PeriodicWork, input: WorkInput): Promise<void> {
    await this.cancel(name);
    const work = async () => {
      if (!needsNetwork || isOnlineThrough(await network().connection())) await this.#run(name, input);
    };
    this.#timers.set(name, setInterval(work, seconds * 1000));
    void work();
  }

  async cancel(name: string): Promise<void> {
    clearInterval(this.#timers.get(name));
    this.#timers.delete(name);
  }
}

export const workScheduler = service<WorkScheduler>(() => new PageWorkScheduler());
