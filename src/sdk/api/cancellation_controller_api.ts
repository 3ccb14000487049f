import {
  FinalizeCancellationRequest,
  FinalizeCancellationResult,
} from '#/sdk_model/after_sale/cancellation_finalisation';
import {
  QuoteCancellation,
  QuoteCancellationRequest,
  QuotePassCancellationRequest,
} from '#/sdk_model/after_sale/cancellation_quotation';
import {
  CardCancellationRequest,
  FinalizeCardCancellationResult,
} from '#/sdk_model/after_sale/discount_card_cancellation';
import {
  CancelPreReservedTravel,
  CancelPreReservedTravelRequest,
} from '#/sdk_model/after_sale/pre_reserved_trip_cancellation';
import { InitCancellation, InitCancellationRequest } from '#/sdk_model/after_sale/start';
import { post } from './endpoint';

export const cancellationControllerApi = {
  initCardCancellation: post('/api/v1/cancellations/card', CardCancellationRequest, QuoteCancellation),
  quotePassCancellation: post('/api/v1/cancellations/pass/quote', QuotePassCancellationRequest, QuoteCancellation),
  quoteCancellation: post('/api/v1/cancellations/quote', QuoteCancellationRequest, QuoteCancellation),
  finalizeCardCancellation: post(
    '/api/v1/cancellations/card/finalize',
    FinalizeCancellationRequest,
    FinalizeCardCancellationResult,
  ),
  initCancellation: post('/api/v1/cancellations', InitCancellationRequest, InitCancellation),
  finalizeCancellation: post('/api/v1/cancellations/finalize', FinalizeCancellationRequest, FinalizeCancellationResult),
  cancelPreReservedTravel: post(
    '/api/v1/cancellation/preReservedTravel',
    CancelPreReservedTravelRequest,
    CancelPreReservedTravel,
  ),
};
