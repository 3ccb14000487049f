/*
 * Puts a switch for one subject on a card and ties it to a cubit of its own. The cubit's state
 * flows to the card and to `onChange`, and a press goes to the cubit's `toggle`. If the phone
 * refuses, an alert offers the system's settings, and the check on return to the app finishes what
 * was begun there.
 */
import { useEffect } from 'react';
import { Alert } from '#/design_system/widgets/components/alert';
import { ToggleCard } from '#/design_system/widgets/forms/choices/toggle';
import { i18n } from '#/i18n';
import { handleDefaultSdkError } from '#/ostrelo/core/errors/sdk_error_alert';
import { appLifecycle } from '#/platform/app_lifecycle';
import { useRouter } from '#/platform/router/view';
import { Provide, scope, useCubit, useListener, useScoped } from '#/platform/state-react';
import { ToggleNotificationCubit } from './toggle_notification_cubit';

type Props = {
  /** The subject, as the account names it. */
  optIn: string;
  label: string;
  /** What the card lies on. */
  on?: 'background' | 'surface' | undefined;
  /** Hears it also when the account tells how it stands. */
  onChange: (isOn: boolean) => void;
};

const Notification = scope<ToggleNotificationCubit>();

/** Switches notifications on one subject on and off. */
export const ToggleNotification = ({ optIn, ...view }: Props) => (
  <Provide scope={Notification} create={() => new ToggleNotificationCubit(optIn)}>
    <NotificationCard {...view} />
  </Provide>
);

function NotificationCard({ label, on = 'background', onChange }: Omit<Props, 'optIn'>) {
  const router = useRouter();
  const notification = useScoped(Notification);
  const { isOn, isLoading } = useCubit(notification);

  // Hears the loading states too, which still carry the old value: switching on reports false
  // first and true once the account has taken it.
  useListener(notification, ({ isOn: isWanted, error }) => {
    onChange(isWanted);
    if (error) void handleDefaultSdkError(router, error);
  });
  // `listen` gives back its own unsubscribe function, which the effect returns as its cleanup.
  useEffect(
    () => appLifecycle().listen((state) => state === 'resumed' && void notification.checkPermission()),
    [notification],
  );

  async function toggle(isWanted: boolean) {
    // False means that the phone refused. A failing backend gives true here and shows through the
    // listener above, so it doesn't lead to the settings.
    if (await notification.toggle(isWanted)) return;
    const message = i18n('account_optIn_enableSystemNotifications');
    const choices = { settings: i18n('goToSettings'), cancel: i18n('cancel') };
    // Any other answer than `settings` leaves the switch as it is.
    if ((await router.push(Alert({ message, choices }))) === 'settings') await notification.openSettings();
  }

  return (
    <ToggleCard title={label} on={on} checked={isOn} loading={isLoading} onChange={(wanted) => void toggle(wanted)} />
  );
}
