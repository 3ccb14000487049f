/*
 * Builds lists of made-up users and payment cards from two small factories. Birth years and expiry
 * dates are reckoned from the current year, so that the ages stay in their brackets and the cards
 * stay valid as time goes by.
 */
import type { Civility } from '#/sdk_model/common/money_and_periods';
import type { CardType } from '#/sdk_model/payment/card_brands_and_card_types';

/** People and cards that don't exist, to fill forms with on test servers. */

export interface FakeUser {
  readonly label: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly civility: Civility;
  /** As "31/12/1990". */
  readonly birthDate: string;
  readonly email: string;
  /**
   * The key is absent, not undefined, for users without a phone.
   */
  readonly phoneNumber?: string;
}

/**
 * The birthday is 15 June, so a user made with year - 20 is 19 until that day and 20 from then on.
 * Bear this in mind when choosing a year close to the edge of an age bracket.
 */
const user = (
  firstName: string,
  typology: string,
  year: number,
  civility: FakeUser['civility'],
  phoneNumber?: string,
): FakeUser => ({
  label: `${firstName} (${typology}) `,
  firstName,
  lastName: 'Essai',
  civility,
  birthDate: `15/06/${year}`,
  email: `${firstName.toLowerCase()}@example.fr`,
  ...(phoneNumber && { phoneNumber }),
});

/**
 * Read once, when the module loads, and shared by both lists.
 */
const year = new Date().getFullYear();
export const fakeUsers: readonly FakeUser[] = [
  user('Camille', 'ADULT', year - 40, 'MADAM'),
  user('Noa', 'YOUNG', year - 20, 'MISTER'),
  user('Louise', 'ADULT + Phone', year - 45, 'MADAM', '0639980001'),
  user('Hugo', 'YOUNG + Phone', year - 22, 'MISTER', '0639980002'),
  user('Odette', 'SENIOR', year - 70, 'MADAM'),
  user('Marcel', 'SENIOR + Phone', year - 75, 'MISTER', '0639980003'),
];

export interface FakePaymentCard {
  readonly label: string;
  readonly number: string;
  readonly cvv: string;
  /** As "12/31". */
  readonly expiry: string;
  readonly cardType: CardType;
}

/**
 * The expiry is December three years ahead, cut to two digits: in 2027 it gives "12/30". The cvv
 * is the same for each card.
 */
const card = (label: string, number: string, cardType: CardType): FakePaymentCard => ({
  label,
  number,
  cvv: '123',
  expiry: `12/${String(year + 3).slice(-2)}`,
  cardType,
});

export const fakePaymentCards: readonly FakePaymentCard[] = [
  card('CB 3DS v2', '4999000000030002', 'CB'),
  card('CB Non 3DS', '4999000000000005', 'CB'),
  card('MasterCard 3DS V2', '5100000000030005', 'MASTERCARD'),
  card('MasterCard 3DS V1', '5100000000030013', 'MASTERCARD'),
  card('VISA\t3DS V2', '4000000000030009', 'VISA'),
  card('VISA\t3DS V1', '4000000000030017', 'VISA'),
  card('Maestro', '6304000000030007', 'MAESTRO'),
  card('AMEX', '370000000003006', 'AMEX'),
  card('AMEX Non 3ds', '370000000000002', 'AMEX'),
];
