import { standardOffer } from '../sample_sales';
import { PassengerFare } from './passenger_fare';

export const Fares = () => (
  <div style={{ display: 'grid', gap: 16 }}>
    {standardOffer.travelersFares.map((fare) => (
      <PassengerFare key={fare.id} fare={fare} />
    ))}
  </div>
);
