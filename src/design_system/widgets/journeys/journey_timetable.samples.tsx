import { JourneyTimetable } from './journey_timetable';
import { endsOfTrip } from './journey_values';
import { disturbedTrip, trip } from './sample_trips';

export const OnTime = () => <JourneyTimetable {...endsOfTrip(trip)} quantities={trip.quantities} price="54,00 €" />;
export const LateFromAnotherStationAndCutShort = () => <JourneyTimetable {...endsOfTrip(disturbedTrip)} />;
export const Compact = () => (
  <JourneyTimetable
    isCompact
    departure={{ time: '18:35', station: 'Rennes', isAssisted: true }}
    arrival={{ time: '21:11', station: 'Saint-Quentin-en-Yvelines – Montigny-le-Bretonneux' }}
  />
);
