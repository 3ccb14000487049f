/*
 * Sends the phone's position to the backend when a stored trip is about to leave, so that another
 * train can be offered. The checks run from the installation id and the feature toggle to a
 * fitting trip and the id noted in the preferences, and the request goes out only when all of them
 * pass. The trip's id is noted after an answer that says sent, which keeps later calls quiet about
 * that trip.
 */
import { device } from '#/platform/device';
import { preferences } from '#/platform/preferences';
import { service } from '#/platform/service';
import { notificationControllerApi } from '#/sdk/api/notification_controller_api';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { tripSdk } from '#/sdk/trip_sdk';
import { ProactiveExchangeRequest } from '#/sdk_model/after_sale/proactive_exchange_and_first_class_upgrade';
import type { Location } from '#/sdk_model/tracking/location_tracking';
import type { TripItem } from '#/sdk_model/trips/trip_list';

const notifiedTrip = 'proactive_exchange_notified_trip';

/** Has the backend offer another train to a passenger who may miss theirs. */
export class NotificationService {
  async handleProactiveExchangeNotification(
    installationId: string | undefined,
    location: Pick<Location, 'latitude' | 'longitude'>,
  ): Promise<void> {
    if (!installationId || !featureToggleSdk().isEnabled('PROACTIVE_EXCHANGE_NOTIFICATION')) return;
    const trip = tripSdk().getAllStoredTrips().onGoingTrips.find(leavesSoon);
    if (!trip || trip.id === preferences().get(notifiedTrip)) return;
    const { response } = await notificationControllerApi.proactiveExchangeEvent(
      new ProactiveExchangeRequest({
        batchId: installationId,
        latitude: location.latitude,
        longitude: location.longitude,
        platformName: device().platform === 'ios' ? 'ios' : 'android',
        tripId: trip.id,
      }),
    );
    // Without a sent answer nothing is noted, so the next call within the window asks again.
    if (response?.isSent) await preferences().set({ [notifiedTrip]: trip.id });
  }
}

export const notificationService = service(() => new NotificationService());

/** In 10 to 45 minutes. */
function leavesSoon({ trip }: TripItem): boolean {
  if (!trip?.isEligibleToProactiveExchangeNotification) return false;
  const seconds = (trip.tripDetails.outwardJourney.departureDate.epochMilliseconds - Date.now()) / 1000;
  // Both bounds are exclusive: 601 seconds fits, while exactly 600 or 2700 does not.
  return seconds > 600 && seconds < 2700;
}
