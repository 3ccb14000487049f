/*
 * Turns one booking into the item shown in the cart, and the same code serves a paid purchase.
 * cartItemOf gathers the pieces: a journey for each direction, the travelers, the fares, the
 * luggage and the delivery modes. What differs after payment is that the hold's end disappears and
 * the reference with the buyer's name appears. Fares are worked out for the day of sale, not for
 * today, so an item shown later keeps its price.
 */
import { CartItem } from '#/sdk_model/cart/cart_item';
import { CartTraveler } from '#/sdk_model/cart/cart_traveler';
import { CartItemFareConditions } from '#/sdk_model/cart/fare_conditions';
import { TripCartItem } from '#/sdk_model/cart/trip_cart_item';
import { CartItemJourney, CartItemTripDetails } from '#/sdk_model/cart/trip_journeys';
import { CartDiscountCardEditableInfo } from '#/sdk_model/cart_options/discount_cards';
import { CartTravelerDiscountCard, CartTravelerEditableInfo } from '#/sdk_model/cart_options/traveller_cards';
import { Reference } from '#/sdk_model/common/icons_and_links';
import { amountOf, type Booking, type Purchase, travelsOf } from '../bookings';
import type { Labels } from '../labels';
import { instant } from '../railway/journeys';
import type { Travel } from '../railway/travels';
import { quantitiesOf, totalOf, type Traveler } from '../travelers';
import { bookedServices, timelineWithSeats } from './booked_travel';
import { deliveryOf } from './delivery_modes';
import { faresOf } from './fares';
import { icon, logos } from './trains';
import { birthLabelOf, iconOfTraveler, initialsOf } from './traveler_labels';
import { ageRankOf } from './traveler_options';

/** A booking as the cart shows it, and after payment the order. */
export function cartItemOf(booking: Booking | Purchase, labels: Labels): CartItem {
  const { texts } = labels;
  // back is undefined for a one-way travel, and the inward fields below then stay undefined too.
  const [there, back] = travelsOf(booking);
  const soldOn = Temporal.PlainDate.from(booking.soldOn);
  // The first train of the way there chooses the header icon and the supplier logo for the whole
  // item, even if later rides use another mode.
  const { mode } = there.journey.rides[0].train;
  const logo = logos[mode];
  const travelers = booking.travelers.map((traveler) => cartTravelerOf(traveler, labels));
  const departure = departureOf(there);
  // This is the amount of the whole booking, whereas journeyOf shows the price of one direction.
  const price = labels.price(amountOf(booking));
  // Only a Purchase carries a reference. The in test also narrows the type, which is what lets the
  // code below read buyer and reference.
  const isPaid = 'reference' in booking;
  // heldUntil is stored as epoch milliseconds. The zone is needed to show a clock time, and the
  // cart compares these values to find the next hold to end.
  const end = Temporal.Instant.fromEpochMilliseconds(booking.heldUntil).toZonedDateTimeISO('Europe/Paris');
  const outwardJourney = journeyOf(there, booking, labels);
  // The && keeps undefined for a one-way travel, so journeyOf is not called without a travel.
  const inwardJourney = back && journeyOf(back, booking, labels);
  // The fare conditions in this block describe the way there; each journey carries the fares of
  // its own direction. Price and price with insurance are the same because no insurance is added
  // here.
  const trip = new TripCartItem({
    conditionsSectionLabel: texts.cart.conditions,
    departureDateReference: departure,
    expirationDateLabel: isPaid ? undefined : texts.cart.heldUntil(labels.time(end)),
    expirationDateTime: isPaid ? undefined : end,
    fareConditions: new CartItemFareConditions({
      cardTitle: texts.cart.conditions,
      conditions: faresOf(there, booking.travelers, soldOn, labels),
      flexibilityConditionLabel: texts.conditions[there.flexibility],
      flexibilityLabel: texts.fares[there.flexibility],
    }),
    headerIcon: icon('Transports', mode === 'COACH' ? 'bus' : 'train'),
    headerLabel: texts.classes[there.comfort],
    headerSupplierIcon: logo ? icon('Supplier', logo) : undefined,
    inwardDateTimeLabel: inwardJourney?.departureDateTimeLabel,
    inwardJourney,
    isAsymmetrical: false,
    outwardDateTimeLabel: outwardJourney.departureDateTimeLabel,
    outwardJourney,
    priceLabel: price,
    priceWithInsuranceLabel: price,
    quantities: quantitiesOf(booking.travelers),
    references: isPaid
      ? new Reference({
          buyerName: `${booking.buyer.firstName} ${booking.buyer.lastName}`,
          references: [booking.reference],
        })
      : undefined,
    segmentSubscribedServices: bookedServices(booking, labels),
    serviceSectionLabel: texts.cart.services,
    title: titleOf(booking),
    travelers,
    travelersSectionLabel: texts.cart.travelers,
    tripDetails: new CartItemTripDetails({ cardTitle: texts.cart.details, warnings: [] }),
  });
  // The delivery part takes the travelers already converted above, so both places show the same
  // people.
  return new CartItem({
    deliveryMode: deliveryOf(booking, travelers, labels),
    id: booking.id,
    trip,
    type: 'TRIP',
    warnings: [],
  });
}

/**
 * Names the booking by its outward ends: the first ride's origin and the last ride's destination.
 * Stations where passengers change are left out, and a return trip has the same title as a one-way
 * trip. The cart summary uses it as well.
 */
export function titleOf(booking: Booking): string {
  const { rides } = travelsOf(booking)[0].journey;
  return `${rides[0].from.station.label} – ${rides.at(-1)!.to.station.label}`;
}

const departureOf = ({ journey }: Travel) => instant(journey.day, journey.departure);

/**
 * Describes one direction and is called once or twice for each booking. Departure and arrival are
 * both counted from the journey's day.
 */
function journeyOf(travel: Travel, booking: Booking, labels: Labels): CartItemJourney {
  const { journey } = travel;
  const soldOn = Temporal.PlainDate.from(booking.soldOn);
  const departure = departureOf(travel);
  const arrival = instant(journey.day, journey.arrival);
  // The id joins the train numbers, so a journey on trains 6607 and 17709 has the id "6607-17709".
  // The price adds up the fares of all travelers for this direction.
  return new CartItemJourney({
    arrivalDateTimeLabel: labels.texts.cart.arrival(labels.dayAndTime(arrival)),
    departureArrivalDateTimeLabel: `${labels.time(departure)} – ${labels.time(arrival)}`,
    departureDateLabel: labels.day(departure),
    departureDateTimeLabel: labels.texts.cart.departure(labels.dayAndTime(departure)),
    destinationStationLabel: journey.rides.at(-1)!.to.station.label,
    fares: faresOf(travel, booking.travelers, soldOn, labels),
    globalTimeline: timelineWithSeats(travel, booking, labels),
    id: journey.rides.map(({ train }) => train.number).join('-'),
    originStationLabel: journey.rides[0].from.station.label,
    priceLabel: labels.price(totalOf(travel, booking.travelers, soldOn)),
  });
}

/**
 * One object is shared by the birth date, first name and last name of every traveler, so it must
 * not be changed for one of them.
 */
const asked = new CartTravelerEditableInfo({ displayable: true, editable: true, mandatory: true });

/**
 * Converts a traveler of the search into one of the cart. Names, birth date and card number may
 * still be missing and are passed on as they are.
 */
function cartTravelerOf(traveler: Traveler, labels: Labels): CartTraveler {
  const { texts } = labels;
  const { id, rank, age, birthDate, card, cardNumber, firstName, lastName } = traveler;
  // A pet has no age rank, cannot be edited and cannot be the buyer. Ranks that start with CHILD
  // cannot buy either, but they stay editable.
  const isPet = rank === 'PET';
  return new CartTraveler({
    additionalContactMessage: [],
    additionalInformation: [],
    age,
    ageRank: isPet ? undefined : ageRankOf(rank, labels),
    dateOfBirth: birthDate,
    dateOfBirthEditableInfo: asked,
    dateOfBirthLabel: birthLabelOf(traveler),
    discountCard:
      card &&
      new CartTravelerDiscountCard({
        code: card,
        editableInfos: new CartDiscountCardEditableInfo({
          displayable: true,
          editable: true,
          label: texts.cart.cardNumber,
          mandatory: false,
          mustCheckLuhn: false,
        }),
        isNumberError: false,
        label: texts.cards[card],
        number: cardNumber,
        type: 'commercial',
      }),
    discountCardFareLabels: card ? [texts.cards[card]] : [],
    editable: !isPet,
    eligibleBuyer: !isPet && !rank.startsWith('CHILD'),
    firstName,
    firstNameEditableInfo: asked,
    id,
    initials: initialsOf(traveler),
    isPet,
    lastName,
    lastNameEditableInfo: asked,
    travelerDescription: texts.ranks[rank],
    travelerIcon: iconOfTraveler(traveler),
  });
}
