/*
 * Checks which buyer an account gives and how prices are written, both with the French texts
 * loaded.
 */
import { expect, test } from 'vitest';
import { loadTexts } from '#/i18n';
import { Account } from '#/sdk_model/account/account';
import { toBuyer } from './account_buyer';
import { toPrice } from './to_price';

/**
 * What all cases share. Civility and birthdate are missing here, so they are absent unless a case
 * names them.
 */
const person = {
  ageRank: '',
  displayName: '',
  editableFields: [],
  firstname: 'Anne',
  initials: 'AM',
  lastname: 'Martin',
};
const account = (personalData: object) =>
  Account.read({
    companions: [],
    discountCards: [],
    isDematerialized: false,
    newsletters: [],
    paymentCards: [],
    personalData: { ...person, ...personalData },
  });

// Midnight at +02:00 must stay 10 May. Without a civility the label takes the masculine form, and
// OTHER gives no civility at all.
test.each([
  [{ civility: 'MADAM', birthdate: '1990-05-10T00:00:00.000+02:00' }, 'MADAM', 'Née le 10/05/1990'],
  [{ birthdate: '1990-05-10' }, undefined, 'Né le 10/05/1990'],
  [{ civility: 'OTHER' }, undefined, undefined],
])('an account with %o begins a buyer', async (personalData, civility, dateOfBirthLabel) => {
  await loadTexts('fr');
  const buyer = toBuyer(account(personalData));
  expect([buyer.civility, buyer.dateOfBirthLabel, buyer.lastName]).toEqual([civility, dateOfBirthLabel, 'Martin']);
});

test('a price has decimals where it needs them', async () => {
  await loadTexts('fr');
  // French formatting uses special spaces, so they are made plain before comparing.
  expect([12, 12.5, 1200].map((amount) => toPrice(amount).replace(/\s/g, ' '))).toEqual(['12 €', '12,50 €', '1 200 €']);
});
