import { service } from '#/platform/service';
import { Channel } from '#/platform/state';

/** What a message brings besides its text. */
export type PushData = Readonly<Record<string, string | undefined>>;

/** The phone's own service for push messages. A browser has none. */
export interface PushMessages {
  register(): Promise<void>;
  readonly received: Channel<PushData>;
}

export const pushMessages = service<PushMessages>(() => ({ register: async () => {}, received: new Channel() }));
