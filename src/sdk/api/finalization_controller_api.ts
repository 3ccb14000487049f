import { nothing } from '#/sdk_model/model';
import { PaymentCardBrands } from '#/sdk_model/payment/card_brands_and_card_types';
import { Countries } from '#/sdk_model/payment/countries';
import { FinalizationOutput } from '#/sdk_model/payment/finalization_output';
import {
  CreateFinalizationAndUpdateContactsRequest,
  PrereserveRequest,
} from '#/sdk_model/payment/finalization_requests';
import { FinalizeExistingFinalizationRequest } from '#/sdk_model/payment/finalize_existing_finalization_request';
import { FinalizedOrder } from '#/sdk_model/payment/finalized_order';
import { SplitPaymentSchedules } from '#/sdk_model/payment/split_payment_schedules';
import { get, post } from './endpoint';

export const finalizationControllerApi = {
  getCountries: get('/api/v1/finalizations/countries?deliveryModes', Countries),
  pay: post('/api/v1/finalizations/pay', FinalizeExistingFinalizationRequest, FinalizationOutput),
  prereserve: post('/api/v1/finalizations/prereserve', PrereserveRequest, FinalizationOutput),
  create: post('/api/v1/finalizations/create', CreateFinalizationAndUpdateContactsRequest, FinalizationOutput),
  resumePayment: post('/api/v1/finalizations/{finalizationId}/resume', nothing, FinalizedOrder),
  getPaymentCardBrands: get('/api/v1/finalizations/paymentCardBrands?prefix', PaymentCardBrands),
  getSplitPaymentSchedule: get('/api/v1/finalizations/split-payment-schedule', SplitPaymentSchedules),
};
