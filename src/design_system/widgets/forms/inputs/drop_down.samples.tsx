import { useState } from 'react';
import { DropDown } from './drop_down';

const classes = [
  { value: 'SECOND', label: '2de classe' },
  { value: 'FIRST', label: '1re classe' },
  { value: 'BUSINESS', label: '1re classe avec espace de travail et restauration à la place' },
];

function Comfort({ at, disabled = false }: { at?: string; disabled?: boolean }) {
  const [selected, setSelected] = useState(at);
  return (
    <DropDown
      label="Classe de confort"
      mandatory
      options={classes}
      selected={selected}
      onSelect={setSelected}
      disabled={disabled}
      disabledHint="Aucune autre classe"
    />
  );
}

export const Empty = () => <Comfort />;
export const Chosen = () => <Comfort at="BUSINESS" />;
export const Disabled = () => <Comfort disabled />;
