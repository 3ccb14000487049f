import { i18n } from '#/i18n';
import { handleDefaultSdkError } from '#/ostrelo/core/errors/sdk_error_alert';
import { CartScreenRoute } from '#/ostrelo/pages';
import { useRouter } from '#/platform/router/view';
import { useListener } from '#/platform/state-react';
import type { OfferBookingCubit } from '../logic/offer_booking_cubit';
import { ShopResultsScreenRoute } from '../shop_pages';

/** Leads from each step of a booking to the next one, or tells what went wrong. */
export function useOfferBooking(booking: OfferBookingCubit): void {
  const router = useRouter();
  const showCart = () => void router.push(CartScreenRoute());

  useListener(booking, (state) => {
    switch (state.kind) {
      // There are no pages yet for seats and services, and nobody has to choose them.
      case 'placementSelection':
        return void booking.selectPlacement();
      case 'servicesSelection':
        return void booking.selectServices();
      case 'roundTrip':
        return void router.push(ShopResultsScreenRoute({ searchTripParams: state.inwardSearchParams }));
      case 'success':
        router.popToFirst();
        return showCart();
      case 'productMixError':
        return void handleDefaultSdkError(router, state.error, {
          buttonTitle: i18n('backToCart'),
          onRecoverablePressed: showCart,
        });
      case 'failure':
        return void handleDefaultSdkError(router, state.error);
    }
  });
}
