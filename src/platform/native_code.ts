import { device } from './device';
import { service } from './service';

/** How a call to native code fails. */
export class PlatformFailure extends Error {
  override name = 'PlatformFailure';

  constructor(
    readonly code: string,
    message?: string,
    readonly details?: unknown,
  ) {
    super(message);
  }

  static notConnected(): PlatformFailure {
    return new PlatformFailure('channel-error', 'Unable to establish connection on channel.');
  }
}

/** Named calls to a part of the shell's native code, and the events that it sends. */
export interface MessageChannel {
  /** Gives the native answer, null when there is none. Fails with a `PlatformFailure` only. */
  invoke(method: string, argument?: unknown): Promise<unknown>;
  /** Hears every event until the function that it gives is called. */
  listen(hear: (event: unknown) => void, fail?: (failure: PlatformFailure) => void): () => void;
}

export interface NativeCode {
  /** A name that begins with a stroke is one of the app's own. */
  channel(name: string): MessageChannel;
}

/** In a browser there is none: every call fails, no event comes. */
export const nativeCode = service<NativeCode>(() => ({
  channel: (name) => (device().platform === 'web' ? disconnected : shellChannel(name)),
}));

const disconnected: MessageChannel = {
  invoke: () => Promise.reject(PlatformFailure.notConnected()),
  listen: () => () => {},
};

/** What the shells bring for each channel. */
interface Plugin {
  invoke(call: { method: string; argument: unknown }): Promise<{ result?: unknown }>;
  addListener(name: 'event', hear: (event: { value: unknown }) => void): Promise<{ remove(): Promise<void> }>;
}

function shellChannel(name: string): MessageChannel {
  // Wrapped, as a plugin answers to any name: a promise would take it for another promise.
  const connected = import('@capacitor/core').then(({ registerPlugin }) => ({
    plugin: registerPlugin<Plugin>(name.replace(/^\//, 'app.railvo/')),
  }));

  async function invoke(method: string, argument: unknown = null): Promise<unknown> {
    try {
      const { plugin } = await connected;
      return (await plugin.invoke({ method, argument })).result ?? null;
    } catch (error) {
      throw toPlatformFailure(error);
    }
  }

  function listen(hear: (event: unknown) => void, fail?: (failure: PlatformFailure) => void): () => void {
    const listening = connected.then(async ({ plugin }) => {
      const listener = await plugin.addListener('event', ({ value }) => hear(value));
      await invoke('listen', name);
      return listener;
    });
    listening.catch((error) => fail?.(toPlatformFailure(error)));
    return () => void listening.then((listener) => listener.remove()).catch(() => {});
  }

  return { invoke, listen };
}

function toPlatformFailure(error: unknown): PlatformFailure {
  if (error instanceof PlatformFailure) return error;
  const { code, message, data } = error as { code?: string; message?: string; data?: unknown };
  return !code || code === 'UNIMPLEMENTED' || code === 'UNAVAILABLE'
    ? PlatformFailure.notConnected()
    : new PlatformFailure(code, message, data);
}
