import { IconId } from '#/sdk_model/common/icons_and_links';
import {
  GlobalTimeline,
  GlobalTimelineConnectionStep,
  GlobalTimelineDuration,
  GlobalTimelineStep,
  GlobalTimelineTrainStep,
} from '#/sdk_model/itinerary_results/global_timeline';
import { ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import { ItineraryProposalStatus } from '#/sdk_model/itinerary_results/itinerary_proposal_status';
import { Arrival, Departure, ItineraryProposalSegment } from '#/sdk_model/itinerary_results/proposal_segments';
import { ShortItineraryIcon } from '#/sdk_model/itinerary_results/short_itinerary_icon';
import {
  GlobalTimelineStationLocation,
  GlobalTimelineStop,
  GlobalTimelineStopLocation,
} from '#/sdk_model/itinerary_results/timeline_stops';
import { ComfortClass, FirstComfortClassOffers, SecondComfortClassOffers } from '#/sdk_model/offers/comfort_classes';
import { Offer } from '#/sdk_model/offers/offer';
import { Transporter } from '#/sdk_model/trips/ticket_consultation';
import type { Labels } from '../labels';
import { fare, isSoldOut } from '../railway/fares';
import { instant, type Journey, modeOf, type Ride } from '../railway/journeys';
import type { Mode, Train } from '../railway/timetable';

const names: Readonly<Record<Mode, string>> = {
  HST: 'Grande Vitesse',
  INTERCITY: 'Intercités',
  LORIQ: 'Loriq',
  COACH: 'Autocar',
};
const icon = (mode: Mode) => new IconId({ iconGroup: 'Transports', iconName: mode === 'COACH' ? 'bus' : 'train' });

/** The fares of a class, by their part of the lowest price. */
const flexibilities = [
  { code: 'FIXED', factor: 1 },
  { code: 'EXCHANGEABLE', factor: 1.25 },
  { code: 'FREE', factor: 1.6 },
] as const;
type Flexibility = (typeof flexibilities)[number];

export function proposalOf(journey: Journey, passengers: number, labels: Labels): ItineraryProposal {
  const { day, rides } = journey;
  const at = (minutes: number) => instant(day, minutes);
  const lowest = fare(journey, Temporal.Now.plainDateISO('Europe/Paris')) * passengers;
  const soldOut = isSoldOut(journey);
  const id = `${day}.${rides.map(({ train, from, to }) => `${train.number}-${from.station.id}-${to.station.id}`).join('.')}`;
  const offers = (comfort: 1 | 2, of: readonly Flexibility[]) =>
    soldOut ? [] : of.map((fare) => offerOf(`${id}.${comfort}.${fare.code}`, comfort, fare, lowest, labels));
  const isRegional = modeOf(journey) === 'LORIQ' || modeOf(journey) === 'COACH';
  const second = offers(2, isRegional ? flexibilities.slice(0, 1) : flexibilities);
  const first = isRegional ? [] : offers(1, flexibilities.slice(1));

  return new ItineraryProposal({
    arrival: arrivalOf(rides.at(-1)!.to, at, labels),
    bestPriceLabel: second[0]?.priceLabel,
    bestPriceLabelPrefix: labels.say(fromPrice),
    departure: departureOf(rides[0].from, at, labels),
    durationLabel: labels.duration(journey.arrival - journey.departure),
    firstComfortClassOffers: first[0]
      ? new FirstComfortClassOffers({
          bestPriceLabel: first[0].priceLabel,
          bestPriceLabelPrefix: labels.say(fromPrice),
          offers: first,
          title: labels.say(classes[1]),
        })
      : undefined,
    globalTimeline: timelineOf(journey, labels),
    id,
    onBoardServices: [],
    passengersCount: passengers,
    quantities: new Map([['ADULT', passengers]]),
    secondComfortClassOffers: new SecondComfortClassOffers({
      bestPriceLabel: second[0]?.priceLabel,
      bestPriceLabelPrefix: labels.say(fromPrice),
      offers: second,
      title: labels.say(classes[2]),
    }),
    segments: rides.map((ride) => segmentOf(ride, at, labels)),
    segmentsIcons: rides.map(({ train }) => iconOf(train)),
    status: new ItineraryProposalStatus({
      isBookable: !soldOut,
      label: soldOut ? labels.say(full) : undefined,
    }),
    transporterDescription: rides.map(({ train }) => `${names[train.mode]} ${train.number}`).join(', '),
    travelId: id,
  });
}

type At = (minutes: number) => Temporal.ZonedDateTime;

const departureOf = ({ station, departure }: Ride['from'], at: At, labels: Labels) =>
  new Departure({
    dateLabel: labels.day(at(departure)),
    originStationLabel: station.label,
    timeLabel: labels.time(at(departure)),
  });

const arrivalOf = ({ station, arrival }: Ride['to'], at: At, labels: Labels) =>
  new Arrival({
    dateLabel: labels.day(at(arrival)),
    destinationStationLabel: station.label,
    timeLabel: labels.time(at(arrival)),
  });

const transporterOf = ({ mode, number }: Train) =>
  new Transporter({ code: mode, description: names[mode], modeIcon: icon(mode), number });

const iconOf = ({ mode }: Train) =>
  new ShortItineraryIcon({ iconId: icon(mode), iconSource: 'ICON', label: names[mode] });

const segmentOf = (ride: Ride, at: At, labels: Labels) =>
  new ItineraryProposalSegment({
    arrival: arrivalOf(ride.to, at, labels),
    departure: departureOf(ride.from, at, labels),
    durationLabel: labels.duration(ride.to.arrival - ride.from.departure),
    id: ride.train.number,
    onBoardServices: [],
    transporter: transporterOf(ride.train),
  });

function timelineOf({ day, rides }: Journey, labels: Labels): GlobalTimeline {
  const at = (minutes: number) => instant(day, minutes);
  const steps = rides.flatMap((ride, index) => {
    const { train, from, to } = ride;
    const before = rides[index - 1];
    const location = ({ station }: Ride['from'], minutes: number) =>
      new GlobalTimelineStationLocation({
        stationCode: station.id,
        stationLabel: station.label,
        timeLabel: labels.time(at(minutes)),
      });
    const ridden = new GlobalTimelineTrainStep({
      arrival: location(to, to.arrival),
      departure: location(from, from.departure),
      duration: new GlobalTimelineDuration({ label: labels.duration(to.arrival - from.departure) }),
      onBoardServices: [],
      seatAssignments: [],
      segmentIcons: [iconOf(train)],
      states: [],
      stops: train.calls.slice(train.calls.indexOf(from), train.calls.indexOf(to) + 1).map(
        ({ station, arrival, departure }) =>
          new GlobalTimelineStop({
            arrivalDateTime: at(arrival),
            departureDateTime: at(departure),
            location: new GlobalTimelineStopLocation({ label: station.label }),
          }),
      ),
      transporter: transporterOf(train),
    });
    const change =
      before &&
      new GlobalTimelineConnectionStep({
        correspondanceTimeLabel: labels.duration(from.departure - before.to.arrival),
      });
    return [
      ...(change ? [new GlobalTimelineStep({ connection: change })] : []),
      new GlobalTimelineStep({ train: ridden }),
    ];
  });
  return new GlobalTimeline({ steps });
}

function offerOf(id: string, comfort: 1 | 2, { code, factor }: Flexibility, lowest: number, labels: Labels): Offer {
  const price = Math.round((lowest * factor * (comfort === 1 ? 1.4 : 1)) / 100) * 100;
  return new Offer({
    comfortClass: new ComfortClass({ code: String(comfort), label: labels.say(classes[comfort]) }),
    defaultButtonLabel: labels.say(choose),
    id,
    messages: [],
    priceLabel: labels.price(price),
    segmentServices: [],
    title: labels.say(fares[code]),
    transportersFareConditions: [],
    travelersFares: [],
    type: code,
  });
}

const fromPrice = { fr: 'Dès', en: 'From', de: 'Ab', es: 'Desde', it: 'Da', nl: 'Vanaf' };
const full = { fr: 'Complet', en: 'Full', de: 'Ausgebucht', es: 'Completo', it: 'Completo', nl: 'Volgeboekt' };
const choose = { fr: 'Choisir', en: 'Choose', de: 'Auswählen', es: 'Elegir', it: 'Scegli', nl: 'Kiezen' };
const classes = {
  1: { fr: '1re classe', en: '1st class', de: '1. Klasse', es: '1ª clase', it: '1ª classe', nl: '1e klas' },
  2: { fr: '2de classe', en: '2nd class', de: '2. Klasse', es: '2ª clase', it: '2ª classe', nl: '2e klas' },
};
const fares = {
  FIXED: { fr: 'Fixe', en: 'Fixed', de: 'Fest', es: 'Fija', it: 'Fissa', nl: 'Vast' },
  EXCHANGEABLE: {
    fr: 'Échangeable',
    en: 'Exchangeable',
    de: 'Umtauschbar',
    es: 'Canjeable',
    it: 'Cambiabile',
    nl: 'Omruilbaar',
  },
  FREE: { fr: 'Libre', en: 'Free', de: 'Frei', es: 'Libre', it: 'Libera', nl: 'Vrij' },
};
