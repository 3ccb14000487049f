import { DoorToDoorTimelineDetail } from './door_to_door_timeline_detail';
import { divertedRun, run } from './sample_trips';

const nothing = () => {};

export const WithStopsSkippedAndAdded = () => (
  <DoorToDoorTimelineDetail run={run} onDisruptionsPress={nothing} onFreeSeatsPress={nothing} />
);
export const Diverted = () => <DoorToDoorTimelineDetail run={divertedRun} onDisruptionsPress={nothing} />;
