import { Icon, type IconName } from './icon';
import css from './color_icon.module.css';

const icons = {
  location: 'NavigationAndAction/location',
  work: 'Mobility/suitcase',
  home: 'NavigationAndAction/home',
  favorite: 'Divers/star_empty',
  rideHailing: 'Transports/vtc',
  nextJourney: 'Mobility/trips_planned',
  trafficInfo: 'NavigationAndAction/traffic_cone',
  stationBoards: 'Mobility/station',
} as const satisfies Record<string, IconName>;

const small: string[] = ['location', 'work', 'home', 'favorite'];

/** The pictogram of a kind of place or journey, on a tile in its colour. */
export function ColorIcon({ kind }: { kind: keyof typeof icons }) {
  return (
    <span className={css.tile} data-kind={kind}>
      <Icon name={icons[kind]} size={small.includes(kind) ? 24 : 32} />
    </span>
  );
}
