import { PetType } from '#/sdk_model/account/companions_and_pets';
import { AgeRank } from '#/sdk_model/itinerary_request/age_rank';
import {
  DisabilityGuideGroup,
  DisabilityGuideOption,
  DisabilityOptions,
} from '#/sdk_model/itinerary_request/disability_options';
import { DiscountCardGroup, DiscountCardOption } from '#/sdk_model/itinerary_request/discount_card_group';
import {
  DiscountCodeEditableInfo,
  DiscountCodeSection,
  DiscountCodeSubSection,
  DiscountFaq,
} from '#/sdk_model/itinerary_request/discount_code_section';
import { FceCodeSubsection } from '#/sdk_model/itinerary_request/fce_code';
import { ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import {
  GroupInformation,
  TravelerOptions,
  TravelerOptionsActions,
} from '#/sdk_model/itinerary_request/traveler_options';
import { accountOf } from '../accounts';
import type { Call } from '../app';
import type { Labels } from '../labels';
import { type Card, cards, type Rank, ranks } from '../travelers';
import { siteLink } from './legal';

/** What the app's forms need to ask who travels. */
export function travelerOptionsFor({ labels, session }: Pick<Call, 'labels' | 'session'>): TravelerOptions {
  const { texts } = labels;
  const someone = new ItineraryPassenger({ discountCards: [], id: '0', typology: 'ADULT' });
  const holder = session && holderOf(session.email);
  return new TravelerOptions({
    actions: new TravelerOptionsActions(texts.travelers.actions),
    ageRanks: Object.keys(ranks).map((rank) => ageRankOf(rank as Rank, labels)),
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
        cardOptions: Object.keys(cards).map((card) => cardOptionOf(card as Card, labels)),
        label: texts.travelers.cards,
      }),
    ],
    discountCodeSection: discountCodesOf(labels),
    groupInformation: new GroupInformation({
      link: 'https://www.railvo.example/groupes',
      linkLabel: texts.travelers.group,
    }),
    initialTraveler: holder ?? someone,
    loyaltyCards: [],
    maxPassengerNumber: 9,
    maxPetNumber: 4,
    petTypes: [new PetType({ code: 'PET', label: texts.ranks.PET })],
    pets: [],
    travelers: holder ? [holder] : [],
  });
}

export function ageRankOf(rank: Rank, { texts }: Labels): AgeRank {
  const [minAge, maxAge] = ranks[rank];
  return new AgeRank({
    ageRequired: rank === 'YOUNG',
    code: rank,
    label: texts.ranks[rank],
    maxAge,
    minAge,
    semanticLabel: texts.ranks[rank],
    withoutSeatAssignmentAuthorized: false,
  });
}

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

function cardOptionOf(card: Card, { texts }: Labels): DiscountCardOption {
  const [rank] = cards[card];
  const [minAge, maxAge] = ranks[rank];
  return new DiscountCardOption({ code: card, label: texts.cards[card], maxAge, minAge });
}

function discountCodesOf({ texts: { codes } }: Labels): DiscountCodeSection {
  const field = (length: number) =>
    new DiscountCodeEditableInfo({
      allowedLengths: [length],
      invalidLabel: codes.invalid,
      label: codes.code,
      mandatory: false,
    });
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
