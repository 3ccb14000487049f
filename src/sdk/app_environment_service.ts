import { chooseLocale } from '#/i18n';
import { device } from '#/platform/device';
import { service } from '#/platform/service';
import { storageSdk } from './storage_sdk';

/** What the app has learnt about where it runs. It travels with every request. */
interface DeviceSettings {
  /** The name of the colour theme. */
  theme?: string;
  /** Whether the position may be read. */
  isLocationGranted: boolean;
  advertisingId?: string;
  advertisingVendorId?: string;
  /** The device's id at the service that tells where an installation comes from. */
  adjustId?: string;
}

/** Where the app runs and as what. */
export class AppEnvironmentService {
  readonly settings: DeviceSettings = { isLocationGranted: false };

  constructor(
    private readonly builtFor: string = import.meta.env.VITE_SERVER_URL,
    readonly locale = deviceLocale(),
  ) {}

  /** The backend's address. One for tests can be exchanged by the developer menu, any other never. */
  get serverUrl(): string {
    return (isTest(this.builtFor) && storageSdk().apiUrl.get()) || this.builtFor;
  }
  /** On test servers there are a developer menu and a log of all requests. */
  get isHorsProdOrDevMode(): boolean {
    return isTest(this.serverUrl);
  }
  /** The first part of the backend's host name. */
  get environmentName(): string {
    return new URL(this.serverUrl, globalThis.location?.href).hostname.split('.')[0]!;
  }

  get clientMarket(): string {
    return findClientMarket(this.locale.language, this.locale.region);
  }
  /** The market as ads name it: its country first. */
  get adClientMarket(): string {
    const market = this.clientMarket;
    return market === 'en_WW' ? 'ENen' : market.split('_').reverse().join('');
  }

  /** Where signing in leads back to: on the web to the app's own address. */
  get signInRedirectUri(): string {
    return device().platform === 'web' ? `${ownOrigin()}/connect` : 'zavk://connect';
  }
  /** Where the bank leads back to after it has asked the buyer. The app sees only its own addresses in a web page's frame. */
  get paymentReturnUrl(): string {
    return `${device().platform === 'web' ? ownOrigin() : import.meta.env.VITE_WEBSITE}/payment/return_url`;
  }
}

export const appEnvironmentService = service(() => new AppEnvironmentService());

const ownOrigin = () => globalThis.location?.origin ?? '';
const isTest = (url: string) => url.includes('test');

/** The passenger's first language in which the app has its texts, with its country. */
function deviceLocale(): Intl.Locale {
  const spoken = chooseLocale(navigator.languages);
  return new Intl.Locale(navigator.languages.find((tag) => tag.toLowerCase().startsWith(spoken)) ?? navigator.language);
}

/** The markets of each language: its own, and those of the countries that have one besides. */
const markets: Readonly<Record<string, { otherwise: string; countries: readonly string[] }>> = {
  fr: { otherwise: 'fr_FR', countries: ['BE', 'CH', 'LU'] },
  de: { otherwise: 'de_DE', countries: ['CH'] },
  it: { otherwise: 'it_IT', countries: [] },
  en: { otherwise: 'en_WW', countries: ['BE', 'CH'] },
  es: { otherwise: 'es_ES', countries: [] },
  nl: { otherwise: 'nl_NL', countries: ['BE'] },
};

function findClientMarket(language?: string, country?: string): string {
  const market = markets[language ?? ''];
  if (!market) return 'fr_FR';
  return country && market.countries.includes(country) ? `${language}_${country}` : market.otherwise;
}
