import { service } from '#/platform/service';
import type { Place } from '#/sdk_model/places/places';
import { universalSearchControllerApi as api } from './api/universal_search_controller_api';

/** Finds the screen that answers a question. */
export class UniversalSearchSdk {
  search = (wish: Parameters<typeof api.search>[0], geolocation?: Place) =>
    api.search(wish, { headers: { 'x-geolocation': geolocation?.id } });
}

export const universalSearchSdk = service(() => new UniversalSearchSdk());
