import { chooseLocale } from './locale';
import type { Texts } from './members';
import { formatMessage, type Message } from './message';

export { chooseLocale };

type Catalog = Record<string, Message>;

const catalogs = import.meta.glob<Catalog>('./texts/*.json', { import: 'default' });

let texts: Catalog = {};
let locale = 'fr';

/** Fetches the texts in the first of these languages that the app speaks. What was drawn before must be drawn anew. */
export async function loadTexts(...preferred: readonly string[]) {
  const next = chooseLocale(preferred);
  texts = await catalogs[`./texts/${next}.json`]!();
  locale = next;
  if ('document' in globalThis) document.documentElement.lang = next;
}

/** The language that the texts are in, such as "fr". */
export const currentLocale = (): string => locale;

/** A text in the user's language. */
export const i18n = <K extends keyof Texts>(key: K, ...values: Texts[K]): string =>
  formatMessage(texts[key] ?? key, values, locale);
