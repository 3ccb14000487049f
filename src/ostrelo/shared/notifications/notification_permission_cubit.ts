import { pushNotificationService } from '#/ostrelo/core/push/push_notification_service';
import { appLifecycle } from '#/platform/app_lifecycle';
import { Cubit } from '#/platform/state';

/** Whether the phone shows the app's notifications. The passenger may change it while the app is away. */
export class NotificationPermissionCubit extends Cubit<boolean> {
  readonly #unsubscribe = appLifecycle().listen(
    (state) => state === 'resumed' && void this.hasNotificationPermissions(),
  );

  constructor() {
    super(false);
    void this.hasNotificationPermissions();
  }

  async hasNotificationPermissions(): Promise<void> {
    this.emit(await pushNotificationService().hasNotificationPermissions());
  }
  /** Leads to the system's settings; what was changed there shows once the passenger is back. */
  requestNotificationPermissions = (): Promise<boolean> => pushNotificationService().requestPermissionInSettings();

  override close(): void {
    this.#unsubscribe();
    super.close();
  }
}
