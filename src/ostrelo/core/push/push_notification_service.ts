import { permissions } from '#/platform/permissions';
import { service } from '#/platform/service';

/** Whether the passenger lets the phone show the app's notifications. */
export class PushNotificationService {
  hasNotificationPermissions = async (): Promise<boolean> => (await status()) === 'granted';
  /** For good: only the settings can change it. */
  isPermissionDenied = async (): Promise<boolean> => (await status()) === 'permanentlyDenied';
  isPermissionNotDetermined = async (): Promise<boolean> => (await status()) === 'denied';
  requestNotificationPermissions = async (): Promise<boolean> =>
    (await permissions().request('notifications')) === 'granted';
  requestPermissionInSettings = (): Promise<boolean> => permissions().openSettings();
}

export const pushNotificationService = service(() => new PushNotificationService());

const status = () => permissions().status('notifications');
