import { Button } from '#/design_system/widgets/forms/button';
import { disturbedTrip, heldTrip, trip } from './sample_trips';
import { TripCard } from './trip_card';

const nothing = () => {};

export const Booked = () => (
  <TripCard
    trip={trip}
    onPress={nothing}
    onTicketPress={nothing}
    onDisruptionPress={nothing}
    actions={
      <>
        <Button kind="secondary" action={nothing}>
          Calendrier
        </Button>
        <Button kind="secondary" action={nothing}>
          Partager
        </Button>
      </>
    }
  />
);
export const LateFromAnotherStation = () => (
  <TripCard
    trip={disturbedTrip}
    onPress={nothing}
    onTicketPress={nothing}
    onDisruptionPress={nothing}
    onCompositionPress={nothing}
  />
);
export const HeldAndNotPaid = () => (
  <TripCard
    trip={heldTrip}
    onPress={nothing}
    onDisruptionPress={nothing}
    option={{ onCancel: nothing, onConsult: nothing, onFinalize: nothing }}
  />
);
