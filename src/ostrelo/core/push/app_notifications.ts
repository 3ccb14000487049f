/*
 * Receives push messages and answers them by type: a proactive exchange sends the position, a chat
 * message refreshes its conversation, and others are acknowledged to the backend. Messages come
 * from the push listener and, on iOS, from the shell as well; both paths meet in handle. Requests
 * to an address named in a message go through send, which checks it first.
 */
import { consentService } from '#/ostrelo/core/consent/consent_service';
import { device } from '#/platform/device';
import { geolocation } from '#/platform/geolocation';
import { nativeCode } from '#/platform/native_code';
import { service } from '#/platform/service';
import { appEnvironmentService } from '#/sdk/app_environment_service';
import { inAppChatSdk } from '#/sdk/in_app_chat_sdk';
import { log } from '#/sdk/log';
import { type PushData, pushMessages } from './push_messages';
import { pushProvider } from './push_provider';

/** Acts on the push messages that reach the app. */
export class AppNotifications {
  async setup(): Promise<void> {
    // Listening starts before registering, so that a message arriving during the registration
    // finds its listener.
    pushMessages().received.listen((data) => void this.handle(data));
    await pushMessages().register();
    if (device().platform !== 'ios') return;
    pushProvider().showInForeground();
    // There the shell hands on what the push provider shows, and what the passenger opens.
    nativeCode()
      .channel('/notification')
      .listen((event) => void this.handle((event as [PushData, boolean])[0], { isFromShell: true }));
  }

  async handle(data: PushData, { isFromShell = false } = {}): Promise<void> {
    log('debug', `Received new notification type : ${data.messageType}`);
    // The flag of the shell matters only in the last branch: exchanges and chat messages are acted
    // on from either source, while the acknowledgement is left to the push listener.
    if (data.messageType === 'Product_Exchange_Proactive') await answerExchange(data);
    else if (data.messageType === 'In_App_Chat_New_Message') await refreshChat(data);
    else if (!isFromShell) await send(data.acknowledgeNotificationUrl, { method: 'PUT' });
  }
}

export const appNotifications = service(() => new AppNotifications());

/** Tells where the passenger is, so that the backend can propose another train. */
async function answerExchange({ proactiveExchangeEndpointUrl, tripId, 'com.batch': batch }: PushData): Promise<void> {
  const batchId = readMessageId(batch);
  // Consent and ids are checked before the position is read, so a message that can't be answered
  // doesn't start the geolocation.
  if (!proactiveExchangeEndpointUrl || !tripId || !batchId || !consentService().isGeolocConsented) return;
  const position = await geolocation()
    .read(5000)
    .catch(() => undefined);
  // A position that fails to arrive ends the exchange silently, as the request has no use without
  // one.
  if (!position) return;
  const { latitude, longitude } = position;
  const platformName = device().platform === 'ios' ? 'ios' : 'android';
  await send(proactiveExchangeEndpointUrl, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ latitude, longitude, tripId, platformName, batchId }),
  });
}

/**
 * A missing text becomes an empty one, which JSON.parse refuses, so it ends as undefined just like
 * malformed JSON. For '{"od":{"di":"m1"}}' the result is 'm1'.
 */
function readMessageId(json = ''): string | undefined {
  try {
    return JSON.parse(json).od?.di;
  } catch {
    return undefined;
  }
}

async function refreshChat({ conversationId, alcmeonConversationId }: PushData): Promise<void> {
  if (conversationId) await inAppChatSdk().updateConversationWithId(alcmeonConversationId, conversationId);
}

/** A message can name any address. Only the backend gets its key. */
async function send(address: string | undefined, request: RequestInit): Promise<void> {
  if (!address || !URL.canParse(address)) return;
  const { protocol, host } = new URL(address);
  // The page's address serves as the base in case the server's URL is a relative one.
  const backend = new URL(appEnvironmentService().serverUrl, globalThis.location?.href);
  // The host includes a port that isn't the default, so the same name on another port is refused.
  if (protocol !== 'https:' || host !== backend.host) return;
  // The key comes last and so wins over a header of the same name in the request.
  const headers = { ...request.headers, 'x-bff-key': import.meta.env.VITE_BFF_KEY };
  // Nobody waits for the answer, and a lost one isn't missed.
  await fetch(address, { ...request, headers }).catch(() => {});
}
