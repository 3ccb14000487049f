import type { ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import type { JourneyConsultation } from '#/sdk_model/trips/journey_consultation';
import type { TripSummaryConsultation } from '#/sdk_model/trips/trip_summary_consultation';
import type { JourneyEnd } from './journey_timetable';

// What the backend's records put into a `JourneyTimetable` or a `JourneySummary`: <JourneySummary {...summaryOf(journey)} />

type Ends = { departure: JourneyEnd; arrival: JourneyEnd };

/** A station is replaced only when the states say so. */
const ifIn = (states: readonly string[], state: string, station: string | undefined) =>
  states.includes(state) ? station : undefined;

export const endsOfTrip = (trip: TripSummaryConsultation): Ends => ({
  departure: {
    time: trip.departureTimeLabel,
    newTime: trip.departureDisruptionTimeLabel,
    station: trip.originLabel,
    newStation: ifIn(trip.states, 'DEPARTURE_IS_REPORTED', trip.originDisruptionLabel),
    isDeleted: trip.states.includes('ORIGIN_IS_DELETED'),
    spokenTime: trip.semanticDepartureTimeLabel,
    spokenStation: trip.semanticOriginLabel,
  },
  arrival: {
    time: trip.arrivalTimeLabel,
    newTime: trip.arrivalDisruptionTimeLabel,
    station: trip.destinationLabel,
    newStation: ifIn(trip.states, 'ARRIVAL_IS_REPORTED', trip.destinationDisruptionLabel),
    isDeleted: trip.states.includes('DESTINATION_IS_DELETED'),
    spokenTime: trip.semanticArrivalTimeLabel,
    spokenStation: trip.semanticDestinationLabel,
  },
});

export const endsOfProposal = ({ departure, arrival }: ItineraryProposal): Ends => ({
  departure: {
    time: departure.timeLabel,
    newTime: departure.timeImpactedByDisruption,
    station: departure.originStationLabel,
    isAssisted: departure.displayDisabilityAssistance,
  },
  arrival: {
    time: arrival.timeLabel,
    newTime: arrival.timeImpactedByDisruption,
    station: arrival.destinationStationLabel,
    isAssisted: arrival.displayDisabilityAssistance,
  },
});

export const summaryOfProposal = (proposal: ItineraryProposal) => ({
  ...endsOfProposal(proposal),
  date: proposal.departure.dateLabel,
  alternativeLabel: proposal.alternativeItineraryLabel,
  duration: proposal.durationLabel,
  transporters: proposal.travelTransporters,
  services: proposal.onBoardServices,
  icons: proposal.segmentsIcons,
  quantities: proposal.quantities,
});

export const summaryOfJourney = (journey: JourneyConsultation) => ({
  departure: {
    time: journey.departureHourLabel,
    newTime: journey.disruptedDepartureHourLabel,
    station: journey.originLabel,
    newStation: ifIn(journey.states, 'DEPARTURE_IS_REPORTED', journey.disruptedOriginLabel),
    isDeleted: journey.states.includes('ORIGIN_IS_DELETED'),
    spokenTime: journey.semanticDepartureHourLabel,
    spokenStation: journey.semanticOriginLabel,
  },
  arrival: {
    time: journey.arrivalHourLabel,
    newTime: journey.disruptedArrivalHourLabel,
    station: journey.destinationLabel,
    newStation: ifIn(journey.states, 'ARRIVAL_IS_REPORTED', journey.disruptedDestinationLabel),
    isDeleted: journey.states.includes('DESTINATION_IS_DELETED'),
    spokenTime: journey.semanticArrivalHourLabel,
    spokenStation: journey.semanticDestinationLabel,
  },
  date: journey.departureDateLabel,
  duration: journey.duration,
  transporters: journey.transportersList,
  services: journey.onBoardServices,
  icons: journey.segmentsIcons,
  quantities: journey.quantities,
});
