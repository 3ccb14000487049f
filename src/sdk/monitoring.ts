import { Channel } from '#/platform/state';

export interface MonitoringEvent {
  readonly name: string;
  readonly category: string;
  readonly meta: Readonly<Record<string, string>>;
}

/** What the backend client tells of itself. The app's monitoring listens. */
export const monitoringEvents = new Channel<MonitoringEvent>();

/** The events of one operation, which share an id. */
export class MonitorEventThread {
  readonly #name: string;
  readonly #meta: Readonly<Record<string, string>>;

  constructor(operation: string, meta: Readonly<Record<string, string>> = {}) {
    this.#name = `sdk-${operation}`;
    this.#meta = { eventThreadId: crypto.randomUUID(), eventThreadName: this.#name, ...meta };
    this.report('start');
  }

  report(eventName: string, meta: Readonly<Record<string, string>> = {}): void {
    monitoringEvents.add({
      name: `${this.#name}: ${eventName}`,
      category: 'Authentication',
      meta: { ...this.#meta, ...meta, eventName },
    });
  }
}
