/*
 * Declares the routes from the list of trains to the choice of an offer, each with its path, the
 * type of its parameters and a dynamic import, which loads a screen's code only when it is called
 * for. The steps are shown inside `OfferBookingRouter`: `shopPilot` wraps the first step in it,
 * and its promise gives the `SearchTripParams` on leaving.
 */
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { flow, step } from '#/platform/router/page';
import type { ETicketUnavailabilityExplanation } from '#/sdk_model/cart_options/cart_item_delivery_mode_eticket_unavailability';
import type { ItineraryDisruptions, ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import type { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import type { PricesRange } from '#/sdk_model/itinerary_results/prices_range';

export interface ShopResults {
  readonly searchTripParams: SearchTripParams;
  /** What was found already; without it, the page searches. */
  readonly results?: ItineraryOutput | undefined;
}
export interface OffersChoice {
  readonly searchParams: SearchTripParams;
  readonly proposal: ItineraryProposal;
  readonly eticketUnavailabilityExplanation?: ETicketUnavailabilityExplanation | undefined;
}

/** All from the trains to the cart. It is left with the criteria as they are then. */
export const OfferBookingRouter = flow<void, SearchTripParams>('long-distance');
/**
 * `next` is a function because `OffersChoiceScreenRoute` is declared further down: read directly,
 * it would throw while the module loads.
 */
export const ShopResultsScreenRoute = step<ShopResults>('shop-results', () => import('./ui/shop_results_screen'), {
  next: () => [OffersChoiceScreenRoute],
});
export const DisruptionsDetailScreenRoute = step<{ disruptions: ItineraryDisruptions }>(
  'shop-results/disruptions_detail',
  () => import('./ui/disruptions_detail_screen'),
);
export const OffersChoiceScreenRoute = step<OffersChoice>('fare-choice', () => import('./ui/offers_choice_screen'));
export const ProposalPricesRangeScreenRoute = step<{ pricesRange: PricesRange }>(
  'proposal-prices-range',
  () => import('./ui/proposal_prices_range_screen'),
);
