/*
 * Draws a journey as a sequence of steps, a train for each ride and a connection between two
 * rides. Times are minutes of the journey's day, which are turned into moments and labels here.
 * The same function serves journeys that are only offered and those already booked: what is known
 * from a booking, class and seats, comes in through an optional argument.
 */
import {
  GlobalTimeline,
  GlobalTimelineConnectionStep,
  GlobalTimelineDuration,
  GlobalTimelineStep,
  GlobalTimelineTrainStep,
} from '#/sdk_model/itinerary_results/global_timeline';
import {
  GlobalTimelineStationLocation,
  GlobalTimelineStop,
  GlobalTimelineStopLocation,
} from '#/sdk_model/itinerary_results/timeline_stops';
import type { SeatAssignment } from '#/sdk_model/offers/coach_layout';
import type { ComfortClass } from '#/sdk_model/offers/comfort_classes';
import type { Labels } from '../labels';
import { instant, type Journey, type Ride } from '../railway/journeys';
import { servicesOn, transporterOf } from './trains';

/** What a ride is like for those who have booked it. */
interface Booked {
  comfortClass: ComfortClass;
  /**
   * Seats are asked for ride by ride, since they can differ from one train to the next.
   */
  seats: (ride: Ride) => readonly SeatAssignment[];
}

export function timelineOf({ day, rides }: Journey, labels: Labels, booked?: Booked): GlobalTimeline {
  // The minutes are passed separately because a call has both an arrival and a departure, and the
  // caller knows which one applies.
  const locationOf = ({ station }: Ride['from'], minutes: number) =>
    new GlobalTimelineStationLocation({
      stationCode: station.id,
      stationLabel: station.label,
      timeLabel: labels.time(instant(day, minutes)),
    });
  const stepsOf = (ride: Ride, index: number): GlobalTimelineStep[] => {
    const { train, from, to } = ride;
    // Without a booking the class stays undefined and the list of seats is empty. The stops
    // include both ends of the ride, and are found by identity, so the ends must be the objects in
    // the train's own list of calls.
    const step = new GlobalTimelineTrainStep({
      arrival: locationOf(to, to.arrival),
      comfortClass: booked?.comfortClass,
      departure: locationOf(from, from.departure),
      duration: new GlobalTimelineDuration({ label: labels.duration(to.arrival - from.departure) }),
      onBoardServices: servicesOn(train, labels),
      seatAssignments: booked?.seats(ride) ?? [],
      segmentIcons: [], // the transporter's own is drawn already
      states: [],
      stops: train.calls.slice(train.calls.indexOf(from), train.calls.indexOf(to) + 1).map(
        ({ station, arrival, departure }) =>
          new GlobalTimelineStop({
            arrivalDateTime: instant(day, arrival),
            departureDateTime: instant(day, departure),
            location: new GlobalTimelineStopLocation({ label: station.label }),
          }),
      ),
      transporter: transporterOf(train, labels),
    });
    // For the first ride this looks at place -1, which is undefined in an array, so no connection
    // comes before it.
    const before = rides[index - 1];
    if (!before) return [new GlobalTimelineStep({ train: step })];
    // The wait runs from the arrival of the ride before to this departure: in at minute 615 and
    // out at 640 makes 25 minutes.
    const correspondanceTimeLabel = labels.duration(from.departure - before.to.arrival);
    const connection = new GlobalTimelineConnectionStep({ correspondanceTimeLabel });
    return [new GlobalTimelineStep({ connection }), new GlobalTimelineStep({ train: step })];
  };
  // Flattening puts the pairs in a row, so three rides become five steps.
  return new GlobalTimeline({ steps: rides.flatMap(stepsOf) });
}
