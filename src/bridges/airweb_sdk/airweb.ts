import { nativeCode, PlatformFailure } from '#/platform/native_code';
import { service } from '#/platform/service';
import { log } from '#/sdk/log';

/** Shows tickets of urban networks on a screen of their vendor's own. */
export class Airweb {
  readonly #channel = nativeCode().channel('airweb');

  /** The token is that of the ticket's first validation. */
  async showTicket(token: string): Promise<void> {
    log('info', 'Airweb - InvokeMethod showTicket');
    try {
      await this.#channel.invoke('showTicket', token);
    } catch (error) {
      if (error instanceof PlatformFailure && error.code === 'MissingToken') {
        throw new PlatformFailure('channel-error', 'Airweb - MissingToken error');
      }
      if (error instanceof PlatformFailure && error.code !== 'channel-error') throw error;
      throw new PlatformFailure('channel-error', `Airweb - Unable to establish connection on channel. ${error}`);
    }
  }
}

export const airweb = service(() => new Airweb());
