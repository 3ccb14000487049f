import { service } from '#/platform/service';
import type { BotAction } from '#/sdk_model/home/bot';
import type { Place } from '#/sdk_model/places/places';
import { botControllerApi as api } from './api/bot_controller_api';
import { trackingSdk } from './tracking_sdk';

const sending = (pageId: string, geolocation?: Place) => ({
  headers: { ...trackingSdk().deferedEventsHeaders(), 'x-page-id': pageId, 'x-geolocation': geolocation?.id },
});

/** The assistant. It hears on which page the passenger has called it. */
export class BotSdk {
  talk = (text: string, pageId: string, geolocation?: Place) => api.talk({ text }, sending(pageId, geolocation));
  action = (action: BotAction, pageId: string, geolocation?: Place) => api.action(action, sending(pageId, geolocation));
}

export const botSdk = service(() => new BotSdk());
