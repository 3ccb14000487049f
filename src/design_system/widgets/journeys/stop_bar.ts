import type { StopSegment } from '#/sdk_model/traffic/vehicle_details';
import type { BarProps } from './timeline';

/** The bar at a stop: in the colour of the line where the passenger rides, and grey for the rest of the run. */
export function barOf(segment: StopSegment | undefined, isBetween: boolean): BarProps {
  if (!segment) return { tone: 'rest', above: 'rest' };
  const { place, isActive, disruption, isBeforeEnd, isEndActive } = segment;
  const tone = isActive ? 'line' : 'rest';
  const isBranch = disruption === 'DIVERTED' && !isBeforeEnd;
  // Beyond the passenger's stop the vehicle goes on, or would have gone on.
  const goesOn = disruption === 'LIMITED' || isBeforeEnd || (isActive && isBetween && !isBranch);
  const beyond = goesOn ? 'rest' : undefined;
  return {
    tone,
    above: place === 'START' ? beyond : tone,
    below: place === 'END' ? beyond : tone,
    hasDot: !(disruption === 'DELETED' && isActive),
    isBranch,
    turn: isBeforeEnd
      ? { to: 'away', isRidden: isEndActive }
      : isBranch && place === 'START'
        ? { to: 'back', isRidden: isActive }
        : undefined,
  };
}
