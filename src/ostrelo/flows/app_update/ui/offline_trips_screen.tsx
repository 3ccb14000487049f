/*
 * Lists the ongoing trips and passes stored on the phone, under a warning that links to the store.
 * Cards call the pilot, which pushes the matching detail or ticket page onto the router.
 */
import { useState } from 'react';
import { TripCard } from '#/design_system/widgets/journeys/trip_card';
import { TripCardLoriq } from '#/design_system/widgets/journeys/trip_card_loriq';
import { Page } from '#/design_system/widgets/navigation/page';
import { InfoMessageCard } from '#/design_system/widgets/shapes/info_message_card';
import { i18n } from '#/i18n';
import { redirectToStore } from '#/ostrelo/core/app_stores';
import { useRouter } from '#/platform/router/view';
import { tripSdk } from '#/sdk/trip_sdk';
import { appUpdatePilot as pilot } from '../app_update_pilot';
import css from './offline_trips_screen.module.css';

/** The trips that the phone keeps, for an app that the backend no longer serves. */
export default function OfflineTripsScreen() {
  const router = useRouter();
  // The initialiser runs once, when the screen mounts, so the list stays the same until the screen
  // is mounted again.
  const [trips] = useState(() => tripSdk().getAllStoredTrips().onGoingTrips);

  // The page has no back button, as it would lead around the gate. An item with a trip gets a trip
  // card, otherwise one with a pass gets a pass card, and an item with neither shows nothing.
  // Pressing a disruption does nothing here.
  return (
    <Page title={i18n('tripsAndTickets')} isRoot hasBack={false}>
      <div className={css.trips}>
        <InfoMessageCard
          tone="warning"
          text={i18n('notCompatibleAppVersion')}
          linkLabel={i18n('updateAppButton')}
          onPress={() => void redirectToStore()}
          isWhole
        />
        {trips.map(({ id, trip, tripPass }) =>
          trip ? (
            <TripCard
              key={id}
              trip={trip}
              onPress={() => pilot.showTrip(router)}
              onTicketPress={() => pilot.showTickets(router)}
              onDisruptionPress={() => {}}
            />
          ) : (
            tripPass && (
              <TripCardLoriq
                key={id}
                pass={tripPass}
                onPress={() => pilot.showTripPass(router)}
                onTicketPress={() => pilot.showTripPassTickets(router)}
              />
            )
          ),
        )}
      </div>
    </Page>
  );
}
