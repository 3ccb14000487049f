import { expect, test } from 'vitest';
import { cardTypeOf } from './card_brands_and_card_types';
import { EligiblePaymentMeans } from './eligible_and_unavailable_payment_means';
import { CguRequest, FlexEnrollmentRequest } from './payg_sign_up';

test('a buyer picks among the means that the app has a form for', () => {
  const types = ['PAYPAL', 'CARD', 'APPLEPAY', 'SPLIT_PAYMENT_3'];
  const means = EligiblePaymentMeans.read({
    description: 'Moyens de paiement',
    paymentMeans: types.map((type) => ({ label: type, type })),
  });
  const available = (offered: EligiblePaymentMeans) => offered.availableEligiblePaymentMeans.map(({ type }) => type);
  expect(available(means)).toEqual(['CARD', 'APPLEPAY', 'SPLITPAYMENT3']);
  expect(available(means.withoutApplePay())).toEqual(['CARD', 'SPLITPAYMENT3']);
  expect([means, means.withoutApplePay()].map((offered) => offered.applePayAvailable)).toEqual([true, false]);
});

test('a saved card can be of a scheme that the app does not know', () => {
  expect(['MAESTRO', 'maestro', ''].map(cardTypeOf)).toEqual(['MAESTRO', undefined, undefined]);
});

test('signing up for pay-as-you-go sends the fixed values of the service', () => {
  const cgu = new CguRequest({ validated: true, version: '' });
  expect(FlexEnrollmentRequest.of(cgu, false).write()).toEqual({
    cgu: { validated: true, version: '' },
    charte: { validated: false, version: '1' },
    device: { id: '1', os: 'android' },
  });
});
