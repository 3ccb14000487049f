import { readDate, readMonth } from './dates';

export { isAddress, isCity, isZipCode } from '#/sdk_model/cart/address_rules';

const matches = (pattern: RegExp) => (text: string) => pattern.test(text);

export const isEmail = matches(
  /^[a-zA-Z0-9][a-zA-Z0-9\\_.-]*@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/,
);
export const isPallistoCode = matches(/^[A-Za-z0-9]{1,20}$/);
export const isFceCode = matches(/^[A-Za-z0-9]{7}$/);
export const isFavoritePlaceLabel = matches(/^.{3,14}$/);
export const isPaymentCardName = matches(/^[A-Za-zÀ-ȕ'\-\s]{1,20}$/);
/** Of a seat or a coach. */
export const isPlaceNumber = matches(/^\d{1,4}$/);
export const isTrainNumber = matches(/^\d{1,6}$/);
export const isNationalPhoneNumber = matches(/^\d{1,14}$/);
export const isWholeNumber = matches(/^\s*[+-]?\d+\s*$/);

/** The reference of a booking. */
export const isPnr = matches(/^(\w{2}){3,5}$/);

const name = /^(?=.{2,50}$)[a-z A-ZÀÁÂÃÄÇÈÉÊËÌÍÎÏÒÓÔÕÖÙÚÛÜÝàáâãäåçèéêëìíîïðòóôõöùúûüýÿ'ŒÆßœæÑñÅŸ-]+\s?$/;
/** A first name, a last name, or the name of a booking. */
export const isName = (text: string) => name.test(text.trim());

export const isPromoCode = (text: string, minLength: number, maxLength: number) =>
  /^[A-Z0-9]+$/.test(text) && isWithin(text.length, minLength, maxLength);
export const isTravelerCount = (text: string, min: number, max: number) =>
  isWholeNumber(text) && isWithin(Number(text), min, max);
const isWithin = (value: number, min: number, max: number) => value >= min && value <= max;

export const isCvvCode = (text: string, hasFourDigits: boolean) =>
  hasFourDigits ? /^\d{4}$/.test(text) : /^\d{3}$/.test(text);

/** Whether the last digit of a card's number fits the others. */
export function isLuhn(text: string): boolean {
  const sum = Array.from(text, Number)
    .reverse()
    .map((digit, index) => (index % 2 ? digit * 2 - (digit > 4 ? 9 : 0) : digit))
    .reduce((total, digit) => total + digit, 0);
  return /^\d+$/.test(text) && sum % 10 === 0;
}

export const isLoyaltyCardNumber = (text: string) => isWithin(text.length, 10, 17) && isLuhn(text);

/** The card type is one of the backend's. */
export function isDiscountCardNumber(
  text: string,
  cardType: string | undefined,
  length: number,
  mustCheckLuhn: boolean,
) {
  if (cardType === 'military') return /^\d{10}$/.test(text);
  return text.length === length && (cardType === 'halvexVondo' || !mustCheckLuhn || isLuhn(text));
}

export const passwordCriteria = {
  minLength: (text: string) => text.length >= 8,
  hasLowercase: matches(/[a-z]/),
  hasUppercase: matches(/[A-Z]/),
  hasNumber: matches(/\d/),
  hasSpecialChar: matches(/[!'\-_{}[\]()@$£?;:éèêçàîïù]/),
};

/** A password is long enough, and holds three of the four kinds of characters. */
export function judgePassword(text: string): 'valid' | 'invalid' | 'forbiddenCharacter' {
  if (!/^[a-zA-Z0-9!'\-_{}[\]()@$£?;:éèêçàîïù]*$/.test(text)) return 'forbiddenCharacter';
  const { minLength, ...kinds } = passwordCriteria;
  return minLength(text) && Object.values(kinds).filter((has) => has(text)).length >= 3 ? 'valid' : 'invalid';
}

export function isBirthDate(text: string): boolean {
  const date = readDate(text);
  return !!date && date.year > 1900 && Temporal.PlainDate.compare(date, Temporal.Now.plainDateISO()) <= 0;
}

/** A day from three months ago to a year ahead. */
export function isTrainDepartureDate(text: string): boolean {
  const now = Temporal.Now.zonedDateTimeISO();
  const start = readDate(text)?.toZonedDateTime(now.timeZoneId).epochMilliseconds;
  const day = 86_400_000;
  return !!start && start > now.epochMilliseconds - 90 * day && start < now.epochMilliseconds + 365 * day;
}

/** Of a payment card, as 08/27 or 08/2027. */
export function judgeExpirationDate(text: string): 'valid' | 'invalid' | 'expired' | 'faraway' {
  const month = readMonth(text);
  if (!month) return 'invalid';
  const today = Temporal.Now.plainDateISO();
  if (month.year >= today.year + 15) return 'faraway';
  return Temporal.PlainDate.compare(month, today.with({ day: 1 })) < 0 ? 'expired' : 'valid';
}
