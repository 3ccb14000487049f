import type { CardType } from '#/sdk_model/payment/card_brands_and_card_types';
import type {
  PaymentMeanType,
  UnavailablePaymentMean,
} from '#/sdk_model/payment/eligible_and_unavailable_payment_means';
import type { PaypagePaymentMeanType } from '#/sdk_model/payment/finalize_existing_finalization_request';
import type { IconName } from './icon';

const cards: Readonly<Record<CardType, IconName>> = {
  VISA: 'PaymentCard/visa',
  MASTERCARD: 'PaymentCard/mastercard',
  CB: 'PaymentCard/cb',
  ECB: 'PaymentCard/cb',
  AMEX: 'PaymentCard/amex',
  MAESTRO: 'PaymentCard/maestro',
};
const means: Readonly<Record<PaymentMeanType, IconName>> = {
  CARD: 'PaymentCard/cb',
  PAYPAL: 'PaymentCard/paypal',
  IDEAL: 'PaymentCard/ideal',
  KLARNA: 'PaymentCard/klarna',
  CVCO: 'PaymentCard/ancv',
  APPLEPAY: 'PaymentCard/apple_pay',
  SPLITPAYMENT3: 'PaymentCard/alma_pay',
  SPLITPAYMENT4: 'PaymentCard/alma_pay',
};

export const cardLogo = (type: CardType): IconName => cards[type];
export const paymentMeanLogo = (type: PaymentMeanType): IconName => means[type];

/** The type of a mean that cannot be used is a text: a card's, a mean's, or one that has no logo. */
export function unavailableMeanLogo({ type }: Pick<UnavailablePaymentMean, 'type'>): IconName | undefined {
  const mean = type.replaceAll('_', '');
  if (Object.hasOwn(cards, type)) return cards[type as CardType];
  return Object.hasOwn(means, mean) ? means[mean as PaymentMeanType] : undefined;
}

/** The same mean on the payment page, which takes neither cards nor Apple Pay. */
export const toPaypage = (type: PaymentMeanType): PaypagePaymentMeanType | undefined =>
  type === 'CARD' || type === 'APPLEPAY' ? undefined : type;

/** Marks the means that are paid on a partner's page. */
export const finalizeButtonIcon = (type: PaymentMeanType): IconName | undefined =>
  type === 'SPLITPAYMENT3' || type === 'SPLITPAYMENT4' ? 'NavigationAndAction/external_link' : undefined;
