/*
 * Turns a finalized order into the short texts that go with a purchase event. Trips are flattened
 * to their outward journeys and then to the trains within, and each list becomes one text with
 * strokes between the values.
 */
import type { CartItem } from '#/sdk_model/cart/cart_item';
import type { GlobalTimelineTrainStep } from '#/sdk_model/itinerary_results/global_timeline';
import type { FinalizedOrder } from '#/sdk_model/payment/finalized_order';
import type { JourneyConsultation } from '#/sdk_model/trips/journey_consultation';

const unknown = 'N/A';

/** What the push provider learns of a trip, each a list with strokes between. */
export interface ProductEventData {
  readonly fareNames: string;
  readonly travelClasses: string;
  readonly departures: string;
  readonly destinations: string;
}

export const getHashedEmail = (order: FinalizedOrder): string | undefined =>
  order.metadata?.datalayer?.stringValues?.get('user_emails_stronger');

export const getItemName = ({ type, trip, subscription }: CartItem): string =>
  (type === 'TRIP' ? trip?.title : type === 'SUBSCRIPTION' ? subscription?.title : undefined) ?? unknown;

/**
 * Fares give one entry for each journey, the other fields one for each train. A journey with two
 * trains and a single fare subtitled 'A' and 'B' gives 'A_B' as fareNames but two entries in
 * departures, so positions don't match between them.
 */
export function getProductData(order: FinalizedOrder): ProductEventData {
  const trains = trainsOf(order);
  return {
    fareNames: join(outwardJourneysOf(order), ({ travelersFares }) =>
      travelersFares.map(({ subtitles }) => subtitles.join('_')).join('_'),
    ),
    travelClasses: join(trains, ({ comfortClass }) => comfortClass?.code),
    departures: join(trains, ({ departure }) => departure.stationLabel),
    destinations: join(trains, ({ arrival }) => arrival.stationLabel),
  };
}

export const getTransporterName = (order: FinalizedOrder): string =>
  join(trainsOf(order), ({ transporter }) => transporter?.code);

const outwardJourneysOf = (order: FinalizedOrder): JourneyConsultation[] =>
  order.tripsToCache.flatMap(({ trip }) => trip?.tripDetails.outwardJourney ?? []);
/**
 * A step without a train is dropped instead of leaving a gap.
 */
const trainsOf = (order: FinalizedOrder): GlobalTimelineTrainStep[] =>
  outwardJourneysOf(order).flatMap(({ timeline }) => timeline.steps.flatMap(({ train }) => train ?? []));

/**
 * A missing value becomes 'N/A' and keeps its place, as in 'X|N/A', so lists built from the same
 * trains stay aligned. An empty list gives an empty text.
 */
const join = <T>(values: readonly T[], nameOf: (value: T) => string | undefined) =>
  values.map((value) => nameOf(value) ?? unknown).join('|');
