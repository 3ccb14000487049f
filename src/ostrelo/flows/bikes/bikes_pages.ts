/*
 * Declares the routes of the bike flow: a plain step, and a sheet with a step of its own. Both
 * steps load the same screen and answer with a boolean.
 */
import { sheet, step } from '#/platform/router/page';
import type { BikePanelInformations } from '#/sdk_model/itinerary_request/bike_panel_informations';

export interface BikeArgs {
  readonly bikePanelInformations: BikePanelInformations;
  /** Whether bikes travel along so far. */
  readonly wishBike: boolean;
}

const screen = () => import('./ui/add_bike_screen');

export const AddBikeScreenRoute = step<BikeArgs, boolean>('add-bike', screen);
export const EditBikeScreenRouter = sheet<void, boolean>('edit-bike-router');
export const EditBikeScreenRoute = step<BikeArgs, boolean>('', screen);
