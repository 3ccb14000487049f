/*
 * Drives a booking against the test backend and checks both the states that follow one another and
 * the body sent to `/api/v1/book`. A fresh `selection` is made from a search before each test;
 * `asking` strips it of seats and services, so that a test can put back just the steps it is
 * about. The cubit from `begin` is then led through `selectOffer`, `selectPlacement` and
 * `selectServices`, in that order. A round trip takes two cubits, one for each way, joined only by
 * the search parameters that the first one hands over.
 */
import { beforeEach, expect, test } from 'vitest';
import { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { itinerarySdk } from '#/sdk/itinerary_sdk';
import { SegmentSelectedAdditionalServices } from '#/sdk_model/cart_options/segment_selected_additional_services';
import { SegmentServices } from '#/sdk_model/offers/segment_and_offer_services';
import { SegmentSelectedPlacement } from '#/sdk_model/offers/segment_selected_placements';
import { Place } from '#/sdk_model/places/places';
import { connectBackend, type TestBackend } from '#test/backend';
import { search } from '#test/customer';
import { OfferBookingCubit, type OfferSelection } from './offer_booking_cubit';

let backend: TestBackend;
/**
 * Filled only once the search has answered, so `asking` can be called inside a test, but not in a
 * table that is built while the file loads.
 */
let selection: OfferSelection;
beforeEach(async () => {
  backend = connectBackend();
  itinerarySdk().setExistingItineraryId('a');
  selection = await selectionFrom(await search(), new SearchTripParams());
});

async function selectionFrom(
  { response }: Awaited<ReturnType<typeof search>>,
  searchParams: SearchTripParams,
): Promise<OfferSelection> {
  // Proposals can come without offers, so the first one that has some is taken. If there is none,
  // reading `offers` throws here, before a test begins.
  const proposal = response!.longDistance!.proposals!.proposals.find(({ offers }) => offers.length)!;
  return { searchParams, proposal, offer: proposal.offers[0]!, discountCardPushSelected: false };
}

/** The same offer, which asks for nothing but what is given. */
const asking = (changes: Partial<OfferSelection['offer']>): OfferSelection => ({
  ...selection,
  offer: selection.offer.rebuild({ segmentPlacements: undefined, segmentServices: [], ...changes }),
});
/**
 * One entry is enough, however empty: the cubit looks only at the length of `segmentServices` to
 * decide whether to ask.
 */
const baggage = new SegmentServices({
  additionalServices: [],
  destinationLabel: '',
  includedServices: [],
  originLabel: '',
  segmentId: '1',
  transporterName: '',
});
const windowSeat = new SegmentSelectedPlacement({ segmentId: '1' });
const suitcase = new SegmentSelectedAdditionalServices({ segmentId: '1', selectedAdditionalServices: [] });

function begin() {
  const booking = new OfferBookingCubit();
  const kinds: string[] = [];
  booking.listen(({ kind }) => kinds.push(kind));
  return { booking, kinds };
}
/**
 * Reads the requests anew at each call, so it can be used in the middle of a test. An empty list
 * means that nothing was booked.
 */
const booked = (): any[] => backend.requests.flatMap(({ path, body }) => (path === '/api/v1/book' ? [body] : []));

test('an offer that asks for nothing is booked at once', async () => {
  const { booking, kinds } = begin();
  await booking.selectOffer(asking({}));
  expect(kinds).toEqual(['inProgress', 'success']);
  expect(booking.state).toMatchObject({ cart: { items: [{}] } });
});

test('seats and services are asked for one after the other, and booked along', async () => {
  const { booking, kinds } = begin();
  await booking.selectOffer(
    asking({ segmentPlacements: selection.offer.segmentPlacements, segmentServices: [baggage] }),
  );
  await booking.selectPlacement([windowSeat]);
  await booking.selectServices([suitcase]);
  // Each of the three calls emits 'inProgress' first, which would only blur the order of the
  // questions.
  expect(kinds.filter((kind) => kind !== 'inProgress')).toEqual(['placementSelection', 'servicesSelection', 'success']);
  expect(booked()).toMatchObject([
    {
      selectedPlacements: { outwardSelectedPlacement: [{ segmentId: '1' }], inwardSelectedPlacement: [] },
      segmentSelectedAdditionalServices: [{ segmentId: '1' }],
    },
  ]);
});

test('of a round trip nothing is booked before the way back is chosen, and then both ways', async () => {
  const [origin, destination] = ['PAR', 'MAR'].map((id) =>
    new Place({ codes: [], geolocation: false, id, label: id }).toAutocompletePlace(),
  );
  const inwardDateTime = Temporal.ZonedDateTime.from('2031-01-18T10:00[Europe/Paris]');
  const searchParams = new SearchTripParams({ origin, destination, inwardDateTime });
  const { booking } = begin();
  await booking.selectOffer({ ...selection, searchParams });
  await booking.selectPlacement([windowSeat]);
  // Narrows the type for the next line, and names the state in which the booking stopped instead.
  if (booking.state.kind !== 'roundTrip') throw new Error(booking.state.kind);
  const { inwardSearchParams } = booking.state;
  expect(inwardSearchParams).toMatchObject({ origin: destination, destination: origin });
  expect(booked()).toEqual([]);

  const back = await search({ back: '2031-01-18T09:00:00Z', outward: selection.offer.id });
  const { booking: return_ } = begin();
  await return_.selectOffer(await selectionFrom(back, inwardSearchParams));
  // No seat is chosen for the way back, so the '1' in the body below can come only from the way
  // there.
  await return_.selectPlacement();
  expect(return_.state.kind).toBe('success');
  expect(booked()).toMatchObject([
    {
      selectedTravelId: expect.stringMatching(`^${selection.offer.id}~`),
      selectedPlacements: { outwardSelectedPlacement: [{ segmentId: '1' }], inwardSelectedPlacement: [] },
    },
  ]);
});

const refusal = (type: string) => ({
  behaviour: 'RECOVERABLE',
  description: { title: '' },
  simpleRedirectionType: 'NONE',
  title: '',
  type,
});
test.each([
  ['any refusal', '/booking/sold-out', true, 'failure'],
  ['a mix that the cart can explain', '/booking/unsupported-product-mix', true, 'productMixError'],
  ['a mix without a readable cart', '/booking/unsupported-product-mix', false, 'failure'],
])('%s ends a booking, and the passenger can choose again', async (_, type, hasCart, kind) => {
  const { booking } = begin();
  // The first booking goes through, so that there is a cart to read after the refusal. The first
  // row has one as well: a cart alone does not make a 'productMixError', the type of the refusal
  // has to fit too.
  if (hasCart) await booking.selectOffer(asking({}));
  backend.answer('/api/v1/book', refusal(type), 400);
  await booking.selectOffer(asking({}));
  expect(booking.state).toMatchObject({ kind, error: { output: { type } } });
});
