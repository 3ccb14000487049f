import { useState } from 'react';
import { TripSummarySelectableCard } from './trip_summary_selectable_card';

const trip = {
  origin: 'Rennes',
  destination: 'Saint-Quentin-en-Yvelines – Montigny-le-Bretonneux',
  outwardDate: 'mar. 12 mai, 18:35',
  price: '64,00 €',
  travelerCount: 2,
};

export function Selectable() {
  const [isSelected, setSelected] = useState(true);
  return <TripSummarySelectableCard {...trip} isSelected={isSelected} onChange={setSelected} />;
}
export const NotSelectable = () => <TripSummarySelectableCard {...trip} isSelected />;
