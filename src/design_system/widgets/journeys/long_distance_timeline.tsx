import { Fragment } from 'react';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { DisruptionButton } from '#/design_system/widgets/shapes/disruption_button';
import { i18n } from '#/i18n';
import type { GlobalTimeline, GlobalTimelineTrainStep } from '#/sdk_model/itinerary_results/global_timeline';
import type { StationServices } from '#/sdk_model/itinerary_results/station_services';
import type { GlobalTimelineStationLocation } from '#/sdk_model/itinerary_results/timeline_stops';
import type { Composition } from '#/sdk_model/traffic/composition';
import type { VehicleDetails } from '#/sdk_model/traffic/vehicle_details';
import type { TripIv } from '#/sdk_model/trips/trip_details';
import { Connection } from './connection';
import { SegmentFullDetails } from './segment_full_details';
import { Timeline, TimelineRow } from './timeline';
import type { Stop } from './timeline_stop';
import { TransportLeg } from './transport_leg';
import css from './long_distance_timeline.module.css';

type Actions = {
  onDisruptionsPress?: ((trip: TripIv) => void) | undefined;
  /** Without one, no train leads to its details. */
  onVehicleDetailsPress?: ((details: VehicleDetails, composition: Composition | undefined) => void) | undefined;
  onStationServicesPress?: ((station: string, services: StationServices) => void) | undefined;
};

/** The trains of a long-distance journey, and the changes between them. */
export const LongDistanceTimeline = ({ timeline, ...actions }: Actions & { timeline: GlobalTimeline }) => (
  <Timeline>
    {timeline.steps.map(({ onBoarding, train, connection }, index) => (
      <Fragment key={index}>
        {onBoarding && (
          <TimelineRow time={onBoarding.onBoardingTimeLabel} tone="place" isBoarding>
            <p className={css.boarding}>{onBoarding.onBoardingLabel}</p>
          </TimelineRow>
        )}
        {train && <TrainLeg train={train} {...actions} />}
        {connection && (
          <Connection icon="waiting" label={i18n('connection_title')} duration={connection.correspondanceTimeLabel} />
        )}
      </Fragment>
    ))}
  </Timeline>
);

function TrainLeg({ train, ...actions }: Actions & { train: GlobalTimelineTrainStep }) {
  const { departure, arrival, duration, states, tripIv, carbonFootprint } = train;
  const { onDisruptionsPress, onVehicleDetailsPress, onStationServicesPress } = actions;
  const { vehicleDetails, composition, disruptions } = tripIv ?? {};
  const [disruption] = disruptions?.messages ?? [];

  const stopOf = (at: GlobalTimelineStationLocation, deletion: string): Stop => ({
    time: at.timeLabel,
    newTime: at.timeImpactedByDisruption,
    name: at.stationLabel,
    newName: at.disruptedStationLabel,
    isDeleted: states.includes(deletion),
    children: at.stationServices && onStationServicesPress && (
      <LinkButton arrow="right" action={() => onStationServicesPress(at.stationLabel, at.stationServices!)}>
        {at.stationServices.timelineLabel}
      </LinkButton>
    ),
  });

  return (
    <TransportLeg
      departure={{ ...stopOf(departure, 'DEPARTURE_IS_DELETED'), information: tripIv?.departurePlatform }}
      arrival={stopOf(arrival, 'ARRIVAL_IS_DELETED')}
      duration={duration.label}
      newDuration={duration.labelImpactedByDisruption}
      isDeleted={states.includes('IS_DELETED')}
      carbonFootprint={carbonFootprint}
      onVehicleDetailPress={
        vehicleDetails && onVehicleDetailsPress && (() => onVehicleDetailsPress(vehicleDetails, composition))
      }
    >
      <div className={css.train}>
        <SegmentFullDetails segment={train} />
        {disruption && (
          <DisruptionButton
            card="background"
            disruption={disruption}
            count={disruptions!.messages.length}
            onPress={() => onDisruptionsPress?.(tripIv!)}
          />
        )}
      </div>
    </TransportLeg>
  );
}
