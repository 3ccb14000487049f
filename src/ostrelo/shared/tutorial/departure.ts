import { useRef, useState } from 'react';

/** The first press has a page's picture leave, a second one doesn't wait for that. Either way `goOn` runs once. */
export function useDeparture(goOn: () => void) {
  const [isLeaving, setLeaving] = useState(false);
  const isOver = useRef(false);

  function finish() {
    if (isOver.current) return;
    isOver.current = true;
    goOn();
  }
  return { isLeaving, finish, press: () => (isLeaving ? finish() : setLeaving(true)) };
}
