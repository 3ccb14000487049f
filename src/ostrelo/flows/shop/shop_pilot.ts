import type { JourneyWish } from '#/ostrelo/shared/journey_wish';
import type { Router } from '#/platform/router/router';
import { OfferBookingRouter, ShopResultsScreenRoute } from './shop_pages';

export const shopPilot = {
  showResults(router: Router, wish: JourneyWish): void {
    void router.push(OfferBookingRouter(ShopResultsScreenRoute({ wish })));
  },
};
