import { useState } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import { currentLocale, i18n } from '#/i18n';
import { useRouter } from '#/platform/router/view';
import { CountrySheet } from './country_sheet';
import { Flag } from './flag';
import { Input } from './input';
import { inputMobileNumberDescriptor } from './input_descriptors';
import {
  completeNumber,
  countryOf,
  type NationalNumber,
  toInternationalNumber,
  toNationalNumber,
} from './phone_numbers';
import css from './phone_input.module.css';

type Props = {
  /** The number as it is dialled from anywhere, or an empty text. */
  value: string;
  onChange: (value: string) => void;
  /** The country of numbers that don't name theirs. */
  countryCode?: string;
  label?: string | undefined;
  mandatory?: boolean;
  disabled?: boolean | undefined;
  autoFocus?: boolean | undefined;
  error?: string | undefined;
  onInfo?: (() => void) | undefined;
};

/** A mobile number of any country, typed as at home. */
export function PhoneInput({ value, onChange, countryCode = 'FR', label, mandatory = false, ...field }: Props) {
  const router = useRouter();
  const read = () => toNationalNumber(value, country) ?? { country, text: '' };
  const [{ number, told }, setState] = useState(() => ({
    number: { country: countryOf(countryCode), text: '' },
    told: '',
  }));
  const { country } = number;
  const countryName = new Intl.DisplayNames(currentLocale(), { type: 'region' }).of(country);
  if (value !== told) setState({ number: read(), told: value });

  function change(next: NationalNumber) {
    const international = toInternationalNumber(next);
    setState({ number: next, told: international });
    onChange(international);
  }

  async function chooseCountry() {
    const chosen = await router.push(CountrySheet({ chosen: country }));
    if (chosen) change({ ...number, country: chosen });
  }

  return (
    <Input
      {...inputMobileNumberDescriptor({ label, mandatory })}
      {...field}
      value={number.text}
      onChange={(text) => change(completeNumber(text, country) ?? { country, text })}
      before={
        <button
          type="button"
          className={css.country}
          aria-label={`${i18n('formInput_mobileNumber_changeCountry_srLabel')}, ${countryName}`}
          disabled={field.disabled}
          onClick={() => void chooseCountry()}
        >
          <Flag country={country} />
          <Icon name="NavigationAndAction/arrow_down" />
        </button>
      }
    />
  );
}
