/*
 * Builds the confirmation of a paid order out of its purchases. Amounts are summed in cents, each
 * purchase becomes both a cart item and a full trip, and details that exist once per order, such
 * as email, reference and transaction id, come from the first purchase. The payment answers call
 * it for a fresh payment and again when a paid order is asked for once more.
 */
import { FinalizedOrder, SavedTrip } from '#/sdk_model/payment/finalized_order';
import { FinalizationOrderReassurance } from '#/sdk_model/payment/order_information_and_reassurance';
import { Merchant, OrderTransaction, PaymentCardType } from '#/sdk_model/payment/order_transaction';
import type { Call } from '../app';
import { amountOf, type Purchase } from '../bookings';
import { cartItemOf } from './cart_item';
import { icon } from './trains';
import { shareInformationOf, tripOf } from './trip';

/** What the confirmation shows, with the trips for the phone to keep. */
export async function orderOf(
  purchases: readonly Purchase[],
  call: Pick<Call, 'labels' | 'origin' | 'state'>,
): Promise<FinalizedOrder> {
  const { labels, state } = call;
  const { order } = labels.texts;
  // The list must hold at least one purchase: the email, reference and transaction id below are
  // read from this one without a check.
  const first = purchases[0]!;
  // In cents, so 4550 and 2900 make 7450, which the transaction shows as "74.50 €".
  const total = purchases.reduce((sum, purchase) => sum + amountOf(purchase), 0);
  // Promise.all keeps the order of the purchases, so trips[0] belongs to the first purchase. One
  // trip that fails makes the whole confirmation fail.
  const trips = await Promise.all(purchases.map((purchase) => tripOf(purchase, call)));
  return new FinalizedOrder({
    addToCalendarInformation: trips[0]?.calendar,
    discountCardsToCache: [],
    email: first.buyer.email,
    isPreReserved: false,
    items: purchases.map((purchase) => cartItemOf(purchase, labels)),
    reassurance: new FinalizationOrderReassurance({
      emailSentLabel: order.emailSent(first.buyer.email),
      icon: icon('Payment', 'payment_card'),
      title: order.thanks,
    }),
    shareInformation: shareInformationOf(first, labels),
    totalPriceLabel: labels.price(total),
    transaction: new OrderTransaction({
      // The app reads a number from it, whatever the language.
      amountLabel: `${(total / 100).toFixed(2)} €`,
      authorizationId: first.reference,
      cardType: new PaymentCardType({ securedIcon: icon('PaymentCard', 'cb-secured'), securedLabel: 'CB' }),
      ctaLabel: order.transaction,
      dateLabel: labels.dayAndTime(state.now()),
      isTransactionDetailsToDisplay: true,
      merchant: new Merchant({ address: 'Railvo, Paris', label: 'Railvo' }),
      operationLabel: order.payment,
      reference: first.reference,
      transactionId: first.id.slice(0, 8),
      transactionLabel: order.transaction,
      usageMode: order.online,
    }),
    trips: trips.map(({ id }) => new SavedTrip({ tripId: id, version: '1' })),
    tripsToCache: trips,
  });
}
