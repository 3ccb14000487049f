import { useEffect, useRef } from 'react';
import { DisruptionButton } from '#/design_system/widgets/shapes/disruption_button';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { NavigationCard } from '#/design_system/widgets/shapes/navigation_card';
import { i18n } from '#/i18n';
import type { DetailShortItineraryStop, VehicleDetailsResult } from '#/sdk_model/traffic/vehicle_details';
import { speakTime } from './speak_time';
import { barOf } from './stop_bar';
import { Timeline } from './timeline';
import { TimelineStop } from './timeline_stop';
import { VehicleCompositionDetails } from './vehicle_composition_details';
import css from './door_to_door_timeline_detail.module.css';

type Props = {
  run: Pick<VehicleDetailsResult, 'color' | 'composition' | 'destination' | 'disruptions' | 'lineDetailStops'>;
  onDisruptionsPress: () => void;
  /** Shows the seats that nobody has reserved, for trains that tell them. */
  onFreeSeatsPress?: (() => void) | undefined;
};

/** Every stop of one vehicle, with the passenger's own part of the way in the colour of the line. */
export function DoorToDoorTimelineDetail({ run, onDisruptionsPress, onFreeSeatsPress }: Props) {
  const { color, composition, destination, disruptions, lineDetailStops: stops } = run;
  const [disruption] = disruptions.messages;
  const timeline = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const boarding = stops.findIndex(({ segment }) => segment?.place === 'START' && segment.isActive);
    const row = timeline.current!.querySelectorAll('li')[boarding];
    const isBelow = row && row.getBoundingClientRect().top > innerHeight;
    if (isBelow) (row.previousElementSibling ?? row).scrollIntoView();
  }, [stops]);

  return (
    <>
      {composition && <VehicleCompositionDetails composition={composition} />}
      <div className={css.stops}>
        {onFreeSeatsPress && (
          <>
            <InfoMessage type="info_message">{i18n('available_seats_free_seating')}</InfoMessage>
            <NavigationCard icon="Placement/aisle_side" title={i18n('awailableSeatsShow')} onPress={onFreeSeatsPress} />
          </>
        )}
        {disruption && (
          <DisruptionButton
            card="background"
            disruption={disruption}
            count={disruptions.messages.length}
            onPress={onDisruptionsPress}
          />
        )}
        {destination && <p>{destination}</p>}
        <div ref={timeline}>
          <Timeline isRun>
            {stops.map((stop, index) => (
              <Stop key={index} stop={stop} color={color} isBetween={index > 0 && index < stops.length - 1} />
            ))}
          </Timeline>
        </div>
      </div>
    </>
  );
}

type StopProps = { stop: DetailShortItineraryStop; color: string | undefined; isBetween: boolean };

function Stop({ stop, color, isBetween }: StopProps) {
  const isDeleted = stop.segment?.disruption === 'DELETED';
  return (
    <TimelineStop
      {...barOf(stop.segment, isBetween)}
      color={color}
      time={stop.timeLabel}
      newTime={isDeleted ? undefined : stop.timeDisruptionLabel}
      name={stop.locationLabel}
      isDeleted={isDeleted}
      information={stop.platformLabel}
      complement={isDeleted ? undefined : stop.durationLabel}
      disruption={stop.informationDisruptionLabel}
      vehicle={stop.vehiclePosition}
      spoken={spokenStop(stop)}
    />
  );
}

const spokenStop = (stop: DetailShortItineraryStop) =>
  [
    stop.semanticStopTypeLabel,
    stop.semanticTimeDisruptedLabel ?? speakTime({ time: stop.timeLabel, newTime: stop.timeDisruptionLabel }),
    stop.locationLabel,
    stop.informationDisruptionLabel.message,
    stop.semanticDurationLabel,
    stop.platformLabel,
    stop.vehiclePosition?.semanticLabel,
  ]
    .filter(Boolean)
    .map((text) => `${text}.`)
    .join('\n');
