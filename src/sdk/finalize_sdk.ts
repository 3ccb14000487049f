import { service } from '#/platform/service';
import type { FinalizationOutput } from '#/sdk_model/payment/finalization_output';
import type {
  ApplePayInputPaymentMean,
  Paypage,
  RegisteredPaymentCard,
  UnregisteredPaymentCard,
} from '#/sdk_model/payment/finalize_existing_finalization_request';
import type { FinalizedOrder } from '#/sdk_model/payment/finalized_order';
import { finalizationControllerApi as api } from './api/finalization_controller_api';
import { appEnvironmentService } from './app_environment_service';
import { bookingSession } from './booking_session';
import { cartSdk } from './cart_sdk';
import { andThen, notAsked, type SdkResponse } from './sdk_response';
import { trackingSdk } from './tracking_sdk';

type PaymentMean =
  | { readonly applePayInputPaymentMean: ApplePayInputPaymentMean }
  | { readonly paypage: Paypage }
  | { readonly registeredCard: RegisteredPaymentCard }
  | { readonly unregisteredCard: UnregisteredPaymentCard };

/** Turns the cart into an order: creates it from the booking session, has it paid, and forgets the cart then. */
export class FinalizeSdk {
  createFinalizationAndUpdateContacts = andThen(
    (genericNewsletter?: string) => send((order) => api.create({ ...order, genericNewsletter })),
    ({ response }) => {
      if (response?.finalizedOrder) resetCart();
    },
  );
  prereserve = andThen(
    (genericNewsletter?: string) => send((order) => api.prereserve({ ...order, genericNewsletter })),
    resetCartWhenOver,
  );
  finalizeExistingFinalization = andThen(
    (mean: PaymentMean) =>
      send((order) => api.pay({ ...order, ...mean, returnUrl: appEnvironmentService().paymentReturnUrl })),
    (answer) => {
      if (!answer.response?.waitingForACSFinalization) resetCartWhenOver(answer);
      trackOrder(answer.response?.finalizedOrder);
    },
  );
  /** After the bank has asked the buyer. */
  finalizeResume = andThen(
    (finalizationId: string) => api.resumePayment({ finalizationId }),
    (answer) => {
      resetCartWhenOver(answer);
      trackOrder(answer.response);
    },
  );

  getCountries = () => api.getCountries({ deliveryModes: bookingSession().getDistinctDeliveryModes() });
  getPaymentCardBrands = api.getPaymentCardBrands;
  getSplitPaymentSchedule = api.getSplitPaymentSchedule;
}

export const finalizeSdk = service(() => new FinalizeSdk());

type Order = NonNullable<ReturnType<typeof bookingSession>['order']>;

async function send(ask: (order: Order) => Promise<SdkResponse<FinalizationOutput>>) {
  const { order } = bookingSession();
  return order ? ask(order) : notAsked('no buyer');
}

/** A refusal for good ends the purchase, too. */
function resetCartWhenOver({ error }: SdkResponse<unknown>): void {
  if (!error || error.output?.behaviour === 'UNRECOVERABLE') resetCart();
}
function resetCart(): void {
  cartSdk().clearCart();
  bookingSession().resetFinalizationDonation();
}

const trackOrder = (order: FinalizedOrder | undefined) => trackingSdk().updateDatalayer(order?.metadata?.datalayer);
