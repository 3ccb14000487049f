import type { JourneyWish } from '#/ostrelo/shared/journey_wish';
import { flow, step } from '#/platform/router/page';

export const OfferBookingRouter = flow('long-distance');
export const ShopResultsScreenRoute = step<{ wish: JourneyWish }>(
  'shop-results',
  () => import('./ui/shop_results_screen'),
);
