import { useState } from 'react';
import { OdButtons, OdFields, type Side } from './od_search';

export const OdSearchDefaultVariant = () => {
  const [places, setPlaces] = useState({ origin: 'Rennes', destination: '' });
  const [active, setActive] = useState<Side>('destination');
  return (
    <OdFields
      {...places}
      active={active}
      onChange={(side, text) => setPlaces({ ...places, [side]: text })}
      onFocus={setActive}
      onSwap={() => setPlaces({ origin: places.destination, destination: places.origin })}
    />
  );
};

export const OdSearchSticky = () => (
  <OdButtons origin="Rennes" destination="Lyon Part-Dieu" onPress={() => {}} onSwap={() => {}} />
);

export const ReadOnly = () => <OdButtons origin="Rennes" destination="Lyon Part-Dieu" />;
