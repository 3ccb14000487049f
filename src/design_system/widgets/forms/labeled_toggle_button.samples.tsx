import { useState } from 'react';
import { LabeledToggleButton } from './labeled_toggle_button';

export function Favourite() {
  const [isOn, setOn] = useState(false);
  return (
    <LabeledToggleButton
      isOn={isOn}
      addLabel="Ajouter aux favoris"
      removeLabel="Retirer des favoris"
      action={async () => {
        await new Promise((resolve) => setTimeout(resolve, 1000));
        setOn(!isOn);
      }}
    />
  );
}
