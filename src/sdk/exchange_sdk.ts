import { service } from '#/platform/service';
import type { FinalizeExchangeResult } from '#/sdk_model/after_sale/exchange_finalisation_result';
import type { LongItineraryProposals } from '#/sdk_model/itinerary_results/long_itinerary_proposals';
import { exchangeControllerApi as api } from './api/exchange_controller_api';
import { exchangeControllerV2Api as apiV2 } from './api/exchange_controller_v2_api';
import { andThen, notAsked, type SdkResponse } from './sdk_response';
import { tripSdk } from './trip_sdk';

type Wish<K extends 'searchOutward' | 'searchInward'> = Omit<Parameters<(typeof api)[K]>[0], 'exchangeId'>;

/** Exchanges a booked trip for another. Every step belongs to the exchange that was started last. */
export class ExchangeSdk {
  #currentExchangeId: string | undefined;
  readonly #start = ({ response }: SdkResponse<{ readonly exchangeId: string }>): void => {
    this.#currentExchangeId = response?.exchangeId;
  };
  async #step<T>(ask: (exchangeId: string) => Promise<SdkResponse<T>>): Promise<SdkResponse<T>> {
    const exchangeId = this.#currentExchangeId;
    return exchangeId ? ask(exchangeId) : notAsked('no exchange');
  }

  initExchange = andThen(api.initExchange, this.#start);
  firstClassUpsellExchange = andThen(api.firstClassUpsell, this.#start);

  searchOutward = (wish: Wish<'searchOutward'>) =>
    this.#step((exchangeId) => api.searchOutward({ ...wish, exchangeId }));
  searchInward = (wish: Wish<'searchInward'>) => this.#step((exchangeId) => api.searchInward({ ...wish, exchangeId }));
  /** Later journeys than those found, or earlier ones. */
  async more(wish: { next: boolean; outward: boolean }): Promise<SdkResponse<LongItineraryProposals>> {
    const { response, error } = await this.#step((exchangeId) =>
      apiV2.moreExchangeItineraries({ ...wish, exchangeId }),
    );
    return error ? { error } : { response: response.solutions };
  }
  getSeatMapExchange = (offerId: string, segmentId: string) =>
    this.#step((exchangeId) => api.getSeatMapExchange({ exchangeId, offerId, segmentId }));

  book = (proposal: Parameters<typeof api.bookExchange>[1]) =>
    this.#step((exchangeId) => api.bookExchange({ exchangeId }, proposal));
  cancelBooking = () => this.#step((exchangeId) => api.cancelBookExchange({ exchangeId }));
  getPaymentCardBrands = (prefix: string) =>
    this.#step((exchangeId) => api.getExchangePaymentCardBrands({ exchangeId, prefix }));
  finalize = andThen(
    (payment: Parameters<typeof api.finalizeExchange>[1]) =>
      this.#step((exchangeId) => api.finalizeExchange({ exchangeId }, payment)),
    exchangeStoredTrips,
  );
  /** After the bank has asked the buyer. */
  resumeFinalization = andThen(
    () => this.#step((exchangeId) => api.resumeFinalizeExchange({ exchangeId })),
    exchangeStoredTrips,
  );
}

export const exchangeSdk = service(() => new ExchangeSdk());

async function exchangeStoredTrips({ response }: SdkResponse<FinalizeExchangeResult>): Promise<void> {
  const { tripsToCache, tripsToDeleteFromCache } = response?.finalizeExchange ?? {};
  if (tripsToCache) await tripSdk().saveTripItemsInCache(tripsToCache, tripsToDeleteFromCache);
}
