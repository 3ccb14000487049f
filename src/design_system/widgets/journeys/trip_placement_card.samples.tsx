import { cartItem } from './sample_trips';
import { TripPlacementCard } from './trip_placement_card';

export const BothWays = () => <TripPlacementCard item={cartItem} onOutwardPress={() => {}} onInwardPress={() => {}} />;
