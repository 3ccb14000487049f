import { service } from './service';
import { Channel } from './state';

/** Whether the phone is used by a screen reader or by switches. A browser doesn't tell. */
export const accessibleNavigation = service(() => ({ isOn: false, changes: new Channel<void>() }));
