import { i18n } from '#/i18n';
import { readDate, readMonth } from './dates';
import { mask, upperCase, without } from './editing';
import * as is from './form_input_validation';
import type { InputDescriptor, SelectableDays } from './input';

/** A further rule for a value that is right in itself. */
export type InputAdditionalCheck = (value: string) => string | undefined;

type Options = { label?: string | undefined; mandatory?: boolean };

const trim = (value: string) => value.trim();
const date = mask('##/##/####');

/** A field whose value has to pass a test. */
function describe(
  field: Omit<InputDescriptor, 'validate'>,
  isRight: (value: string) => boolean,
  invalid: string,
  empty: string,
  checks: readonly InputAdditionalCheck[] = [],
): InputDescriptor {
  const validate = (value: string) => {
    if (!value) return field.mandatory ? empty : undefined;
    return isRight(value) ? findProblem(checks, value) : invalid;
  };
  return { ...field, validate };
}

function findProblem(checks: readonly InputAdditionalCheck[], value: string): string | undefined {
  for (const check of checks) {
    const problem = check(value);
    if (problem) return problem;
  }
  return undefined;
}

// Persons

export const inputEmailDescriptor = ({ label = i18n('formInput_email_label'), mandatory = false }: Options = {}) =>
  describe(
    {
      label,
      mandatory,
      maxLength: 320,
      keyboard: 'email',
      autoComplete: 'email',
      format: without(/[ $&+,:;=?#|'"°<>^*()%!`£€§/éèàçôïù]/g),
      sanitize: trim,
    },
    is.isEmail,
    i18n('formInput_email_error_invalid'),
    i18n('formInput_email_error_empty'),
  );

export const inputLastNameDescriptor = ({
  label = i18n('formInput_lastName_label'),
  mandatory = false,
  maxLength = 25,
}: Options & { maxLength?: number } = {}) =>
  describe(
    { label, mandatory, maxLength, autoComplete: 'family-name', autoCapitalize: 'words', sanitize: trim },
    is.isName,
    i18n('formInput_lastName_error_invalid'),
    i18n('formInput_lastName_error_empty'),
  );

export const inputFirstNameDescriptor = ({
  label = i18n('formInput_firstName_label'),
  mandatory = false,
  invalidErrorText = i18n('formInput_firstName_error_invalid'),
  emptyErrorText = i18n('formInput_firstName_error_empty'),
}: Options & { invalidErrorText?: string | undefined; emptyErrorText?: string | undefined } = {}) =>
  describe(
    { label, mandatory, maxLength: 25, autoComplete: 'given-name', autoCapitalize: 'words', sanitize: trim },
    is.isName,
    invalidErrorText,
    emptyErrorText,
  );

export const inputBirthDateDescriptor = ({
  label = `${i18n('birthDate_input')} ${i18n('dateFormat')}`,
  mandatory = false,
  emptyLabel = i18n('formInput_birthDate_error_empty'),
  additionalChecks,
}: Options & { emptyLabel?: string | undefined; additionalChecks?: readonly InputAdditionalCheck[] } = {}) =>
  describe(
    { label, mandatory, maxLength: 10, keyboard: 'numeric', autoComplete: 'bday', format: date },
    is.isBirthDate,
    i18n('formInput_birthDate_error_invalid'),
    emptyLabel,
    additionalChecks,
  );

export const inputAgeDescriptor = (label: string, additionalChecks: readonly InputAdditionalCheck[] = []) =>
  describe(
    { label, mandatory: true, maxLength: 3, keyboard: 'numeric' },
    is.isWholeNumber,
    i18n('birthDate_error'),
    i18n('formInput_emptyField'),
    additionalChecks,
  );

export const inputMobileNumberDescriptor = ({
  label = i18n('formInput_mobileNumber_label'),
  mandatory = false,
}: Options = {}) =>
  describe(
    { label, mandatory, maxLength: 20, keyboard: 'tel', autoComplete: 'tel', format: without(/ /g) },
    is.isNationalPhoneNumber,
    i18n('formInput_mobileNumber_error_invalid'),
    i18n('formInput_mobileNumber_error_empty'),
  );

export const inputPasswordDescriptor = (): InputDescriptor => ({
  label: i18n('formInput_password_label'),
  mandatory: true,
  maxLength: 50,
  isSecret: true,
  autoComplete: 'current-password',
  validate: (value) =>
    value
      ? {
          valid: undefined,
          invalid: i18n('formInput_password_error_invalid'),
          forbiddenCharacter: i18n('formInput_password_error_invalid_special_character'),
        }[is.judgePassword(value)]
      : i18n('formInput_password_error_empty'),
});

// Addresses

export const inputAddressDescriptor = ({
  label = i18n('formInput_address_label'),
  mandatory = false,
  maxLength = 320,
}: Options & { maxLength?: number } = {}) =>
  describe(
    { label, mandatory, maxLength, autoComplete: 'address-line1' },
    is.isAddress,
    i18n('formInput_address_error_invalid'),
    i18n('formInput_address_error_empty'),
  );

export const inputCityDescriptor = () =>
  describe(
    { label: i18n('formInput_city_label'), mandatory: true, maxLength: 50, autoComplete: 'address-level2' },
    is.isCity,
    i18n('formInput_city_error_invalid'),
    i18n('formInput_city_error_empty'),
  );

export const inputZipCodeDescriptor = () =>
  describe(
    { label: i18n('formInput_zip_code_label'), mandatory: true, maxLength: 50, autoComplete: 'postal-code' },
    is.isZipCode,
    i18n('formInput_zip_code_error_invalid'),
    i18n('formInput_zip_code_error_empty'),
  );

export const inputFavoritePlaceLabelDescriptor = () =>
  describe(
    { label: i18n('formInput_favorite_label_name'), mandatory: true },
    is.isFavoritePlaceLabel,
    i18n('formInput_favorite_label_error_invalid'),
    i18n('formInput_favorite_label_error_empty'),
  );

// Cards and codes

type CardOptions = Options & {
  prefix?: string | undefined;
  /** One of the backend's types. */
  cardType?: string | undefined;
  /** Of the whole number, with its prefix. */
  length?: number | undefined;
  mustCheckLuhn?: boolean;
  invalidLabel?: string | undefined;
  /** A number that the backend has refused. */
  refusedNumber?: string | undefined;
};

export const inputDiscountCardNumberDescriptor = ({
  label = i18n('formInput_discountCardNumber_label'),
  mandatory = false,
  prefix = '',
  cardType,
  length = 17,
  mustCheckLuhn = true,
  invalidLabel = i18n('formInput_discountCardNumber_error_invalid'),
  refusedNumber,
}: CardOptions = {}) =>
  describe(
    { label, mandatory, prefix, maxLength: length - prefix.length, keyboard: 'numeric' },
    (value) =>
      prefix + value !== refusedNumber && is.isDiscountCardNumber(prefix + value, cardType, length, mustCheckLuhn),
    invalidLabel,
    i18n('formInput_discountCardNumber_error_empty'),
  );

export const inputLoyaltyNumberDescriptor = ({ mandatory = false, prefix = '' } = {}) =>
  describe(
    {
      label: i18n('formInput_loyaltyNumber_label'),
      mandatory,
      prefix,
      maxLength: 17 - prefix.length,
      keyboard: 'numeric',
      format: without(/\D/g),
    },
    (value) => is.isLoyaltyCardNumber(prefix + value),
    i18n('formInput_loyaltyNumber_error_invalid'),
    i18n('formInput_loyaltyNumber_error_empty'),
  );

export const inputFareCodeEnterpriseDescriptor = (
  label: string,
  invalidText: string,
  { mandatory = false, maxLength = 7 } = {},
) => describe({ label, mandatory, maxLength }, is.isFceCode, invalidText, i18n('formInput_emptyField'));

export const inputPallistoCodeDescriptor = () =>
  describe(
    { label: i18n('formInput_pallistoCode_label'), maxLength: 20 },
    is.isPallistoCode,
    i18n('formInput_pallistoCode_error_invalid'),
    i18n('formInput_emptyField'),
  );

export const inputPromoCodeDescriptor = (
  label: string,
  invalidText: string,
  { mandatory = false, minLength, maxLength }: { mandatory?: boolean; minLength: number; maxLength: number },
) =>
  describe(
    { label, mandatory, maxLength, autoCapitalize: 'characters', format: upperCase },
    (value) => is.isPromoCode(value, minLength, maxLength),
    invalidText,
    i18n('formInput_emptyField'),
  );

// Payment

export const inputCreditCardNumberDescriptor = (): InputDescriptor => ({
  label: i18n('securedPaymentCardNumber'),
  mandatory: true,
  maxLength: 23,
  keyboard: 'numeric',
  autoComplete: 'cc-number',
  format: mask('#### #### #### #### ###', true),
  validate: (value) => {
    const digits = value.replaceAll(' ', '');
    if (digits.length < 11) return i18n('formInput_credit_card_number_error_empty');
    return is.isLuhn(digits) ? undefined : i18n('formInput_credit_card_number_error_invalid');
  },
});

export const inputExpirationDateDescriptor = (): InputDescriptor => ({
  label: i18n('securedPaymentExpirationDate'),
  mandatory: true,
  maxLength: 5,
  keyboard: 'numeric',
  autoComplete: 'cc-exp',
  format: mask('?#/##'),
  validate: (value) =>
    value
      ? {
          valid: undefined,
          invalid: i18n('formInput_credit_card_expiration_date_error_invalid'),
          expired: i18n('formInput_credit_card_expiration_date_error_expired'),
          faraway: i18n('formInput_credit_card_expiration_date_error_faraway'),
        }[is.judgeExpirationDate(value)]
      : i18n('formInput_credit_card_expiration_date_error_empty'),
});

export const inputCvvDescriptor = ({ hasFourDigits = false, mandatory = true } = {}) =>
  describe(
    {
      label: i18n('formInput_cvv_label'),
      mandatory,
      maxLength: hasFourDigits ? 4 : 3,
      keyboard: 'numeric',
      autoComplete: 'cc-csc',
    },
    (value) => is.isCvvCode(value, hasFourDigits),
    i18n('formInput_cvv_error_invalid'),
    i18n('formInput_cvv_error_empty'),
  );

export const inputPaymentCardNameDescriptor = (label = i18n('formInput_paymentCardName_label')) =>
  describe(
    { label, mandatory: true, maxLength: 20 },
    is.isPaymentCardName,
    i18n('formInput_paymentCardName_invalid'),
    i18n('formInput_paymentCardName_empty'),
  );

// Trips

export const inputPnrDescriptor = () =>
  describe(
    {
      label: i18n('formInput_pnr_label'),
      mandatory: true,
      maxLength: 10,
      autoCapitalize: 'characters',
      format: upperCase,
      sanitize: trim,
    },
    is.isPnr,
    i18n('formInput_pnr_error_invalid'),
    i18n('formInput_pnr_empty'),
  );

export const inputPnrNameDescriptor = () =>
  describe(
    {
      label: i18n('formInput_pnr_name_label'),
      mandatory: true,
      autoComplete: 'family-name',
      autoCapitalize: 'characters',
      format: upperCase,
      sanitize: trim,
    },
    is.isName,
    i18n('formInput_lastName_error_invalid'),
    i18n('formInput_pnr_name_empty'),
  );

export const inputTrainNumberDescriptor = () =>
  describe(
    {
      label: i18n('formInput_trainNumber_label'),
      mandatory: true,
      maxLength: 6,
      keyboard: 'numeric',
      sanitize: trim,
    },
    is.isTrainNumber,
    i18n('formInput_trainNumber_error_invalid'),
    i18n('formInput_trainNumber_empty'),
  );

export const inputSeatNumberDescriptor = () =>
  describe(
    { label: i18n('formInput_seatNumber_label'), mandatory: true, maxLength: 4, keyboard: 'numeric' },
    is.isPlaceNumber,
    i18n('formInput_seatNumber_error_invalid'),
    i18n('formInput_seatNumber_error_empty'),
  );

export const inputCoachNumberDescriptor = () =>
  describe(
    { label: i18n('formInput_coachNumber_label'), mandatory: true, maxLength: 4, keyboard: 'numeric' },
    is.isPlaceNumber,
    i18n('formInput_coachNumber_error_invalid'),
    i18n('formInput_coachNumber_error_empty'),
  );

export function inputTravelerCountDescriptor(label: string, min: number, max: number): InputDescriptor {
  const problem = i18n('pricingLoriqTypologyCount_error', min, max);
  return describe(
    { label, mandatory: true, maxLength: 2, keyboard: 'numeric' },
    (value) => is.isTravelerCount(value, min, max),
    problem,
    problem,
  );
}

// Days

const isDate = (value: string) => readDate(value) !== undefined;

export const inputDateDescriptor = (label: string, additionalChecks: readonly InputAdditionalCheck[] = []) =>
  describe(
    { label, mandatory: true, maxLength: 10, keyboard: 'numeric', format: date },
    isDate,
    i18n('formInput_error_invalid'),
    i18n('formInput_emptyField'),
    additionalChecks,
  );

/** A day that is typed, or picked in a calendar. */
export const inputDatePickerDescriptor = (
  label: string,
  days: SelectableDays,
  {
    emptyText = i18n('formInput_emptyField'),
    additionalChecks = [],
  }: { emptyText?: string | undefined; additionalChecks?: readonly InputAdditionalCheck[] } = {},
): InputDescriptor => {
  const { validate } = inputDateDescriptor(label, additionalChecks);
  return {
    label,
    maxLength: 10,
    keyboard: 'numeric',
    format: date,
    days,
    validate: (value) => (value ? validate!(value) : emptyText),
  };
};

export const inputTrainDepartureDateDescriptor = (days: SelectableDays) =>
  describe(
    {
      label: `${i18n('formInput_departureDate_label')} ${i18n('dateFormat')}`,
      mandatory: true,
      maxLength: 10,
      keyboard: 'numeric',
      format: date,
      days,
    },
    is.isTrainDepartureDate,
    i18n('formInput_error_invalid'),
    i18n('formInput_departureDate_empty'),
  );

/** A month such as 10/2026. */
export const inputFindReferenceDateDescriptor = (label: string) =>
  describe(
    { label, mandatory: true, maxLength: 7, keyboard: 'numeric', format: mask('##/####') },
    (value) => value.length === 7 && readMonth(value) !== undefined,
    i18n('formInput_error_invalid'),
    i18n('formInput_emptyField'),
  );

/** Whether a day is at the latest that of the given one. */
export const maxDateSelector = (maxDate: Temporal.PlainDate) => (day: Temporal.PlainDate) =>
  Temporal.PlainDate.compare(day, maxDate) <= 0;

/** The bounds themselves are right. The date is the one that the owner holds, not the one in the field. */
export const minMaxDateAdditionalCheck =
  (
    value: Temporal.PlainDate | undefined,
    min: Temporal.PlainDate,
    max: Temporal.PlainDate,
    tooFar = i18n('datepicker_error_dateTooFar', 4),
  ): InputAdditionalCheck =>
  () => {
    if (!value) return undefined;
    if (Temporal.PlainDate.compare(value, min) < 0) return i18n('invalidDate');
    return Temporal.PlainDate.compare(value, max) > 0 ? tooFar : undefined;
  };
