/*
 * Turns a purchase into the tickets the app shows, one per ride and traveller. A ticket holds
 * either a barcode with a link to the PDF or a note on how it will be delivered, depending on the
 * delivery mode. Seat, labels and identity are added to both kinds, and rides on LORIQ trains
 * carry further details of price and distance. Barcodes are made asynchronously, so the tickets
 * arrive as a promise for the whole list.
 */
import { CheckinStatus } from '#/sdk_model/trips/checkin';
import {
  LoriqDetailConsultation,
  TripTicketConsultation,
  TripTicketConsultationInformation,
  TripTravelerIdentity,
} from '#/sdk_model/trips/ticket_consultation';
import type { Call } from '../app';
import { barcodeOf } from '../barcode';
import type { Purchase } from '../bookings';
import type { Labels } from '../labels';
import { instant, type Ride } from '../railway/journeys';
import { priceOf, type Travel } from '../railway/travels';
import { partOf, type Traveler } from '../travelers';
import { seatsOn } from './booked_travel';
import { transporterOf } from './trains';
import { birthLabelOf, fullNameOf, iconOfTraveler, initialsOf } from './traveler_labels';

/**
 * Someone without a name is called by the label of their rank, so the full name is filled even
 * when first and last name are missing.
 */
export const identityOf = (traveler: Traveler, { texts }: Labels) =>
  new TripTravelerIdentity({
    checkinStatus: new CheckinStatus({
      checkinComplete: false,
      isEligibleCheckin: false,
      isEligibleToRegisterToddler: false,
      rank: traveler.id,
    }),
    description: texts.ranks[traveler.rank],
    firstName: traveler.firstName,
    fullName: fullNameOf(traveler) ?? texts.ranks[traveler.rank],
    icon: iconOfTraveler(traveler),
    initials: initialsOf(traveler),
    lastName: traveler.lastName,
    travelerId: traveler.id,
  });

/** What the barcode of a ticket says. */
export const contentOf = (
  { train }: Ride,
  { id }: Traveler,
  { reference }: Purchase,
  day: Temporal.PlainDate,
): string => ['RAILVO', reference, train.number, day, id].join(' ');

/** Tickets that don't come on the phone. */
const elsewhere = { BLS: 'print-at-station', EAD: 'express_delivery' } as const;
/**
 * Only the object's own keys count, so a name every object inherits, such as toString, is no mode.
 * The type guard lets the mode be used as a key further down.
 */
const isElsewhere = (mode: string): mode is keyof typeof elsewhere => Object.hasOwn(elsewhere, mode);

/** One for each traveller on each train. */
export function ticketsOf(
  travel: Travel,
  journeyType: string,
  purchase: Purchase,
  { labels, origin }: Pick<Call, 'labels' | 'origin'>,
): Promise<TripTicketConsultation[]> {
  const { texts } = labels;
  const { day, rides } = travel.journey;
  const { deliveryMode, id, reference, travelers } = purchase;
  // The index is the traveller's place in the purchase. It also picks the seat, so the seats of a
  // ride must be in the order of the travellers.
  const ticketOf = async (ride: Ride, traveler: Traveler, index: number) => {
    const { from, to, train } = ride;
    // Where no seat is assigned this is undefined, and the ticket then has no placement label.
    const seat = seatsOn(ride, travel, purchase)[index];
    const isLocal = train.mode === 'LORIQ';
    // The barcode is only made for tickets that come on the phone. Its text differs by train and
    // traveller, while the PDF link depends on the purchase alone and is the same on each of its
    // tickets.
    const delivery = isElsewhere(deliveryMode)
      ? {
          information: new TripTicketConsultationInformation({
            checkinNeeded: false,
            icon: elsewhere[deliveryMode],
            message: texts.delivery.modes[deliveryMode].explanation,
            unavailableTicket: false,
          }),
        }
      : {
          barcode: (await barcodeOf(contentOf(ride, traveler, purchase, day))).png.toString('base64'),
          pdf: `${origin}/files/${id}.pdf`,
        };
    return new TripTicketConsultation({
      ...delivery,
      departureDateHourLabel: labels.dayAndTime(instant(day, from.departure)),
      destination: to.station.label,
      journeyType,
      loriqDetails: isLocal ? localDetailsOf(travel, traveler, purchase, labels) : undefined,
      origin: from.station.label,
      placementLabel: seat && texts.seats.place(seat.coach, seat.number),
      reference,
      services: [],
      spaceComfort: texts.classes[travel.comfort],
      title: texts.fares[travel.flexibility],
      transporter: transporterOf(train, labels),
      travelerIdentity: identityOf(traveler, labels),
    });
  };
  // The order is ride by ride, and within a ride traveller by traveller: two rides and three
  // travellers give six tickets, the first three for the first ride. If one barcode fails, the
  // whole list fails.
  return Promise.all(rides.flatMap((ride) => travelers.map((traveler, index) => ticketOf(ride, traveler, index))));
}

function localDetailsOf(travel: Travel, traveler: Traveler, { reference, soldOn }: Purchase, labels: Labels) {
  const { texts } = labels;
  const { day, rides } = travel.journey;
  // The price is worked out for the day of sale, so that looking at the ticket later does not
  // change it.
  const sold = Temporal.PlainDate.from(soldOn);
  // This is one traveller's price for the whole travel, not for a single ride. With two LORIQ
  // rides both tickets show the same amount.
  const price = labels.price(priceOf(travel, partOf(traveler), sold));
  // Only the way on the trains counts, and rounding comes after adding up. Rides of 12.4 and 7.3
  // km give 20 km, while rounding each first would give 19.
  const km = Math.round(rides.reduce((sum, { from, to }) => sum + to.km - from.km, 0));
  return new LoriqDetailConsultation({
    classLabel: texts.classes[travel.comfort],
    dateOfPurchaseLabel: texts.trip.boughtOn(labels.day(instant(sold, 0))),
    dateOfUseLabel: texts.trip.validOn(labels.day(instant(day, 0))),
    distanceLabel: `${km} km`,
    distancePriceLabel: `${km} km · ${price}`,
    placementLabel: texts.seats.free,
    priceLabel: price,
    referenceLoriq: reference,
    travelerBirthdateLabel: birthLabelOf(traveler) ?? '',
  });
}
