import { cartItem, delivery } from './sample_trips';
import { summaryOfCartJourney, TripSummary } from './trip_summary';

export const Journey = () => <TripSummary {...summaryOfCartJourney(cartItem.trip!.outwardJourney!)} />;
export const AreaWithWarning = () => (
  <TripSummary
    outwardDate="Du 1er au 31 mai"
    area={{ title: 'Abonnement mensuel', zone: 'Toute la région Bretagne' }}
    price="-78,00 €"
    warnings={delivery.warnings.slice(0, 1)}
  />
);
