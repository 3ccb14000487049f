import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { batchService } from '#/ostrelo/core/push/batch_service';
import { pushNotificationService } from '#/ostrelo/core/push/push_notification_service';
import { pushProvider } from '#/ostrelo/core/push/push_provider';
import { getGeolocationPlace } from '#/ostrelo/shared/places/geolocation_place';
import { Cubit } from '#/platform/state';
import { bookSdk } from '#/sdk/book_sdk';
import { homeSdk } from '#/sdk/home_sdk';
import { tripSdk } from '#/sdk/trip_sdk';
import type { HomeOutput } from '#/sdk_model/home/home_output';
import type { TripItem } from '#/sdk_model/trips/trip_list';

export interface HomeState {
  /** What the backend has chosen for the passenger when it was last reached. */
  readonly output?: HomeOutput | undefined;
  /** Both are known without a network as well. */
  readonly nextTrip?: TripItem | undefined;
  readonly preReservedTrips: readonly TripItem[];
}

/** Fills the home screen anew each time it comes into view. */
export class HomeCubit extends Cubit<HomeState> {
  #latest = 0;

  constructor() {
    super({ preReservedTrips: [] });
    void bookSdk().getCart(); // for the button that leads to it
  }

  init = async (): Promise<void> => {
    const load = ++this.#latest;
    const [geolocation, installationId] = await Promise.all([getGeolocationPlace(), getInstallationId()]);
    void batchService().loadOptIns();
    const trips = tripSdk().getAllStoredTrips();
    const { response } = await homeSdk().getHomeComponents(trips, { geolocation, installationId });
    if (load !== this.#latest) return;
    if (!response) {
      const { output, nextTrip } = this.state;
      return this.emit({
        output: output?.rebuild({ selectedForYou: undefined, metadata: undefined }),
        nextTrip: trips.onGoingTrips[0] ?? nextTrip,
        preReservedTrips: trips.preReservedTrips,
      });
    }
    const { nextTrip, preReservedTripToFinalize } = response;
    if (nextTrip?.trip?.proactiveExchange) trackingService().trackPushEvents('PushEchangeProactif');
    this.emit({ output: response, nextTrip, preReservedTrips: preReservedTripToFinalize?.preReservedTrips ?? [] });
  };
}

/** Only those who take notifications are known to the push service. */
const getInstallationId = async (): Promise<string | undefined> =>
  (await pushNotificationService().hasNotificationPermissions()) ? pushProvider().installationId() : undefined;
