import { lowPriceAlert, passAlert } from './sample_trips';
import { cardOfLowPriceAlert, cardOfVondoAlert, TripAlertCard } from './trip_alert_card';

export const LowPrice = () => <TripAlertCard {...cardOfLowPriceAlert(lowPriceAlert)} onDelete={() => {}} />;
export const Pass = () => <TripAlertCard {...cardOfVondoAlert(passAlert)} onDelete={() => {}} />;
