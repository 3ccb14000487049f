/*
 * Drives the cubit without a screen, against a test backend and faked permissions. Each test
 * starts with a new backend and a granted permission. The fakes read `status` when they are
 * called, so a test can change the phone's mind halfway.
 */
import { beforeEach, expect, test } from 'vitest';
import { type PermissionStatus, permissions } from '#/platform/permissions';
import { connectBackend, type TestBackend } from '#test/backend';
import { ToggleNotificationCubit } from './toggle_notification_cubit';

let backend: TestBackend;
let status: PermissionStatus;
beforeEach(() => {
  backend = connectBackend();
  status = 'granted';
  permissions.use({
    status: async () => status,
    request: async () => status,
    isServiceOn: async () => true,
    openSettings: async () => true,
  });
});

/**
 * Waits for the first load to settle, because its late answer could otherwise overwrite the state
 * that a test has just brought about.
 */
async function toggleFor(optIn = 'SALES_OPENING') {
  const notification = new ToggleNotificationCubit(optIn);
  await expect.poll(() => notification.state.isLoading).toBe(false);
  return notification;
}
/**
 * What was sent to change a subject, in order; requests to other paths yield an empty array and so
 * drop out.
 */
const changes = () => backend.requests.flatMap(({ path, body }) => (path.endsWith('/optIn') ? [body] : []));

test('a subject is switched on for good', async () => {
  const notification = await toggleFor();
  expect(await notification.toggle(true)).toBe(true);
  // The second cubit knows nothing of the first, so its true has to come from the backend.
  expect([notification.state.isOn, (await toggleFor()).state.isOn]).toEqual([true, true]);
  expect((await toggleFor('OTHER')).state.isOn).toBe(false);
});

test('without the permission it stays off, and the backend hears nothing', async () => {
  status = 'permanentlyDenied';
  const notification = await toggleFor();
  expect(await notification.toggle(true)).toBe(false);
  expect(notification.state.isOn).toBe(false);
  // Not even a read: both the load and `toggle` stop at the phone's refusal.
  expect(backend.requests).toEqual([]);
});

test('coming back to the app changes only what the passenger went away for', async () => {
  status = 'permanentlyDenied';
  const notification = await toggleFor();
  await notification.openSettings();
  status = 'granted';
  // `openSettings` has marked the wish as pending, so the permission now granted switches the
  // subject on.
  await notification.checkPermission();
  expect(notification.state.isOn).toBe(true);

  await notification.toggle(false);
  // Still allowed, but the earlier check has used up the pending wish, so this one sends nothing.
  await notification.checkPermission();
  expect(notification.state.isOn).toBe(false);

  await notification.toggle(true);
  status = 'permanentlyDenied';
  // The permission is gone while the switch is on, so the last false is sent without a press.
  await notification.checkPermission();
  expect(notification.state.isOn).toBe(false);
  expect(changes()).toMatchObject([true, false, true, false].map((newState) => ({ newState, optIn: 'SALES_OPENING' })));
});

test('a change that fails leaves the switch as it was', async () => {
  const notification = await toggleFor();
  // Cut off after the first load, so that it is the change that fails.
  backend.isReachable = false;
  await notification.toggle(true);
  expect(notification.state).toMatchObject({ isOn: false, isLoading: false, error: { type: 'connectivityError' } });
});
