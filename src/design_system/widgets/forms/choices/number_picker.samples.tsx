import { useState } from 'react';
import { NumberPicker } from './number_picker';

function Passengers({ start }: { start: number }) {
  const [count, setCount] = useState(start);
  return (
    <NumberPicker
      label="Passagers"
      value={count}
      min={0}
      max={9}
      onChange={setCount}
      decreaseLabel="Retirer un passager"
      increaseLabel="Ajouter un passager"
    />
  );
}

export const AtTheMinimum = () => <Passengers start={0} />;
export const Between = () => <Passengers start={2} />;
