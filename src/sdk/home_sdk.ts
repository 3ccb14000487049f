import { service } from '#/platform/service';
import type { Place } from '#/sdk_model/places/places';
import { TripInformation } from '#/sdk_model/trips/trip_requests';
import type { Trips } from '#/sdk_model/trips/trips';
import { homeControllerApi as api } from './api/home_controller_api';
import { andThen } from './sdk_response';
import { tripSdk } from './trip_sdk';

interface Whereabouts {
  readonly geolocation?: Place | undefined;
  /** Of the app at the push service. */
  readonly installationId?: string | undefined;
}
const informationOf = ({ id }: { readonly id: string }) => new TripInformation({ tripId: id });

/** What the home screen shows. */
export class HomeSdk {
  getHomeComponents = andThen(
    ({ onGoingTrips, preReservedTrips }: Trips, { geolocation, installationId }: Whereabouts = {}) =>
      api.getHomeComponents(
        {
          preReservedTrips: preReservedTrips.map(informationOf),
          trips: onGoingTrips.flatMap(({ trip }) => (trip ? [informationOf(trip)] : [])),
        },
        { headers: { 'x-geolocation': geolocation?.id, 'x-batch-installation-id': installationId } },
      ),
    async ({ response }) => {
      if (response?.nextTrip) await tripSdk().saveTripItemsInCache([response.nextTrip]);
    },
  );
  getHomeImage = () => api.getHomeImage({ cache: {} });
  getHomeFavoritesPreview = api.getHomeFavoritesPreview;
  getFavoriteStationBoards = () => api.getHomeFavoritesStationBoards({});
  getFavoriteItineraries = api.getHomeFavoritesItineraries;
  /** Whoever hides something doesn't wait for it. */
  hideComponent = (componentId: string): void => void api.hideComponent({ componentId });
}

export const homeSdk = service(() => new HomeSdk());
