import { LongDistanceTimeline } from './long_distance_timeline';
import { cancelledTrain, timeline } from './sample_trips';

const actions = {
  onDisruptionsPress() {},
  onStationServicesPress() {},
  onVehicleDetailsPress() {},
};

export const ChangeOfStationAndNightTrain = () => <LongDistanceTimeline timeline={timeline} {...actions} />;
export const Cancelled = () => <LongDistanceTimeline timeline={cancelledTrain} {...actions} />;
