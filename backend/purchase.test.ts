/*
 * Buys train tickets the way the app does: search, cart, contact data, payment, and then the trips
 * and tickets that result. The steps depend on each other, since a payment needs the finalization
 * that giving contact data creates, and a payment that the bank asks about must be resumed after
 * the buyer has answered. The card number decides how the bank behaves, so each ending can be
 * brought about at will. All tests share the variable for the backend, which is connected anew
 * before each of them.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { beforeEach, expect, test } from 'vitest';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { bookingControllerApi } from '#/sdk/api/booking_controller_api';
import { finalizationControllerApi } from '#/sdk/api/finalization_controller_api';
import { homeControllerApi } from '#/sdk/api/home_controller_api';
import { tripControllerApi } from '#/sdk/api/trip_controller_api';
import { TripRequest } from '#/sdk_model/trips/trip_requests';
import { connectBackend, type TestBackend } from '#test/backend';
import { answerBank, askForToken, book, fillCart, giveContact, pay, search } from '#test/customer';
import { createBackend } from './app';

let backend: TestBackend;
beforeEach(() => void (backend = connectBackend()));

/**
 * The provider drops the spaces and takes the characters 9 to 11, counted from 0: 4999 0000 0051
 * 0003 gives 051, which refuses. The first card gives 000, which stands for no special outcome, so
 * it pays.
 */
const cards = {
  paid: '4999 0000 0000 0005',
  asksBuyer: '4999 0000 0003 0002',
  refusesBuyer: '4999 0000 0013 0000',
  refuses: '4999 0000 0051 0003',
  refusesForGood: '4999 0000 0054 0000',
  withoutToken: '4999 0000 0099 0007',
};
const cart = async () => (await bookingControllerApi.getCart({ withServices: true })).response;

/** Keeps what is written, and gives a function that starts the backend again with that alone. */
function keepWritten(): () => void {
  // The State object stays the same throughout and only its data are replaced, so whatever already
  // holds this object sees the restarted data too.
  const { state } = backend;
  let written = '';
  // Turning the data into text at the moment of saving cuts all ties to live objects. A change
  // that is made without a save, or that JSON can't express, is lost at the next restart and makes
  // the test fail.
  state.save = () => void (written = JSON.stringify(state.data));
  return () => void (state.data = JSON.parse(written));
}

test('a round trip is paid with the bank asking, while the backend restarts after each step', async () => {
  const restart = keepWritten();
  const wish = { date: '2031-01-15T08:00:00Z', back: '2031-01-17T12:00:00Z' };
  const there = (await search(wish)).response!.longDistance!.proposals!.proposals[0]!.offers[0]!;
  // The stations given here differ from those of the outward offer on purpose: the way back must
  // follow the chosen offer, from Marseille to Paris, and not the LIL and REN of this request.
  const { longDistance } = (await search({ ...wish, outward: there.id, from: 'LIL', to: 'REN' })).response!;
  const back = longDistance!.proposals!.proposals[0]!;
  expect([back.departure.originStationLabel, back.arrival.destinationStationLabel]).toEqual(['Marseille', 'Paris']);
  expect(back.departure.dateLabel).toBe('vendredi 17 janvier');

  restart();
  const booked = (await book(back.offers[0]!.id)).response!;
  restart();
  const [item] = booked.items;
  expect(booked.nextStep).toBe('CONTACT');
  // With a single item in the cart, the next expiry must be that of this item.
  expect(booked.nextItemExpirationDateTime?.equals(item!.trip!.expirationDateTime!)).toBe(true);
  expect(booked.itemsByDeliveryModes.map(({ groupId }) => groupId)).toEqual(item!.deliveryMode!.deliveryModesGroupIds);

  const session = (await giveContact(booked)).response!.createdFinalization!;
  expect(session.orderSummary.totalAmount.monetaryAmount.value).toBe(booked.totalPrice.value);
  expect(session.easyPaymentEligible).toBe(false);
  expect(session.paymentSdkSession.inAppSdk!.serviceUrl).toMatch(/^http.*\/psp\/token$/);

  restart();
  // The bank wants to ask the buyer, so there is no order yet, only an address for the question
  // and an id to resume with.
  const { finalizationId, url } = (await pay(backend, cards.asksBuyer)).response!.waitingForACSFinalization!;
  restart();
  expect(await answerBank(backend, url, 'accept')).toBe('https://app.example/payment/return_url');
  restart();
  // Resuming comes after the answer to the bank, and only this step yields the order. The id has
  // to outlive the two restarts since the payment began.
  const order = (await finalizationControllerApi.resumePayment({ finalizationId })).response!;
  expect(order.items.map(({ id }) => id)).toEqual([item!.id]);
  // The label is text with a euro sign, which has to go before it can be compared as a number.
  expect(Number(order.transaction!.amountLabel!.replaceAll('€', ''))).toBe(booked.totalPrice.value);
  restart();
  expect(await cart()).toBeUndefined();

  const { response } = (await tripControllerApi.pullTrips(new TripRequest({ statusFilter: 'UPCOMING' }))).response!;
  // The trips pulled later must equal those that came with the order, or the app's cache would
  // disagree with the backend.
  expect(response.trips).toEqual(order.tripsToCache);
  const { outwardJourney, inwardJourney } = response.trips[0]!.trip!.tripDetails;
  expect(inwardJourney!.destinationLabel).toBe('Paris');
  expect((await homeControllerApi.getHomeComponents(new TripRequest({}))).response!.nextTrip?.id).toBe(item!.id);

  // What the ticket says can be read from its picture, and the paper for it is there.
  const [ticket] = outwardJourney.ticketing;
  expect(ticket!.travelerIdentity.fullName).toBe('Jeanne Martin');
  // The barcode reader is a WebAssembly program. Its bytes are handed over from the installed
  // package, so that it doesn't have to fetch them itself.
  const program = createRequire(import.meta.url).resolve('zxing-wasm/reader/zxing_reader.wasm');
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(readFileSync(program)).buffer } });
  const [barcode] = await readBarcodes(Buffer.from(ticket!.barcode!, 'base64'));
  expect(barcode?.text).toContain(`${ticket!.reference} ${ticket!.transporter!.number} 2031-01-15`);
  // A new app on the same state answers for the paper, so the file must follow from the state and
  // not from anything the first app keeps in memory.
  const file = await createBackend(backend.state).request(ticket!.pdf!);
  // Latin-1 maps each byte to one character, so binary parts do no harm, and [^]* also runs across
  // line breaks.
  expect(Buffer.from(await file.arrayBuffer()).toString('latin1')).toMatch(/^%PDF[^]*Jeanne Martin[^]*%%EOF/);
}, 20_000);

test('a card without further questions pays at once, for tickets that come by post', async () => {
  const booked = await fillCart();
  // The undefined leaves the second argument at its default, as only the way of delivery matters
  // here.
  await giveContact(booked, undefined, 'EAD');
  const order = (await pay(backend, cards.paid)).response!.finalizedOrder!;
  const [ticket] = order.tripsToCache[0]!.trip!.tripDetails.outwardJourney.ticketing;
  expect(ticket).toMatchObject({ information: { icon: 'express_delivery' } });
  // Tickets that come by post have no barcode to show in the app.
  expect(ticket!.barcode).toBeUndefined();
  // Someone who has lost the answer and tries again doesn't pay twice.
  expect((await pay(backend, cards.refuses)).response!.finalizedOrder!.tripsToCache).toEqual(order.tripsToCache);
});

test('seats are given as wished, and large luggage is paid for', async () => {
  const offersOf = async (from: string, to: string) =>
    (await search({ from, to })).response!.longDistance!.proposals!.proposals.find(({ offers }) => offers.length)!
      .offers;
  const [fast] = await offersOf('PAR', 'MAR');
  const { segmentId } = fast!.segmentPlacements!.segments[0]!.segmentInfo;
  // Asks for a place close to seat 31 in coach 7; the seat given is the one after it, 31 + 1 = 32.
  const near = { segmentId, selectedCloseToPlacementMode: { coachNumber: '7', seatNumber: '31' } };
  const placed = await book(fast!.id, {
    selectedPlacements: { inwardSelectedPlacement: [], outwardSelectedPlacement: [near] },
  });
  const [step] = placed.response!.items[0]!.trip!.outwardJourney!.globalTimeline!.steps;
  expect(step!.train!.seatAssignments[0]).toMatchObject({ coachNumber: '7', seatsNumberLabel: '32' });

  const [slow] = await offersOf('NAN', 'BOR');
  const service = slow!.segmentServices[0]!;
  const { code, unitAmount } = service.additionalServices[0]!;
  const bags = { segmentId: service.segmentId, selectedAdditionalServices: [{ code, quantity: 2 }] };
  // The cart keeps what was booked before, so this total already holds the fast train and the slow
  // one without luggage.
  const before = (await book(slow!.id)).response!.totalPrice.value;
  // Books the same offer a second time, now with two bags, so the total grows by one more ticket
  // and the luggage.
  const { totalPrice } = (await book(slow!.id, { segmentSelectedAdditionalServices: [bags] })).response!;
  // parseInt reads the leading digits of the label and ignores what follows them. The difference
  // is thus one ticket plus twice the unit price.
  expect(totalPrice.value - before).toBe(Number.parseInt(slow!.priceLabel, 10) + 2 * unitAmount!.value);
});

test('contact data that cannot be used are named', async () => {
  const { error } = await giveContact(await fillCart(), 'refused@example.fr');
  expect(error?.output).toMatchObject({ status: 400, invalidParams: [{ name: 'buyer.email' }] });
});

test.each([
  ['refuses', 'RECOVERABLE', 1],
  ['refusesForGood', 'UNRECOVERABLE', undefined],
] as const)('a card that the bank %s is %s', async (card, behaviour, itemsLeft) => {
  await giveContact(await fillCart());
  expect((await pay(backend, cards[card])).error?.output).toMatchObject({ behaviour, status: 400 });
  // After a recoverable refusal the item is still there for another try; after an unrecoverable
  // one there is no cart at all, hence undefined and not 0.
  expect((await cart())?.items.length).toBe(itemsLeft);
});

test('the third payment in a row that is not confirmed empties the cart', async () => {
  await giveContact(await fillCart());
  const itemsLeft = [];
  // Two ways to fail are mixed: the buyer refuses, or the buyer accepts and the bank refuses
  // afterwards. Both count towards the three.
  for (const [card, answer] of [
    ['asksBuyer', 'refuse'],
    ['refusesBuyer', 'accept'],
    ['refusesBuyer', 'accept'],
  ] as const) {
    // Each round pays anew and resumes with the id of that very attempt.
    const { finalizationId, url } = (await pay(backend, cards[card])).response!.waitingForACSFinalization!;
    await answerBank(backend, url, answer);
    const { error } = await finalizationControllerApi.resumePayment({ finalizationId });
    expect(error?.output).toMatchObject({ behaviour: 'RECOVERABLE', status: 400 });
    itemsLeft.push((await cart())?.items.length);
  }
  // The third error still calls itself recoverable like the others; only the missing cart shows
  // that the limit is reached.
  expect(itemsLeft).toEqual([1, 1, undefined]);
});

test('the provider gives no token for one card, and heeds the security code of a saved one', async () => {
  expect(await askForToken(backend, { cardNumber: cards.withoutToken })).toEqual({ responseCode: '99' });
  expect(await askForToken(backend, { cardCSCValue: '099' })).toEqual({ responseCode: '99' });
  // The code leads the token, because the bank later reads the outcome from its first three
  // characters.
  expect((await askForToken(backend, { cardCSCValue: '051' })).paymentToken).toMatch(/^051-/);
  expect((await askForToken(backend, { cardCSCValue: '123' })).responseCode).toBe('00');
});

test('someone with a saved card can pay with it, and needs no contact step for a journey of their own', async () => {
  // Signing in comes first, since the traveller offered by the search below and the buyer of the
  // cart are taken from the account.
  await backend.signIn('jeanne.martin@example.fr');
  const { travelerOptions } = (await search({ passengers: [] })).response!.longDistance!;
  const booked = await fillCart({ passengers: [travelerOptions!.initialTraveler.write()] });
  // The buyer is already known, so the contact step that a cart without an account asks for is
  // left out.
  expect(booked.nextStep).toBe('PAYMENT');
  expect(booked.buyer.toFinalizationBuyer()).toMatchObject({ firstName: 'Jeanne', lastName: 'Martin' });
  expect((await giveContact(booked)).response!.createdFinalization!.easyPaymentEligible).toBe(true);
});

test('what is no longer held leaves the cart', async () => {
  backend.state.data.control = { now: '2031-01-01T08:00Z' };
  await fillCart();
  // Ten minutes later the first item is still held, so the cart has two.
  backend.state.data.control = { now: '2031-01-01T08:10Z' };
  expect((await fillCart()).items).toHaveLength(2);
  // Fifteen minutes after the first booking that item is gone, while the second, only five minutes
  // old, stays.
  backend.state.data.control = { now: '2031-01-01T08:15Z' };
  const { items } = (await cart())!;
  expect(items).toHaveLength(1);
  expect((await bookingControllerApi.deleteTravel({ travelId: items[0]!.id })).response!.items).toEqual([]);
  // Deleting the last item answers with an empty list, but asking for the cart afterwards is an
  // error.
  expect((await bookingControllerApi.getCart({})).error?.output?.type).toBe('/booking/not-found');
});
