import { BookExchangeRequest, BookExchangeResult } from '#/sdk_model/after_sale/exchange_booking';
import { CancelExchangeResult, FinalizeExchangeResult } from '#/sdk_model/after_sale/exchange_finalisation_result';
import {
  SearchInwardExchangeRequest,
  SearchOutwardExchangeRequest,
} from '#/sdk_model/after_sale/exchange_search_requests';
import { FinalizeExchangeRequest } from '#/sdk_model/after_sale/finalize_exchange_request';
import { FirstClassUpsellExchange } from '#/sdk_model/after_sale/proactive_exchange_and_first_class_upgrade';
import { SearchExchangeResult } from '#/sdk_model/after_sale/search_exchange_result';
import { InitExchange, InitExchangeRequest } from '#/sdk_model/after_sale/start';
import { nothing } from '#/sdk_model/model';
import { SeatMap } from '#/sdk_model/offers/seat_map';
import { PaymentCardBrands } from '#/sdk_model/payment/card_brands_and_card_types';
import { get, post } from './endpoint';

export const exchangeControllerApi = {
  finalizeExchange: post(
    '/api/v1/exchanges/{exchangeId}/finalization',
    FinalizeExchangeRequest,
    FinalizeExchangeResult,
  ),
  searchInward: post('/api/v1/exchanges/search/inward', SearchInwardExchangeRequest, SearchExchangeResult),
  searchOutward: post('/api/v1/exchanges/search/outward', SearchOutwardExchangeRequest, SearchExchangeResult),
  initExchange: post('/api/v1/exchanges', InitExchangeRequest, InitExchange),
  firstClassUpsell: post('/api/v1/exchanges/firstClassUpsell', InitExchangeRequest, FirstClassUpsellExchange),
  bookExchange: post('/api/v1/exchanges/{exchangeId}/booking', BookExchangeRequest, BookExchangeResult),
  cancelBookExchange: post('/api/v1/exchanges/{exchangeId}/booking/cancel', nothing, CancelExchangeResult),
  resumeFinalizeExchange: post('/api/v1/exchanges/{exchangeId}/finalization/resume', nothing, FinalizeExchangeResult),
  getExchangePaymentCardBrands: get('/api/v1/exchanges/{exchangeId}/paymentCardBrands?prefix', PaymentCardBrands),
  getSeatMapExchange: get('/api/v1/exchanges/{exchangeId}/offers/{offerId}/segments/{segmentId}/seatmap', SeatMap),
};
