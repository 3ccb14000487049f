import { useRef, useState } from 'react';

/**
 * The first press has a page's picture leave, a second one doesn't wait for that. What follows is done once, unless it
 * answers false: then the next press does it again.
 */
export function useDeparture(goOn: () => unknown) {
  const [isFinishing, setFinishing] = useState(false);
  const isOver = useRef(false);

  async function finish() {
    if (isOver.current) return;
    isOver.current = true;
    isOver.current = (await goOn()) !== false;
  }
  return { isFinishing, finish, press: async () => (isFinishing ? finish() : setFinishing(true)) };
}
