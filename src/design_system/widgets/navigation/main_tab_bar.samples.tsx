import { useState } from 'react';
import { MainTabBar } from './main_tab_bar';

const tab = (title: string, icon: string, count = 0) => ({
  title,
  count,
  icon: `NavigationAndAction/${icon}_off` as const,
  selectedIcon: `NavigationAndAction/${icon}_on` as const,
});

export const FourTabs = () => {
  const [selected, setSelected] = useState(0);
  return (
    <MainTabBar
      label="Onglets"
      selected={selected}
      onSelect={setSelected}
      tabs={[
        tab('Voyager', 'to_travel'),
        tab('Billets', 'tickets'),
        tab('Offres', 'offer'),
        tab('Compte', 'account', 3),
      ]}
    />
  );
};
