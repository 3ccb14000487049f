import { i18n } from '#/i18n';

/** Letters that are no plain letter with an accent. */
const letters: Readonly<Record<string, string>> = {
  Æ: 'AE',
  æ: 'ae',
  Œ: 'OE',
  œ: 'oe',
  Ø: 'O',
  ø: 'o',
  Đ: 'D',
  đ: 'd',
  Ł: 'L',
  ł: 'l',
  Þ: 'Th',
  þ: 'th',
  ß: 'ss',
  ı: 'i',
};

/** The text in plain letters, for searches in which accents make no difference. */
export const removeDiacritics = (text: string): string =>
  text.normalize('NFKD').replace(/\p{M}|[ÆæŒœØøĐđŁłÞþßı]/gu, (letter) => letters[letter] ?? '');

export const toCapitalizedFirstLetterCase = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** A name as it is written: "SAINT-ÉTIENNE du rouvray" becomes "Saint-Étienne Du Rouvray". */
export const toCapitalizedCase = (name: string): string =>
  name.replace(/\p{L}[\p{L}\p{M}]+/gu, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());

/** An amount as screen readers say it, with a word for the minus. */
export const toAccessibilityAmount = (amount: string): string => amount.replace('-', ` ${i18n('minusSign_srLabel')} `);
