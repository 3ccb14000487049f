import { PaymentCard } from '#/sdk_model/account/payment_card';
import { CartSummary } from '#/sdk_model/cart/cart';
import { CartItem } from '#/sdk_model/cart/cart_item';
import { GenericNewsletterMarketSuggestion } from '#/sdk_model/cart_options/legal_information';
import { CatalogCarouselComponent } from '#/sdk_model/catalog/catalog_page_components';
import { Offer } from '#/sdk_model/offers/offer';
import { OrderSummaryInfos } from '#/sdk_model/payment/created_finalization_and_updated_contacts';
import { PaymentCardExpirationDescription } from '#/sdk_model/payment/eligible_account_payment_cards';
import { ProposalResponse } from '#/sdk_model/places/ride_hailing_proposals';

// What is sold in the samples and tests of this folder, as the backend sends it.

const icon = (name: `${string}/${string}`) => {
  const [iconGroup, iconName] = name.split('/');
  return { iconGroup, iconName };
};

export const drawing = (color: string, width = 240) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} 160"><rect width="${width}" height="160" fill="${color}"/><path d="M0 160 90 60l50 50 40-30 60 80Z" fill="#fff" opacity=".5"/></svg>`,
  )}`;

const travelersFares = [
  {
    complementaryLabel: 'Échangeable et remboursable sans frais jusqu’à la veille du départ',
    id: '1',
    priceLabel: '49,00 €',
    subtitles: ['Carte Pallisto Adulte (26-59 ans)', 'Programme de fidélité'],
    travelerDescription: 'Marie-Charlotte de La Rochefoucauld',
    travelerIcon: 'ADULT',
    travelerInitials: 'ML',
  },
  {
    id: '2',
    priceLabel: '39,00 €',
    subtitles: ['Sans carte de réduction'],
    travelerDescription: 'Jean Durand',
    travelerIcon: 'ADULT',
    travelerInitials: 'JD',
  },
  { id: '3', priceLabel: '7,00 €', subtitles: [], travelerDescription: 'Petit chien', travelerIcon: 'PET' },
];

const services = {
  title: 'Services inclus et à la carte',
  services: [
    { iconId: icon('ServicesOnBoard/wifi'), label: 'Wifi à bord' },
    { iconId: icon('ServicesOnBoard/electricity'), label: 'Prises électriques et USB à toutes les places' },
    { iconId: icon('ServicesOnBoard/bar'), label: 'Voiture-bar' },
    {
      iconId: icon('ServicesOnBoard/luggages_on_board'),
      label: 'Bagage supplémentaire ou volumineux',
      price: '10,00 €',
      semanticLabel: 'Bagage supplémentaire ou volumineux, 10 euros',
    },
  ],
};

const offer = {
  defaultButtonLabel: 'Choisir cet aller pour',
  id: 'standard',
  inwardButtonLabel: 'Choisir ce retour pour',
  priceLabel: '95,00 €',
  services,
  subtitle: 'Échangeable sous conditions',
  title: 'Seconde Standard',
  travelersFares,
  type: 'STANDARD',
};

export const standardOffer = Offer.read({
  ...offer,
  header: { subtitle: 'Grande Vitesse', title: '2de classe', type: 'SECOND' },
});

export const discountedOffer = Offer.read({
  ...offer,
  header: { subtitle: ' ', title: '1re classe, au calme et avec plus de place', type: 'FIRST' },
  id: 'first',
  infoPriceLabel: 'Tarif réduit grâce à votre carte',
  messages: [
    { iconId: icon('MEA/positive'), message: 'Vous économisez 312,50 € grâce à la carte de Marie-Charlotte.' },
    { iconId: icon('MEA/warning'), message: 'Plus que 2 places à ce prix' },
  ],
  priceLabel: '1 250,00 €',
  title: 'Première Flexible',
  withoutAdvantageOptionalPriceLabel: '1 562,50 €',
});

export const promotedOffer = Offer.read({
  ...offer,
  highlightOffer: { subtitle: 'Partez à petit prix jusqu’au 12 juin.', title: 'Offre du moment' },
  id: 'promoted',
  priceLabel: '57,00 €',
});

export const exchangeOffer = Offer.read({
  ...offer,
  exchangeInformation: {
    conditions: { title: 'Conditions d’échange' },
    extraChargeLabel: 'Supplément à payer',
    extraChargePriceLabel: '36,00 €',
    feesLabel: 'Frais d’échange',
    feesPriceLabel: '19,00 €',
    tripLabel: 'Différence de prix',
    tripLabelSubtitle: 'Nouveau voyage 95,00 € – ancien voyage 78,00 €',
    tripPriceLabel: '17,00 €',
  },
  subscribedServices: {
    services: [
      { iconId: icon('ServicesOnBoard/bike'), label: 'Vélo non démonté, remboursé' },
      { iconId: icon('ServicesOnBoard/wifi') },
    ],
    title: 'Vos options actuelles',
  },
});

const trip = {
  departureDateReference: '2026-05-12T18:35:00+02:00',
  headerIcon: icon('Transports/train'),
  isAsymmetrical: false,
  originDestination: {
    destinationLabel: 'Aix-en-Provence TGV',
    originLabel: 'Saint-Pierre-des-Corps',
    viaLabel: 'Paris',
  },
  outwardDateTimeLabel: 'Aller le mardi 12 mai à 18:35',
  priceLabel: '1 148,00 €',
  priceWithInsuranceLabel: '1 160,00 €',
  quantities: { TRAVELER: 5, PET: 1, BIKE: 0 },
  title: 'Saint-Pierre-des-Corps – Aix-en-Provence',
};
const journey = { departureDateLabel: 'mar. 19 mai', departureDateTimeLabel: 'mar. 19 mai, 17:04' };

export const tripItem = CartItem.read({
  id: 'trip',
  trip: {
    ...trip,
    inwardDateTimeLabel: 'Retour le mardi 19 mai à 17:04',
    expirationDateLabel: 'Vos places sont gardées jusqu’à 14:20.',
    tripDetails: {
      cardTitle: 'Détail du voyage',
      warnings: [
        { description: ['Travaux : comptez 25 minutes de plus.'], severity: 'WARNING' },
        { description: [], severity: 'WARNING' },
      ],
    },
  },
  type: 'TRIP',
  warnings: [
    {
      description: 'Une correspondance est courte : 8 minutes à Paris Montparnasse.',
      severity: 'IMPORTANT',
      title: 'Correspondance courte',
      type: 'CONNECTION',
    },
  ],
});

export const twoWaysItem = CartItem.read({
  id: 'two-ways',
  trip: {
    ...trip,
    inwardDateTimeLabel: 'Retour le mardi 19 mai à 17:04',
    inwardJourney: {
      ...journey,
      destinationStationLabel: 'Tours',
      fares: [travelersFares[0]],
      id: 'inward',
      originStationLabel: 'Marseille Saint-Charles',
    },
    isAsymmetrical: true,
    outwardJourney: {
      ...journey,
      destinationStationLabel: 'Aix-en-Provence TGV',
      id: 'outward',
      originStationLabel: 'Saint-Pierre-des-Corps',
      priceLabel: '74,00 €',
    },
  },
  type: 'TRIP',
});

export const areaItem = CartItem.read({
  id: 'area',
  trip: { ...trip, areaLabel: 'Toute la région Pays de la Loire' },
  type: 'TRIP',
});

const subscription = {
  priceLabel: '329,00 €',
  quantities: { TRAVELER: 1 },
  title: 'Forfait annuel',
  validityDateLabel: 'Valable du 1er juin 2026 au 31 mai 2027',
  validityStartDate: '2026-06-01T00:00:00+02:00',
};

export const subscriptionItem = CartItem.read({
  id: 'subscription',
  subscription: {
    ...subscription,
    originDestination: { destinationLabel: 'Nantes', originLabel: 'La Roche-sur-Yon', viaLabel: 'Clisson' },
  },
  type: 'SUBSCRIPTION',
});

export const heldSubscriptionItem = CartItem.read({
  id: 'held',
  subscription: { ...subscription, areaLabel: 'Région Bretagne', holderLabel: 'Marie-Charlotte de La Rochefoucauld' },
  type: 'SUBSCRIPTION',
});

export const ticketItem = CartItem.read({
  id: 'ticket',
  ticket: {
    city: 'Le Mans',
    headerIcon: icon('Payment/tickets'),
    networkLabel: 'Réseau de bus et tramway',
    priceLabel: '15,00 €',
    quantities: { TICKET: 10 },
    title: 'Ticket 1 heure',
    unitPriceLabel: '1,50 € l’unité',
  },
  type: 'TICKET',
  warnings: [
    { description: 'Validez votre ticket à chaque montée.', severity: 'NORMAL', title: 'À savoir', type: 'TICKET' },
  ],
});

export const cartSummary = CartSummary.read({
  continueShoppingLabel: 'Continuer mes achats',
  items: ['1 aller-retour Saint-Pierre-des-Corps – Aix-en-Provence pour 5 voyageurs', '10 tickets Le Mans'],
  payCartLabel: 'Payer',
  savingsPriceLabel: '-312,50 €',
  savingsPriceTitle: 'Vous économisez grâce à vos cartes',
  totalPriceLabel: '1 163,00 €',
  totalPriceTitle: 'Total',
  validateCartLabel: 'Valider le panier',
  validateOptionLabel: 'Poser une option',
});

export const newsletter = GenericNewsletterMarketSuggestion.read({
  label: 'Je souhaite recevoir les bons plans par e-mail',
  value: 'NEWSLETTER',
});

const page = (title: string) => ({ title, url: `https://www.railvo.example/${title.length}` });

export const order = OrderSummaryInfos.read({
  legalInfo: {
    error: 'Vous devez accepter les conditions pour continuer.',
    links: {
      editorial: page('Mentions légales'),
      generalConditions: page('Conditions générales de vente'),
      generalConditionsForCarriers: { links: [] },
      personalDataUsePolicy: page('Données personnelles'),
      privacyPolicy: page('Politique de confidentialité'),
      prrInfo: page('Droits des voyageurs en situation de handicap'),
    },
    title: 'J’ai lu et j’accepte les conditions suivantes',
  },
  productLabels: ['1 aller-retour Saint-Pierre-des-Corps – Aix-en-Provence pour 5 voyageurs'],
  totalAmount: { label: '1 148,00 €', monetaryAmount: { currency: 'EUR', value: 1148 } },
});

export const card = PaymentCard.read({
  id: 'card',
  isMain: true,
  label: 'Carte du compte joint',
  maskedNumber: '############4242',
  type: 'VISA',
});
export const otherCard = PaymentCard.read({
  id: 'other',
  isMain: false,
  label: 'Notes de frais',
  maskedNumber: '#### ###### #1005',
  type: 'AMEX',
});

const expiration = (description: string, severity: string, isCardDisabled = false) =>
  PaymentCardExpirationDescription.read({
    expirationMeaMini: { description, severity },
    isCardDisabled,
    status: isCardDisabled ? 'EXPIRED' : 'OK',
  });
export const valid = expiration('Expire le 31/12/2027', 'POSITIVE');
export const expiring = expiration('Expire à la fin du mois', 'WARNING');
export const expired = expiration('Expirée depuis le 31/08/2026', 'ALERT', true);

const products = [
  {
    label: 'Carte Pallisto Adulte',
    onClick: { openNode: { node: 'adulte' } },
    price: { amount: '49 €', originalAmount: '59 €', periodicity: 'an', stamp: 'Jusqu’au 12 juin' },
    subLabel: 'De 26 à 59 ans : <b>30 %</b> sur vos voyages et ceux de vos proches.',
    color: '#127996',
  },
  {
    label: 'Abonnement Vondo',
    onClick: { openNode: { node: 'vondo' } },
    price: { amount: '79 €', periodicity: 'mois' },
    subLabel: 'Voyagez à volonté en heures creuses.',
    color: '#9b2743',
  },
  { label: 'Carte cadeau', subLabel: 'Épuisée, de retour en juin.', color: '#5e6878' },
  { label: 'Nantes', onClick: { openNode: { node: 'nantes' } }, subLabel: 'Tramway et bus', color: '#1253a0' },
  {
    label: 'Clermont-Ferrand',
    onClick: { openNode: { node: 'clermont' } },
    subLabel: 'Réseau urbain',
    color: '#1b878f',
  },
  { label: 'Le Mans', onClick: { openNode: { node: 'mans' } }, color: '#ba9b4f' },
  { label: 'Aix-en-Provence', onClick: { openNode: { node: 'aix' } }, subLabel: 'Bus', color: '#762be2' },
].map(({ color, ...product }) => ({
  ...product,
  additionalImage: { homeApp: drawing('#f1c83c', 160), homeAppScalable: drawing('#f1c83c', 160) },
  image: { homeApp: drawing(color), homeAppScalable: drawing(color) },
}));

export const carousel = (itemsType: string, count = products.length) =>
  CatalogCarouselComponent.read({
    anchor: { label: 'Voir toutes les offres', onClick: { openUrl: 'https://www.railvo.example/offres' } },
    items: products.slice(0, count),
    itemsType,
  });

export const ride = ProposalResponse.read({
  carWithDriverAttributes: {
    category: { label: 'Berline électrique' },
    luggageCapacity: 2,
    passengerCapacity: 4,
  },
  eta: 'PT7M',
  etaLabel: { content: '7 min', prefix: 'Arrivée dans ', semanticContent: 'Arrivée dans 7 minutes' },
  fares: [],
  fleetType: 'TAXI',
  id: 'ride',
  label: 'Taxi vert de la gare Saint-Charles',
  legId: 'leg',
  mobilityType: 'TAXI',
  partner: 'taxi',
  price: { amount: 3250, currency: 'EUR', label: '28 – 35 €', type: 'RANGE' },
  supplierLogoUrl: drawing('#118833', 160),
  termsConditionsUrl: 'https://www.railvo.example/taxi',
  validity: '2026-05-12T18:45:00+02:00',
});
