/*
 * Passes requests to the native SDK over one channel and turns its answers into typed results.
 * Queries go through `#ask`, which parses JSON text and hands back platform failures as an `error`
 * value. Setup and trip commands let their failures reject instead, so their callers have to
 * catch. User events come over a second channel, which `init` starts to listen to on phones.
 */
import { device } from '#/platform/device';
import { nativeCode, PlatformFailure } from '#/platform/native_code';
import { service } from '#/platform/service';
import { Channel } from '#/platform/state';
import { log } from '#/sdk/log';
import { type Kind, list, type ValueOf } from '#/sdk_model/model';
import { FlexOrderUiModel, FlexResultTripDetail, FlexStop } from './flex_records';

/**
 * The keys are the app's names and the values are what is sent to the native side, so "horsProd"
 * goes out as "main".
 */
const environments = { prod: 'prod', horsProd: 'main' } as const;
export type FlexEnvironment = keyof typeof environments;

/**
 * Names have to match the native ones letter for letter. The event type is derived from this list,
 * so a new event needs an entry here and nothing in the type.
 */
const userEvents = [
  'unknown',
  'internetUnavailable',
  'gpsDisabled',
  'locationPermissionDenied',
  'backgroundLocationPermissionDenied',
  'preciseLocationDenied',
  'airplaneModeActivated',
  'batteryLevelLow',
  'tokenInvalid',
  'newStopDetected',
] as const;
export type FlexUserEvent = (typeof userEvents)[number];

/**
 * The code is not always a short key: when the native side answers null, `#ask` puts a whole
 * sentence there, such as "resumeTrip returned no response."
 */
export interface FlexPluginError {
  readonly code: string;
  readonly message?: string | undefined;
  readonly details?: unknown;
}
/** An answer that is no list where one is due leaves both out. */
export interface FlexPluginResponse<T> {
  readonly result?: T;
  readonly error?: FlexPluginError;
}

/** Finds out where a passenger travels in urban networks, and bills it. Trips are read only after `init`. */
export class FlexSdkPlugin {
  readonly #channel = nativeCode().channel('/flex');
  /** Silent until `init`, which puts another in its place. */
  userEvents = new Channel<FlexUserEvent>();

  /**
   * The event channel is replaced before the native call, so events sent while the SDK starts
   * already have a listener. A subscription made on the earlier channel doesn't carry over to the
   * new one.
   */
  async init(environment: FlexEnvironment): Promise<void> {
    if (device().platform !== 'web') this.userEvents = listenToUserEvents();
    await this.#channel.invoke('init', { environmentName: environments[environment] });
  }

  /**
   * Sends the ids found in the token's own claims along with it. If either is not text, such as a
   * user id of 42, it rejects before the native side is called.
   */
  async setToken(token: string): Promise<void> {
    const { userId, distributorId } = claimsOf(token);
    if (typeof userId !== 'string' || typeof distributorId !== 'string') {
      throw new TypeError('The token names no user or no distributor.');
    }
    await this.#channel.invoke('setToken', { token, userId, distributorId });
  }

  /**
   * These are arrow functions so that they keep their `this` when handed on as callbacks.
   */
  getAroundStops = () => this.#ask('getAroundStops', list(FlexStop));
  resumeTrip = () => this.#ask('resumeTrip', FlexResultTripDetail);
  getCurrentTrip = () => this.#ask('getCurrentTrip', FlexResultTripDetail);
  getTripDetailById = (tripId: string) => this.#ask('getTripById', FlexResultTripDetail, { tripId });
  getCurrentOrders = () => this.#ask('getCurrentOrders', list(FlexOrderUiModel));

  /**
   * The stop travels as JSON text, while `finishTrip` below sends the bare trip id.
   */
  startTrip = (stop: FlexStop): Promise<string> => this.#command('startTrip', JSON.stringify(stop.write()));
  finishTrip = (tripId: string): Promise<string> => this.#command('finishTrip', tripId);

  async #ask<K extends Kind>(method: string, kind: K, argument?: unknown): Promise<FlexPluginResponse<ValueOf<K>>> {
    log('debug', `Flex Sdk Plugin ${method} called`);
    let answer: unknown;
    try {
      answer = await this.#channel.invoke(method, argument);
    } catch (error) {
      // Only failures reported by the platform become an `error` value; anything else that is
      // thrown goes on to the caller.
      if (!(error instanceof PlatformFailure)) throw error;
      const { code, message, details } = error;
      return { error: { code, message: message || undefined, details } };
    }
    if (answer === null) return { error: { code: `${method} returned no response.` } };
    const json: unknown = JSON.parse(String(answer));
    // A kind with an `item` is a list, and needs an array: for stops, "[]" gives an empty result,
    // while "{}" gives neither result nor error.
    return kind.item && !Array.isArray(json) ? {} : { result: kind.read(json) as ValueOf<K> };
  }

  /**
   * The answer is taken as plain text and not parsed as JSON, and a platform failure is not caught
   * here, unlike in `#ask`.
   */
  async #command(method: string, argument: string): Promise<string> {
    log('debug', `Flex Sdk Plugin ${method} called`);
    const answer = await this.#channel.invoke(method, argument);
    if (typeof answer !== 'string') throw new TypeError(`${method} gave no text.`);
    return answer;
  }
}

export const flexSdkPlugin = service(() => new FlexSdkPlugin());

function listenToUserEvents(): Channel<FlexUserEvent> {
  const events = new Channel<FlexUserEvent>();
  const channel = nativeCode().channel('/flex.event');
  channel.listen(
    (name) => {
      const event = userEvents.find((known) => known === name);
      if (!event) log('error', `Flex Sdk Plugin error when receiving a user event : even '${name}' is unknown`);
      // A name that isn't in the list is still passed on, as "unknown", so subscribers learn that
      // something happened.
      events.add(event ?? 'unknown');
    },
    (failure) => log('error', 'Flex Sdk Plugin error when creating the user event channel', failure),
  );
  return events;
}

/** What a JSON Web Token says. Its signature is the SDK's affair. */
function claimsOf(token: string): Readonly<Record<string, unknown>> {
  // A token has the form header.payload.signature, and the claims are in the middle part.
  const payload = token.split('.')[1] ?? '';
  // Tokens use the URL form of base64, but `atob` takes only "+" and "/", hence the replacements.
  // It gives one character per byte, so the bytes are decoded as UTF-8 afterwards; otherwise an
  // "é" would turn into two characters.
  const bytes = Uint8Array.from(atob(payload.replace(/-/g, '+').replace(/_/g, '/')), (byte) => byte.charCodeAt(0));
  return JSON.parse(new TextDecoder().decode(bytes));
}
