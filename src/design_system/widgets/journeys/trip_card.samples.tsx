import { LinkButton } from '#/design_system/widgets/forms/link_button';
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
        <LinkButton action={nothing}>Calendrier</LinkButton>
        <LinkButton action={nothing}>Partager</LinkButton>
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
