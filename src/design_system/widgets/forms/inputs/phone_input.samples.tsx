import { useState } from 'react';
import { PhoneInput } from './phone_input';

export function Stored() {
  const [number, setNumber] = useState('+33612345678');
  return (
    <>
      <PhoneInput value={number} onChange={setNumber} mandatory />
      <p>{number}</p>
    </>
  );
}
export function Empty() {
  const [number, setNumber] = useState('');
  return <PhoneInput value={number} onChange={setNumber} countryCode="BE" />;
}
