import { currentLocale } from '#/i18n';

type Texts<K extends string> = { readonly fr: Readonly<Record<K, string>> } & Readonly<
  Record<string, Readonly<Record<K, string>>>
>;

/** Packages bring texts of their own: this is how one is read in the language of the app. */
export const packageText =
  <K extends string>(texts: Texts<K>) =>
  (key: K): string =>
    (texts[currentLocale().slice(0, 2)] ?? texts.fr)[key];
