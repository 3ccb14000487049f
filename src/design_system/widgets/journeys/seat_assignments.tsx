import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import type { Seat, SeatAssignment } from '#/sdk_model/offers/coach_layout';
import css from './seat_assignments.module.css';

/** The seats held on a train, coach by coach. */
export const SeatAssignments = ({ assignments }: { assignments: readonly SeatAssignment[] }) =>
  assignments
    .filter(({ hasData }) => hasData)
    .map(({ coachNumber, compartment, noPlacementLabel, seats = [] }, index) => (
      <div key={index} className={css.assignment}>
        {coachNumber && <b>{coachNumber}</b>}
        {compartment && <p className={css.compartment}>{compartment}</p>}
        {noPlacementLabel && <p>{noPlacementLabel}</p>}
        {noPlacementLabel === undefined && seats.length > 0 && <hr />}
        {seats.map((seat, index) => seat.number !== undefined && <SeatPlacement key={index} seat={seat} />)}
      </div>
    ));

const SeatPlacement = ({ seat: { iconId, number, description } }: { seat: Seat }) => (
  <p className={css.seat}>
    <Icon name={findIcon(iconId) ?? 'Placement/solo'} size={32} />
    <span>
      <b>{number}</b>
      {description}
    </span>
  </p>
);
