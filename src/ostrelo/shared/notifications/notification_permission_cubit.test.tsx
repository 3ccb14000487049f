/*
 * Checks that the permission is asked for again when the app resumes, using a fake service whose
 * answer the test flips.
 */
import { expect, test } from 'vitest';
import { type PushNotificationService, pushNotificationService } from '#/ostrelo/core/push/push_notification_service';
import { appLifecycle } from '#/platform/app_lifecycle';
import { NotificationPermissionCubit } from './notification_permission_cubit';

test('what the passenger changes in the settings shows when they come back', async () => {
  let isAllowed = false;
  pushNotificationService.use({ hasNotificationPermissions: async () => isAllowed } as PushNotificationService);
  const permission = new NotificationPermissionCubit();
  // The constructor has already asked and been told false, so this change goes unseen until the
  // app resumes.
  isAllowed = true;
  await Promise.resolve();
  expect(permission.state).toBe(false);
  appLifecycle().add('resumed');
  await expect.poll(() => permission.state).toBe(true);
  permission.close();
});
