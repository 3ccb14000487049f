import { service } from './service';
import { Channel } from './state';

/** "inactive" still shows, below something of the system. */
export type LifecycleState = 'resumed' | 'inactive' | 'paused' | 'detached';

/** Tells when the app comes to the front and leaves it. */
export const appLifecycle = service(() => {
  const changes = new Channel<LifecycleState>();
  document.addEventListener('visibilitychange', () => changes.add(document.hidden ? 'paused' : 'resumed'));
  addEventListener('pagehide', () => changes.add('detached'));
  return changes;
});
