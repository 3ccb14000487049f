import { exchangeSdk } from '#/sdk/exchange_sdk';
import { itinerarySdk } from '#/sdk/itinerary_sdk';
import type { SdkResponse } from '#/sdk/sdk_response';
import type { ItineraryLongDistance } from '#/sdk_model/itinerary_results/itinerary_search_output';

/** A page of proposals, with what the backend suggests beside it. */
export type FoundProposals = Partial<
  Pick<ItineraryLongDistance, 'proposals' | 'salesOpeningAlertSuggestion' | 'vondoAlertSuggestion'>
>;

/** Asks for later proposals than those found last, or for earlier ones. */
export type MoreProposals = (isNext: boolean) => Promise<SdkResponse<FoundProposals>>;

export const moreShopProposals =
  (wish: { outward: boolean; trainExpected: boolean }): MoreProposals =>
  (next) =>
    itinerarySdk().more({ next, ...wish });

export const moreExchangeProposals =
  (wish: { outward: boolean }): MoreProposals =>
  async (next) => {
    const { response, error } = await exchangeSdk().more({ next, ...wish });
    return error ? { error } : { response: { proposals: response } };
  };
