import { AddPromoCodeScreenRoute } from '#/ostrelo/pages';
import type { Router } from '#/platform/router/router';
import {
  EditTravelersRouter,
  EditTravelersScreenRoute,
  SelectTravelersScreenRoute,
  type TravelersArgs,
} from './select_travelers_pages';

export const selectTravelersPilot = {
  /** Asks, in place of the page in view, what a search has still to know, and leads on to the trains. */
  showSelectTravelersScreen: (router: Router, search: TravelersArgs): void =>
    void router.replace(SelectTravelersScreenRoute(search)),
  /** Gives the criteria with other travellers, or nothing when the passenger turns back. */
  showEditTravelersScreen: (router: Router, search: TravelersArgs) =>
    router.push(EditTravelersRouter(EditTravelersScreenRoute(search))),
  showAddPromoCodesScreen: (router: Router): void => void router.push(AddPromoCodeScreenRoute()),
};
