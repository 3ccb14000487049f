import { ColorIcon } from './color_icon';

const kinds = [
  'location',
  'work',
  'home',
  'favorite',
  'rideHailing',
  'nextJourney',
  'trafficInfo',
  'stationBoards',
] as const;

export const All = () => (
  <div style={{ display: 'flex', flexWrap: 'wrap', gap: 8 }}>
    {kinds.map((kind) => (
      <ColorIcon key={kind} kind={kind} />
    ))}
  </div>
);
