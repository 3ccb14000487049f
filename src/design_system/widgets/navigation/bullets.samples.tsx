import { useState } from 'react';
import { Bullets } from './bullets';

export const BulletIndicator = () => {
  const [position, setPosition] = useState(0);
  return <Bullets count={4} position={position} onPress={() => setPosition((position + 1) % 4)} />;
};
