import { TripBookingRequest, TripOptionBookingRequest } from '#/sdk_model/cart/booking_and_cart_update_requests';
import { Cart } from '#/sdk_model/cart/cart';
import { CatalogAirwebBookingRequest } from '#/sdk_model/catalog_pricing/airweb_products_and_booking';
import {
  CatalogDiscountCardBookingRequest,
  ConnectedTravelerDiscountCardBookingRequest,
} from '#/sdk_model/catalog_pricing/discount_card_booking';
import { DiscountCardRenewalBookingRequest } from '#/sdk_model/catalog_pricing/discount_card_renewal';
import { CatalogLoriqBookingRequest } from '#/sdk_model/catalog_pricing/loriq_booking';
import { get, post, remove } from './endpoint';

export const bookingControllerApi = {
  getCart: get('/api/v1/carts?withServices', Cart),
  addToCart: post('/api/v1/book', TripBookingRequest, Cart),
  addToCartOption: post('/api/v1/book/trip-option', TripOptionBookingRequest, Cart),
  addToCartAirwebOffer: post('/api/v1/book/airweb', CatalogAirwebBookingRequest, Cart),
  addToCartLoriqOffer: post('/api/v1/book/loriq', CatalogLoriqBookingRequest, Cart),
  bookDiscountCard: post('/api/v1/book/discount-card', CatalogDiscountCardBookingRequest, Cart),
  bookDiscountCardRenewal: post('/api/v1/book/discount-card/renewal', DiscountCardRenewalBookingRequest, Cart),
  bookDiscountCardForConnectedTraveler: post(
    '/api/v1/book/discount-card-connected-traveler',
    ConnectedTravelerDiscountCardBookingRequest,
    Cart,
  ),
  deleteTravel: remove('/api/v1/carts/travels/{travelId}', Cart),
};
