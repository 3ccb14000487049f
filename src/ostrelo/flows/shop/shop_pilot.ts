import { selectTravelersPilot } from '#/ostrelo/flows/select_travelers/select_travelers_pilot';
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import type { Router } from '#/platform/router/router';
import type { ItineraryDisruptions } from '#/sdk_model/itinerary_results/itinerary_proposal';
import type { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import { DisruptionsDetailScreenRoute, OfferBookingRouter, ShopResultsScreenRoute } from './shop_pages';

export const shopPilot = {
  /** Shows what was found, or else searches. Gives the criteria as the passenger leaves them when they come back. */
  showOutwardShopResultsScreen: (
    router: Router,
    searchTripParams: SearchTripParams,
    results?: ItineraryOutput,
  ): Promise<SearchTripParams | undefined> =>
    router.push(OfferBookingRouter(ShopResultsScreenRoute({ searchTripParams, results }))),

  /** Asks, in place of the page in view, what a search has still to know. */
  showSelectPassengersScreen: (router: Router, params: SearchTripParams, results?: ItineraryOutput): void =>
    selectTravelersPilot.showSelectTravelersScreen(router, {
      params,
      bikePanelInformations: results?.longDistance?.bikePanelInformations,
    }),

  showDisruptionsDetail: (router: Router, disruptions: ItineraryDisruptions): void =>
    void router.push(DisruptionsDetailScreenRoute({ disruptions })),
};
