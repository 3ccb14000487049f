import { beforeEach, expect, test } from 'vitest';
import { Cart } from '#/sdk_model/cart/cart';
import body from '#/sdk_model/cart/cart.body.json';
import { MonetaryAmount } from '#/sdk_model/common/money_and_periods';
import { Paypage } from '#/sdk_model/payment/finalize_existing_finalization_request';
import { connectBackend, type TestBackend } from '#test/backend';
import { bookSdk } from './book_sdk';
import { bookingSession } from './booking_session';
import { cartSdk } from './cart_sdk';
import { finalizeSdk } from './finalize_sdk';
import { itinerarySdk } from './itinerary_sdk';

const cart = Cart.read(body);
const refusal = (behaviour: string, type = '/refused') => ({
  behaviour,
  description: { title: 'Oups' },
  simpleRedirectionType: 'NONE',
  title: 'Oups',
  type,
});

let backend: TestBackend;
beforeEach(async () => {
  backend = connectBackend();
  backend.answer('/api/v1/carts?withServices=true', body);
  await bookSdk().getCart();
  bookingSession().addFinalizationDonation(new MonetaryAmount({ currency: 'EUR', value: 1 }), 'forest');
});

test('a booking belongs to the last search, and takes for each part the first delivery mode unless one is chosen', async () => {
  backend.answer('/api/v1/book', body);
  const { defaultDeliveryMode } = cart.items[0]!.deliveryMode!;
  bookingSession().setDeliveryModeForGroupId(defaultDeliveryMode.rebuild({ value: 'COUNTER' }), 'g-1');
  await bookSdk().book({ selectedTravelId: 'offer' });
  await bookSdk().book({ selectedTravelId: 'offer', itineraryId: 'other' });
  const sent = backend.requests.slice(-2).map((request) => (request.body as { itineraryId: string }).itineraryId);
  expect(sent).toEqual([itinerarySdk().itineraryId, 'other']);
  expect(['g-1', 'g-2'].map(bookingSession().getDeliveryModeForGroupId)).toEqual(['COUNTER', 'TKD']);
});

test('the cart is gone once the backend knows none, but not for another failure', async () => {
  const heard: (Cart | undefined)[] = [];
  cartSdk().listen((state) => heard.push(state));
  for (const type of ['/unavailable', '/booking/not-found']) {
    backend.answer('/api/v1/carts?withServices=true', refusal('RECOVERABLE', type), 404);
    await bookSdk().getCart();
  }
  expect(heard).toEqual([undefined]);
});

test('whoever empties the cart gives nothing any more', async () => {
  backend.answer('/api/v1/carts/travels/t-1', { ...body, items: [] });
  await bookSdk().delete({ travelId: 't-1' });
  expect(bookingSession().getDonations()).toEqual([]);
});

const pay = () => finalizeSdk().finalizeExistingFinalization({ paypage: new Paypage({ type: 'PAYPAL' }) });
const create = () => finalizeSdk().createFinalizationAndUpdateContacts();
const prereserve = () => finalizeSdk().prereserve();
const resume = () => finalizeSdk().finalizeResume('f');
const waiting = { waitingForACSFinalization: { finalizationId: 'f', url: '/acs' } };

test.each([
  ['has been created', create, '/create', 200, {}, true],
  ['is refused for good when created', create, '/create', 400, refusal('UNRECOVERABLE'), true],
  ['waits for the bank', pay, '/pay', 200, waiting, true],
  ['can be paid otherwise', pay, '/pay', 400, refusal('RECOVERABLE'), true],
  ['is refused for good', pay, '/pay', 400, refusal('UNRECOVERABLE'), false],
  ['is paid', pay, '/pay', 200, {}, false],
  ['is held', prereserve, '/prereserve', 200, {}, false],
  ['is refused by the bank for now', resume, '/f/resume', 400, refusal('RECOVERABLE'), true],
  ['is refused by the bank for good', resume, '/f/resume', 400, refusal('UNRECOVERABLE'), false],
])('when an order %s, cart and donations stay or go together', async (_, send, path, status, answer, areKept) => {
  backend.answer(`/api/v1/finalizations${path}`, answer, status);
  bookingSession().buyer = cart.buyer.toFinalizationBuyer();
  await send();
  expect([!!cartSdk().state, !!bookingSession().getDonations().length]).toEqual([areKept, areKept]);
});

test('an order tells who buys, what they give and where the bank leads back to', async () => {
  const before = backend.requests.length;
  expect((await prereserve()).error?.type).toBe('technicalError');
  expect(backend.requests).toHaveLength(before);
  expect(cartSdk().state).toBeDefined();

  bookingSession().buyer = cart.buyer.toFinalizationBuyer();
  for (const send of [prereserve, pay]) await send();
  const buyer = expect.objectContaining({ email: 'camille@courriel.example' });
  const [held, paid] = backend.requests.slice(before).map((request) => request.body);
  expect(held).toMatchObject({ buyer, donations: [{ donationId: 'forest' }] });
  expect(paid).toMatchObject({
    buyer,
    paypage: { type: 'PAYPAL' },
    returnUrl: expect.stringMatching('/payment/return_url$'),
  });
});
