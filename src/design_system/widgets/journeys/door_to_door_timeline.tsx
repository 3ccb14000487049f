import type { ReactNode } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { DisruptionButton } from '#/design_system/widgets/shapes/disruption_button';
import { InfoMessageCard } from '#/design_system/widgets/shapes/info_message_card';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import type { ShopSearchInfo, ShortItinerary } from '#/sdk_model/itinerary_results/short_itinerary';
import type { ShortItineraryCoordinates, ShortItineraryLeg } from '#/sdk_model/itinerary_results/short_itinerary_leg';
import { Connection } from './connection';
import { EcoCard } from './eco_card';
import { EmergencyNumberNavigationCard } from './emergency_number_navigation_card';
import { SegmentInfoCard } from './segment_info_card';
import { Timeline } from './timeline';
import { TimelineStop } from './timeline_stop';
import { TransportLeg } from './transport_leg';
import css from './door_to_door_timeline.module.css';

type LegActions = {
  /** Opens the run of a ride's vehicle. */
  onLegDetailPress: (leg: ShortItineraryLeg) => void;
  onLegDisruptionsPress: (leg: ShortItineraryLeg) => void;
  onWalkingNavigation?: ((from: ShortItineraryCoordinates, to: ShortItineraryCoordinates) => void) | undefined;
  /** More about a ride, under its line. */
  legExtraContent?: ((leg: ShortItineraryLeg) => ReactNode) | undefined;
};

type Props = LegActions & {
  itinerary: ShortItinerary;
  onEmergencyPress: () => void;
  onBuyTicketPress: (search: ShopSearchInfo) => void;
  /** Buys the regional ticket; without one it is not offered. */
  onPlanInfoPress?: (() => void) | undefined;
  infoMessage?: string | undefined;
};

/** One way from door to door, leg by leg, and the tickets for it. */
export function DoorToDoorTimeline({ itinerary, ...props }: Props) {
  const { durationLabel, connectionsLabel, legs, carbonFootprint, shopSearchInfo, planInfo } = itinerary;
  const { onEmergencyPress, onBuyTicketPress, onPlanInfoPress, infoMessage, ...actions } = props;
  const [first, last] = [legs[0], legs.at(-1)];
  return (
    <div className={css.itinerary}>
      <p className={css.summary}>
        <span>
          {i18n('duration')} <b>{durationLabel}</b>
        </span>
        {connectionsLabel && <span>{connectionsLabel}</span>}
      </p>
      <Separator kind="section" />
      <Timeline>
        {first?.isConnection && (
          <TimelineStop
            tone="place"
            side="departure"
            name={first.origin.label ?? ''}
            time={first.departureTimeLabel}
            spoken={first.departureSemanticLabel}
          />
        )}
        {legs.map((leg, index) => (
          <Leg key={index} leg={leg} {...actions} />
        ))}
        {last?.isConnection && (
          <TimelineStop
            tone="place"
            side="arrival"
            name={last.destination.label ?? ''}
            time={last.arrivalTimeLabel}
            spoken={last.arrivalSemanticLabel}
          />
        )}
      </Timeline>
      {carbonFootprint && <EcoCard carbonFootprint={carbonFootprint} />}
      <EmergencyNumberNavigationCard onPress={onEmergencyPress} />
      {infoMessage && <InfoMessageCard tone="info" text={infoMessage} />}
      <ButtonsGroup expand>
        {shopSearchInfo && (
          <Button spoken={shopSearchInfo.buttonSemanticDescription} action={() => onBuyTicketPress(shopSearchInfo)}>
            {shopSearchInfo.buttonLabel}
          </Button>
        )}
        {planInfo && onPlanInfoPress && (
          <Button spoken={planInfo.buttonSemanticDescription} action={onPlanInfoPress}>
            {planInfo.buttonLabel}
          </Button>
        )}
      </ButtonsGroup>
    </div>
  );
}

function Leg({ leg, ...actions }: LegActions & { leg: ShortItineraryLeg }) {
  const { isConnection, connectionIcon, mode, type, label = '', durationLabel = '', wayOutLabel, semanticLabel } = leg;
  const { origin, destination, line, lineCard, lineDetail, stops, disruptions, boardingAdvice } = leg;
  const { onLegDetailPress, onLegDisruptionsPress, onWalkingNavigation, legExtraContent } = actions;
  if (isConnection) {
    return (
      <Connection
        icon={connectionIcon}
        label={label}
        duration={durationLabel}
        wayOut={wayOutLabel}
        destination={destination.label}
        onNavigate={
          mode === 'WALKING' && onWalkingNavigation
            ? () => onWalkingNavigation(origin.coordinates, destination.coordinates)
            : undefined
        }
        spoken={semanticLabel}
      />
    );
  }
  const { length } = disruptions.messages;
  const disruptionCount = length > 0 && i18n('accessibility_disruptionCountLabel', length);
  return (
    <TransportLeg
      departure={{
        ...timesOf(leg.departureInitialTimeLabel, leg.departureTimeLabel),
        name: origin.label ?? '',
        information: origin.platformLabel,
        spoken: leg.departureSemanticLabel,
      }}
      arrival={{
        ...timesOf(leg.arrivalInitialTimeLabel, leg.arrivalTimeLabel),
        name: destination.label ?? '',
        information: destination.platformLabel,
        spoken: leg.arrivalSemanticLabel,
      }}
      duration={durationLabel}
      color={line?.color}
      stops={type === 'CAR' && !stops.length ? undefined : stops.map(({ location }) => location.label ?? '')}
      boardingAdvice={boardingAdvice}
      spoken={[disruptionCount, semanticLabel].filter(Boolean).join(' ') || undefined}
    >
      <div className={css.ride}>
        {lineCard && (
          <SegmentInfoCard
            line={lineCard}
            direction={line?.direction}
            onPress={lineDetail?.stops.length ? () => onLegDetailPress(leg) : undefined}
          />
        )}
        {legExtraContent?.(leg)}
        {disruptions.messages[0] && (
          <DisruptionButton
            card="background"
            disruption={disruptions.messages[0]}
            count={length}
            onPress={() => onLegDisruptionsPress(leg)}
          />
        )}
      </div>
    </TransportLeg>
  );
}

/** A leg has its planned time apart only when a disruption changed it. */
const timesOf = (planned: string | undefined, current: string | undefined) =>
  planned === undefined ? { time: current } : { time: planned, newTime: current };
