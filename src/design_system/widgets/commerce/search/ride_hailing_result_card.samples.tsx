import { useState } from 'react';
import { ride } from '../sample_sales';
import { RideHailingResultCard } from './ride_hailing_result_card';

const nothing = () => {};

function Ride({ isOpenAtFirst = false }) {
  const [isOpen, setOpen] = useState(isOpenAtFirst);
  const press = () => setOpen(!isOpen);
  return (
    <RideHailingResultCard proposal={ride} isOpen={isOpen} onPress={press} onChoose={nothing} onSeeTerms={nothing} />
  );
}

export const Folded = () => <Ride />;
export const Open = () => <Ride isOpenAtFirst />;
