import { service } from '#/platform/service';
import type { Cart } from '#/sdk_model/cart/cart';
import type { PreReservedTrip } from '#/sdk_model/trips/pre_reserved_trip';
import { bookingControllerApi as api } from './api/booking_controller_api';
import { bookingSession } from './booking_session';
import { cartSdk } from './cart_sdk';
import { itinerarySdk } from './itinerary_sdk';
import { andThen, type SdkResponse } from './sdk_response';

type Travel = Parameters<typeof api.addToCart>[0];

const publish = (answer: SdkResponse<Cart>) => cartSdk().notifyOfCartUpdate(answer);

function publishNew(answer: SdkResponse<Cart>): void {
  bookingSession().storeDeliveryModes(answer.response?.items ?? []);
  publish(answer);
}

function publishRest(answer: SdkResponse<Cart>): void {
  if (answer.response?.items.length === 0) bookingSession().resetFinalizationDonation();
  publish(answer);
}

/** Puts journeys, cards and tickets into the cart. */
export class BookSdk {
  getCart = andThen(() => api.getCart({ withServices: true }), publish);
  /** Takes the journey from the last search, unless told otherwise. */
  book = andThen(
    ({
      discountCardPushSelected = false,
      itineraryId = itinerarySdk().itineraryId,
      segmentSelectedAdditionalServices = [],
      ...travel
    }: Partial<Travel> & Pick<Travel, 'selectedTravelId'>) =>
      api.addToCart({ discountCardPushSelected, itineraryId, segmentSelectedAdditionalServices, ...travel }),
    publishNew,
  );
  prereserve = andThen(({ name, reference }: PreReservedTrip) => api.addToCartOption({ name, reference }), publishNew);
  bookDiscountCard = andThen(api.bookDiscountCard, publishNew);
  bookDiscountCardForConnectedTraveler = andThen(api.bookDiscountCardForConnectedTraveler, publishNew);
  bookDiscountCardRenewal = andThen(api.bookDiscountCardRenewal, publishNew);
  bookAirweb = andThen(api.addToCartAirwebOffer, publish);
  bookLoriq = andThen(api.addToCartLoriqOffer, publish);
  delete = andThen(api.deleteTravel, publishRest);
}

export const bookSdk = service(() => new BookSdk());
