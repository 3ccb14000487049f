import { service } from './service';

/** What the phone says of itself. */
export interface Device {
  readonly platform: 'android' | 'ios' | 'web';
  readonly isTablet: boolean;
  /** By which its maker's services know it. */
  readonly id?: string;
  readonly brand?: string;
  readonly model?: string;
  /** The system and its version, such as "Android 14". */
  readonly system?: string;
}

/** A browser tells little. The shells of the app put more in its place. */
export const device = service<Device>(() => ({
  platform: 'web',
  isTablet: 'screen' in globalThis && navigator.maxTouchPoints > 0 && Math.min(screen.width, screen.height) >= 600,
}));
