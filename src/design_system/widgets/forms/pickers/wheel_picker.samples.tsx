import { useState } from 'react';
import { HourPicker, WheelPicker } from './wheel_picker';

export function Choices() {
  const [at, setAt] = useState(1);
  return <WheelPicker label="Classe" options={['2de', '1re', 'Toutes']} selected={at} onSelect={setAt} />;
}
export function Hours() {
  const [hour, setHour] = useState(23);
  return <HourPicker value={hour} onChange={setHour} />;
}
export const Disabled = () => <HourPicker value={8} onChange={() => {}} disabled />;
