import type { CountryCode } from 'libphonenumber-js/max';
import { useState } from 'react';
import { Page } from '#/design_system/widgets/navigation/page';
import { currentLocale, i18n } from '#/i18n';
import { modal, type Page as RouterPage } from '#/platform/router/page';
import { useClose } from '#/platform/router/view';
import { Flag } from './flag';
import { Input } from './input';
import { listCountries, searchCountries } from './phone_numbers';
import css from './country_sheet.module.css';

type Props = { chosen: CountryCode };

/** Asks for a country: `await router.push(CountrySheet({ chosen }))`. */
export const CountrySheet: RouterPage<Props, CountryCode> = modal(async () => ({ default: Countries }), { open: 0.8 });

function Countries({ chosen }: Props) {
  const close = useClose(CountrySheet);
  const [query, setQuery] = useState('');
  const [countries] = useState(() => listCountries(currentLocale(), chosen));

  return (
    <Page title={i18n('formInput_mobileNumber_changeCountry_srLabel')}>
      <Input label={i18n('formInput_mobileNumber_searchByCountry')} value={query} onChange={setQuery} autoFocus />
      <ul className={css.countries}>
        {searchCountries(countries, query).map(({ code, name, dialCode }) => (
          <li key={code}>
            <button type="button" onClick={() => close(code)}>
              <Flag country={code} />
              <span>
                {name} <small>{dialCode}</small>
              </span>
            </button>
          </li>
        ))}
      </ul>
    </Page>
  );
}
