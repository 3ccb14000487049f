import { fullUrl, type HttpRequest } from '#/platform/http';
import { service } from '#/platform/service';
import { editoControllerApi as api } from './api/edito_controller_api';

/** Each market has its own news. */
const key = (request: HttpRequest) => `${fullUrl(request)} ${request.headers['x-market-locale']}`;

/** What the editors have written for the app. */
export class EditoSdk {
  getHotNews = () => api.getHotNews({ cache: { key } });
}

export const editoSdk = service(() => new EditoSdk());
