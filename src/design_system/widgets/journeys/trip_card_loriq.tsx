import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Separator } from '#/design_system/widgets/shapes/separator';
import type { TripPass } from '#/sdk_model/trips/trip_list';
import { TripButtons, TripCardFrame } from './trip_card_frame';
import { TripEnds } from './trip_ends';
import { TripRoute } from './trip_route';
import css from './trip_card_loriq.module.css';

type Props = { pass: TripPass; onPress: () => void; onTicketPress: () => void };

/** A regional ticket or pass, in the list of trips. */
export function TripCardLoriq({ pass, onPress, onTicketPress }: Props) {
  const { isTrip, validityZone, originStationName, destinationStationName, quantities, transporterIcon } = pass;
  const lines = isTrip ? [originStationName, destinationStationName] : [validityZone];
  return (
    <TripCardFrame dates={pass.dateDetailLabel} title={pass.titleLabel}>
      {lines.every(Boolean) && <TripEnds lines={lines} quantities={quantities} />}
      <Separator />
      <p className={css.validity}>
        {pass.validityDateLabel}
        <Icon name={findIcon(transporterIcon)} />
      </p>
      <TripRoute isRoundTrip={pass.isRoundTrip} label={pass.routeLabel} />
      <TripButtons onPress={onPress} onTicketPress={onTicketPress} />
    </TripCardFrame>
  );
}
