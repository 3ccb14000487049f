/*
 * Looks up a proposal's station labels in two fixed tables. One table leads to the name of a
 * feature flag, given only for a lone adult on a regional train; the other holds the French texts
 * of the card to suggest. Both lookups take the labels from `endsOf` and compare them by their
 * start, so "Paris Montparnasse" counts as "Paris". They don't depend on each other: a card can be
 * found for a journey whose flag is empty, so a caller that needs both conditions has to ask both
 * functions.
 */
import { Pictogram } from '#/sdk_model/common/icons_and_links';
import type { ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { DiscountCardPush } from '#/sdk_model/itinerary_results/discount_card_push';
import type { ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import { HighlightCommercialOffer } from '#/sdk_model/offers/offer';

interface Travellers {
  readonly selectedTravelers: readonly Pick<ItineraryPassenger, 'typology'>[];
  /**
   * Only their number matters, so the entries can be of any type.
   */
  readonly selectedPets: readonly unknown[];
  readonly wishBike: boolean;
}

/**
 * The names must be written just as the station labels begin, capitals included. With `isTwoWay`
 * false only the given direction counts: Perpignan to Montpellier has a flag, Montpellier to
 * Perpignan has none.
 */
const cities = [
  { from: 'Paris', to: 'Chartres', isTwoWay: true, flag: 'Paris_Chartres' },
  { from: 'Mulhouse', to: 'Strasbourg', isTwoWay: true, flag: 'Mulhouse_Strasbourg' },
  { from: 'Bordeaux', to: 'Arcachon', isTwoWay: true, flag: 'Bordeaux_Arcachon' },
  { from: 'Lyon', to: 'St Etienne', isTwoWay: true, flag: 'Lyon_SaintEtienne' },
  { from: 'Perpignan', to: 'Montpellier', isTwoWay: false, flag: 'Perpignan_Montpellier' },
];

/** The A/B test that decides whether a proposal comes with a discount card. An empty text when none does. */
export function getFlagDiscountCardPush(proposal: ItineraryProposal, travellers: Travellers): string {
  // The number of passengers comes from the proposal, the rest from what the traveller selected,
  // and all of it must fit. One passenger who isn't an `ADULT`, a single pet or the wish for a
  // bike is enough to end with an empty text.
  const isAlone =
    proposal.passengersCount === 1 &&
    travellers.selectedTravelers.some(({ typology }) => typology === 'ADULT') &&
    !travellers.selectedPets.length &&
    !travellers.wishBike;
  // An empty list of transporters passes too, as only a second one is ruled out. The description
  // then decides alone, and its capitals count.
  const isRegional = proposal.travelTransporters.length <= 1 && proposal.transporterDescription.includes('LORIQ');
  if (!isAlone || !isRegional) return '';
  const [origin, destination] = endsOf(proposal);
  // The first entry that fits wins. From Chartres to Paris Montparnasse the first comparison
  // fails, but the swapped one fits because `isTwoWay` is true, so both directions share the flag
  // `Paris_Chartres`.
  const found = cities.find(
    ({ from, to, isTwoWay }) =>
      (origin.startsWith(from) && destination.startsWith(to)) ||
      (isTwoWay && origin.startsWith(to) && destination.startsWith(from)),
  );
  return found ? `APP_OffersChoiceScreen_PushDevis_${found.flag}_isActive` : '';
}

/** Where the catalogue describes that card; an empty text without one. */
export const getDiscountCardProductByOD = (proposal: ItineraryProposal): string =>
  suggestionFor(proposal)?.product ?? '';

/** The card that suits the proposal's journey. */
export function getDiscountCardPushByOD(proposal: ItineraryProposal): DiscountCardPush | undefined {
  const found = suggestionFor(proposal);
  if (!found) return undefined;
  // Only `beforePrice` and `afterPrice` can be absent from a suggestion, and they become empty
  // texts. The pass for Bordeaux and Arcachon thus has 'à partir de' as `originalPrice` and an
  // empty `priceLabel`.
  return new DiscountCardPush({
    applyDiscountLabel: found.action,
    description: found.audience,
    discountDescription: found.advantage,
    discountLabel: '',
    highlight: new HighlightCommercialOffer({ title: 'Cela peut vous plaire', subtitle: found.reason }),
    originalPrice: found.beforePrice ?? '',
    pictogram: new Pictogram({}),
    price: found.price,
    priceLabel: found.afterPrice ?? '',
    title: found.title,
    toggledSnackLabel: found.link,
    toggledWarningLabel: '',
  });
}

/**
 * Takes the first suggestion with a fitting journey. Passengers, pets, bikes and transporters play
 * no part here, unlike in `getFlagDiscountCardPush`.
 */
function suggestionFor(proposal: ItineraryProposal): Suggestion | undefined {
  const [origin, destination] = endsOf(proposal);
  return suggestions.find(({ journeys }) =>
    journeys.some(([from, to]) => origin.startsWith(from) && destination.startsWith(to)),
  );
}

/**
 * The origin comes first; callers take the two apart by position. `as const` keeps the result a
 * pair instead of an array of any length.
 */
const endsOf = ({ departure, arrival }: ItineraryProposal) =>
  [departure.originStationLabel, arrival.destinationStationLabel] as const;

interface Suggestion {
  /**
   * Each pair is one direction, so a card that serves both ways lists the journey twice. The names
   * are beginnings of station labels.
   */
  readonly journeys: readonly (readonly [from: string, to: string])[];
  readonly reason: string;
  readonly title: string;
  /**
   * Becomes the `description` of the push, while `advantage` becomes its `discountDescription`.
   */
  readonly audience: string;
  readonly advantage: string;
  readonly price: string;
  readonly beforePrice?: string;
  readonly afterPrice?: string;
  /**
   * Becomes `applyDiscountLabel`, while `link` becomes `toggledSnackLabel`.
   */
  readonly action: string;
  readonly link: string;
  /** As the catalogue names it. */
  readonly product: string;
}

/** In French only, as the test is. */
const suggestions: readonly Suggestion[] = [
  {
    journeys: [
      ['Paris', 'Chartres'],
      ['Chartres', 'Paris'],
    ],
    reason: 'Vous voyagez souvent dans la région ?',
    title: 'Carte Corvane Ambrel (valable 1 an)',
    audience: 'Tout public',
    advantage: '-50% de réduction les week-ends et jours fériés. -33% de réduction la semaine.',
    price: '30€',
    afterPrice: 'Valable 1 an',
    action: 'Ajouter la carte',
    link: 'Avantages et conditions de la carte',
    product: 'centre-val-de-loire-carte-corvane-ambrel',
  },
  {
    journeys: [
      ['Mulhouse', 'Strasbourg'],
      ['Strasbourg', 'Mulhouse'],
    ],
    reason: 'Vous voyagez souvent dans la région ?',
    title: 'Carte Teliva (valable 1 an)',
    audience: '26 ans et plus',
    advantage:
      '-50% de réduction sur vos voyages dans la région. Ainsi que pour un accompagnant les week-ends et jours fériés.',
    price: '20€',
    action: 'Ajouter la carte',
    link: 'Avantages et conditions de la carte',
    product: 'grand-est-carte-teliva',
  },
  {
    journeys: [
      ['Bordeaux', 'Arcachon'],
      ['Arcachon', 'Bordeaux'],
    ],
    reason: 'Vous faites souvent ce trajet ?',
    title: 'Pass Abonné Hebdomadaire',
    audience: '+ 28 ans',
    advantage: 'Voyagez en illimité sur ce trajet pendant une semaine. 50% remboursé par votre employeur.',
    price: '34,30€',
    beforePrice: 'à partir de',
    action: 'Choisir ce pass',
    link: 'Avantages et conditions du pass',
    product: 'nouvelle-aquitaine-pass-abonne-hebdomadaire',
  },
  {
    journeys: [
      ['Lyon', 'St Etienne'],
      ['Saint-Etienne', 'Lyon'],
    ],
    reason: 'Vous faites souvent ce trajet ?',
    title: 'Abonnement Bresino HEBDO',
    audience: '26 ans ou plus',
    advantage: 'Voyagez en illimité sur ce trajet pendant une semaine. 50% remboursé par votre employeur.',
    price: '34,80€',
    beforePrice: 'à partir de',
    action: 'Choisir cet abonnement',
    link: 'Avantages et conditions de l’abonnement',
    product: 'auvergne-rhone-alpes-abonnement-bresino-hebdo',
  },
  {
    journeys: [['Perpignan', 'Montpellier']],
    reason: 'Vous visitez Montpellier ?',
    title: 'Ce train + City Card Montpellier (24h)',
    audience: 'Pass 24h',
    advantage:
      "-50% de réduction sur l'aller-retour en Sudelo LORIQ.+ Accès aux transports en commun de l'Agglomération de Montpellier.+ Des entrées gratuites dans des lieux incontournables.",
    price: '40,50 €',
    action: 'Choisir cette offre',
    link: 'Avantages et conditions de l’offre',
    product: 'occitanie-lio-train-city-card-24h-montpellier',
  },
];
