import { DoorToDoorJourneyResultCard } from './door_to_door_journey_result_card';
import { itinerary } from './sample_trips';

const actions = { onDisruptionsPress() {}, onPress() {} };
const { legs } = itinerary;

export const Disturbed = () => (
  <DoorToDoorJourneyResultCard
    itinerary={itinerary}
    buyButton={{ label: 'Acheter un billet', action() {} }}
    {...actions}
  />
);
export const ManyLegs = () => (
  <DoorToDoorJourneyResultCard itinerary={itinerary.rebuild({ legs: [...legs, ...legs, ...legs] })} {...actions} />
);
export const OneTrain = () => (
  <DoorToDoorJourneyResultCard
    itinerary={itinerary.rebuild({
      legs: legs.slice(2, 4).map((leg) => leg.rebuild({ disruptions: leg.disruptions.rebuild({ messages: [] }) })),
      platformLabel: '5',
      platformTypeLabel: 'Voie',
      scheduleDisruption: undefined,
    })}
    nextDepartures="Prochains départs : 18:47, 19:05, 19:35"
    {...actions}
  />
);
export const OnlyAWalk = () => (
  <DoorToDoorJourneyResultCard
    itinerary={itinerary.rebuild({ legs: legs.slice(0, 1), scheduleDisruption: undefined })}
    {...actions}
  />
);
