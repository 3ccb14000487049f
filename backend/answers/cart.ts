/*
 * Keeps one cart for each device and answers every change with the whole cart. Adding a travel
 * finds the search it came from, checks each direction, then stores a booking with a time limit.
 * Reading goes through bookingsOf, which leaves out bookings whose time is up, and cartOf turns
 * what remains into totals, items and the next step. Amounts stay in cents until they are put into
 * a MonetaryAmount.
 */
import { randomUUID } from 'node:crypto';
import type { TripBookingRequest } from '#/sdk_model/cart/booking_and_cart_update_requests';
import { Cart, CartSummary } from '#/sdk_model/cart/cart';
import { CartBuyer } from '#/sdk_model/cart/cart_buyer';
import { ConnectionIncitementCard } from '#/sdk_model/cart_options/legal_information';
import { OptionDescriptor } from '#/sdk_model/cart_options/option_descriptor';
import { Civility, MonetaryAmount } from '#/sdk_model/common/money_and_periods';
import { accountOf } from '../accounts';
import type { Answers, Call } from '../app';
import { amountOf, type Booking, travelsOf } from '../bookings';
import { idOf, type Journey, journeys } from '../railway/journeys';
import type { SeatWish } from '../railway/seats';
import { type Travel, travelsById } from '../railway/travels';
import { Refusal } from '../refusal';
import { cartItemOf, titleOf } from './cart_item';
import { deliveryGroupOf } from './delivery_modes';
import { legalInfoOf } from './legal';
import { refuse } from './refuse';
import { keyOf } from './search';

type Ask = Pick<Call, 'labels' | 'session' | 'state' | 'visitor'>;

export const cart: Answers = {
  getCart(call) {
    const bookings = bookingsOf(call);
    // A cart that was never filled and one whose bookings have all run out get the same 404.
    if (!bookings.length) throw new Refusal(404, { type: '/booking/not-found' });
    return cartOf(bookings, call);
  },

  addToCart({ body, ...call }) {
    const { state, visitor } = call;
    const travels = travelsById(body.selectedTravelId);
    // The last travel decides between train and coach. With an unknown id this comes out as true,
    // which does no harm because the missing travels are refused below.
    const isTrain = travels?.at(-1)?.journey.rides[0].train.mode !== 'COACH';
    // The key must be built as it was when the search was stored, from the itinerary, whether the
    // id names a single travel, and train or coach. The travelers come from that search, not from
    // the request.
    const search = state.data.searches[keyOf(body.itineraryId, travels?.length === 1, isTrain)];
    if (!travels || !search) throw new Refusal(404, { type: '/booking/unknown-travel' });
    const bookings = bookingsOf(call);
    // Both directions are checked before anything is pushed, so a refusal leaves the stored cart
    // as it was.
    for (const travel of travels) checkCanBeAdded(travel, bookings, call);

    const now = state.now();
    // soldOn fixes the day that fares are worked out for, so the price does not move while the
    // booking waits. With the default of 15 minutes, a travel added at 10:00 is held until 10:15;
    // a holdMinutes of 0 is respected, since ?? replaces just null and undefined.
    bookings.push({
      id: randomUUID(),
      travelId: body.selectedTravelId,
      travelers: search.travelers,
      seatWishes: seatWishesOf(body),
      luggage: luggageOf(body),
      soldOn: now.toPlainDate().toString(),
      heldUntil: now.add({ minutes: state.data.control.holdMinutes ?? 15 }).epochMilliseconds,
    });
    // bookings came filtered from bookingsOf, so writing them back also removes expired ones from
    // the state. The refusals count starts again at 0.
    state.data.carts[visitor['x-user-device-id']!] = { bookings, refusals: 0 };
    state.save();
    return cartOf(bookings, call);
  },

  deleteTravel({ params, ...call }) {
    // An unknown id removes nothing. Deleting the last booking returns an empty cart here, while
    // the next getCart answers 404.
    const bookings = bookingsOf(call).filter(({ id }) => id !== params.travelId);
    call.state.data.carts[call.visitor['x-user-device-id']!] = { bookings, refusals: 0 };
    call.state.save();
    return cartOf(bookings, call);
  },
};

/** What the device has in its cart and is still held. */
export function bookingsOf({ state, visitor }: Pick<Ask, 'state' | 'visitor'>): Booking[] {
  const all = state.data.carts[visitor['x-user-device-id']!]?.bookings ?? [];
  // The comparison is strict, so a booking is gone at the very millisecond its hold ends. Nothing
  // is deleted here; filter gives a new list that callers may change.
  return all.filter(({ heldUntil }) => heldUntil > state.now().epochMilliseconds);
}

/**
 * The result of refuse is dropped, so this check relies on it to throw.
 */
function checkCanBeAdded({ journey }: Travel, bookings: readonly Booking[], { labels: { texts } }: Ask): void {
  if (isLastOnChristmasEve(journey)) refuse(texts.refusals.soldOut, { type: '/booking/sold-out' }, 409);
  const isCoach = (each: Journey) => each.rides[0].train.mode === 'COACH';
  // A cart holds either coach travels or train travels. The outward travel stands for each
  // booking, and an empty cart accepts both kinds.
  if (bookings.some((booking) => isCoach(travelsOf(booking)[0].journey) !== isCoach(journey))) {
    refuse(texts.refusals.productMix, { type: '/booking/unsupported-product-mix' });
  }
}

/** Its last seat is always taken while someone chooses it. */
function isLastOnChristmasEve(journey: Journey): boolean {
  const { day, rides } = journey;
  // Other days leave here, before the day's journeys are worked out for comparison.
  if (day.month !== 12 || day.day !== 24) return false;
  const all = journeys(day, rides[0].from.station, rides.at(-1)!.to.station, rides[0].train.mode === 'COACH');
  // Compared by id because journeys builds its own list for the day, between the same two stations
  // and for the same kind of transport.
  return idOf(all.at(-1)!) === idOf(journey);
}

/**
 * Keyed by segment, which is the train number, so seatsOn can look a wish up by train. Both
 * directions share one record.
 */
function seatWishesOf({ selectedPlacements }: TripBookingRequest): Record<string, SeatWish> {
  const { outwardSelectedPlacement = [], inwardSelectedPlacement = [] } = selectedPlacements ?? {};
  return Object.fromEntries(
    [...outwardSelectedPlacement, ...inwardSelectedPlacement].map((placement) => {
      const { segmentId, selectedCloseToPlacementMode: near, selectedPreferencesPlacementMode: wish } = placement;
      const choices = wish?.placementChoices ?? [];
      // A missing or unreadable number becomes NaN and then undefined, as does 0; "12" becomes 12.
      // No wish for a given coach or seat is then passed on.
      const [coach, seat] = [near?.coachNumber, near?.seatNumber].map((number) => Number(number) || undefined);
      return [segmentId, { coach, seat, choices }];
    }),
  );
}

/**
 * Adds up the pieces for each segment. Negative quantities count as 0, so 2 and -1 make 2 and
 * cannot lower the price.
 */
const luggageOf = ({ segmentSelectedAdditionalServices: segments = [] }: TripBookingRequest) =>
  Object.fromEntries(
    segments.map(({ segmentId, selectedAdditionalServices: services }) => [
      segmentId,
      services.reduce((sum, { quantity }) => sum + Math.max(0, quantity), 0),
    ]),
  );

function cartOf(bookings: readonly Booking[], call: Ask): Cart {
  const { labels, session } = call;
  const { texts } = labels;
  const total = bookings.reduce((sum, booking) => sum + amountOf(booking), 0);
  // Cents become euros here, so a total of 4550 is sent as 45.5, while the label is made from the
  // cents.
  const totalPrice = new MonetaryAmount({ currency: 'EUR', value: total / 100 });
  const totalPriceLabel = labels.price(total);
  const items = bookings.map((booking) => cartItemOf(booking, labels));
  // Items without an expiry add nothing to the list. Sorted by instant, its first entry is the
  // earliest hold to end, or undefined when the list is empty.
  const ends = items.flatMap(({ trip }) => trip?.expirationDateTime ?? []);
  // Payment needs a signed-in session and a last name for each traveler except pets. Otherwise the
  // next step is to ask for contact details.
  const isReady =
    session && bookings.every(({ travelers }) => travelers.every(({ rank, lastName }) => lastName || rank === 'PET'));
  return new Cart({
    buyer: buyerOf(session?.email),
    connectionIncitementCard: session ? undefined : new ConnectionIncitementCard(texts.signIn),
    donationAvailable: false,
    donationCauses: [],
    insuranceTotalPlaceholder: '',
    insuranceTotalPriceText: '',
    items,
    itemsByDeliveryModes: bookings.map((booking) => deliveryGroupOf(booking, labels)),
    legalInfo: legalInfoOf(labels),
    nextItemExpirationDateTime: ends.sort(Temporal.ZonedDateTime.compare)[0],
    nextStep: isReady ? 'PAYMENT' : 'CONTACT',
    optionDescriptor: new OptionDescriptor({}),
    preReservationStatus: 'NONE',
    selectedDonations: [],
    summary: new CartSummary({
      ...texts.summary,
      items: bookings.map(titleOf),
      savingsPriceLabel: '',
      savingsPriceTitle: '',
      totalPriceLabel,
    }),
    toPrereserve: false,
    totalPrice,
    totalPriceLabel,
    totalWithoutInsuranceAndDonationPrice: totalPrice,
  });
}

function buyerOf(email: string | undefined): CartBuyer {
  // Without a session there is no address to derive an account from, so the buyer stays blank.
  if (!email) return new CartBuyer({ isPhoneNumberMandatory: false });
  const { civility, firstname, lastname, phone } = accountOf(email).personalData;
  return new CartBuyer({
    civility: civility ? Civility.read(civility) : undefined,
    email,
    firstName: firstname,
    isPhoneNumberMandatory: false,
    lastName: lastname,
    phoneNumber: phone,
  });
}
