import { service } from '#/platform/service';
import { Channel } from '#/platform/state';
import type { Metadata } from '#/sdk_model/common/metadata';
import type { Place } from '#/sdk_model/places/places';
import type { CheckinRequest } from '#/sdk_model/trips/checkin';
import type { TripItem, TripList } from '#/sdk_model/trips/trip_list';
import {
  FromInventoriesTripRequest,
  ImportTripRequest,
  SendTripsHistoryRequest,
  TripInformation,
  TripRequest,
  type TripRequestStatusFilter,
} from '#/sdk_model/trips/trip_requests';
import { Trips } from '#/sdk_model/trips/trips';
import { tripControllerApi as api } from './api/trip_controller_api';
import { LocalTripStorage } from './local_trip_storage';
import { monitoringEvents } from './monitoring';
import { SdkError } from './sdk_error';
import type { SdkResponse } from './sdk_response';
import { trackingSdk } from './tracking_sdk';
import { TripNotifier } from './trip_notifier';
import { userSdk } from './user_sdk';

const currentAccountId = () => userSdk().state.account?.accountId;
const requestFor = (ids: readonly string[], statusFilter: TripRequestStatusFilter) =>
  new TripRequest({ statusFilter, trips: ids.map((tripId) => new TripInformation({ tripId })) });

/** The passenger's trips and tickets, which the device keeps for when there is no network. */
export class TripSdk {
  /** Tells that the device keeps other trips than before. */
  readonly storageUpdates = new Channel<void>();
  readonly #storage = new LocalTripStorage();
  readonly #notifiers = new Map<string, TripNotifier>();
  #restoring: Promise<void> | undefined;

  getAllStoredTrips = (metadata?: Metadata): Trips => new Trips(this.#read(userSdk().lastKnownAccountId), metadata);

  /** Exchanges what the device keeps within the filter for what the backend knows. */
  async pullTrips(statusFilter: TripRequestStatusFilter, position?: Place): Promise<SdkResponse<Trips>> {
    const accountId = currentAccountId();
    const known = this.#read(accountId)
      .filter(({ type }) => type === 'TRIP' || type === 'TRIP_PASS')
      .filter((trip) => trip.matches(statusFilter))
      .map(({ id }) => id);
    const ids = [...new Set(known)];
    for (const id of ids) {
      const same = known.filter((each) => each === id);
      if (same.length > 1)
        monitoringEvents.add({ name: 'Duplication', category: 'Trip', meta: { [id]: String(same) } });
    }

    const headers = { 'x-geolocation': position?.id };
    const { response, error } = await api.pullTrips(requestFor(ids, statusFilter), { headers });
    if (error) return { error };
    const { allTrips, metadata } = response.response;
    trackingSdk().updateDatalayer(metadata?.datalayer, { forcePreviousPage: true });
    await this.#update({ add: allTrips, remove: ids }, accountId);
    return { response: this.getAllStoredTrips(metadata) };
  }

  /** Asks for one trip anew, and gives whom to listen to meanwhile. */
  refreshTrip(trip: TripItem): TripNotifier {
    const notifier = this.getOrAddTripNotifier(trip);
    void notifier.refresh(trip);
    return notifier;
  }
  getOrAddTripNotifier(trip: TripItem): TripNotifier {
    const notifier = this.#notifiers.get(trip.id) ?? new TripNotifier(trip, (asked) => this.pullTrip(asked));
    this.#notifiers.set(trip.id, notifier);
    return notifier;
  }

  async pullTrip({ id, type, tripPass }: TripItem): Promise<SdkResponse<TripItem>> {
    const [reference] = tripPass?.references ?? [];
    const nom = tripPass?.buyerName;
    if (type === 'TRIP_PASS' && !(nom && reference)) return { error: new SdkError('technicalError') };
    const { error } = await this.#store(
      type === 'TRIP_PASS' ? api.getTripPass({ nom: nom!, reference: reference! }) : api.getTripV2({ id }),
    );
    if (error && error.output?.type !== '/trip/get-trip-with-refresh-disabled') return { error };
    const trip = await this.findTripInStorage(id);
    return trip ? { response: trip } : { error: error ?? new SdkError('technicalError') };
  }

  /** For what other answers say of trips. Without any trip nothing is removed either. */
  async saveTripItemsInCache(trips: readonly TripItem[], idsToDelete: readonly string[] = []): Promise<void> {
    if (trips.length) await this.#update({ add: trips, remove: idsToDelete }, userSdk().lastKnownAccountId);
  }
  async updateTripsAftersale({ response }: TripList): Promise<void> {
    const cancelled = [response.firstCancelledTrip, response.firstCancelledTripPass];
    const remove = cancelled.flatMap((trip) => (trip ? [trip.id] : []));
    await this.#update({ add: response.trips, remove }, currentAccountId());
  }

  async findTripInStorage(id: string): Promise<TripItem | undefined> {
    const find = () => this.#read(currentAccountId()).find((trip) => trip.id === id);
    const found = find();
    if (found || !this.#restoring) return found;
    await this.#restoring;
    return find();
  }
  findTripInStorageByReference(reference: string): TripItem | undefined {
    return this.#read(currentAccountId()).find(({ trip }) => {
      const { outwardJourney, inwardJourney } = trip?.tripDetails ?? {};
      return [outwardJourney, inwardJourney].some((journey) => journey?.references.includes(reference));
    });
  }

  checkin = (journeyType: string, request: CheckinRequest, id: string): Promise<SdkResponse<TripList>> =>
    this.#store(api.checkin({ id, journeyType: journeyType.toLowerCase() }, request), ({ response }) =>
      response.trips.slice(0, 1),
    );
  findTripWithTrainNumber(date: Temporal.PlainDate, reference: string, trainNumber: string) {
    const request = new FromInventoriesTripRequest({
      departureDate: date.toString(),
      reference: reference.trim(),
      trainNumber: trainNumber.trim(),
    });
    return this.#store(api.getTripByCriteriaFromInventories(request));
  }
  findTripWithPnrName(name: string, reference: string) {
    const request = new ImportTripRequest({ forceRefresh: true, name: name.trim(), reference: reference.trim() });
    return this.#store(api.getTripByCriteria(request));
  }
  /** Between these days a trip can be found by its train. */
  get minDepartureSearchDate(): Temporal.ZonedDateTime {
    return Temporal.Now.zonedDateTimeISO().subtract({ hours: 90 * 24 });
  }
  get maxDepartureSearchDate(): Temporal.ZonedDateTime {
    return Temporal.Now.zonedDateTimeISO().add({ hours: 365 * 24 });
  }

  sendTripsHistory = (date: string, email: string) =>
    api.sendTripsHistory(new SendTripsHistoryRequest({ date, email }));
  getTripGoogleWalletPass = (tripId: string) => api.getTripGoogleWalletPass({ tripId });
  getTripAppleWalletPass = (tripId: string) => api.getTripAppleWalletPass({ tripId });
  getTripUnitaryAppleWalletPass = (tripId: string, passId: string) =>
    api.getTripUnitaryAppleWalletPass({ tripId, passId });

  /** Keeps the trips of an answer. */
  async #store(
    answer: Promise<SdkResponse<TripList>>,
    tripsOf = ({ response }: TripList) => response.allTrips,
  ): Promise<SdkResponse<TripList>> {
    const { response, error } = await answer;
    if (error) return { error };
    await this.#update({ add: tripsOf(response) }, currentAccountId());
    return { response };
  }
  async #update(...changes: Parameters<LocalTripStorage['update']>): Promise<void> {
    await this.#storage.update(...changes);
    this.storageUpdates.add();
  }

  /** What can be read is there at once. The rest is asked for again, and stays stored until the backend has answered. */
  #read(accountId?: string): readonly TripItem[] {
    const { trips, unreadable } = this.#storage.read(accountId);
    if (unreadable.length) {
      this.#restoring ??= this.#restore(unreadable, accountId).finally(() => (this.#restoring = undefined));
    }
    return trips;
  }
  async #restore(ids: readonly string[], accountId?: string): Promise<void> {
    const { response } = await api.pullTrips(requestFor(ids, 'ALL'));
    if (response) await this.#update({ add: response.response.allTrips, remove: ids }, accountId);
  }
}

export const tripSdk = service(() => new TripSdk());
