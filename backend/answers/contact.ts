/*
 * Tells whether an address has signed in before and names the countries to choose from.
 */
import { SearchAccountResponseSuccess } from '#/sdk_model/account/account_creation';
import { Countries, Country } from '#/sdk_model/payment/countries';
import type { Answers } from '../app';

/** Any other address gets an account when someone signs in with it. */
const firstAccounts = ['jeanne.martin@example.fr', 'paul.durand@example.fr'];
const countries = ['FR', 'BE', 'CH', 'LU', 'DE', 'ES', 'IT', 'NL'];

export const contact: Answers = {
  searchAccount({ body, state }) {
    // Addresses of stored sessions count next to the two fixed ones. The one asked about is put in
    // lower case before the comparison.
    const known = [...firstAccounts, ...state.data.sessions.map(({ email }) => email)];
    return new SearchAccountResponseSuccess({ accountExists: known.includes(body.email.toLowerCase()) });
  },

  getCountries({ labels: { language } }) {
    // Country names follow the request's language; a code without a name is shown as it is.
    const names = new Intl.DisplayNames(language, { type: 'region' });
    return new Countries({ countries: countries.map((id) => new Country({ id, label: names.of(id) ?? id })) });
  },
};
