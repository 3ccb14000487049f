import { service } from './service';
import { Channel } from './state';

/** "unknown" is a connection that the system doesn't name. */
export type Connection = 'wifi' | 'ethernet' | 'mobile' | 'vpn' | 'bluetooth' | 'other' | 'unknown' | 'none';

export interface Network {
  connection(): Promise<Connection>;
  readonly changes: Channel<Connection>;
}

export const network = service<Network>(() => {
  const changes = new Channel<Connection>();
  const tell = () => changes.add(currentConnection());
  for (const name of ['online', 'offline']) globalThis.addEventListener?.(name, tell);
  information()?.addEventListener?.('change', tell);
  return { connection: async () => currentConnection(), changes };
});

/** Whether the passenger is online, and when that changes. */
export class ConnectivityService {
  isOnline = async (): Promise<boolean> => isOnlineThrough(await network().connection());
  get onConnectivityChanged(): Channel<Connection> {
    return network().changes;
  }
}

export const connectivityService = service(() => new ConnectivityService());

const leadingOnline: readonly Connection[] = ['wifi', 'ethernet', 'mobile', 'unknown'];
export const isOnlineThrough = (connection: Connection): boolean => leadingOnline.includes(connection);

/** Few browsers name the kind of connection. */
const information = () => (navigator as { connection?: EventTarget & { type?: string } }).connection;

const named: Readonly<Record<string, Connection>> = {
  wifi: 'wifi',
  ethernet: 'ethernet',
  cellular: 'mobile',
  wimax: 'mobile',
  bluetooth: 'bluetooth',
  other: 'other',
};

const currentConnection = (): Connection =>
  navigator.onLine === false ? 'none' : (named[information()?.type ?? ''] ?? 'unknown');
