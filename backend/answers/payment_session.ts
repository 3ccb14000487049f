/*
 * Turns a finalization into what the app needs to take a payment: total, deadline, accepted means
 * and, for a signed-in passenger, saved cards. It reads only the bookings and the end from the
 * finalization and changes nothing. Cards are the one means offered in the list, next to the
 * separate Apple Pay settings, and the token service is addressed under the origin of the call.
 */
import { MeaMini } from '#/sdk_model/common/message_blocks';
import { MonetaryAmount } from '#/sdk_model/common/money_and_periods';
import { EligibleCardBrands } from '#/sdk_model/payment/card_brands_and_card_types';
import {
  CreatedFinalizationAndUpdatedContacts,
  OrderSummaryAmount,
  OrderSummaryInfos,
  PaymentCardSave,
  PaymentExpiration,
} from '#/sdk_model/payment/created_finalization_and_updated_contacts';
import {
  EligibleAccountPaymentCard,
  EligibleAccountPaymentCards,
  PaymentCardEligibilityDescription,
  PaymentCardExpirationDescription,
} from '#/sdk_model/payment/eligible_account_payment_cards';
import {
  CardPaymentMean,
  EligiblePaymentMeans,
  PaymentMean,
  UnavailablePaymentMeans,
} from '#/sdk_model/payment/eligible_and_unavailable_payment_means';
import { ApplePayPayment, InAppSdkSession, PaymentSdkSession } from '#/sdk_model/payment/payment_sdk_session';
import { accountOf } from '../accounts';
import type { Call } from '../app';
import { amountOf } from '../bookings';
import type { Finalization } from '../state';
import { allBrands } from './card_brands';
import { titleOf } from './cart_item';
import { legalInfoOf } from './legal';

/** All that the payment screen needs. */
export function paymentSessionFor(
  { bookings, end }: Finalization,
  { labels, origin, session }: Pick<Call, 'labels' | 'origin' | 'session'>,
): CreatedFinalizationAndUpdatedContacts {
  const { payment } = labels.texts;
  // Sum in cents. The summary below uses it twice: as a formatted label and, divided by 100, as a
  // number in euros, so 7450 becomes 74.5.
  const total = bookings.reduce((sum, booking) => sum + amountOf(booking), 0);
  // The deadline is stored as epoch milliseconds and turned into Paris time here, so the "pay
  // before" text shows French time wherever the phone is.
  const expirationDate = Temporal.Instant.fromEpochMilliseconds(end).toZonedDateTimeISO('Europe/Paris');
  // Both brand lists are filled from allBrands, so they can't disagree. In paymentExpiration the
  // texts are spread first, which lets the computed date and message win over any text of the same
  // name.
  return new CreatedFinalizationAndUpdatedContacts({
    applePayPayment: new ApplePayPayment({
      countryCode: 'FR',
      currencyCode: 'EUR',
      displayName: 'Railvo',
      merchantCapabilities: ['3DS'],
      merchantIdentifier: 'merchant.example.railvo',
      requiredBillingContactFields: [],
      requiredShippingContactFields: [],
      shippingMethods: [],
      supportedNetworks: ['visa', 'masterCard'],
    }),
    eligibleAccountCards: savedCardsOf(session?.email, payment.cardIsValid),
    eligibleCardBrands: new EligibleCardBrands({ cardBrands: allBrands, description: payment.brands }),
    eligiblePaymentMeans: new EligiblePaymentMeans({
      description: payment.means,
      paymentMeans: [
        new PaymentMean({
          cardPaymentMean: new CardPaymentMean({ cardBrands: allBrands }),
          label: payment.card,
          type: 'CARD',
        }),
      ],
    }),
    faqUrl: 'https://www.railvo.example/paiement',
    orderSummary: new OrderSummaryInfos({
      legalInfo: legalInfoOf(labels),
      productLabels: bookings.map(titleOf),
      totalAmount: new OrderSummaryAmount({
        label: labels.price(total),
        monetaryAmount: new MonetaryAmount({ currency: 'EUR', value: total / 100 }),
      }),
    }),
    paymentCardSave: new PaymentCardSave({ isPaymentCardSaveAllowed: false }),
    paymentExpiration: new PaymentExpiration({
      ...payment.expired,
      expirationDate,
      mea: new MeaMini({ description: payment.payBefore(labels.time(expirationDate)), severity: 'info_message' }),
    }),
    paymentSdkSession: new PaymentSdkSession({
      inAppSdk: new InAppSdkSession({ publicKeyValue: '', serviceUrl: `${origin}/psp/token`, serviceVersion: '1' }),
      merchantId: 'railvo',
    }),
    unavailablePaymentMeans: new UnavailablePaymentMeans({ description: '', paymentMeans: [] }),
  });
}

/**
 * Wraps the cards saved in an account for display. The session is optional, so without an email no
 * account is looked up.
 */
function savedCardsOf(email: string | undefined, isValid: string): EligibleAccountPaymentCards | undefined {
  const saved = email ? accountOf(email).paymentCards : [];
  // No saved cards gives undefined rather than an empty list, which leaves the whole block unset
  // in the session.
  if (!saved.length) return undefined;
  // Each saved card gets the same eligible status and the same text; nothing in the card itself is
  // looked at for this.
  const paymentCards = saved.map(
    (paymentCard) =>
      new EligibleAccountPaymentCard({
        eligibilityDescription: new PaymentCardEligibilityDescription({ isCardEligible: true }),
        expirationDescription: new PaymentCardExpirationDescription({
          expirationMeaMini: new MeaMini({ description: isValid, severity: 'positive' }),
          isCardDisabled: false,
          status: 'OK',
        }),
        paymentCard,
      }),
  );
  return new EligibleAccountPaymentCards({ paymentCards });
}
