/*
 * Puts together what the app's forms need to ask who travels: ranks by age, discount cards, codes,
 * pets and companions. With a session the account holder, two companions and a pet are offered,
 * otherwise just one unnamed adult. Ages and cards come from the tables shared with the rest of
 * the traveller code, and the wording from the labels of the call. Nothing is stored, so the
 * options are built anew on each call.
 */
import { PetType } from '#/sdk_model/account/companions_and_pets';
import { TooltipInfo, TooltipInfoParagraph } from '#/sdk_model/common/tooltip_info';
import { AgeRank } from '#/sdk_model/itinerary_request/age_rank';
import {
  DisabilityGuideGroup,
  DisabilityGuideOption,
  DisabilityOptions,
} from '#/sdk_model/itinerary_request/disability_options';
import {
  DiscountCardBirthDateEditableInfo,
  DiscountCardEditableInfos,
  DiscountCardGroup,
  DiscountCardNumberEditableInfo,
  DiscountCardOption,
} from '#/sdk_model/itinerary_request/discount_card_group';
import {
  DiscountCodeEditableInfo,
  DiscountCodeSection,
  DiscountCodeSubSection,
  DiscountFaq,
} from '#/sdk_model/itinerary_request/discount_code_section';
import { FceCodeSubsection } from '#/sdk_model/itinerary_request/fce_code';
import {
  ItineraryDiscountCard,
  ItineraryPassenger,
  ItineraryPet,
} from '#/sdk_model/itinerary_request/itinerary_passengers';
import { LoyaltyCardOption } from '#/sdk_model/itinerary_request/loyalty_card_option';
import {
  GroupInformation,
  TravelerOptions,
  TravelerOptionsActions,
} from '#/sdk_model/itinerary_request/traveler_options';
import { BusinessSection } from '#/sdk_model/itinerary_results/traveller_option';
import { accountOf } from '../accounts';
import type { Call } from '../app';
import type { Labels } from '../labels';
import { type Card, cards, type Rank, ranks } from '../travelers';
import { siteLink } from './legal';

/** What the app's forms need to ask who travels. */
export function travelerOptionsFor({ labels, session }: Pick<Call, 'labels' | 'session'>): TravelerOptions {
  const { texts } = labels;
  // The options follow the order of the card table. The cast is needed because object keys are
  // typed as plain strings.
  const options = Object.keys(cards).map((card) => cardOptionOf(card as Card, labels));
  const displayName = texts.ranks.ADULT;
  // The unnamed adult has the same id as an account holder, as either of them can be the initial
  // traveller.
  const someone = new ItineraryPassenger({ discountCards: [], displayName, id: '0', typology: 'ADULT' });
  const holder = session && holderOf(session.email);
  // Without a holder both lists are empty, not undefined.
  const [travelers, pets] = holder ? companionsOf(holder, labels) : [[], []];
  // The cards are split by a single test and its opposite, so each one lands in exactly one of the
  // two groups. The unnamed adult stays the default for added travellers even when someone is
  // signed in.
  return new TravelerOptions({
    actions: new TravelerOptionsActions(texts.travelers.actions),
    ageRanks: Object.keys(ranks).map((rank) => ageRankOf(rank as Rank, labels)),
    businessSection: new BusinessSection(texts.business),
    defaultAnonymousTraveler: someone,
    disabilityGuideGroup: new DisabilityGuideGroup({
      descriptionLabels: [texts.guide.description],
      guideOptions: [
        new DisabilityGuideOption({ label: texts.guide.cardHolder, value: 'DISABILITY80PERCENT' }),
        new DisabilityGuideOption({ label: texts.guide.needsHelp, value: 'NEEDTHIRDPERSON' }),
      ],
      label: texts.guide.question,
      notAGuideLabel: texts.guide.none,
    }),
    disabilityOptions: new DisabilityOptions({ ...texts.disability, faq: siteLink(texts.help, 'accessibilite') }),
    discountCardGroups: [
      new DiscountCardGroup({
        cardOptions: options.filter((card) => !isSubscription(card)),
        label: texts.travelers.cards,
      }),
      new DiscountCardGroup({ cardOptions: options.filter(isSubscription), label: texts.travelers.subscriptions }),
    ],
    discountCodeSection: discountCodesOf(labels),
    groupInformation: new GroupInformation({
      link: 'https://www.railvo.example/groupes',
      linkLabel: texts.travelers.group,
    }),
    initialTraveler: holder ?? someone,
    loyaltyCards: [
      new LoyaltyCardOption({ code: 'RAILVO_PLUS', label: 'Railvo Plus', prefix: '2909', requiresBirthdate: false }),
      new LoyaltyCardOption({ code: 'HORIZON', label: 'Club Horizon', prefix: '', requiresBirthdate: true }),
    ],
    maxPassengerNumber: 9,
    maxPetNumber: 4,
    petTypes: petTypesOf(labels),
    pets,
    travelers,
  });
}

/**
 * The table gives the lowest and highest age of a rank as a pair. The age itself is only asked for
 * in the two ranks named here, and only children under four may go without a seat.
 */
export function ageRankOf(rank: Rank, { texts }: Labels): AgeRank {
  const [minAge, maxAge] = ranks[rank];
  return new AgeRank({
    ageRequired: rank === 'YOUNG' || rank === 'CHILD_UNDER_FOUR',
    code: rank,
    label: texts.ranks[rank],
    maxAge,
    minAge,
    semanticLabel: texts.ranks[rank],
    withoutSeatAssignmentAuthorized: rank === 'CHILD_UNDER_FOUR',
  });
}

/**
 * The holder is entered as an adult without cards, since no age or card is taken from the account
 * here.
 */
function holderOf(email: string): ItineraryPassenger {
  const { accountId, personalData } = accountOf(email);
  const { displayName, firstname, initials, lastname } = personalData;
  return new ItineraryPassenger({
    customerId: accountId,
    discountCards: [],
    displayName,
    firstName: firstname,
    id: '0',
    initials,
    lastName: lastname,
    typology: 'ADULT',
  });
}

/** Everyone with an account takes the same two along, and the dog. */
function companionsOf(holder: ItineraryPassenger, labels: Labels): [ItineraryPassenger[], ItineraryPet[]] {
  const { texts } = labels;
  // Both companions share the holder's last name. This is spread first, so what is set after it
  // adds to it or wins over it.
  const companion = { displayName: texts.ranks.ADULT, lastName: holder.lastName, typology: 'ADULT' };
  // The first initial is replaced and the rest is kept, because the last name is the same: a
  // holder with MD makes CD. Without initials only the C remains. The number after the holder's id
  // keeps the two companions apart.
  const camille = new ItineraryPassenger({
    ...companion,
    customerId: `${holder.customerId}-1`,
    dateOfBirth: '1991-04-12T00:00:00.000',
    discountCards: [new ItineraryDiscountCard({ code: 'WEEKEND_PASS', label: texts.cards.WEEKEND_PASS })],
    firstName: 'Camille',
    id: 'camille',
    initials: `C${holder.initials?.slice(1) ?? ''}`,
  });
  // There is no birth date and no card here, so the forms also get a companion with details left
  // open.
  const robin = new ItineraryPassenger({
    ...companion,
    customerId: `${holder.customerId}-2`,
    discountCards: [],
    firstName: 'Robin',
    id: 'robin',
    initials: `R${holder.initials?.slice(1) ?? ''}`,
  });
  // The holder comes first in the list and is the same object as the initial traveller. The pet
  // takes the second entry of the pet texts, so there must be at least two and their order
  // matters.
  return [[holder, camille, robin], [new ItineraryPet({ id: 'olga', name: 'Olga', type: petTypesOf(labels)[1]! })]];
}

/**
 * The types come in the order of the texts, which is also what the pet of the companions relies
 * on.
 */
const petTypesOf = ({ texts }: Labels) =>
  Object.entries(texts.pets).map(([code, label]) => new PetType({ code, label }));

const isSubscription = ({ code }: DiscountCardOption) => code === 'COMMUTER_PASS';

/**
 * Builds one card's option from the ranks that may hold it. Only two cards ask for further
 * details, the others are chosen by a tap alone.
 */
function cardOptionOf(card: Card, { texts }: Labels): DiscountCardOption {
  // The ranks must not be empty and must go from youngest to oldest, because the ages below are
  // read from the first and the last.
  const held: readonly Rank[] = cards[card];
  const { invalid, label, onTheBack, where } = texts.cardNumber;
  // This is the common form of the number field. The cards that ask for a number take it with
  // their own changes.
  const number = new DiscountCardNumberEditableInfo({ invalidLabel: invalid, label, mandatoryForSearch: false });
  // The lookup is undefined for a card not listed, which leaves out its editable details. A
  // military card needs its number before the search. The young pass does not, but once a number
  // is filled in the birth date is required as well.
  const asked = {
    MILITARY: { cardNumber: number.rebuild({ mandatoryForSearch: true }) },
    YOUNG_PASS: {
      birthDate: new DiscountCardBirthDateEditableInfo({
        mandatoryForSearch: false,
        mandatoryIfCardNumberFilled: true,
      }),
      cardNumber: number.rebuild({
        toolTip: new TooltipInfo({ paragraphs: [new TooltipInfoParagraph({ text: onTheBack })], title: where }),
      }),
    },
  }[card as string];
  // The ages span from the lowest of the first rank to the highest of the last. A card for ranks
  // of 10 to 19 and 20 to 29 would be open from 10 to 29.
  return new DiscountCardOption({
    code: card,
    editableInfos: asked && new DiscountCardEditableInfos(asked),
    label: texts.cards[card],
    maxAge: ranks[held.at(-1)!][1],
    minAge: ranks[held[0]!][0],
    prefix: card === 'YOUNG_PASS' ? '2909' : undefined,
    type: card === 'MILITARY' ? 'military' : undefined,
  });
}

function discountCodesOf({ texts: { codes } }: Labels): DiscountCodeSection {
  // The two kinds of code differ in length only, so they share the labels and neither is
  // mandatory.
  const field = (length: number) =>
    new DiscountCodeEditableInfo({
      allowedLengths: [length],
      invalidLabel: codes.invalid,
      label: codes.code,
      mandatory: false,
    });
  // A promotion code has nine characters and an enterprise code eight. The texts of the enterprise
  // part are spread first, and link, field and eligibility are set after them.
  return new DiscountCodeSection({
    discountCodeSubSection: new DiscountCodeSubSection({
      applicabilities: [],
      applicabilityLabel: codes.conditions,
      editableInfo: field(9),
      errorLabel: codes.nobody,
      label: codes.promotion,
      pairingLabel: codes.forWhom,
    }),
    faq: new DiscountFaq({ discountTypeFaqs: [], title: codes.promotion }),
    fceCodeSubsection: new FceCodeSubsection({
      ...codes.enterprise,
      adhesionLink: 'https://www.railvo.example/entreprises',
      editableInfo: field(8),
      isMarketEligible: false,
    }),
    label: codes.promotion,
    subLabel: codes.promotionHint,
  });
}
