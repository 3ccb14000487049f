import { TripItem, TripList, TripsConsultation } from '#/sdk_model/trips/trip_list';
import type { TripRequest } from '#/sdk_model/trips/trip_requests';
import type { Answers, Call } from '../app';
import { Refusal } from '../refusal';
import type { StoredTrip } from '../state';
import { tripOf } from './trip';

export const trips: Answers = {
  pullTrips: async ({ body, ...call }) => listOf(await wantedTrips(body, call)),

  async getTripV2({ params, ...call }) {
    const found = call.state.data.trips[params.id ?? ''];
    if (!found) throw new Refusal(404, { type: '/trip/not-found' });
    return listOf([await read(found, call)]);
  },
};

type Ask = Pick<Call, 'labels' | 'origin' | 'session' | 'state' | 'visitor'>;

/** The device deletes what it has named and doesn't find here, and learns of what its owner has bought elsewhere. */
async function wantedTrips(request: TripRequest, call: Ask): Promise<TripItem[]> {
  const named = new Set(request.trips?.map(({ tripId }) => tripId));
  const known = Object.entries(call.state.data.trips).filter(
    ([id, { owner }]) => named.has(id) || owner === ownerOf(call),
  );
  const found = await Promise.all(known.map(([, stored]) => read(stored, call)));
  return found.filter((trip) => named.has(trip.id) || trip.matches(request.statusFilter ?? 'ALL'));
}

/** The one that comes next of all that the passenger still has before them. */
export async function nextTripOf(request: TripRequest, call: Ask): Promise<TripItem | undefined> {
  const trips = await wantedTrips(request, call);
  return trips
    .filter((trip) => trip.status === 'PAID' && !trip.isPassed(call.state.now()))
    .sort((a, b) => Temporal.ZonedDateTime.compare(a.sortDate, b.sortDate))[0];
}

const read = async ({ purchase, trip }: StoredTrip, call: Ask): Promise<TripItem> =>
  purchase ? tripOf(purchase, call) : TripItem.read(trip);

/** Trips belong to an account, or to the device that bought them without one. */
export const ownerOf = ({ session, visitor }: Pick<Call, 'session' | 'visitor'>): string =>
  session?.email ?? visitor['x-user-device-id']!;

function listOf(trips: readonly TripItem[]): TripList {
  const isHeld = ({ status }: TripItem) => status === 'OPTION';
  const isCancelled = ({ status }: TripItem) => status === 'CANCELLED';
  const bought = trips.filter((trip) => !isHeld(trip) && !isCancelled(trip));
  const response = new TripsConsultation({
    cancelledTrips: trips.filter(isCancelled),
    passedTrips: bought.filter((trip) => trip.isPassed()),
    preReservedTrips: trips.filter(isHeld),
    trips: bought.filter((trip) => !trip.isPassed()),
  });
  return new TripList({ response });
}
