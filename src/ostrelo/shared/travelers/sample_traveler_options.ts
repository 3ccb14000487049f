/*
 * Builds one complete set of traveller options for tests: age ranks, cards, codes, pets, staff
 * fares and two named travellers. Small helpers fill in the repetitive parts, and the whole
 * literal then goes through `TravelerOptions.read`, so tests get the model's own type rather than
 * a bare object. That happens once, when the module is loaded, and its importers share the result.
 * A test that changed it could therefore affect others in the same module context.
 */
import { TravelerOptions } from '#/sdk_model/itinerary_request/traveler_options';

/**
 * The ranks below must adjoin: each begins one year after the previous one ends, so 3 is still
 * BABY and 4 is already CHILD. A gap would leave an age without a rank, an overlap would give it
 * two. ADULT is the one that keeps `ageRequired` at false, and BABY the one that may go without a
 * seat. The label is the code in lower case, 'BABY' giving 'baby'.
 */
const rank = (code: string, minAge: number | undefined, maxAge: number | undefined, ageRequired = false) => ({
  ageRequired,
  code,
  label: code.toLowerCase(),
  maxAge,
  minAge,
  semanticLabel: code,
  withoutSeatAssignmentAuthorized: code === 'BABY',
});
/**
 * The code follows from the label, so 'Jeune' becomes 'JEUNE', and renaming a card changes its
 * code too. `more` is spread last: it adds what only some cards have, such as a prefix or editable
 * fields, and would win over the values above it. 'Adulte' passes nothing and stays without those
 * keys.
 */
const card = (label: string, minAge: number, maxAge: number, more = {}) => ({
  code: label.toUpperCase(),
  label,
  maxAge,
  minAge,
  ...more,
});
/**
 * Serves as it is for both the anonymous and the initial traveller, who thus share the id '0'. Léa
 * and Robin spread it first and set their own id afterwards; the other way round, both would end
 * up as '0'. They keep its typology and its empty list of cards.
 */
const someone = { discountCards: [], id: '0', typology: 'ADULT' };
/**
 * Used unchanged for the two kinds of discount code. The staff section spreads it and then
 * replaces the label with 'Code avantage', so a change to the lengths or to `mandatory` reaches
 * all three.
 */
const field = { allowedLengths: [6, 10], invalidLabel: 'Code invalide', label: 'Code', mandatory: false };
/**
 * Turns pairs into the labelled items of a reservation choice, in the order given: `fares(['À 90
 * %', 'NINETY_PERCENT'])` yields one item with that label and that value.
 */
const fares = (...items: [label: string, value: string][]) => ({
  items: items.map(([label, value]) => ({ label, value })),
});

/** What tests and nobody else have to choose travellers from. */
export const sampleTravelerOptions = TravelerOptions.read({
  actions: {
    humanDeleteActionLabel: 'Supprimer ce voyageur',
    humanValidateActionLabel: 'Valider ce voyageur',
    petDeleteActionLabel: 'Supprimer cet animal',
    petValidateActionLabel: 'Valider cet animal',
  },
  ageRanks: [
    rank('BABY', 0, 3, true),
    rank('CHILD', 4, 11, true),
    rank('YOUNG', 12, 27, true),
    rank('ADULT', 28, 59),
    rank('SENIOR', 60, 120, true),
  ],
  businessSection: { label: 'Voyage d’affaires ?', noLabel: 'Non', yesLabel: 'Oui' },
  defaultAnonymousTraveler: someone,
  disabilityGuideGroup: {
    descriptionLabels: ['Un guide voyage à tarif réduit.'],
    guideOptions: [
      { label: 'Guide d’une personne handicapée', value: 'DISABILITY_80_PERCENT' },
      { label: 'Guide d’une personne aveugle', value: 'BLINDNESS_GREEN_STAR' },
    ],
    label: 'Guide PSH',
    notAGuideLabel: 'Pas guide',
  },
  disabilityOptions: {
    disabilityLabel: 'Voyageur en situation de handicap',
    faq: { title: 'En savoir plus', url: 'https://www.railvo.example/' },
    wheelchairLabel: 'Voyage en fauteuil roulant',
    wheelchairWarningLabel: 'Demandez l’assistance.',
  },
  discountCardGroups: [
    {
      cardOptions: [
        card('Jeune', 12, 27, {
          editableInfos: {
            birthDate: { mandatoryForSearch: false, mandatoryIfCardNumberFilled: true },
            cardNumber: { label: 'Numéro', length: 17, mandatoryForSearch: false, mustCheckLuhn: false },
          },
          prefix: '29',
        }),
        card('Adulte', 28, 59),
      ],
      label: 'Cartes de réduction',
    },
    {
      cardOptions: [
        card('Militaire', 12, 59, {
          editableInfos: { cardNumber: { label: 'Numéro militaire', mandatoryForSearch: true } },
          type: 'military',
        }),
      ],
      label: 'Autres cartes',
    },
  ],
  discountCodeSection: {
    discountCodeSubSection: {
      applicabilities: [],
      applicabilityLabel: '',
      editableInfo: field,
      errorLabel: '',
      label: '',
      pairingLabel: '',
    },
    faq: { discountTypeFaqs: [], title: '' },
    fceCodeSubsection: {
      adhesionLabel: '',
      adhesionLink: '',
      code: 'ENTREPRISE',
      codeDisabledSubtitle: '',
      codeDisabledTitle: '',
      codeEnabledSubtitle: '',
      codeEnabledTitle: '',
      descriptionLabel: '',
      editableInfo: field,
      failureToSaveToAccountLabel: '',
      isMarketEligible: true,
      label: '',
      saveAccountLabel: '',
      successToSaveToAccountLabel: '',
    },
    label: 'Code promo',
    subLabel: 'Ajouter un code',
  },
  groupInformation: { link: 'https://www.railvo.example/', linkLabel: 'Voyager en groupe' },
  initialTraveler: someone,
  loyaltyCards: [{ code: 'PLUS', label: 'Railvo Plus', prefix: '2909', requiresBirthdate: true }],
  maxPassengerNumber: 4,
  maxPetNumber: 2,
  petTypes: [
    { code: 'SMALL', label: 'Petit animal' },
    { code: 'LARGE', label: 'Grand chien' },
  ],
  pets: [{ id: 'olga', name: 'Olga', type: { code: 'LARGE', label: 'Grand chien' } }],
  pomviOptions: {
    authentifyButtonLabel: 'M’identifier comme agent',
    travelerOptions: {
      agentOptions: {
        discountCodeSection: { ...field, label: 'Code avantage' },
        dprInfo: { dprCounter: 8, dprLabel: 'Voyages gratuits', dprLastUpdate: 'Hier' },
        reservationOptions: fares(
          ['Sans réservation', 'NO_RESERVATION_FEE'],
          ['Avec réservation', 'WITH_RESERVATION_FEE'],
        ),
        toggleForAThirdLabel: 'Cette personne voyage en facilités',
        toggleLabel: 'Je voyage en facilités',
      },
      discountInputLabel: '',
      minAge: 12,
      passengerTypeOptions: [
        { code: 'AGENT', label: 'Agent', subLabel: 'Indiquez son numéro.' },
        { code: 'RECIPIENT', label: 'Ayant droit' },
      ],
      recipientOptions: {
        reservationOptions: fares(['À 90 %', 'NINETY_PERCENT']),
        toggleForAThirdLabel: 'Cette personne voyage en facilités',
        toggleLabel: 'Je voyage en facilités',
      },
      titleForAThirdLabel: 'Qui voyage ?',
      titleLabel: 'Tarif',
      toggleLabel: '',
    },
  },
  travelers: [
    {
      ...someone,
      customerId: '1',
      dateOfBirth: '1990-03-01',
      firstName: 'Léa',
      id: 'lea',
      initials: 'LM',
      lastName: 'Martin',
    },
    { ...someone, customerId: '2', firstName: 'Robin', id: 'robin', initials: 'RM', lastName: 'Martin' },
  ],
});
