import { type MessageChannel, type NativeCode, PlatformFailure } from './native_code';
import { Channel } from './state';

type Answers = Readonly<Record<string, (argument: any) => unknown>>;

/** Answers in place of native code, by channel and method. What it doesn't answer fails as if it were not there. */
export class PlayedNativeCode implements NativeCode {
  /** What the app has called, the oldest first. */
  readonly calls: (readonly [method: string, argument?: unknown])[] = [];
  readonly #events = new Map<string, Channel<unknown>>();

  constructor(private readonly answers: Readonly<Record<string, Answers>> = {}) {}

  channel(name: string): MessageChannel {
    return {
      invoke: async (method, argument) => {
        this.calls.push(argument === undefined ? [method] : [method, argument]);
        const answer = this.answers[name]?.[method];
        if (!answer) throw PlatformFailure.notConnected();
        // Only data crosses the border of a phone's native code.
        return structuredClone((await answer(structuredClone(argument))) ?? null);
      },
      listen: (hear) => this.#eventsOf(name).listen(hear),
    };
  }

  send(channel: string, event: unknown): void {
    this.#eventsOf(channel).add(event);
  }

  #eventsOf(name: string): Channel<unknown> {
    const events = this.#events.get(name) ?? new Channel();
    this.#events.set(name, events);
    return events;
  }
}
