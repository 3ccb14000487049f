/*
 * Turns a stored purchase into the trip item that the app lists and opens. tripOf has journeyOf
 * build the way there and, for a round trip, the way back, then reads the dates and labels of
 * these finished journeys to fill the summary around them. Calendar entry, share text and journey
 * all start from the same travels, whose departure and arrival become points in time through
 * instant together with the day of the journey.
 */
import { ShareInformation } from '#/sdk_model/payment/finalized_order';
import { Disruptions } from '#/sdk_model/traffic/disruption_and_real_time_labels';
import { JourneyConsultation } from '#/sdk_model/trips/journey_consultation';
import { TripCalendarEvent } from '#/sdk_model/trips/trip_calendar_event';
import { TripDeliveryMode } from '#/sdk_model/trips/trip_delivery_mode';
import { DateDetailLabel, TripCalendar, TripIv } from '#/sdk_model/trips/trip_details';
import { TripItem } from '#/sdk_model/trips/trip_list';
import { TripDetailConsultation, TripSummaryConsultation } from '#/sdk_model/trips/trip_summary_consultation';
import type { Call } from '../app';
import { type Purchase, travelsOf } from '../bookings';
import type { Labels } from '../labels';
import { instant } from '../railway/journeys';
import type { Travel } from '../railway/travels';
import { quantitiesOf, totalOf } from '../travelers';
import { bookedServices, timelineWithSeats } from './booked_travel';
import { titleOf } from './cart_item';
import { deliveryModeOf } from './delivery_modes';
import { faresOf } from './fares';
import { identityOf, ticketsOf } from './ticket';
import { iconOf, nameOf, servicesOn, transporterOf } from './trains';

/**
 * The part of a call that is needed here, so that a caller with a wider one, such as read in
 * trips.ts, can pass its own on unchanged.
 */
type Ask = Pick<Call, 'labels' | 'origin' | 'state'>;

/** A purchase as the phone keeps it. */
export async function tripOf(purchase: Purchase, call: Ask): Promise<TripItem> {
  const { labels, state } = call;
  // For a one-way purchase back is undefined, and the inward journey stays undefined with it.
  // travelsOf throws when the travel id leads to no travel, so the whole trip then fails instead
  // of coming out half filled.
  const [there, back] = travelsOf(purchase);
  const outwardJourney = await journeyOf(there, 'OUTWARD', purchase, call);
  const inwardJourney = back && (await journeyOf(back, 'INWARD', purchase, call));
  // A trip counts as passed three hours after its last arrival, which is that of the way back if
  // there is one. An arrival at 14:00 gives 17:00; at exactly 17:00 the comparison yields 0, so
  // the status is still PAID, and it turns to PASSED right after.
  const passedDate = (inwardJourney ?? outwardJourney).arrivalDate.add({ hours: 3 });
  const isPassed = Temporal.ZonedDateTime.compare(passedDate, state.now()) < 0;
  const status = isPassed ? 'PASSED' : 'PAID';
  const { departureHourLabel, arrivalHourLabel, originLabel, destinationLabel } = outwardJourney;
  // Times, stations, duration, icons and transporters of the summary are those of the way there,
  // even for a round trip. The way back shows only in isRoundTrip, the date labels and the
  // details. Its date label is switched on once the outward journey has arrived.
  const trip = new TripSummaryConsultation({
    arrivalTimeLabel: arrivalHourLabel,
    authenticationRequiredForVELKAgent: false,
    dateDetailLabel: new DateDetailLabel({
      inwardDateLabel: inwardJourney?.departureDateLabel,
      inwardLabelOn: inwardJourney !== undefined && outwardJourney.isArrived(state.now()),
      isPassedOrCanceled: isPassed,
      outwardDateLabel: outwardJourney.departureDateLabel,
    }),
    departureTimeLabel: departureHourLabel,
    destinationLabel,
    duration: outwardJourney.duration,
    id: purchase.id,
    isHighlighted: false,
    isRoundTrip: inwardJourney !== undefined,
    onBoardServices: outwardJourney.onBoardServices,
    originLabel,
    quantities: quantitiesOf(purchase.travelers),
    routeLabel: titleOf(purchase),
    segmentSubscribedServices: bookedServices(purchase, labels),
    segmentsIcons: outwardJourney.segmentsIcons,
    semanticArrivalTimeLabel: arrivalHourLabel,
    semanticDepartureTimeLabel: departureHourLabel,
    semanticDestinationLabel: destinationLabel,
    semanticOriginLabel: originLabel,
    states: [],
    status,
    titleLabel: labels.texts.trip.title(destinationLabel),
    transportersList: outwardJourney.transportersList,
    transportersRecapLabel: outwardJourney.transportersRecapLabel,
    tripDetails: new TripDetailConsultation({
      afterSaleOperationsDetails: [],
      inwardJourney,
      outwardJourney,
      shareInformation: shareInformationOf(purchase, labels),
      tripProofDetails: [],
    }),
    tripIv: new TripIv({ disruptions: new Disruptions({ messages: [] }) }),
    version: 1,
  });
  // Sorting goes by the departure of the way there. nextTripOf in trips.ts orders by this date and
  // takes the earliest, while passedDate follows the last arrival.
  return new TripItem({
    id: purchase.id,
    passedDate,
    sortDate: outwardJourney.departureDate,
    status,
    trip,
    type: 'TRIP',
  });
}

/**
 * Builds one direction. It has to be awaited because ticketsOf is asynchronous; type reaches both
 * the tickets and the finished journey.
 */
async function journeyOf(travel: Travel, type: 'OUTWARD' | 'INWARD', purchase: Purchase, call: Ask) {
  const { labels } = call;
  const { buyer, deliveryMode, reference, soldOn, travelers } = purchase;
  const { day, rides, departure, arrival } = travel.journey;
  // The ends are where the first ride starts and where the last one stops, so stations of a change
  // in between don't appear here. With a single ride both come from that ride. The list of rides
  // must not be empty.
  const [from, to] = [rides[0].from.station, rides.at(-1)!.to.station];
  const [departureDate, arrivalDate] = [instant(day, departure), instant(day, arrival)];
  const travelersIdentity = travelers.map((traveler) => identityOf(traveler, labels));
  // Prices are worked out for the day of the sale, so a trip opened weeks later still shows what
  // held then. The sum covers this direction alone, and no luggage, which amountOf adds for the
  // booking as a whole.
  const price = totalOf(travel, travelers, Temporal.PlainDate.from(soldOn));
  // On-board services are listed only when one train covers the whole way; with a change the list
  // is empty, since the services of one train wouldn't hold for the other. Icons and transporters
  // keep one entry for each ride, in the order of travel.
  return new JourneyConsultation({
    arrivalDate,
    arrivalHourLabel: labels.time(arrivalDate),
    buyerName: `${buyer.firstName} ${buyer.lastName}`,
    calendar: calendarOf(travel, purchase, labels),
    deliveryModes: [
      new TripDeliveryMode({
        deliveryModeDescriptor: deliveryModeOf(deliveryMode, labels),
        destinationLabel: to.label,
        originLabel: from.label,
        travelers: travelersIdentity,
      }),
    ],
    departureDate,
    departureDateLabel: labels.day(departureDate),
    departureHourLabel: labels.time(departureDate),
    destinationLabel: to.label,
    duration: labels.duration(arrival - departure),
    onBoardServices: rides.length === 1 ? servicesOn(rides[0].train, labels) : [],
    originLabel: from.label,
    priceLabel: labels.price(price),
    quantities: quantitiesOf(travelers),
    references: [reference],
    segmentsIcons: rides.map(({ train }) => iconOf(train, labels)),
    states: [],
    ticketing: await ticketsOf(travel, type, purchase, call),
    timeline: timelineWithSeats(travel, purchase, labels),
    transportersList: rides.map(({ train }) => transporterOf(train, labels)),
    transportersRecapLabel: rides.map(({ train }) => nameOf(train, labels)).join(', '),
    travelersFares: faresOf(travel, travelers, Temporal.PlainDate.from(soldOn), labels),
    travelersIdentity,
    type,
  });
}

/**
 * The uid joins the purchase id with the number of the first train: id "a1" and train 6601 give
 * "a1-6601". It and dtStamp depend on nothing but purchase and journey, not on the clock, so
 * asking again describes the same event.
 */
function calendarOf({ journey }: Travel, { id, reference }: Purchase, labels: Labels): TripCalendar {
  const { day, rides, departure, arrival } = journey;
  const event = new TripCalendarEvent({
    alarms: [],
    description: labels.texts.trip.reference(reference),
    dtEnd: instant(day, arrival),
    dtStamp: instant(day, 0),
    dtStart: instant(day, departure),
    location: rides[0].from.station.label,
    summary: labels.texts.trip.title(rides.at(-1)!.to.station.label),
    transp: 'OPAQUE',
    uid: `${id}-${rides[0].train.number}`,
  });
  return new TripCalendar({ events: [event], version: '2.0' });
}

/**
 * Writes one line for each direction, so a round trip gives two, joined by a line break. map calls
 * labels.time detached from its object, so that function has to work without its receiver.
 */
export function shareInformationOf(purchase: Purchase, labels: Labels): ShareInformation {
  const lines = travelsOf(purchase).map(({ journey: { day, rides, departure, arrival } }) => {
    const [from, to] = [rides[0].from.station.label, rides.at(-1)!.to.station.label];
    const times = [instant(day, departure), instant(day, arrival)].map(labels.time).join(' – ');
    return `${from} – ${to}, ${labels.day(instant(day, departure))}, ${times}`;
  });
  return new ShareInformation({ summary: lines.join('\n'), title: titleOf(purchase) });
}
