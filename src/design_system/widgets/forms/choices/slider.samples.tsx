import { useState } from 'react';
import { Slider } from './slider';

export function SliderWidget() {
  const [value, setValue] = useState(120);
  return (
    <>
      <Slider label="Budget" value={value} min={10} max={300} onChange={setValue} spoken={`${value} euros`} />
      <p>{value} €</p>
    </>
  );
}
export const Disabled = () => <Slider label="Budget" value={120} min={10} max={300} />;
