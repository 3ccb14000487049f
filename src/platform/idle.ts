/** Completes once the browser has nothing better to do. Safari knows no idle time, so there it is soon. */
export const whenIdle = (): Promise<void> =>
  new Promise((resolve) => void (globalThis.requestIdleCallback ?? setTimeout)(() => resolve()));
