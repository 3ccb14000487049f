import { LowPriceAlert } from '#/sdk_model/alerts/low_price_alert';
import { VondoAlert } from '#/sdk_model/alerts/vondo_alert_list_and_deletion';
import { CartItem } from '#/sdk_model/cart/cart_item';
import { CartItemDeliveryMode, DeliveryModeDescriptor } from '#/sdk_model/cart_options/delivery_modes';
import { GlobalTimeline } from '#/sdk_model/itinerary_results/global_timeline';
import { ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import { ShortItinerary } from '#/sdk_model/itinerary_results/short_itinerary';
import { ShortItineraryIcon } from '#/sdk_model/itinerary_results/short_itinerary_icon';
import { Composition } from '#/sdk_model/traffic/composition';
import { Disruptions } from '#/sdk_model/traffic/disruption_and_real_time_labels';
import { StationBoardItem } from '#/sdk_model/traffic/station_boards_result';
import { Line } from '#/sdk_model/traffic/transit_lines';
import { VehicleDetailsResult } from '#/sdk_model/traffic/vehicle_details';
import { TripTicketConsultation } from '#/sdk_model/trips/ticket_consultation';
import { TripPass } from '#/sdk_model/trips/trip_list';
import { TripSummaryConsultation } from '#/sdk_model/trips/trip_summary_consultation';

// Trips for the samples and tests of this folder, as the backend sends them.

const icon = (name: `${string}/${string}`) => {
  const [iconGroup, iconName] = name.split('/');
  return { iconGroup, iconName };
};

const delay = {
  icon: icon('MEA/delay'),
  title: 'Train retardé de 12 minutes en raison de la présence d’animaux sur les voies',
  trainLabel: 'Grande Vitesse 8072',
};
const works = { icon: icon('MEA/roadworks'), title: 'Travaux entre Laval et Le Mans' };
const cancellation = { icon: icon('MEA/train_delete'), title: 'Votre train est supprimé' };

const walk = {
  iconSource: 'MODE',
  name: 'foot',
  label: 'À pied',
  durationLabel: '12 min',
  semanticDurationLabel: '12 minutes',
};
const train = { iconSource: 'MODE', name: 'TRAIN', label: 'Train' };
const metro = { iconSource: 'MODE', name: 'METRO', label: 'Métro' };
const metro4 = { iconSource: 'LINE', path: '/lines/metro-4', label: 'Métro 4' };
const tramway = { iconSource: 'LINE', path: '/lines/tramway-t3a', label: 'Tramway T3a' };
const eurostar = { iconSource: 'DS_ICON', iconId: icon('Supplier/eurostar_monochrome'), label: 'Eurostar' };
const bus = {
  iconSource: 'GENERATE',
  label: 'Bus C4',
  generate: { label: 'C4', color: '9B2743', textColor: 'FFFFFF', radius: 4 },
};
const regional = {
  iconSource: 'GENERATE',
  label: 'Loriq',
  generate: { label: 'Loriq 4721', textColor: '0C131F', radius: 12 },
};

export const icons = [walk, train, metro, metro4, tramway, eurostar, bus, regional].map((icon) =>
  ShortItineraryIcon.read(icon),
);

export const lines = [
  { id: 'm4', mode: 'METRO', name: '4', color: 'BB4D98' },
  { id: 'vala', mode: 'Métro', name: 'a', color: 'D5001C' },
  { id: 't3a', mode: 'TRAMWAY', name: 'T3a', color: 'FF7E2E' },
  { id: 'ra', mode: 'RAPID_TRANSIT', name: 'A', color: 'E2231A', network: 'RER' },
  { id: 'h', mode: 'RAPID_TRANSIT', name: 'H', color: '84653D' },
  { id: 'c4', mode: 'BUS', name: 'C4', color: '9B2743' },
  { id: 'n134', mode: 'NOCTILIEN', name: 'N134', color: '3F3A8A' },
  { id: 'p7', mode: 'LORIQ', name: 'P7', color: 'F6DF5A', showLineIcon: true },
  { id: 'hst', mode: 'HST', name: '8072', color: '1253A0', showLineIcon: true },
].map((line) => Line.read(line));

const services = {
  wifi: { code: 'WIFI', icon: icon('ServicesOnBoard/wifi'), label: 'Wifi à bord' },
  power: { code: 'POWER', icon: icon('ServicesOnBoard/electricity'), label: 'Prises électriques' },
  bar: { code: 'BAR', icon: icon('ServicesOnBoard/bar'), label: 'Voiture-bar' },
};

const dayTrain = {
  description: 'Grande Vitesse',
  logo: 'GRANDE_VITESSE',
  modeIcon: icon('Transports/train'),
  referenceLabel: 'n° 8072',
  semanticDescription: 'Train Grande Vitesse',
};
const nightTrain = {
  description: 'Intercités de nuit',
  logo: 'INTERCITY',
  modeIcon: icon('Transports/train'),
  referenceLabel: 'n° 3731',
  semanticDescription: 'Train Intercités de nuit',
};

const unit = (first: number, mine: number) => ({
  cars: [first, first + 1, first + 2, first + 3].map((number, index) => ({
    accessibilityLabel: number === mine ? `Voiture ${number}, la vôtre` : `Voiture ${number}`,
    genericCarType: ['HEAD', 'MIDDLE', 'MIDDLE', 'TAIL'][index],
    highlighted: number === mine,
    number: String(number),
  })),
});

const longTrain = {
  onBoardServices: {
    label: 'À bord de ce train :',
    services: [
      { icon: icon('ServicesOnBoard/wifi'), accessibilityLabel: 'Wifi' },
      { icon: icon('ServicesOnBoard/bike'), accessibilityLabel: 'Vélos' },
      { icon: icon('ServicesOnBoard/accessibility'), accessibilityLabel: 'Accessible' },
    ],
  },
  positionInformation: {
    description: ['Votre voiture s’arrête entre les repères G et H du quai.'],
    severity: 'INFO_MESSAGE',
    title: 'Où attendre',
  },
  vehiclesComposition: [unit(1, 7), unit(5, 7)],
  vehiclesCompositionAccessibilityLabel: 'Train de 8 voitures',
  vehiclesCompositionLabel: '2 rames de 4 voitures\n200 mètres',
  vehiclesInformationHeader: { iconId: icon('Transports/train'), label: 'Train long, 8 voitures' },
};
export const composition = Composition.read(longTrain);

const vehicleDetails = { request: { date: '2026-05-12', number: '8072' }, screenTitle: 'Grande Vitesse 8072' };

const inStation = {
  headerLabel: 'Services en gare',
  stationLink: 'https://gares.example',
  stationLinkLabel: 'Voir la gare',
  timelineLabel: 'Services en gare',
};

const window = icon('Placement/window_side');
const seat42 = {
  coach: { number: '7' },
  coachNumber: 'Voiture 7',
  isOverBooking: false,
  seatIcon: window,
  seats: [{ number: 'Place 42', description: 'Fenêtre, sens de la marche', iconId: window }],
  seatsNumberLabel: '42',
};
const berth46 = {
  coach: { number: '11' },
  coachNumber: 'Voiture 11',
  compartment: 'Compartiment 4\nEspace dames seules',
  isOverBooking: false,
  seatIcon: icon('Sleeping/hight_second_class'),
  seats: [{ number: 'Couchette 46', description: 'Haute', iconId: icon('Sleeping/hight_second_class') }],
  seatsNumberLabel: '46',
};

/** A late train from another platform, a change of station, and a night train that ends before its goal. */
const nightJourney = {
  steps: [
    {
      onBoarding: {
        onBoardingLabel: 'Accès au train jusqu’à 2 minutes avant le départ',
        onBoardingTimeLabel: '18:33',
      },
      train: {
        arrival: {
          stationCode: 'FRPMO',
          stationLabel: 'Paris Montparnasse Hall 1 et 2',
          timeImpactedByDisruption: '20:16',
          timeLabel: '20:04',
        },
        carbonFootprint: 0.9,
        comfortClass: { code: '2', label: '2de classe' },
        departure: {
          stationCode: 'FRREN',
          stationLabel: 'Rennes',
          stationServices: inStation,
          timeImpactedByDisruption: '18:47',
          timeLabel: '18:35',
        },
        duration: { label: '1 h 29' },
        onBoardServices: [services.wifi, services.power, services.bar],
        seatAssignments: [seat42],
        transporter: dayTrain,
        tripIv: {
          composition: longTrain,
          departurePlatform: 'Voie 5 au lieu de la voie 3',
          disruptions: { messages: [delay, works] },
          vehicleDetails,
        },
      },
    },
    { connection: { correspondanceTimeLabel: '1 h 05' } },
    {
      train: {
        arrival: {
          disruptedStationLabel: 'Les Arcs – Draguignan',
          stationCode: 'FRNIC',
          stationLabel: 'Nice-Ville',
          timeLabel: '09:11',
        },
        departure: { stationCode: 'FRPAZ', stationLabel: 'Paris Austerlitz', timeLabel: '21:21' },
        duration: { label: '11 h 50', labelImpactedByDisruption: '10 h 32' },
        onBoardServices: [services.power],
        seatAssignments: [berth46],
        segmentIcons: [regional],
        transporter: nightTrain,
      },
    },
  ],
};
export const timeline = GlobalTimeline.read(nightJourney);

export const cancelledTrain = GlobalTimeline.read({
  steps: [
    {
      train: {
        arrival: { stationCode: 'FRLPD', stationLabel: 'Lyon Part-Dieu', timeLabel: '12:04' },
        departure: { stationCode: 'FRSTE', stationLabel: 'Saint-Étienne Châteaucreux', timeLabel: '11:18' },
        duration: { label: '46 min' },
        states: ['IS_DELETED'],
        transporter: { ...dayTrain, referenceLabel: 'n° 6684' },
        tripIv: { disruptions: { messages: [cancellation] } },
      },
    },
  ],
});

const at = (label: string, platformLabel: string | null = null) => ({
  coordinates: { latitude: 48.1, longitude: -1.67 },
  label,
  platformLabel,
});
const quiet = { disruptions: { messages: [] }, hasAvailableSeatInformation: false, signalInfo: { available: false } };
const stopAt = (label: string) => ({ location: at(label) });

export const itinerary = ShortItinerary.read({
  arrivalTimeLabel: '20:41',
  arrivalTimeSemanticLabel: '20 heures 41',
  carbonFootprint: '1,4',
  connectionsLabel: '2 correspondances',
  departureTimeLabel: '18:10',
  departureTimeSemanticLabel: '18 heures 10',
  destination: at('12 rue de Lyon, Paris'),
  disruptions: { messages: [] },
  durationLabel: '2 h 31',
  durationSemanticLabel: '2 heures 31 minutes',
  feasible: true,
  id: 'rennes-paris',
  legs: [
    {
      ...quiet,
      arrivalTimeLabel: '18:22',
      departureTimeLabel: '18:10',
      destination: at('République'),
      durationInMinutes: 12,
      durationLabel: '12 min',
      icons: [walk],
      isConnection: true,
      isVisible: true,
      label: 'Marcher jusqu’à la station',
      mode: 'WALKING',
      origin: at('4 place de la Mairie, Rennes'),
      type: 'FOOT',
      wayOutLabel: '2, quai Lamartine',
    },
    {
      ...quiet,
      arrivalTimeLabel: '18:29',
      boardingAdvice: {
        boardingsHighlights: [
          { isHighlighted: false, position: 'HEAD' },
          { isHighlighted: true, position: 'TAIL' },
        ],
        label: 'Montez à l’arrière',
      },
      departureTimeLabel: '18:25',
      destination: at('Gares'),
      durationInMinutes: 4,
      durationLabel: '4 min',
      icons: [metro, { ...bus, label: 'Métro a', generate: { label: 'a', color: 'D5001C', radius: 4 } }],
      isConnection: false,
      isVisible: true,
      line: { color: 'D5001C', direction: 'La Poterie', id: 'a', mode: 'METRO', name: 'a' },
      lineCard: { icons: [metro], label: 'Métro a' },
      mode: 'METRO',
      origin: at('République'),
      stops: [stopAt('Charles de Gaulle')],
      type: 'RIDE',
    },
    {
      ...quiet,
      durationInMinutes: 6,
      durationLabel: '6 min',
      destination: at('Rennes'),
      icons: [],
      isConnection: true,
      isVisible: false,
      label: 'Attendre',
      origin: at('Gares'),
      type: 'WAITING',
    },
    {
      ...quiet,
      arrivalInitialTimeLabel: '20:04',
      arrivalTimeLabel: '20:16',
      departureInitialTimeLabel: '18:35',
      departureTimeLabel: '18:47',
      destination: at('Paris Montparnasse Hall 1 et 2'),
      disruptions: { messages: [delay, works] },
      durationInMinutes: 89,
      durationLabel: '1 h 29',
      icons: [train],
      isConnection: false,
      isVisible: true,
      line: { color: 'F6DF5A', direction: 'Paris Montparnasse', id: 'gv', mode: 'HST', name: '8072' },
      lineCard: { icons: [train], label: 'Grande Vitesse 8072' },
      lineDetail: {
        stops: [
          {
            durationLabel: '',
            informationDisruptionLabel: { icon: '', message: '' },
            informationSegmentType: 'START_ACTIVE_SEGMENT',
            locationLabel: 'Rennes',
            platformLabel: '',
            semanticDurationLabel: '',
            semanticStopTypeLabel: '',
            timeLabel: '18:35',
          },
        ],
      },
      mode: 'HST',
      origin: at('Rennes', 'Voie 5 au lieu de la voie 3'),
      stops: [],
      type: 'RIDE',
    },
    {
      ...quiet,
      arrivalTimeLabel: '20:41',
      departureTimeLabel: '20:16',
      destination: at('12 rue de Lyon, Paris'),
      durationInMinutes: 25,
      durationLabel: '25 min',
      icons: [{ ...walk, durationLabel: '25 min', semanticDurationLabel: '25 minutes' }],
      isConnection: true,
      isVisible: true,
      label: 'Marcher jusqu’à votre destination, par les quais et le port de l’Arsenal',
      mode: 'WALKING',
      origin: at('Paris Montparnasse'),
      type: 'FOOT',
    },
  ],
  origin: at('4 place de la Mairie, Rennes'),
  scheduleDisruption: {
    arrivalDisruptionTimeLabel: '20:53',
    arrivalDisruptionTimeSemanticLabel: '20 heures 53',
    durationDisruptionLabel: '2 h 43',
    durationDisruptionSemanticLabel: '2 heures 43 minutes',
  },
  shopSearchInfo: {
    buttonLabel: 'Acheter un billet de train',
    buttonSemanticDescription: 'Acheter un billet de Rennes à Paris',
    destination: { geolocation: false, id: 'paris', label: 'Paris' },
    origin: { geolocation: false, id: 'rennes', label: 'Rennes' },
  },
  signalInfo: { available: false },
  type: 'ITINERARY',
});

const calm = { icon: '', message: '' };
const stop = (informationSegmentType: string, timeLabel: string, locationLabel: string, more = {}) => ({
  durationLabel: '',
  informationDisruptionLabel: calm,
  informationSegmentType,
  locationLabel,
  platformLabel: '',
  semanticDurationLabel: '',
  semanticStopTypeLabel: 'Arrêt',
  timeLabel,
  ...more,
});
const inTrain = (state: string) => ({ iconId: icon('Transports/train'), semanticLabel: 'Le train est ici', state });

/** The passenger rides from Laval to Chartres; the train skips Le Mans and starts late. */
export const run = VehicleDetailsResult.read({
  color: '762BE2',
  composition: longTrain,
  destination: 'Direction Paris Montparnasse',
  disruptions: { messages: [delay, works] },
  lineDetailStops: [
    stop('START', '17:21', 'Saint-Malo', { vehiclePosition: inTrain('LEFT_STOP') }),
    stop('STOP', '18:35', 'Rennes', { timeDisruptionLabel: '18:47', platformLabel: 'Voie 5' }),
    stop('START_ACTIVE_SEGMENT', '19:14', 'Laval', {
      informationDisruptionLabel: { icon: 'info_message', message: 'Départ voie 2 au lieu de la voie 1' },
      timeDisruptionLabel: '19:26',
    }),
    stop('STOP_ACTIVE_DISRUPTION_DELETED', '19:50', 'Le Mans', {
      informationDisruptionLabel: { icon: 'train_delete', message: 'Arrêt supprimé' },
    }),
    stop('STOP_ACTIVE_DISRUPTION_ADDED', '20:21', 'Nogent-le-Rotrou', {
      informationDisruptionLabel: { icon: 'info_message', message: 'Arrêt ajouté' },
    }),
    stop('END_ACTIVE_SEGMENT', '20:44', 'Chartres', { durationLabel: '1 h 18 de trajet' }),
    stop('END', '21:48', 'Paris Montparnasse Hall 1 et 2'),
  ],
  screenTitle: 'Grande Vitesse 8072',
  signalInfo: { available: false },
});

/** A bus that leaves its route at both ends of the passenger's ride. */
export const divertedRun = VehicleDetailsResult.read({
  color: '006179',
  disruptions: { messages: [] },
  lineDetailStops: [
    stop('START_ACTIVE_DISRUPTION_DIVERTED', '08:02', 'Mairie provisoire'),
    stop('STOP_ACTIVE_SEGMENT', '08:09', 'Jardin des Plantes', { vehiclePosition: inTrain('AT_STOP') }),
    stop('STOP_ACTIVE_BEFORE_END_ACTIVE_DISRUPTION_DIVERTED', '08:14', 'Université'),
    stop('END_ACTIVE_DISRUPTION_DIVERTED', '08:21', 'Gare, arrêt reporté rue de l’Alma'),
    stop('END', '08:30', 'Hôpital Sud'),
  ],
  screenTitle: 'Bus C4',
  signalInfo: { available: false },
});

const boardItem = (timeLabel: string, direction: string, more = {}) => ({
  fromOrToStationLabel: direction,
  platformLabel: '5',
  platformTypeLabel: 'Voie',
  semantics: `Train de ${timeLabel} pour ${direction}`,
  semanticsTimeLabelInfo: timeLabel,
  timeLabel,
  timeLabelDisrupted: '',
  vehicleDirection: { displayType: 'NORMAL', mainDirectionLabel: direction },
  vehicleInfo: { icons: [], label: 'Loriq', shortLabel: 'Loriq 54218', transporterIcons: [train] },
  ...more,
});
export const board = [
  boardItem('18:35', 'Paris Montparnasse Hall 1 et 2', {
    compositionLabel: 'Train long',
    disruptionLabel: 'Retard de 12 minutes',
    disruptionType: 'DISRUPTION_DELAYED',
    timeLabelDisrupted: '18:47',
    vehicleDirection: { displayType: 'VIA', mainDirectionLabel: 'Paris Montparnasse', oldDirectionLabel: 'Le Mans' },
  }),
  boardItem('18:52', 'Saint-Brieuc', { disruptionLabel: 'Train supprimé', disruptionType: 'DISRUPTION_DELETED' }),
  boardItem('19:04', 'Quimper', {
    disruptionLabel: 'Terminus modifié',
    disruptionType: 'DISRUPTION_LIMITATION',
    platformLabel: '12A',
    replacementLabel: 'Un car vous mène de Lorient à Quimper',
    vehicleDirection: { displayType: 'LIMITATION', mainDirectionLabel: 'Lorient', oldDirectionLabel: 'Quimper' },
  }),
  boardItem('05:58', 'Vitré', { dateLabel: 'Demain', platformLabel: '' }),
].map((item) => StationBoardItem.read(item));
export const boardDisruptions = Disruptions.read({ messages: [works, delay] });

const proposal = (departure: string, arrival: string, more = {}) =>
  ItineraryProposal.read({
    arrival: {
      dateLabel: 'mar. 12 mai',
      destinationStationLabel: 'Paris Montparnasse Hall 1 et 2',
      timeLabel: arrival,
    },
    bestPriceLabel: '32,00 €',
    bestPriceLabelPrefix: 'Dès',
    departure: { dateLabel: 'mar. 12 mai', originStationLabel: 'Rennes', timeLabel: departure },
    durationLabel: '1 h 29',
    globalTimeline: { steps: nightJourney.steps.slice(0, 1) },
    id: departure,
    onBoardServices: [services.wifi, services.power, services.bar],
    passengersCount: 2,
    quantities: { TRAVELER: 2, BIKE: 1 },
    secondComfortClassOffers: { offers: [] },
    status: { isBookable: true },
    transporterDescription: 'Grande Vitesse 8072',
    travelId: departure,
    ...more,
  });
export const proposals = [
  proposal('18:35', '20:04'),
  proposal('19:05', '21:11', {
    arrival: {
      dateLabel: 'mar. 12 mai',
      destinationStationLabel: 'Saint-Quentin-en-Yvelines – Montigny-le-Bretonneux',
      displayDisabilityAssistance: true,
      timeImpactedByDisruption: '21:25',
      timeLabel: '21:11',
    },
    disruptions: { causes: [], description: '', icon: icon('MEA/warning'), title: 'Trafic perturbé en Bretagne' },
    globalTimeline: nightJourney,
  }),
  proposal('21:18', '08:47', {
    bestPriceLabel: null,
    status: { description: 'Tous les billets de ce train sont vendus.', isBookable: false, label: 'Complet' },
  }),
];

const journey = {
  arrivalDate: '2099-05-15T09:56:00+02:00',
  arrivalHourLabel: '09:56',
  buyerName: 'Camille Le Goff',
  departureDate: '2099-05-15T07:58:00+02:00',
  departureDateLabel: 'ven. 15 mai',
  departureHourLabel: '07:58',
  destinationLabel: 'Lyon Part-Dieu',
  duration: '1 h 58',
  originLabel: 'Paris Gare de Lyon',
  priceLabel: '54,00 €',
  timeline: { steps: [] },
  type: 'OUTWARD',
};

const ticketRecord = {
  destination: 'Lyon Part-Dieu',
  origin: 'Paris Gare de Lyon',
  pdf: 'https://billets.example/1.pdf',
  placementLabel: 'Voiture 7, place 42',
  reference: 'UVXWYZ',
  services: [{ iconId: icon('ServicesOnBoard/wifi'), label: 'Wifi' }],
  spaceComfort: '2de classe',
  title: 'Billet',
  travelerIdentity: {
    checkinStatus: { checkinComplete: false, isEligibleCheckin: false, isEligibleToRegisterToddler: false, rank: '1' },
    fullName: 'Camille Le Goff',
    initials: 'CL',
  },
  walletPassId: 'pass-1',
};

const tripRecord = {
  arrivalTimeLabel: '09:56',
  authenticationRequiredForVELKAgent: false,
  dateDetailLabel: {
    inwardDateLabel: 'Mar. 19 mai',
    inwardLabelOn: false,
    isPassedOrCanceled: false,
    outwardDateLabel: 'Ven. 15 mai',
  },
  departureTimeLabel: '07:58',
  destinationLabel: 'Lyon Part-Dieu',
  duration: '1 h 58',
  id: 'lyon',
  isHighlighted: true,
  isRoundTrip: true,
  onBoardServices: [services.wifi, services.bar],
  originLabel: 'Paris Gare de Lyon',
  quantities: { TRAVELER: 2, PET: 1 },
  routeLabel: 'Aller-retour',
  semanticArrivalTimeLabel: 'Arrivée à 9 heures 56',
  semanticDepartureTimeLabel: 'Départ à 7 heures 58',
  semanticDestinationLabel: 'Lyon Part-Dieu',
  semanticOriginLabel: 'Paris Gare de Lyon',
  status: 'PAID',
  titleLabel: 'Votre voyage à Lyon',
  transportersList: [dayTrain],
  tripDetails: { outwardJourney: { ...journey, ticketing: [ticketRecord] } },
  tripIv: { disruptions: { messages: [] } },
  version: 1,
};
export const trip = TripSummaryConsultation.read(tripRecord);

/** Leaves late, from another station, and does not reach its goal. */
export const disturbedTrip = TripSummaryConsultation.read({
  ...tripRecord,
  departureDisruptionTimeLabel: '08:10',
  originDisruptionLabel: 'Paris Bercy Bourgogne – Pays d’Auvergne',
  states: ['DEPARTURE_IS_REPORTED', 'DESTINATION_IS_DELETED'],
  travelerInfo: { message: 'Un contrôle a lieu à l’entrée du quai.', severity: 'INFO' },
  tripIv: { composition: longTrain, disruptions: { messages: [delay, works] }, vehicleDetails },
});

export const heldTrip = TripSummaryConsultation.read({
  ...tripRecord,
  preReservedTrips: [
    {
      componentId: 'option',
      expirationDateLabel: 'À payer avant demain, 18:00',
      name: 'Le Goff',
      outwardDateLabel: 'ven. 15 mai',
      passengersCount: 2,
      price: { optionPriceLabel: '108,00 €' },
      reference: 'UVXWYZ',
      travel: { destinationLabel: 'Lyon', originLabel: 'Paris', roundTrip: true },
      tripId: 'lyon',
    },
  ],
});

const passRecord = {
  dateDetailLabel: { inwardLabelOn: false, isPassedOrCanceled: false, outwardDateLabel: 'Du 1er au 31 mai' },
  details: { tripProof: { tripProofs: [] } },
  id: 'pass',
  isHighlighted: false,
  isPass: true,
  isRoundTrip: false,
  isTrip: false,
  outwardDateLabel: '1er mai',
  priceLabel: '78,00 €',
  quantities: { TRAVELER: 1 },
  routeLabel: 'Trajets illimités',
  titleLabel: 'Abonnement mensuel Bretagne',
  transporterIcon: icon('Transports/loriq'),
  validityDateLabel: 'Valable du 1er au 31 mai 2026',
  validityZone: 'Toute la région Bretagne',
};
export const pass = TripPass.read(passRecord);
export const regionalTrip = TripPass.read({
  ...passRecord,
  destinationStationName: 'Saint-Brieuc',
  isPass: false,
  isTrip: true,
  originStationName: 'Rennes',
  routeLabel: 'Aller simple',
  titleLabel: 'Billet Loriq',
});

export const ticket = TripTicketConsultation.read({
  ...ticketRecord,
  barcode:
    'iVBORw0KGgoAAAANSUhEUgAAABkAAAAZAQAAAADskrjOAAAAe0lEQVR42mNgZDnAwFArFM/A4PruIpDoBBF1QKLWACjG+BEo+/9OfQNDZZo5A8O8Q2oNDA/N/RsYqr4zNzDkGmk0MOzoedLAcOUEFwODpPcOBgZ3xgtAHfLTGhgY/8gDTRGzAZq36AyQeMHUwOB60LOBoTbFFGgywxMGAJzHJo6dnESlAAAAAElFTkSuQmCC',
});
export const missingTicket = TripTicketConsultation.read({
  ...ticketRecord,
  information: {
    address: { address: ['19 place de la Gare', '35000 Rennes'], title: 'Gare de Rennes' },
    checkinNeeded: false,
    icon: 'collect_at_station',
    message: 'Retirez votre billet à la borne de la gare.',
    unavailableTicket: true,
  },
});
export const regionalTicket = TripTicketConsultation.read({
  ...ticketRecord,
  loriqDetails: {
    adultCountLabel: '1 adulte',
    classLabel: '2de classe',
    dateOfPurchaseLabel: 'Acheté le 2 mai 2026',
    dateOfUseLabel: 'Utilisable le 12 mai 2026',
    distanceLabel: '101 km',
    distancePriceLabel: '',
    placementLabel: 'Placement libre',
    priceLabel: '19,80 €',
    referenceLoriq: 'L-4471-B',
    travelerBirthdateLabel: 'Née le 14/10/1980',
  },
});

export const cartItem = CartItem.read({
  id: 'cart',
  trip: {
    departureDateReference: '2026-05-12T18:35:00+02:00',
    headerIcon: icon('Transports/train'),
    inwardJourney: {
      departureArrivalDateTimeLabel: 'mar. 19 mai, 17:04 – 19:02',
      departureDateLabel: 'mar. 19 mai',
      departureDateTimeLabel: 'mar. 19 mai, 17:04',
      destinationStationLabel: 'Rennes',
      id: 'inward',
      originStationLabel: 'Nice-Ville',
    },
    isAsymmetrical: false,
    outwardJourney: {
      departureArrivalDateTimeAccessibilityLabel: 'Mardi 12 mai, de 18 heures 35 à 9 heures 11',
      departureArrivalDateTimeLabel: 'mar. 12 mai, 18:35 – 09:11 (+1 j)',
      departureDateLabel: 'mar. 12 mai',
      departureDateTimeLabel: 'mar. 12 mai, 18:35',
      destinationStationLabel: 'Nice-Ville',
      globalTimeline: nightJourney,
      id: 'outward',
      originStationLabel: 'Rennes',
      priceLabel: '74,00 €',
    },
    priceLabel: '148,00 €',
    priceWithInsuranceLabel: '148,00 €',
    title: 'Rennes – Nice',
  },
  type: 'TRIP',
});

const deliveryMode = (iconName: string, label: string) => ({
  addressRequired: false,
  details: {},
  icon: iconName,
  isPhoneNumberRequired: false,
  label,
  value: iconName,
});
export const eTicket = DeliveryModeDescriptor.read(deliveryMode('digital', 'E-billet'));
export const delivery = CartItemDeliveryMode.read({
  cardTitle: 'Rennes – Nice',
  defaultDeliveryMode: deliveryMode('digital', 'E-billet'),
  hasMultipleDeliveryModes: true,
  warnings: [
    { description: 'Le retrait en borne demande la carte de paiement.', severity: 'NORMAL', type: 'DELIVERY' },
    { description: 'L’envoi par courrier prend quatre jours.', severity: 'NORMAL', type: 'DELIVERY' },
  ],
});

export const lowPriceAlert = LowPriceAlert.read({
  dateRangeLabel: 'Recherche du 1er juin au 31 août',
  id: 'alert',
  inwardSchedulePreferencesLabel: 'Dimanche, en soirée',
  outwardSchedulePreferencesLabel: 'Vendredi, après 17 heures',
  passengerLabel: '1 adulte (26 à 59 ans)',
  priceLabel: '45 € au plus',
  priceRangeLabel: { label: '45 €' },
  travel: {
    destinationLabel: 'Saint-Quentin-en-Yvelines – Montigny-le-Bretonneux',
    originLabel: 'Rennes',
    roundTrip: true,
  },
});
export const passAlert = VondoAlert.read({
  autoBooking: false,
  dateRangeLabel: 'Tous les lundis',
  dateRangeTitleLabel: 'Dates',
  discountCardNumberLabel: 'HC 600 123 456',
  discountCardNumberTitleLabel: 'N° de carte',
  id: 'pass-alert',
  notificationLabel: 'Par notification',
  notificationTitleLabel: 'Alerte',
  travel: { destinationLabel: 'Paris', originLabel: 'Le Mans', roundTrip: false },
});
