/*
 * Tells which brands a card number may have from its first digit alone. A number starting with 4
 * gives CB and Visa, with CB preferred because it stands first in its list.
 */
import { Description } from '#/sdk_model/common/messages';
import { CardBrand, PaymentCardBrands } from '#/sdk_model/payment/card_brands_and_card_types';
import type { Answers } from '../app';
import { siteLink } from './legal';
import { refuse } from './refuse';

const cb = new CardBrand({ code: 'CB', label: 'CB' });
const byFirstDigit: Readonly<Record<string, readonly [CardBrand, ...CardBrand[]]>> = {
  3: [new CardBrand({ code: 'AMEX', label: 'American Express' })],
  4: [cb, new CardBrand({ code: 'VISA', label: 'Visa' })],
  5: [cb, new CardBrand({ code: 'MASTERCARD', label: 'Mastercard' })],
};
/**
 * The Set drops the second CB, which works because both lists hold the same cb object. Four brands
 * remain.
 */
export const allBrands: readonly CardBrand[] = [...new Set(Object.values(byFirstDigit).flat())];

export const cardBrands: Answers = {
  getPaymentCardBrands({ params: { prefix = '' }, labels: { texts } }) {
    // An empty prefix or an unlisted digit finds nothing and ends in the refusal below.
    const brands = byFirstDigit[prefix.slice(0, 1)];
    if (brands) return new PaymentCardBrands({ possibleCardBrands: brands, preferredCardBrand: brands[0] });
    const { title, subTitle } = texts.refusals.brand;
    return refuse(texts.refusals.brand, {
      description: new Description({ links: [siteLink(texts.help, 'paiement')], subTitle, title }),
      type: '/finalization/payment-card-brands/not-found-error',
    });
  },
};
