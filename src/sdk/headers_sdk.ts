import { currentLocale } from '#/i18n';
import { service } from '#/platform/service';
import { appEnvironmentService } from './app_environment_service';

/** The headers that every request to the backend carries. */
export class HeadersSdk {
  async headers(additional: Readonly<Record<string, string | undefined>> = {}): Promise<Record<string, string>> {
    const { clientMarket } = appEnvironmentService();
    const all = {
      accept: 'application/json',
      'accept-language': currentLocale(),
      'content-type': 'application/json',
      'x-app-version': import.meta.env.VITE_APP_VERSION,
      'x-bff-key': import.meta.env.VITE_BFF_KEY,
      'x-client-app-id': 'front-responsive',
      'x-market-locale': clientMarket,
      ...additional,
    };
    return Object.fromEntries(Object.entries(all).filter((entry): entry is [string, string] => !!entry[1]));
  }
}

export const headersSdk = service(() => new HeadersSdk());
