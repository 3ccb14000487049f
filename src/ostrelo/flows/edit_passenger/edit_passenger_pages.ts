/*
 * Declares the routes of the passenger form and of the companion picker, with the arguments each
 * takes in and the result it gives back. A screen's arguments go in through its step, and the
 * step's second type parameter says what the awaited push yields. The pilot wraps the form and the
 * picker in their sheets, or pushes a step alone when its page joins those already open. Each
 * screen is loaded by a dynamic import, so this module can be imported for its types and routes
 * without pulling in the screens.
 */
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { sheet, step } from '#/platform/router/page';
import type { PomviAccountType } from '#/sdk_model/account/staff_travel_account';
import type { BikePanelInformations } from '#/sdk_model/itinerary_request/bike_panel_informations';
import type { DisabilityGuideGroup, DisabilityGuideOption } from '#/sdk_model/itinerary_request/disability_options';
import type { DiscountCardGroup } from '#/sdk_model/itinerary_request/discount_card_group';
import type {
  ItineraryDiscountCard,
  ItineraryLoyaltyCard,
  ItineraryPassenger,
  ItineraryPet,
} from '#/sdk_model/itinerary_request/itinerary_passengers';
import type { LoyaltyCardOption } from '#/sdk_model/itinerary_request/loyalty_card_option';
import type { TravelerOptions } from '#/sdk_model/itinerary_request/traveler_options';

/**
 * Shared by both kinds of passenger. No tag field tells the two apart, so code that gets the union
 * has to look for `pet` or `traveler`.
 */
interface Listed {
  readonly travelerOptions: TravelerOptions;
  /** The place among those who travel, from 0. */
  readonly index: number;
  /** Whether they are among them already, and can be taken out. */
  readonly isDeletable?: boolean;
}
export interface EditPetArgs extends Listed {
  readonly pet: ItineraryPet;
}
export interface EditTravelerArgs extends Listed {
  readonly traveler: ItineraryPassenger;
  readonly outwardDateTime: Temporal.ZonedDateTime;
  /** Whether somebody disabled travels, whom they may guide. */
  readonly guideEligible: boolean;
  readonly isBirthDateRequired?: boolean;
  /** Offers the fares of railway staff, as the user themselves has them. */
  readonly pomviType?: PomviAccountType | undefined;
}
/** The traveller or the pet as changed, unless they no longer travel. */
export interface EditPassengerResult {
  /**
   * The type doesn't tie these three fields together: an empty object would compile too, so
   * whoever closes the form has to fill in the one that applies.
   */
  readonly traveler?: ItineraryPassenger;
  readonly pet?: ItineraryPet;
  readonly isDeleted?: boolean;
}

export interface DiscountCardsArgs {
  readonly availableDiscountCards: readonly DiscountCardGroup[];
  /**
   * In a result this is the complete list and not just the additions, because the caller replaces
   * the traveller's cards with it.
   */
  readonly discountCards: readonly ItineraryDiscountCard[];
  readonly birthDate: Temporal.PlainDate | undefined;
}
export type DiscountCardResults = Pick<DiscountCardsArgs, 'discountCards' | 'birthDate'>;

export interface LoyaltyCardArgs {
  readonly loyaltyCards: readonly LoyaltyCardOption[];
  readonly selectedCard: ItineraryLoyaltyCard | undefined;
  readonly birthDate: Temporal.PlainDate | undefined;
}
export interface LoyaltyCardResult {
  readonly loyaltyCard: ItineraryLoyaltyCard;
  /**
   * Undefined doesn't erase a date: `withBirthDate` then returns the passenger unchanged.
   */
  readonly birthDate: Temporal.PlainDate | undefined;
}

export interface DisabilityGuideArgs {
  readonly guideGroup: DisabilityGuideGroup;
  readonly guideOption: DisabilityGuideOption | undefined;
  readonly passengerName: string;
}
/**
 * An undefined `guideOption` in a result is an answer, that they guide nobody, and clears the
 * former choice. Turning back gives no result object at all and changes nothing.
 */
export type DisabilityGuideResult = Pick<DisabilityGuideArgs, 'guideOption'>;

export interface SelectCompanionsArgs {
  readonly params: SearchTripParams;
  readonly travelerOptions: TravelerOptions;
  readonly bikePanelInformations: BikePanelInformations | undefined;
}
/** Who and what is to travel as well. */
export interface ItineraryTravelers {
  readonly travelers: readonly ItineraryPassenger[];
  readonly pets: readonly ItineraryPet[];
  readonly wishBike: boolean;
}

export const EditPassengerRouter = sheet<void, EditPassengerResult>('edit-passenger');
/**
 * Pushed both inside the sheet and on its own among the companion pages, so the screen can't count
 * on being the first page of a sheet.
 */
export const EditPassengerScreenRoute = step<EditTravelerArgs | EditPetArgs, EditPassengerResult>(
  'edit-passenger',
  () => import('./ui/edit_passenger_screen'),
);
export const DiscountCardsScreenRoute = step<DiscountCardsArgs, DiscountCardResults>(
  'commercial-cards',
  () => import('./ui/discount_cards_screen'),
);
export const ChooseLoyaltyCardScreenRoute = step<LoyaltyCardArgs, LoyaltyCardResult>(
  'choose_loyalty_card',
  () => import('./ui/choose_loyalty_card_screen'),
);
export const DisabilityGuideScreenRoute = step<DisabilityGuideArgs, DisabilityGuideResult>(
  'disability_guide',
  () => import('./ui/disability_guide_screen'),
);

export const SelectCompanionsRouter = sheet<void, ItineraryTravelers>('select-companions');
export const SelectCompanionsScreenRoute = step<SelectCompanionsArgs, ItineraryTravelers>(
  '',
  () => import('./ui/select_companions_screen'),
);
