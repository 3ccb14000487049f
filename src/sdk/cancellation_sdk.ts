import { service } from '#/platform/service';
import { cancellationControllerApi as api } from './api/cancellation_controller_api';
import { andThen } from './sdk_response';
import { tripSdk } from './trip_sdk';

/** Gives trips, passes and cards back, or what is only held. */
export class CancellationSdk {
  initCancellation = api.initCancellation;
  quoteCancellation = api.quoteCancellation;
  finalizeCancellation = andThen(api.finalizeCancellation, async ({ response }) => {
    if (response) await tripSdk().updateTripsAftersale(response.finalizeCancellation.tripsToCache);
  });
  quotePassCancellation = api.quotePassCancellation;
  initCardCancellation = api.initCardCancellation;
  finalizeCardCancellation = api.finalizeCardCancellation;
  cancelPreReservedTravel = api.cancelPreReservedTravel;
}

export const cancellationSdk = service(() => new CancellationSdk());
