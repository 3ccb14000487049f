import type { Router } from '#/platform/router/router';
import * as pages from './edit_passenger_pages';

/** All of these give nothing when the passenger turns back. */
export const editPassengerPilot = {
  /** Opens the form for a traveller or a pet. */
  editPassenger: (router: Router, who: pages.EditTravelerArgs | pages.EditPetArgs) =>
    router.push(pages.EditPassengerRouter(pages.EditPassengerScreenRoute(who))),
  /** The same among the pages of the companions. */
  editCompanionPassenger: (router: Router, who: pages.EditTravelerArgs | pages.EditPetArgs) =>
    router.push(pages.EditPassengerScreenRoute(who)),
  /** Asks who else travels: someone the account knows, someone new, a pet, or bikes. */
  showSelectCompanionsScreen: (router: Router, search: pages.SelectCompanionsArgs) =>
    router.push(pages.SelectCompanionsRouter(pages.SelectCompanionsScreenRoute(search))),

  showDiscountCardsScreen: (router: Router, args: pages.DiscountCardsArgs) =>
    router.push(pages.DiscountCardsScreenRoute(args)),
  selectLoyaltyCard: (router: Router, args: pages.LoyaltyCardArgs) =>
    router.push(pages.ChooseLoyaltyCardScreenRoute(args)),
  selectDisabilityGuide: (router: Router, args: pages.DisabilityGuideArgs) =>
    router.push(pages.DisabilityGuideScreenRoute(args)),
};
