import { DoorToDoorTimeline } from './door_to_door_timeline';
import { itinerary } from './sample_trips';

const nothing = () => {};

export const WalkMetroAndTrain = () => (
  <DoorToDoorTimeline
    itinerary={itinerary}
    infoMessage="La vente de billets régionaux est interrompue."
    onBuyTicketPress={nothing}
    onEmergencyPress={nothing}
    onLegDetailPress={nothing}
    onLegDisruptionsPress={nothing}
    onWalkingNavigation={nothing}
  />
);
