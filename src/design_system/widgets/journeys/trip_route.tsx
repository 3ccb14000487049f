import { Icon } from '#/design_system/widgets/icons/icon';
import css from './trip_route.module.css';

/** The kind of route that a ticket is for. */
export const TripRoute = ({ isRoundTrip, label }: { isRoundTrip: boolean; label: string }) => (
  <span className={css.route}>
    <Icon name={isRoundTrip ? 'NavigationAndAction/roundtrip' : 'NavigationAndAction/oneway'} size={16} />
    {label}
  </span>
);
