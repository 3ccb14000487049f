import { JourneyProposal } from './journey_proposal';

export const Return = () => (
  <JourneyProposal
    departureTime="18:35"
    arrivalTime="20:04"
    origin="Saint-Quentin-en-Yvelines – Montigny-le-Bretonneux"
    destination="Rennes"
    price="32,00 €"
  />
);
