import { useState } from 'react';
import { type Tab, TabPanel, Tabs } from './tabs';

function Sample({ tabs }: { tabs: readonly Tab[] }) {
  const [selected, setSelected] = useState(tabs[0]!.id);
  return (
    <>
      <Tabs label="Trajets" tabs={tabs} selected={selected} onSelect={setSelected} />
      <TabPanel tab={selected}>{tabs.find(({ id }) => id === selected)!.title}</TabPanel>
    </>
  );
}

export const Two = () => (
  <Sample
    tabs={[
      { id: 'outward', title: 'Trajet aller' },
      { id: 'inward', title: 'Trajet retour' },
    ]}
  />
);

export const WithIcons = () => (
  <Sample
    tabs={[
      { id: 'next', title: 'À venir', icon: 'Payment/calendar' },
      { id: 'tickets', title: 'Billets', icon: 'Payment/tickets' },
      { id: 'past', title: 'Passés', spoken: 'Voyages passés' },
    ]}
  />
);

export const Many = () => (
  <Sample
    tabs={['Lignes', 'Gares', 'Travaux', 'Perturbations', 'Plans'].map((title, index) => ({
      id: `traffic-${index}`,
      title,
    }))}
  />
);
