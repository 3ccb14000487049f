/*
 * Declares the two ways to the travellers form: a full step that leads on to the results, and a
 * dialog in a sheet of its own that hands changed criteria back to its opener.
 */
import { ShopResultsScreenRoute } from '#/ostrelo/pages';
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { sheet, step } from '#/platform/router/page';
import type { BikePanelInformations } from '#/sdk_model/itinerary_request/bike_panel_informations';

export interface TravelersArgs {
  readonly params: SearchTripParams;
  /** How bikes travel; without it they can't be added. */
  readonly bikePanelInformations: BikePanelInformations | undefined;
}

/**
 * The next route is read inside a function, so only when it is asked for and not while the modules
 * load.
 */
export const SelectTravelersScreenRoute = step<TravelersArgs>(
  'long-distance/select-passengers',
  () => import('./ui/select_travelers_screen'),
  { next: () => [ShopResultsScreenRoute] },
);
export const EditTravelersRouter = sheet<void, SearchTripParams>('edit-travelers-router');
export const EditTravelersScreenRoute = step<TravelersArgs, SearchTripParams>(
  '',
  () => import('./ui/edit_travelers_screen'),
  { as: 'dialog' },
);
