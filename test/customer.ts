import { bookingControllerApi } from '#/sdk/api/booking_controller_api';
import { finalizationControllerApi } from '#/sdk/api/finalization_controller_api';
import { itineraryControllerApi } from '#/sdk/api/itinerary_controller_api';
import { TripBookingRequest } from '#/sdk_model/cart/booking_and_cart_update_requests';
import type { Cart } from '#/sdk_model/cart/cart';
import { ItineraryRequest } from '#/sdk_model/itinerary_request/itinerary_request';
import { FinalizationBuyer, FinalizationTravelers } from '#/sdk_model/payment/finalization_buyer_and_travellers';
import {
  CreateFinalizationAndUpdateContactsRequest,
  DeliveryModeForGroupId,
} from '#/sdk_model/payment/finalization_requests';
import {
  FinalizeExistingFinalizationRequest,
  UnregisteredPaymentCard,
} from '#/sdk_model/payment/finalize_existing_finalization_request';
import { createBackend } from '../backend/app';
import type { TestBackend } from './backend';

interface Wish {
  from?: string;
  to?: string;
  date?: string;
  back?: string;
  /** The offer chosen for the way there. */
  outward?: string;
  passengers?: object[];
  changes?: object;
}
const adult = { discountCards: [], id: '0', typology: 'ADULT' };
const place = (id: string) => ({ codes: [], geolocation: false, id, label: id });

/** Searches as the shop does, from Paris to Marseille unless the wish says otherwise. */
export const search = ({ from = 'PAR', to = 'MAR', date = '2031-01-15T08:00:00Z', ...wish }: Wish = {}) =>
  itineraryControllerApi.itineraries(
    ItineraryRequest.read({
      branch: 'SHOP',
      forceDisplayResults: true,
      itineraryId: 'a',
      mainJourney: { origin: place(from), destination: place(to) },
      passengers: wish.passengers ?? [adult],
      pets: [],
      schedule: { outward: { date }, ...(wish.back && { inward: { date: wish.back } }) },
      selectedOutwardId: wish.outward ?? null,
      strictMode: false,
      trainExpected: true,
      wishBike: false,
      ...wish.changes,
    }),
  );

export const book = (selectedTravelId: string, choices: object = {}) =>
  bookingControllerApi.addToCart(
    TripBookingRequest.read({ discountCardPushSelected: false, itineraryId: 'a', selectedTravelId, ...choices }),
  );

/** Puts the first journey with seats left into the cart. */
export async function fillCart(wish?: Wish): Promise<Cart> {
  const { response, error } = await search(wish);
  if (error) throw error;
  const offer = response.longDistance?.proposals?.proposals.flatMap(({ offers }) => offers)[0];
  const booked = await book(offer!.id);
  if (booked.error) throw booked.error;
  return booked.response;
}

const buyerOf = (email: string) =>
  new FinalizationBuyer({ civility: 'MADAM', email, firstName: 'Jeanne', lastName: 'Martin' });

export const giveContact = ({ items }: Cart, email = 'jeanne@example.fr', deliveryMode = 'DIGITAL') =>
  finalizationControllerApi.create(
    new CreateFinalizationAndUpdateContactsRequest({
      buyer: buyerOf(email),
      deliveryModes: items.map(({ id }) => new DeliveryModeForGroupId({ deliveryMode, groupId: id })),
      donations: [],
      insurances: [],
      travelers: items.map(({ id, travelers }) => {
        const named = travelers.map((traveler) =>
          traveler.rebuild({ firstName: 'Jeanne', lastName: 'Martin' }).toFinalizationTraveler(),
        );
        return new FinalizationTravelers({ travelers: named, tripId: id });
      }),
    }),
  );

/** What the card payment provider answers. */
export async function askForToken(backend: TestBackend, card: object): Promise<Record<string, string>> {
  const answer = await createBackend(backend.state).request('/psp/token', {
    method: 'POST',
    body: JSON.stringify(card),
  });
  return answer.json();
}

export async function pay(backend: TestBackend, cardNumber: string) {
  const { paymentToken } = await askForToken(backend, { cardNumber });
  return finalizationControllerApi.pay(
    new FinalizeExistingFinalizationRequest({
      buyer: buyerOf('jeanne@example.fr'),
      deliveryModes: [],
      returnUrl: 'https://app.example/payment/return_url',
      travelers: [],
      unregisteredCard: new UnregisteredPaymentCard({
        isSaveInCustomerAccount: false,
        isSetAsDefault: false,
        paymentToken,
        type: 'VISA',
      }),
    }),
  );
}

/** Answers on the bank's page, and gives where that leads to. */
export async function answerBank(backend: TestBackend, url: string, answer: 'accept' | 'refuse') {
  const pages = createBackend(backend.state);
  const page = await (await pages.request(url)).text();
  if (!page.includes(`value="${answer}"`)) throw new Error(`The bank doesn't offer to ${answer}: ${page}`);
  const body = new URLSearchParams({ answer });
  return (await pages.request(url, { method: 'POST', body })).headers.get('location');
}
