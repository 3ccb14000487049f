import { useRef, useState } from 'react';

/**
 * The first press has a page's picture leave, a second one doesn't wait for that. Either way `goOn` runs once, and learns
 * whether the picture has left.
 */
export function useDeparture(goOn: (hasLeft: boolean) => void) {
  const [isLeaving, setLeaving] = useState(false);
  const isOver = useRef(false);

  function end(hasLeft: boolean) {
    if (isOver.current) return;
    isOver.current = true;
    goOn(hasLeft);
  }
  return { isLeaving, finish: () => end(true), press: () => (isLeaving ? end(false) : setLeaving(true)) };
}
