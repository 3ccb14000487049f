import { NextDeparturesCards } from './next_departures_cards';
import { board, boardDisruptions } from './sample_trips';

const actions = { onDisruptionPress() {}, onItemPress() {} };

export const Departures = () => (
  <NextDeparturesCards isDeparture items={board} disruptions={boardDisruptions} {...actions} />
);
export const ArrivalsOfTomorrow = () => (
  <NextDeparturesCards isDeparture={false} items={board.slice(-1)} {...actions} />
);
