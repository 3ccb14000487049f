import {
  type CountryCode,
  getCountries,
  getCountryCallingCode,
  isSupportedCountry,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/max';
import { removeDiacritics } from '#/design_system/widgets/utils/texts';
import threeLetterCodes from './three_letter_codes.json';

/** A number as it is typed: without its country's code, and with the digit that stands for it at home. */
export type NationalNumber = { country: CountryCode; text: string };

const withTrunkZero = ['FR', 'BE', 'NL', 'DE', 'CH'];
const dialCode = (country: CountryCode) => `+${getCountryCallingCode(country)}`;

/** The country of that code, else France. */
export const countryOf = (code: string): CountryCode => (isSupportedCountry(code) ? code : 'FR');

/** The number that a text stands for, be it typed as at home or from abroad. */
export function toNationalNumber(text: string, country: CountryCode): NationalNumber | undefined {
  const number = parsePhoneNumberFromString(text, country);
  if (!number) return undefined;
  const trunk = withTrunkZero.includes(number.country ?? country) ? '0' : '';
  return { country: number.country ?? country, text: trunk + number.nationalNumber };
}

/** The same once the text is a whole number, so that it can be rewritten under the user's fingers. */
export const completeNumber = (text: string, country: CountryCode) =>
  parsePhoneNumberFromString(text, country)?.isValid() ? toNationalNumber(text, country) : undefined;

/** The number as it is dialled from anywhere, or an empty text. */
export function toInternationalNumber({ country, text }: NationalNumber): string {
  const number = parsePhoneNumberFromString(text, country);
  if (number?.isValid()) return number.number;
  const digits = country === 'IT' ? text : text.replace(/^0/, '');
  return digits && dialCode(country) + digits;
}

/** A stored number in the way it is written at home: 06 12 34 56 78. */
export const toSpacedNationalNumber = (number: string): string | undefined =>
  parsePhoneNumberFromString(number)?.formatNational();

export type Country = { code: CountryCode; name: string; dialCode: string; searched: readonly string[] };

const fold = (text: string) => removeDiacritics(text).toLowerCase();

/** All countries by their names in that language, the chosen one first. */
export function listCountries(language: string, chosen: CountryCode): Country[] {
  const names = new Intl.DisplayNames(language, { type: 'region' });
  const englishNames = new Intl.DisplayNames('en', { type: 'region' });
  const { compare } = new Intl.Collator(language);
  return getCountries()
    .map((code) => {
      const name = names.of(code)!;
      const searched = [name, englishNames.of(code)!].map(fold);
      return { code, name, dialCode: dialCode(code), searched };
    })
    .sort((a, b) => Number(b.code === chosen) - Number(a.code === chosen) || compare(a.name, b.name));
}

/** Finds by a part of the name or of the dial code, or by how the three letters of the country begin. */
export function searchCountries(countries: readonly Country[], query: string): readonly Country[] {
  const wanted = fold(query.trim());
  return countries.filter(
    ({ code, dialCode, searched }) =>
      threeLetterCodes[code].toLowerCase().startsWith(wanted) ||
      dialCode.includes(wanted) ||
      searched.some((name) => name.includes(wanted)),
  );
}
