import { device } from '#/platform/device';
import { service } from '#/platform/service';
import { appEnvironmentService } from './app_environment_service';
import { storageSdk } from './storage_sdk';
import { userSdk } from './user_sdk';

type Headers = Readonly<Record<string, string | undefined>>;

export const accountTokenHeader = 'zelmo-account-token';

/** The headers that every request to the backend carries. */
export class HeadersSdk {
  /** Where the passenger is in the app. */
  currentPath = '';
  currentPage = '';
  previousPage = '';

  /** Additional headers replace those of the same name; without a value they remove them. */
  async headers(additional: Headers = {}): Promise<Record<string, string>> {
    await userSdk().init();
    const all = { ...this.#ofApp(), ...this.#ofDevice(), ...this.#ofVisit(), ...additional };
    return Object.fromEntries(Object.entries(all).flatMap(([name, value]) => (value ? [[name, sendable(value)]] : [])));
  }

  #ofApp(): Headers {
    const { clientMarket, isHorsProdOrDevMode } = appEnvironmentService();
    return {
      accept: 'application/json',
      'content-type': 'application/json',
      'x-app-version': import.meta.env.VITE_APP_VERSION,
      'x-bff-key': import.meta.env.VITE_BFF_KEY,
      'x-client-channel': 'mobile',
      'x-market-locale': clientMarket,
      'x-api-env': isHorsProdOrDevMode ? 'recette' : 'production',
    };
  }

  #ofDevice(): Headers {
    const { locale, settings } = appEnvironmentService();
    const ids = storageSdk().consentVendors.get()?.length ? settings : undefined;
    const { platform, isTablet, brand, model, system = 'unknown' } = device();
    const { language, region } = locale;
    return {
      'accept-language': region ? `${language}-${region},${language};q=0.9` : language,
      'x-client-app-id': platform === 'web' ? 'front-responsive' : `front-${platform}`,
      'x-device-os-version': system,
      'x-device-class': isTablet ? 'tablet' : 'smartphone',
      'x-device-brand': platform === 'android' ? brand : 'Apple',
      'x-device-model': model,
      'x-user-device-theme': settings.theme,
      'x-advertising-id': ids?.advertisingId,
      'x-advertising-vendor-id': ids?.advertisingVendorId,
      'x-advertising-adjust-id': ids?.adjustId,
      'x-geolocation-activated': String(settings.isLocationGranted),
    };
  }

  #ofVisit(): Headers {
    const stored = storageSdk();
    const user = userSdk().state;
    return {
      [accountTokenHeader]: user.accountToken,
      'x-velk-agent-id': user.pomvi?.tokenId,
      'x-user-device-id': stored.userDeviceId.get(),
      'x-correlationid': stored.correlationId.get(),
      'x-nav-session-id': stored.navigationSession.get(),
      'x-visitor-id': stored.visitorId.get(),
      'x-visitor-type': stored.getUpdatedVisitorType(),
      'x-trace-id': stored.traceId.get(),
      'x-zavk-sas': stored.getWaitingRoomValue(),
      'x-nav-current-path': this.currentPath,
      'x-nav-previous-page': this.previousPage,
      'x-nav-page-params': stored.navigationPageParams.get(),
      'x-attribution-medium': stored.attributionMedium.get(),
      'x-attribution-source': stored.attributionSource.get(),
      'x-attribution-campaign': stored.attributionCampaign.get(),
      'x-attribution-content': stored.attributionContent.get(),
      'x-attribution-term': stored.attributionTerm.get(),
      'x-attribution-crm': stored.attributionCrm.get(),
      'x-attribution-clid': stored.attributionClid.get(),
      'x-attribution-gclid': stored.attributionGclid.get(),
      'x-attribution-prex': stored.attributionPrex.get(),
      'x-attribution-id-compteur': stored.attributionIdCompteur.get(),
      'x-attribution-effi-id': stored.attributionEffiId.get(),
      'x-attribution-effi-id2': stored.attributionEffiId2.get(),
      'x-con-v': stored.consentVendors.get()?.join(','),
      'x-con-s': stored.consentString.get(),
      'x-con-id': stored.consentId.get(),
      'x-con-ex': stored.exemptId.get(),
      'x-email-hidden': stored.emailHidden.get(),
      'x-email-strong': stored.emailStrong.get(),
      'x-email-stronger': stored.emailStronger.get(),
    };
  }
}

export const headersSdk = service(() => new HeadersSdk());

/** A link into the app can bring any characters, but one that headers don't take would stop every request. */
const sendable = (value: string) => value.toWellFormed().replace(/[^\x20-\x7e\xa0-\xff]/gu, encodeURIComponent);
