import { Spoken } from '#/design_system/widgets/components/spoken';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Card } from '#/design_system/widgets/shapes/card';
import { i18n } from '#/i18n';
import type { CartItem } from '#/sdk_model/cart/cart_item';
import type { CartItemJourney } from '#/sdk_model/cart/trip_journeys';
import type { SeatAssignment } from '#/sdk_model/offers/coach_layout';
import { TransporterLogo } from './transporter_logo';
import css from './trip_placement_card.module.css';

type Props = { item: CartItem; onOutwardPress: () => void; onInwardPress: () => void };

/** The seats that a trip in the cart was given, a card for each direction. */
export const TripPlacementCard = ({ item: { trip }, onOutwardPress, onInwardPress }: Props) =>
  trip && (
    <div className={css.journeys}>
      {trip.outwardJourney && (
        <Journey title={i18n('trip_outwardLabel')} journey={trip.outwardJourney} onPress={onOutwardPress} />
      )}
      {trip.inwardJourney && (
        <Journey title={i18n('trip_inwardLabel')} journey={trip.inwardJourney} onPress={onInwardPress} />
      )}
    </div>
  );

type JourneyProps = { title: string; journey: CartItemJourney; onPress: () => void };

function Journey({ title, journey, onPress }: JourneyProps) {
  const { departureArrivalDateTimeLabel: times, arrivalDateTimeLabel: arrival, globalTimeline } = journey;
  const trains = globalTimeline?.steps.flatMap(({ train }) => train ?? []) ?? [];
  return (
    <Card on="surface" leads="on" onPress={onPress}>
      <span className={css.journey}>
        <b>{title}</b>
        {times && (
          <span>
            <Spoken as={journey.departureArrivalDateTimeAccessibilityLabel ?? times}>{times}</Spoken>
          </span>
        )}
        {arrival && (
          <span>
            <Spoken as={journey.arrivalDateTimeAccessibilityLabel ?? arrival}>{arrival}</Spoken>
          </span>
        )}
      </span>
      {trains.map(({ transporter, seatAssignments }, index) => (
        <span key={index} className={css.train}>
          {transporter && <TransporterLogo transporter={transporter} />}
          <span className={css.seats}>
            {seatAssignments.map((assignment, index) => (
              <Placement key={index} assignment={assignment} />
            ))}
          </span>
        </span>
      ))}
    </Card>
  );
}

function Placement({ assignment }: { assignment: SeatAssignment }) {
  const { coach, deck, seatIcon, seats, noPlacementLabel, seatsNumberLabel } = assignment;
  const place = noPlacementLabel || seatsNumberLabel;
  return (
    <span className={css.placement}>
      {coach?.number && (
        <>
          <Icon name={findIcon(deck?.iconId) ?? 'Transports/train'} />
          <span>
            <Spoken as={i18n('coach', coach.number)}>{coach.number}</Spoken>
          </span>
        </>
      )}
      <Icon name={findIcon(seatIcon) ?? 'Placement/no_placement'} />
      {seats && place && (
        <span>
          <Spoken as={i18n('seat', place)}>{place}</Spoken>
        </span>
      )}
    </span>
  );
}
