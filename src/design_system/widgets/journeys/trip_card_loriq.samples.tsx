import { pass, regionalTrip } from './sample_trips';
import { TripCardLoriq } from './trip_card_loriq';

const nothing = () => {};

export const Pass = () => <TripCardLoriq pass={pass} onPress={nothing} onTicketPress={nothing} />;
export const Ticket = () => <TripCardLoriq pass={regionalTrip} onPress={nothing} onTicketPress={nothing} />;
