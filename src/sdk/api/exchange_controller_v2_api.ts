import { MoreItinerariesExchangeRequest } from '#/sdk_model/after_sale/exchange_search_requests';
import { SearchExchangeResult } from '#/sdk_model/after_sale/search_exchange_result';
import { post } from './endpoint';

export const exchangeControllerV2Api = {
  moreExchangeItineraries: post('/api/v2/exchanges/search/more', MoreItinerariesExchangeRequest, SearchExchangeResult),
};
