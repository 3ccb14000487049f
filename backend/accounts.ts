/*
 * Derives an account from nothing but an e-mail address, so the same address gives the same
 * identifier and holder each time and no account is stored. Saved payment cards are the exception:
 * they are looked up by the exact address.
 */
import { createHash } from 'node:crypto';
import { Account } from '#/sdk_model/account/account';
import { PaymentCard } from '#/sdk_model/account/payment_card';
import { PersonalData } from '#/sdk_model/account/personal_data';

const savedCard = new PaymentCard({
  expirationDate: '12/2034',
  id: '1',
  isMain: true,
  label: 'Carte principale',
  maskedNumber: '**** **** **** 0005',
  type: 'VISA',
});
const savedCards: Readonly<Record<string, readonly PaymentCard[]>> = { 'jeanne.martin@example.fr': [savedCard] };

export const hash = (text: string) => createHash('sha256').update(text).digest('hex');

/** Every e-mail address has an account, whose holder is called as the address says. */
export function accountOf(email: string): Account {
  const names = email.split('@')[0]!.split('.');
  const [firstname = '', lastname = 'Martin'] = names.map((name) => name.slice(0, 1).toUpperCase() + name.slice(1));
  return new Account({
    accountId: hash(email).slice(0, 12),
    companions: [],
    discountCards: [],
    isDematerialized: true,
    newsletters: [],
    paymentCards: savedCards[email] ?? [],
    personalData: new PersonalData({
      ageRank: 'ADULT',
      civility: 'MADAM',
      displayName: `${firstname} ${lastname}`,
      editableFields: [],
      email,
      firstname,
      initials: firstname.slice(0, 1) + lastname.slice(0, 1),
      lastname,
    }),
  });
}
