import { nothing } from '#/sdk_model/model';
import { PaymentCardBrands } from '#/sdk_model/payment/card_brands_and_card_types';
import { CreateEnrollmentPaymentRequest } from '#/sdk_model/payment/payg_enrolment_payment';
import { PaygOutput } from '#/sdk_model/payment/payg_enrolment_state';
import { CguOutput, FlexEnrollmentRequest } from '#/sdk_model/payment/payg_sign_up';
import { PaygAuthTokenOutput, WistroLogoRegion } from '#/sdk_model/payment/payg_token_and_logos';
import { get, post, put } from './endpoint';

export const paygControllerApi = {
  generateAuthToken: post('/api/v1/payg/auth/token', nothing, PaygAuthTokenOutput),
  getLogoRegion: get('/api/v1/payg/logoRegion?paygRegionId', WistroLogoRegion),
  getEnrollment: get('/api/v1/payg/enrollment', PaygOutput),
  getCard: get('/api/v1/payg/card', PaygOutput),
  getCgu: get('/api/v1/payg/cgu', CguOutput),
  enrollFlex: put('/api/v1/payg/enrollment/flex', FlexEnrollmentRequest, PaygOutput),
  initPaymentEnrollment: put('/api/v1/payg/enrollment/payment/init', nothing, PaygOutput),
  enrollPayment: put('/api/v1/payg/enrollment/payment/confirm', CreateEnrollmentPaymentRequest, PaygOutput),
  enrollResumePayment: put('/api/v1/payg/enrollment/payment/resume', nothing, PaygOutput),
  getPaymentCardBrand: get('/api/v1/payg/enrollment/payment/paymentCardBrands?prefix', PaymentCardBrands),
};
