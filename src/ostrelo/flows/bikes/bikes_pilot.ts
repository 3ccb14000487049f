import type { Router } from '#/platform/router/router';
import { AddBikeScreenRoute, type BikeArgs, EditBikeScreenRoute, EditBikeScreenRouter } from './bikes_pages';

/** Tells how bikes travel, and gives whether they shall; nothing when the passenger turns back. */
export const bikesPilot = {
  showAddBikeScreen: (router: Router, args: BikeArgs) => router.push(AddBikeScreenRoute(args)),
  /** The same in a sheet of its own. */
  showEditBikeScreenModal: (router: Router, args: BikeArgs) =>
    router.push(EditBikeScreenRouter(EditBikeScreenRoute(args))),
};
