import { type ReactNode, useState } from 'react';
import { Expandable } from '#/design_system/widgets/components/expandable';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { NavigationCard } from '#/design_system/widgets/shapes/navigation_card';
import { i18n } from '#/i18n';
import type { BoardingAdvice } from '#/sdk_model/itinerary_results/station_services';
import { EcoCard } from './eco_card';
import { TimelineRow } from './timeline';
import { type Stop, TimelineStop } from './timeline_stop';
import { TrainCar } from './train_car';
import css from './transport_leg.module.css';

type Props = {
  departure: Stop;
  arrival: Stop;
  duration: string;
  newDuration?: string | undefined;
  /** Of the line, as the backend sends colours. */
  color?: string | undefined;
  isDeleted?: boolean;
  /** Names of the stops between; an empty list says that there are none. */
  stops?: readonly string[] | undefined;
  boardingAdvice?: BoardingAdvice | undefined;
  carbonFootprint?: number | undefined;
  /** What screen readers say in place of the duration. */
  spoken?: string | undefined;
  onVehicleDetailPress?: (() => void) | undefined;
  /** About the vehicle. */
  children: ReactNode;
};

/** The rows of a timeline for one ride. */
export function TransportLeg(leg: Props) {
  const { departure, arrival, duration, newDuration, color, isDeleted = false, stops, carbonFootprint } = leg;
  const { boardingAdvice, spoken, onVehicleDetailPress, children } = leg;
  const [isOpen, setIsOpen] = useState(false);
  const bar = { color, tone: isDeleted ? 'deleted' : 'line' } as const;
  const ride = { ...bar, above: 'line', below: 'line' } as const;
  return (
    <>
      <TimelineStop
        side="departure"
        {...bar}
        {...departure}
        below="line"
        isDeleted={isDeleted || !!departure.isDeleted}
      />
      <TimelineRow
        {...ride}
        duration={duration}
        changed={newDuration}
        spoken={spoken ?? `${i18n('timeline_legDuration_srLabel')} ${newDuration ?? duration}`}
      >
        <div className={css.content}>
          {boardingAdvice && <Advice advice={boardingAdvice} />}
          {children}
          {onVehicleDetailPress && (
            <NavigationCard title={i18n('vehicleDetailCard_title')} onPress={onVehicleDetailPress} />
          )}
          {!!stops?.length && (
            <LinkButton arrow="down" expanded={isOpen} action={() => setIsOpen(!isOpen)}>
              {stops.length === 1 ? i18n('travelStopCount') : i18n('travelStopsCount', stops.length)}
            </LinkButton>
          )}
          {stops?.length === 0 && <p className={css.note}>{i18n('travelWithoutStops')}</p>}
        </div>
      </TimelineRow>
      {!!carbonFootprint && (
        <TimelineRow {...ride}>
          <EcoCard carbonFootprint={carbonFootprint} />
        </TimelineRow>
      )}
      {!!stops?.length && (
        <li>
          <Expandable open={isOpen}>
            <ol>
              {stops.map((name, index) => (
                <TimelineStop key={index} {...ride} name={name} />
              ))}
            </ol>
          </Expandable>
        </li>
      )}
      <TimelineStop side="arrival" {...bar} {...arrival} above="line" isDeleted={isDeleted || !!arrival.isDeleted} />
    </>
  );
}

const Advice = ({ advice: { label, boardingsHighlights } }: { advice: BoardingAdvice }) => (
  <div>
    <p className={css.note}>{label}</p>
    <div className={css.cars} aria-hidden>
      {boardingsHighlights.map(({ position, isHighlighted }, index) => (
        <TrainCar key={index} kind={position} isHighlighted={isHighlighted} />
      ))}
    </div>
  </div>
);
