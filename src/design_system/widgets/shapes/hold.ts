import { type MouseEvent, useRef } from 'react';

/** Handlers that run `onHold` when a finger rests on an element, or on the right mouse button. No click follows. */
export function useHold(onHold: (() => void) | undefined) {
  const timer = useRef(0);
  const isHeld = useRef(false);
  if (!onHold) return {};

  const hold = () => {
    clearTimeout(timer.current);
    if (!isHeld.current) onHold();
    isHeld.current = true;
  };
  const release = () => clearTimeout(timer.current);

  return {
    onPointerDown() {
      isHeld.current = false;
      timer.current = window.setTimeout(hold, 500);
    },
    onPointerUp: release,
    onPointerLeave: release,
    onPointerCancel: release,
    onContextMenu(event: MouseEvent) {
      event.preventDefault();
      hold();
    },
    onClickCapture(event: MouseEvent) {
      if (isHeld.current) event.stopPropagation();
      isHeld.current = false;
    },
  };
}
