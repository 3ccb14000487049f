/*
 * Presents one journey as a search result with its offers by comfort class, its trains and any
 * works on the way. Offers are computed once and then split by class, and their absence is what
 * marks the journey as sold out. Departure, arrival and train labels come from the same small
 * helpers for the whole journey and for its segments, so both are worded alike.
 */
import { ItineraryDisruptions, ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import { ItineraryProposalStatus } from '#/sdk_model/itinerary_results/itinerary_proposal_status';
import { Arrival, Departure, ItineraryProposalSegment } from '#/sdk_model/itinerary_results/proposal_segments';
import { FirstComfortClassOffers, SecondComfortClassOffers } from '#/sdk_model/offers/comfort_classes';
import { DisruptionsCauses } from '#/sdk_model/traffic/disruption_and_real_time_labels';
import type { Labels } from '../labels';
import { chance } from '../railway/fares';
import { idOf, instant, type Journey, type Ride } from '../railway/journeys';
import { travelsOf } from '../railway/travels';
import type { Search } from '../state';
import { quantitiesOf } from '../travelers';
import { offerOf } from './offer';
import { timelineOf } from './timeline';
import { icon, iconOf, nameOf, servicesOn, transporterOf } from './trains';

export function proposalOf(
  journey: Journey,
  { outward, travelers }: Search,
  today: Temporal.PlainDate,
  labels: Labels,
): ItineraryProposal {
  const { texts } = labels;
  const { day, rides } = journey;
  // The comfort class is kept beside each offer because the split below needs it.
  const offers = travelsOf(journey).map((travel) => {
    return { comfort: travel.comfort, offer: offerOf(travel, travelers, outward, today, labels) };
  });
  // Collects the offers of one class. The best price is simply that of the first offer, so it
  // relies on travelsOf listing the cheapest travel of a class first; with no offers it is
  // undefined.
  const inClass = (wanted: 1 | 2) => {
    const found = offers.filter(({ comfort }) => comfort === wanted).map(({ offer }) => offer);
    return {
      bestPriceLabel: found[0]?.priceLabel,
      bestPriceLabelPrefix: texts.from,
      offers: found,
      title: texts.classes[wanted],
    };
  };
  const first = inClass(1);
  const second = inClass(2);
  // Serves as both the id and the travelId of the proposal.
  const id = idOf(journey);

  // The headline price is that of second class, even when only first class has offers. First class
  // is left out when it has none, while second class is present even if empty. Services on board
  // are listed for the whole journey only when it is direct; otherwise they appear per segment.
  // Pets don't count as passengers, so two adults with a dog make 2, yet quantitiesOf still
  // receives all three.
  return new ItineraryProposal({
    arrival: arrivalOf(day, rides.at(-1)!.to, labels),
    bestPriceLabel: second.bestPriceLabel,
    bestPriceLabelPrefix: texts.from,
    departure: departureOf(day, rides[0].from, labels),
    disruptions: disruptionsOf(journey, labels),
    durationLabel: labels.duration(journey.arrival - journey.departure),
    firstComfortClassOffers: first.offers.length ? new FirstComfortClassOffers(first) : undefined,
    globalTimeline: timelineOf(journey, labels),
    id,
    onBoardServices: rides.length === 1 ? servicesOn(rides[0].train, labels) : [],
    passengersCount: travelers.filter(({ rank }) => rank !== 'PET').length,
    quantities: quantitiesOf(travelers),
    secondComfortClassOffers: new SecondComfortClassOffers(second),
    segments: rides.map((ride) => segmentOf(day, ride, labels)),
    segmentsIcons: rides.map(({ train }) => iconOf(train, labels)),
    status: new ItineraryProposalStatus({
      isBookable: offers.length > 0,
      ...(!offers.length && {
        description: texts.soldOut.description,
        label: texts.soldOut.label,
        title: texts.soldOut.title,
      }),
    }),
    transporterDescription: rides.map(({ train }) => nameOf(train, labels)).join(', '),
    travelId: id,
  });
}

/** There are works on the way of about one journey in twelve. */
function disruptionsOf({ day, rides }: Journey, labels: Labels): ItineraryDisruptions | undefined {
  const { title, reason, description } = labels.texts.works;
  // Each train is drawn separately with a limit of 1 in 16, so a journey with more trains has more
  // chances of works. The key holds only the day and the train number, not the journey or the
  // passenger's stations.
  const disturbed = rides.filter(({ train }) => chance(`works ${day} ${train.number}`) < 1 / 16);
  // Without works the result is undefined, so no disruption block is set.
  if (!disturbed.length) return undefined;
  // One cause per affected train, so on a journey with changes the passenger sees which trains are
  // concerned.
  return new ItineraryDisruptions({
    causes: disturbed.map(
      ({ train }) =>
        new DisruptionsCauses({
          disruptionReasons: [reason],
          icon: icon('MEA', 'roadworks'),
          trainLabel: nameOf(train, labels),
        }),
    ),
    description,
    icon: icon('MEA', 'warning'),
    title,
  });
}

/**
 * Date and time labels are made from the same instant, which keeps them consistent with each
 * other.
 */
const departureOf = (day: Temporal.PlainDate, { station, departure }: Ride['from'], labels: Labels) =>
  new Departure({
    dateLabel: labels.day(instant(day, departure)),
    originStationLabel: station.label,
    timeLabel: labels.time(instant(day, departure)),
  });

/**
 * Takes the arrival time of the stop, where departureOf takes the departure time; the last ride's
 * stop gives the arrival of the whole journey.
 */
const arrivalOf = (day: Temporal.PlainDate, { station, arrival }: Ride['to'], labels: Labels) =>
  new Arrival({
    dateLabel: labels.day(instant(day, arrival)),
    destinationStationLabel: station.label,
    timeLabel: labels.time(instant(day, arrival)),
  });

/**
 * The duration runs from boarding to leaving this one train, so waiting between two trains is in
 * no segment. Rides of 2 h and 45 min show just that, whatever the change between them takes.
 */
const segmentOf = (day: Temporal.PlainDate, { train, from, to }: Ride, labels: Labels) =>
  new ItineraryProposalSegment({
    arrival: arrivalOf(day, to, labels),
    departure: departureOf(day, from, labels),
    durationLabel: labels.duration(to.arrival - from.departure),
    id: train.number,
    onBoardServices: servicesOn(train, labels),
    transporter: transporterOf(train, labels),
  });
