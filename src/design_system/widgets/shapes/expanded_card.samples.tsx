import { ExpandedCard } from './expanded_card';

export const Closed = () => (
  <ExpandedCard title="Prochain trajet">
    <p style={{ padding: 16 }}>Rennes – Lyon, voiture 4, place 21</p>
  </ExpandedCard>
);

export const Open = () => (
  <ExpandedCard title="Prochain trajet" isOpenAtFirst>
    <p style={{ padding: 16 }}>Rennes – Lyon, voiture 4, place 21</p>
  </ExpandedCard>
);

export const ExpandedClickableCard = () => (
  <ExpandedCard title="Gare de Rennes" onTitlePress={() => {}} isOpenAtFirst>
    <p style={{ padding: 16 }}>Prochains départs</p>
  </ExpandedCard>
);
