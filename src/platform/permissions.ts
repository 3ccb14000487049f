import { service } from './service';

export type Permission = 'location' | 'backgroundLocation' | 'notifications' | 'camera' | 'calendar';
/** One that is "denied" can still be asked for. */
export type PermissionStatus = 'granted' | 'denied' | 'permanentlyDenied';

/** What the passenger lets the app do on the phone. */
export interface Permissions {
  status(permission: Permission): Promise<PermissionStatus>;
  /** Has the system ask, if it still may. */
  request(permission: Permission): Promise<PermissionStatus>;
  /** Whether the phone's own switch is on, such as the one of its location. */
  isServiceOn(permission: Permission): Promise<boolean>;
  /** Opens the system's settings. False when there are none to open. */
  openSettings(): Promise<boolean>;
}

export const permissions = service<Permissions>(() => webPermissions);

const webPermissions: Permissions = {
  async status(permission) {
    switch (permission) {
      case 'location':
        return 'geolocation' in navigator ? query('geolocation') : 'permanentlyDenied';
      case 'camera':
        return navigator.mediaDevices ? query('camera') : 'permanentlyDenied';
      case 'notifications':
        return 'Notification' in globalThis ? statuses[Notification.permission] : 'permanentlyDenied';
      case 'calendar':
        return 'granted'; // an event is handed out as a file
      case 'backgroundLocation':
        return 'permanentlyDenied'; // a closed page gets no position
    }
  },

  async request(permission) {
    const status = await this.status(permission);
    if (status !== 'denied') return status;
    // Some browsers don't tell the answer but by letting the page go on.
    return (await asking[permission]?.()) ? 'granted' : this.status(permission);
  },

  isServiceOn: async () => true,
  openSettings: async () => false,
};

const statuses = { granted: 'granted', denied: 'permanentlyDenied', default: 'denied', prompt: 'denied' } as const;

async function query(name: string): Promise<PermissionStatus> {
  try {
    return statuses[(await navigator.permissions.query({ name: name as PermissionName })).state];
  } catch {
    return 'denied'; // a browser that doesn't tell can still be asked
  }
}

/** A browser asks when a page uses the thing for the first time. */
const asking: Partial<Record<Permission, () => Promise<boolean>>> = {
  location: () =>
    new Promise((resolve) =>
      navigator.geolocation.getCurrentPosition(
        () => resolve(true),
        () => resolve(false),
      ),
    ),
  notifications: async () => (await Notification.requestPermission()) === 'granted',
  async camera() {
    try {
      const film = await navigator.mediaDevices.getUserMedia({ video: true });
      for (const track of film.getTracks()) track.stop();
      return true;
    } catch {
      return false;
    }
  },
};
