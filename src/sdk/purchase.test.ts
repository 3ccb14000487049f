import { expect, test, vi } from 'vitest';
import { sipsSdk } from '#/bridges/sips_sdk/sips_sdk';
import { ItineraryPassenger } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { UnregisteredPaymentCard } from '#/sdk_model/payment/finalize_existing_finalization_request';
import { Place } from '#/sdk_model/places/places';
import { connectBackend } from '#test/backend';
import { answerBank } from '#test/customer';
import { createBackend } from '../../backend/app';
import { mobileVersionCheckControllerApi as versions } from './api/mobile_version_check_controller_api';
import { autocompleteSdk } from './autocomplete_sdk';
import { bookSdk } from './book_sdk';
import { bookingSession } from './booking_session';
import { cartSdk } from './cart_sdk';
import { featureToggleSdk } from './feature_toggle_sdk';
import { finalizeSdk } from './finalize_sdk';
import { itinerarySdk } from './itinerary_sdk';
import { valueOrThrow } from './sdk_response';
import { tripSdk } from './trip_sdk';

/** The first station that a passenger finds for a name. */
async function findPlace(searchTerm: string): Promise<Place> {
  const { places } = valueOrThrow(await autocompleteSdk().autocomplete({ searchTerm }));
  const { codes, id, label } = places.transportPlaces[0]!;
  return new Place({ codes, geolocation: false, id, label });
}

test(
  'a passenger starts the app, signs in, buys a round trip that their bank asks about, and has the tickets',
  { timeout: 30_000 },
  async () => {
    const backend = connectBackend();
    expect((await versions.checkVersion()).error).toBeUndefined();
    await featureToggleSdk().loadFeatureToggleStatuses();
    expect(featureToggleSdk().isEnabled('PAYMENT_CARD_BRANDS_V2')).toBe(true);
    await backend.signIn('jeanne.martin@example.fr');

    const name = { firstName: 'Jeanne', lastName: 'Martin' };
    const search = itinerarySdk().fill({
      origin: await findPlace('Paris'),
      destination: await findPlace('Marseille'),
      outwardDate: Temporal.ZonedDateTime.from('2031-01-15T08:00[Europe/Paris]'),
      inwardDate: Temporal.ZonedDateTime.from('2031-01-20T08:00[Europe/Paris]'),
      passengers: [new ItineraryPassenger({ ...name, discountCards: [], id: '0', typology: 'ADULT' })],
    });
    const there = valueOrThrow(await search.search('SHOP')).longDistance?.proposals?.proposals[0];
    const selectedOutwardId = there?.offers[0]?.id;
    const back = valueOrThrow(await search.search('SHOP', { selectedOutwardId })).longDistance?.proposals?.proposals[0];
    const cart = valueOrThrow(await bookSdk().book({ selectedTravelId: back!.offers[0]!.id }));
    expect([cart.nextStep, cartSdk().state]).toEqual(['PAYMENT', cart]);

    const session = bookingSession();
    session.buyer = cart.buyer.toFinalizationBuyer();
    for (const { id, travelers } of cart.items) {
      session.addFinalizationTravelers(
        travelers.map((traveler) => traveler.toFinalizationTraveler()),
        id,
      );
    }
    const { createdFinalization } = valueOrThrow(await finalizeSdk().createFinalizationAndUpdateContacts());
    const { inAppSdk, merchantId } = createdFinalization!.paymentSdkSession;
    vi.stubGlobal('fetch', (url: URL, init: RequestInit) => createBackend(backend.state).request(url, init));
    const { paymentToken } = await sipsSdk().generatePaymentToken({
      cardNumber: '4999 0000 0003 0002',
      cardCSCValue: '123',
      merchantId,
      redirectionUrl: inAppSdk?.serviceUrl,
    });
    const unregisteredCard = new UnregisteredPaymentCard({
      isSaveInCustomerAccount: false,
      isSetAsDefault: false,
      paymentToken,
      type: 'VISA',
    });
    const { waitingForACSFinalization } = valueOrThrow(
      await finalizeSdk().finalizeExistingFinalization({ unregisteredCard }),
    );
    const { finalizationId, url } = waitingForACSFinalization!;
    expect(await answerBank(backend, url, 'accept')).toMatch(/\/payment\/return_url$/);
    expect(cartSdk().state).toEqual(cart);
    const order = valueOrThrow(await finalizeSdk().finalizeResume(finalizationId));
    expect(cartSdk().state).toBeUndefined();

    const { onGoingTrips } = valueOrThrow(await tripSdk().pullTrips('UPCOMING'));
    expect(onGoingTrips).toEqual(order.tripsToCache);
    backend.isReachable = false;
    backend.restartApp();
    const [trip] = tripSdk().getAllStoredTrips().onGoingTrips;
    expect(trip?.trip?.tripDetails.outwardJourney.ticketing[0]?.travelerIdentity.fullName).toBe('Jeanne Martin');
  },
);
