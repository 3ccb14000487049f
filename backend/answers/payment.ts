/*
 * Takes a cart from checkout to paid trips. Creating a finalization freezes the bookings, buyer
 * and deadline under a random id; paying then acts on the outcome read from the card token, either
 * finishing at once, refusing, or sending the buyer to a bank page whose result is picked up when
 * payment resumes. The finalization in the state links these calls, together with the device id
 * that each of them checks or stores. Success on either path ends in complete, which alone writes
 * trips.
 */
import { randomUUID } from 'node:crypto';
import { InvalidParam } from '#/sdk_model/common/messages';
import type { FinalizationTraveler } from '#/sdk_model/payment/finalization_buyer_and_travellers';
import { FinalizationOutput, FinalizationWaitingACS } from '#/sdk_model/payment/finalization_output';
import type { FinalizedOrder } from '#/sdk_model/payment/finalized_order';
import type { Answers, Call } from '../app';
import type { Booking, Purchase } from '../bookings';
import { outcomeOfToken } from '../payment_provider';
import { chance } from '../railway/fares';
import { Refusal } from '../refusal';
import type { Finalization, State } from '../state';
import type { Traveler } from '../travelers';
import { bookingsOf } from './cart';
import { orderOf } from './order';
import { paymentSessionFor } from './payment_session';
import { refuse } from './refuse';
import { ownerOf } from './trips';

type Ask = Pick<Call, 'labels' | 'origin' | 'session' | 'state' | 'visitor'>;

/** How often in a row the bank may refuse until the cart is emptied. */
const mostRefusals = 3;

export const payment: Answers = {
  create({ body, ...call }) {
    const { labels, state, visitor } = call;
    const { buyer, deliveryModes, travelers } = body;
    // An address that begins with "refused@" brings about the invalid contact answer, before the
    // cart is read or anything is stored.
    if (buyer.email.startsWith('refused@')) {
      const name = 'buyer.email';
      refuse(labels.texts.refusals.contact, {
        invalidParams: [new InvalidParam({ name, userMessage: labels.texts.refusals.contact.subTitle })],
        type: '/finalization/invalid-contact',
      });
    }
    const bookings = bookingsOf(call);
    if (!bookings.length) {
      refuse(labels.texts.refusals.expired, { behaviour: 'UNRECOVERABLE', type: '/booking/not-found' }, 404);
    }
    // Falls back to 15 minutes only when holdMinutes is null or undefined, so a setting of 0 stays
    // 0.
    const end = state.now().add({ minutes: state.data.control.holdMinutes ?? 15 }).epochMilliseconds;
    // Bookings and finalization share one deadline. A booking that the request doesn't name gets
    // an empty list, and its travelers keep the details they had.
    for (const booking of bookings) {
      booking.heldUntil = end;
      const named = travelers.find(({ tripId }) => tripId === booking.id)?.travelers ?? [];
      booking.travelers = booking.travelers.map((each) => withContact(each, named));
    }
    const finalization: Finalization = {
      device: visitor['x-user-device-id']!,
      bookings,
      buyer: { civility: buyer.civility, email: buyer.email, firstName: buyer.firstName, lastName: buyer.lastName },
      deliveryModes: Object.fromEntries(deliveryModes.map(({ groupId, deliveryMode }) => [groupId, deliveryMode])),
      end,
    };
    // A UUID is never an integer-like key, so the object keeps its entries in order of insertion.
    // The search for the latest finalization in pay depends on that.
    state.data.finalizations[randomUUID()] = finalization;
    state.save();
    return new FinalizationOutput({ createdFinalization: paymentSessionFor(finalization, call) });
  },

  async pay({ body, ...call }) {
    const { data } = call.state;
    const device = call.visitor['x-user-device-id'];
    // Picks the newest finalization of this device; older ones from abandoned checkouts stay in
    // the state but are passed over.
    const last = Object.entries(data.finalizations).findLast(([, each]) => each.device === device);
    const [finalizationId, finalization] = last ?? [];
    // Must come before the deadline check: an order already paid is still answered with its
    // confirmation after its time has run out.
    if (finalization?.isPaid) return new FinalizationOutput({ finalizedOrder: await complete(finalization, call) });
    if (!finalizationId || !finalization || finalization.end < call.state.now().epochMilliseconds) {
      refuse(call.labels.texts.refusals.expired, { behaviour: 'UNRECOVERABLE', type: '/finalization/expired' });
    }
    // With both kinds of card in the request, the unregistered one wins.
    const { paymentToken } = body.unregisteredCard ?? body.registeredCard ?? {};
    if (!paymentToken) throw new Refusal(400, { type: '/finalization/no-payment-token' });
    const outcome = outcomeOfToken(paymentToken);
    switch (outcome) {
      case 'asksBuyer':
      case 'refusesBuyer': {
        const willRefuse = outcome === 'refusesBuyer';
        // Kept for resumePayment, which decides by these two flags. A new attempt overwrites the
        // result of the one before.
        finalization.atBank = { returnUrl: body.returnUrl ?? '/', isAccepted: false, willRefuse };
        call.state.save();
        const url = `${call.origin}/acs/${finalizationId}`;
        return new FinalizationOutput({
          waitingForACSFinalization: new FinalizationWaitingACS({ finalizationId, url }),
        });
      }
      // An ordinary refusal leaves cart and finalization as they are, so the buyer can try again
      // until the deadline. As refuse returns never, control can't run on into the next case.
      case 'refuses':
        refuse(call.labels.texts.refusals.bank, { type: '/finalization/payment-refused' });
      case 'refusesForGood':
        takeFromCart(finalization, call.state);
        // Has to happen before refuse, which throws; otherwise the emptied cart would not be
        // saved.
        call.state.save();
        refuse(call.labels.texts.refusals.card, {
          behaviour: 'UNRECOVERABLE',
          simpleRedirectionType: 'HOME',
          type: '/finalization/card-refused',
        });
      default:
        return new FinalizationOutput({ finalizedOrder: await complete(finalization, call) });
    }
  },

  resumePayment({ params, ...call }) {
    const { state, visitor } = call;
    const finalization = state.data.finalizations[params.finalizationId ?? ''];
    // An unknown id and one that belongs to another device get the same answer.
    if (!finalization || finalization.device !== visitor['x-user-device-id']) {
      throw new Refusal(404, { behaviour: 'UNRECOVERABLE', type: '/finalization/not-found' });
    }
    const { atBank, isPaid } = finalization;
    // Acceptance at the bank isn't enough when willRefuse is set: that attempt still ends as a
    // refusal below.
    if (isPaid || (atBank?.isAccepted && !atBank.willRefuse)) return complete(finalization, call);
    delete finalization.atBank;
    const cart = state.data.carts[finalization.device];
    // The count goes up with each failed return from the bank. Going from 2 to 3 takes this
    // finalization's bookings out and starts the count at 0 again; without a cart nothing is
    // counted.
    if (cart && ++cart.refusals === mostRefusals) takeFromCart(finalization, state);
    state.save();
    refuse(call.labels.texts.refusals.authentication, { type: '/finalization/authentication-refused' });
  },
};

/**
 * Lays the contact details from the checkout over a traveler, matched by id. Fields left out
 * there, and travelers without a match, keep their earlier values.
 */
function withContact(traveler: Traveler, named: readonly FinalizationTraveler[]): Traveler {
  const contact = named.find(({ id }) => id === traveler.id);
  return {
    ...traveler,
    birthDate: contact?.dateOfBirth ?? traveler.birthDate,
    cardNumber: contact?.discountCard?.number ?? traveler.cardNumber,
    firstName: contact?.firstName ?? traveler.firstName,
    lastName: contact?.lastName ?? traveler.lastName,
  };
}

/** Leaves what has been added since. */
function takeFromCart({ bookings, device }: Finalization, { data }: State): void {
  const cart = data.carts[device];
  // Matches by id, not by object. The cart is replaced rather than changed, and the callers save
  // the state afterwards.
  const taken = new Set(bookings.map(({ id }) => id));
  if (cart) data.carts[device] = { bookings: cart.bookings.filter(({ id }) => !taken.has(id)), refusals: 0 };
}

/** Makes trips of what has been paid. Whoever has lost the answer gets the same order again. */
function complete(finalization: Finalization, call: Ask): Promise<FinalizedOrder> {
  const purchases = finalization.bookings.map((booking): Purchase => purchaseOf(booking, finalization));
  // No await stands between this check and setting isPaid, so two calls at the same time can't
  // both write the trips. A repeated call skips the block and only builds the order again.
  if (!finalization.isPaid) {
    finalization.isPaid = true;
    for (const purchase of purchases) call.state.data.trips[purchase.id] = { owner: ownerOf(call), purchase };
    takeFromCart(finalization, call.state);
    call.state.save();
  }
  return orderOf(purchases, call);
}

/**
 * A delivery group is looked up by booking id; a booking without a chosen mode is delivered as
 * 'DIGITAL'.
 */
const purchaseOf = (booking: Booking, { buyer, deliveryModes }: Finalization): Purchase => ({
  ...booking,
  buyer,
  deliveryMode: deliveryModes[booking.id] ?? 'DIGITAL',
  reference: referenceFor(booking.id),
});

/** Six letters that are easy to tell apart. */
const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ';
/**
 * Derived from the booking id instead of being stored in the finalization, so a repeated order
 * shows the same reference only as long as chance gives the same number for the same key. A draw
 * of 0.5 gives index 12 of the 24 letters, an N. The draw must stay below 1, or the index would
 * pass the end and the reference would come out shorter.
 */
const referenceFor = (id: string) =>
  Array.from({ length: 6 }, (_, index) => letters[Math.floor(chance(`${id} ${index}`) * letters.length)]).join('');
