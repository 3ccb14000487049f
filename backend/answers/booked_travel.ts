/*
 * Works out what a booking looks like on board: the seats of its travelers and the luggage on each
 * train. Seats are not kept in the booking; seatsOn asks seatsFor for them again from the
 * booking's id, party size and wishes. The assignments then go into the timeline through a
 * callback, ride by ride. Wishes and luggage are both keyed by train number, which is the
 * segmentId that offers hand out.
 */
import { AccessibleString } from '#/sdk_model/common/rich_texts';
import type { GlobalTimeline } from '#/sdk_model/itinerary_results/global_timeline';
import { Coach, Deck, Seat, SeatAssignment } from '#/sdk_model/offers/coach_layout';
import { SegmentSubscribedServices, SubscribedService } from '#/sdk_model/trips/services';
import { type Booking, travelsOf } from '../bookings';
import type { Labels } from '../labels';
import type { Ride } from '../railway/journeys';
import { type Seat as FreeSeat, seatsFor } from '../railway/seats';
import type { Travel } from '../railway/travels';
import { comfortClassOf } from './fares';
import { timelineOf } from './timeline';
import { icon, logos } from './trains';

/** One for each traveller, in their order. Regional trains and coaches have none to give. */
export function seatsOn(
  { train, ...ride }: Ride,
  { comfort }: Travel,
  { id, travelers, seatWishes }: Booking,
): FreeSeat[] {
  // Leaving before seatsFor is what makes the empty list mean "no seat numbers" to assignmentOf.
  if (train.mode === 'LORIQ' || train.mode === 'COACH') return [];
  return seatsFor(id, { train, ...ride }, comfort, travelers.length, seatWishes[train.number]);
}

function assignmentOf(ride: Ride, travel: Travel, booking: Booking, { texts }: Labels): SeatAssignment {
  const seats = seatsOn(ride, travel, booking);
  // The first seat speaks for the whole party: coach and deck are taken from it, while seat
  // numbers and window or aisle are listed for each traveler. Seats 21 and 22 in coach 4 are
  // labelled "21, 22" under coach 4.
  const [first] = seats;
  if (!first) return new SeatAssignment({ isOverBooking: false, noPlacementLabel: texts.seats.free });
  const coach = String(first.coach);
  return new SeatAssignment({
    coach: new Coach({ label: texts.seats.coach, number: coach }),
    coachNumber: coach,
    deck: new Deck({
      iconId: icon('Placement', first.isUpstairs ? 'high_area' : 'low_area'),
      position: first.isUpstairs ? texts.seats.upstairs : texts.seats.downstairs,
    }),
    isOverBooking: false,
    seatIcon: icon('Placement', 'solo'),
    seats: seats.map(
      ({ number, isAtWindow }) =>
        new Seat({
          description: isAtWindow ? texts.seats.window : texts.seats.aisle,
          iconId: icon('Placement', isAtWindow ? 'window_side' : 'aisle_side'),
          number: String(number),
        }),
    ),
    seatsLabel: texts.seats.seat,
    seatsNumberLabel: seats.map(({ number }) => number).join(', '),
  });
}

export const timelineWithSeats = (travel: Travel, booking: Booking, labels: Labels): GlobalTimeline =>
  timelineOf(travel.journey, labels, {
    comfortClass: comfortClassOf(travel.comfort, labels),
    // The timeline calls back with a ride, and the answer is a list that holds a single assignment
    // for the whole party.
    seats: (ride) => [assignmentOf(ride, travel, booking, labels)],
  });

/** The luggage that was booked, train by train. */
export const bookedServices = (booking: Booking, { texts }: Labels): SegmentSubscribedServices[] =>
  travelsOf(booking).flatMap(({ journey }, index) =>
    journey.rides.flatMap(({ train, from, to }) => {
      // A train without an entry and one with a count of 0 are both left out, so a booking without
      // luggage gives an empty list.
      const pieces = booking.luggage[train.number];
      if (!pieces) return [];
      const service = new SubscribedService({
        iconId: icon('Luggage', 'luggage_large'),
        quantity: new AccessibleString({ label: `x${pieces}`, semanticLabel: String(pieces) }),
        title: texts.luggage.large,
      });
      // travelsOf puts the way there first, so index 1 is the way back. The flag tells the two
      // directions apart once flatMap has merged them into one list.
      return new SegmentSubscribedServices({
        destinationLabel: to.station.label,
        isInward: index === 1,
        originLabel: from.station.label,
        services: [service],
        transporterLogo: logos[train.mode],
        transporterName: texts.trains[train.mode],
      });
    }),
  );
