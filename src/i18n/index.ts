import type { Texts } from './members';
import { formatMessage } from './message';

const languages = import.meta.glob<Record<string, string>>('./texts/*.json', { import: 'default' });

let texts: Record<string, string> = {};
let rules = new Intl.PluralRules();
let locale = 'fr';

/** The first of the device's languages that the app speaks, else French. */
export const chooseLocale = (preferred: readonly string[]): string =>
  preferred.map((tag) => tag.slice(0, 2).toLowerCase()).find((language) => `./texts/${language}.json` in languages) ??
  'fr';

/** Fetches the texts of a language. Views made before must be made anew: they keep what they have read. */
export async function loadTexts(next: string) {
  texts = await languages[`./texts/${next.slice(0, 2)}.json`]!();
  rules = new Intl.PluralRules(next.replace('_', '-'));
  locale = next;
  if ('document' in globalThis) document.documentElement.lang = next.replace('_', '-');
}

/** The language that the texts are in, such as "fr". */
export const currentLocale = (): string => locale;

/** A text in the user's language. Those without arguments may still differ from one locale to the next. */
export const i18n = <K extends keyof Texts>(key: K, ...values: Texts[K]): string =>
  formatMessage(texts[key] ?? key, values.length ? values : [locale], rules);
