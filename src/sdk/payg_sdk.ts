import { service } from '#/platform/service';
import { CguRequest, FlexEnrollmentRequest } from '#/sdk_model/payment/payg_sign_up';
import { paygControllerApi as api } from './api/payg_controller_api';
import { appEnvironmentService } from './app_environment_service';

interface Consent {
  readonly cguValidated: boolean;
  readonly cguVersion: string;
  readonly charteValidated: boolean;
}

/** Urban transport that is paid afterwards, with a registered card. */
export class PaygSdk {
  getEnrollmentStatus = api.getEnrollment;
  getCgu = api.getCgu;
  enrollFlex = ({ cguValidated, cguVersion, charteValidated }: Consent) =>
    api.enrollFlex(
      FlexEnrollmentRequest.of(new CguRequest({ validated: cguValidated, version: cguVersion }), charteValidated),
    );

  getCard = api.getCard;
  initPaymentEnrollment = api.initPaymentEnrollment;
  getPaymentCardBrand = api.getPaymentCardBrand;
  enrollConfirmPayment = (cardBrand: string, paymentToken: string) =>
    api.enrollPayment({ callbackUrl: appEnvironmentService().paymentReturnUrl, cardBrand, paymentToken, type: 'card' });
  enrollResumePayment = api.enrollResumePayment;

  getAuthToken = api.generateAuthToken;
  getLogoRegion = () => api.getLogoRegion({});
}

export const paygSdk = service(() => new PaygSdk());
