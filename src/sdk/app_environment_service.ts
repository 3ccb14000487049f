import { service } from '#/platform/service';

/** Where the app runs and as what: the backend it speaks to, and what it tells of the device. */
export class AppEnvironmentService {
  constructor(
    readonly serverUrl: string = import.meta.env.VITE_SERVER_URL,
    readonly locale = new Intl.Locale(navigator.language),
  ) {}

  /** On test servers there are a developer menu and a log of all requests. */
  get isHorsProdOrDevMode(): boolean {
    return this.serverUrl.includes('test');
  }
  get clientMarket(): string {
    return findClientMarket(this.locale.language, this.locale.region);
  }
}

export const appEnvironmentService = service(() => new AppEnvironmentService());

/** The markets of each language: its own, and those of the countries that have one besides. */
const markets: Readonly<Record<string, { otherwise: string; countries: readonly string[] }>> = {
  fr: { otherwise: 'fr_FR', countries: ['BE', 'CH', 'LU'] },
  de: { otherwise: 'de_DE', countries: ['CH'] },
  it: { otherwise: 'it_IT', countries: [] },
  en: { otherwise: 'en_WW', countries: ['BE', 'CH'] },
  es: { otherwise: 'es_ES', countries: [] },
  nl: { otherwise: 'nl_NL', countries: ['BE'] },
};

export function findClientMarket(language?: string, country?: string): string {
  const market = markets[language ?? ''];
  if (!market) return 'fr_FR';
  return country && market.countries.includes(country) ? `${language}_${country}` : market.otherwise;
}
