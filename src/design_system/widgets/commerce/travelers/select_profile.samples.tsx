import { useState } from 'react';
import { SelectProfile } from './select_profile';

const profiles = [
  { label: 'Camille', initials: 'CD', colorOf: 'Camille Durand' },
  { label: 'Jean-Baptiste', initials: 'JL', colorOf: 'Jean-Baptiste Lefèvre' },
  { label: 'Autre' },
];

export const Profiles = () => {
  const [selected, select] = useState(0);
  return (
    <div style={{ display: 'flex', flexWrap: 'wrap', gap: 16 }}>
      {profiles.map((profile, index) => (
        <SelectProfile key={index} {...profile} isSelected={index === selected} onPress={() => select(index)} />
      ))}
    </div>
  );
};
