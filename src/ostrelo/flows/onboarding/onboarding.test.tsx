/*
 * Walks through the onboarding in a rendered router: the first start, a system question without an
 * answer, the detour to the settings, and the second start. Fetch, preferences and permissions are
 * replaced before each test. `openApp` then goes to whichever step the pilot chooses, so what
 * decides the steps must be set before it is called.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { appRouter } from '#/ostrelo/app_router';
import { appLifecycle } from '#/platform/app_lifecycle';
import { device } from '#/platform/device';
import { type Permission, type PermissionStatus, permissions } from '#/platform/permissions';
import { Preferences, preferences } from '#/platform/preferences';
import { RouterView } from '#/platform/router/view';
import { forgetServices } from '#/platform/service';
import { storageSdk } from '#/sdk/storage_sdk';
import { expectAccessible } from '#test/accessible';
import { onBoardingPilot } from './onboarding_pilot';

const request = vi.fn<(permission: Permission) => Promise<PermissionStatus>>();
const openSettings = vi.fn(async () => true);
let status: PermissionStatus;

beforeEach(async () => {
  vi.stubGlobal('fetch', async () => Response.json({}));
  // Clears out services made by the test before, so that none brings its state along.
  forgetServices();
  preferences.use(new Preferences());
  await preferences().opened;
  status = 'denied';
  request.mockReset().mockResolvedValue('denied');
  openSettings.mockClear();
  permissions.use({ status: async () => status, request, isServiceOn: async () => true, openSettings });
});

async function openApp() {
  const router = appRouter();
  // The `!` holds only while a step is due; otherwise the pilot gives undefined.
  await router.navigate((await onBoardingPilot.chooseFirstStep())!);
  const screen = await render(<RouterView router={router} Sheet={Sheet} />);
  const press = (name: string) => screen.getByRole('button', { name, exact: true }).click();
  // Waiting for the focus also proves that each new page moves it to its heading.
  const title = (name: string) => expect.element(screen.getByRole('heading', { level: 1, name })).toHaveFocus();
  return { router, screen, press, title };
}
const isKnown = () => storageSdk().onBoardingViewed.get();

test('a passenger is asked for what the app needs, and comes to the home page', async () => {
  const { router, screen, press, title } = await openApp();
  await title('Bienvenue sur Railvo');
  await expectAccessible(screen.container);
  expect(await router.back()).toBe(true); // and stays
  await press('Découvrir');
  await press('Tout refuser');

  await title("L'information au bon moment");
  // With everything denied and nobody signed in all four first steps are due, and this is the
  // second.
  await expect.element(screen.getByRole('button', { name: 'écran 2 sur 4' })).toBeVisible();
  await press('Suivant');
  await title('Autorisez-nous à vous guider');
  await press('Suivant');
  await title('Un seul identifiant');
  // Only the two permission steps have asked the system, each once and in this order.
  expect(request.mock.calls).toEqual([['notifications'], ['location']]);
  // Being on the last page isn't enough; the flag is set on leaving it.
  expect(isKnown()).toBe(false);

  await press('Plus tard');
  await vi.waitFor(() => expect(router.innermost.top!.page.name).toBe('HomeScreenRoute'));
  // A single entry shows that no onboarding page is left to go back to.
  expect([isKnown(), router.entries.length]).toEqual([true, 1]);
});

test('a question of the system that stays without an answer holds nobody back', async () => {
  const { press, title } = await openApp();
  // A promise that never settles plays the unanswered question. It replaces the default answer set
  // before each test.
  request.mockReturnValue(new Promise(() => {}));
  await press('Découvrir');
  await press('Tout refuser');
  await title("L'information au bon moment");
  await press('Suivant');
  await vi.waitFor(() => expect(request).toHaveBeenCalled());
  // The first press is still waiting for its answer; this one finds the step asked and leaving,
  // and so goes on at once.
  await press('Suivant');
  await title('Autorisez-nous à vous guider');
});

test('what was refused for good can be allowed in the settings, and the app waits for the way back', async () => {
  // This status keeps both permission steps due, but they show an alert where 'denied' had led to
  // a request.
  status = 'permanentlyDenied';
  const { screen, press, title } = await openApp();
  await press('Découvrir');
  await press('Tout refuser');
  await title("L'information au bon moment");
  await press('Suivant');
  await press('Ignorer');
  expect(openSettings).not.toHaveBeenCalled();

  await title('Autorisez-nous à vous guider');
  await press('Suivant');
  await press('Ouvrir les réglages');
  await vi.waitFor(() => expect(openSettings).toHaveBeenCalled());
  // The settings are open but the app hasn't resumed, so the step must still be there.
  await expect.element(screen.getByRole('heading', { name: 'Autorisez-nous à vous guider' })).toBeVisible();
  appLifecycle().add('resumed');
  await title('Un seul identifiant');
});

test('at the second start the phone asks for more, and "Plus tard" spares it the question', async () => {
  // Android leaves one step of the second list: tracking is for iOS only, and background location
  // is ruled out on the web.
  device.use({ platform: 'android', isTablet: false });
  permissions.use({
    // Background location is due only when the foreground permission is granted and its own isn't.
    status: async (permission) => (permission === 'location' ? 'granted' : 'denied'),
    request,
    // Needed as well, since a permission counts as granted only while its service is on.
    isServiceOn: async () => true,
    openSettings,
  });
  await storageSdk().onBoardingViewed.set(true);
  // Together with the viewed flag, this exact count selects the second list.
  await storageSdk().launchCount.set(1);
  const { router, press, title } = await openApp();
  await title('Partagez votre position en continu');
  await press('Plus tard');
  await vi.waitFor(() => expect(router.innermost.top!.page.name).toBe('HomeScreenRoute'));
  expect(request).not.toHaveBeenCalled();
});
