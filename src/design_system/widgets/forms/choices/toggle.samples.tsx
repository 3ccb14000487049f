import { useState } from 'react';
import { Toggle, ToggleCard } from './toggle';

export function ToggleLabel() {
  const [on, setOn] = useState(true);
  return (
    <Toggle checked={on} onChange={setOn}>
      Trajets directs
    </Toggle>
  );
}
export const ToggleRowLoading = () => (
  <Toggle checked onChange={() => {}} loading>
    Infos trafic
  </Toggle>
);
export function WithSubtitleAndContent() {
  const [on, setOn] = useState(false);
  return (
    <ToggleCard
      title="Enregistrer cette carte"
      subtitle="Elle vous sera proposée lors de vos prochains achats."
      checked={on}
      onChange={setOn}
    >
      {on && 'Vous pourrez la retirer dans votre compte.'}
    </ToggleCard>
  );
}
