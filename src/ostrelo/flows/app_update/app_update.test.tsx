/*
 * Shows the two gates for an app or a system that is too old, and checks that they lead to the
 * update, or to the tickets on the phone, but not back into the app. Each test enters through
 * show, which navigates to the gate, renders it and checks its accessibility. The launcher is
 * replaced, so a visit to the store shows up as a call of open.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { pass, trip } from '#/design_system/widgets/journeys/sample_trips';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { appRouter } from '#/ostrelo/app_router';
import { appLauncher } from '#/ostrelo/core/app_stores';
import { AppUpdateScreenRoute, OutdatedOsScreenRoute } from '#/ostrelo/pages';
import { device } from '#/platform/device';
import { Preferences, preferences } from '#/platform/preferences';
import type { Route } from '#/platform/router/page';
import { RouterView } from '#/platform/router/view';
import { forgetServices } from '#/platform/service';
import { tripSdk } from '#/sdk/trip_sdk';
import { Description } from '#/sdk_model/common/messages';
import { TripItem } from '#/sdk_model/trips/trip_list';
import { expectAccessible } from '#test/accessible';

const open = vi.fn();
beforeEach(async () => {
  forgetServices();
  preferences.use(new Preferences());
  await preferences().opened;
  device.use({ platform: 'android', isTablet: false });
  open.mockClear();
  appLauncher.use({ canOpen: async () => true, open });
});

/**
 * The gate is opened before the first render, as it would be at the start of the app, so no other
 * page lies beneath it to go back to.
 */
async function show(gate: Route) {
  const router = appRouter();
  await router.navigate(gate);
  const screen = await render(<RouterView router={router} Sheet={Sheet} />);
  await expectAccessible(screen.container);
  return { router, screen };
}

test('an old app leads to its new version, and nowhere else', async () => {
  const description = new Description({ title: 'Trop vieille', subTitle: 'Depuis hier.' });
  const { router, screen } = await show(AppUpdateScreenRoute({ description, hasOfflineTickets: false }));
  const gate = screen.getByRole('alertdialog', { name: 'Trop vieille' });
  await expect.element(gate).toHaveAccessibleDescription('Depuis hier.');
  // Without offline tickets the update is the only choice, so there must be no second button.
  expect(gate.getByRole('button').elements()).toHaveLength(1);
  await gate.getByRole('button', { name: 'Mettre à jour' }).click();
  // The gate doesn't wait for the store to open, so the call may come a little after the click.
  await vi.waitFor(() => expect(open).toHaveBeenCalledOnce());
  // False means that the router had nowhere to go back to.
  expect(await router.back()).toBe(false);
});

test('the tickets on the phone can still be shown', async () => {
  // An hour ahead, so that none of the items has passed when the screen reads them.
  const inAnHour = Temporal.Now.zonedDateTimeISO().add({ hours: 1 });
  const item = { passedDate: inAnHour, sortDate: inAnHour, status: 'PAID' };
  // One item of each kind: a trip, a pass, and a discount card that has neither. The list shows
  // cards for the first two only, hence the two detail buttons expected below.
  await tripSdk().saveTripItemsInCache([
    new TripItem({ ...item, id: 'a', type: 'TRIP', trip }),
    new TripItem({ ...item, id: 'b', type: 'TRIP_PASS', tripPass: pass }),
    new TripItem({ ...item, id: 'c', type: 'DISCOUNT_CARD' }),
  ]);
  const { router, screen } = await show(AppUpdateScreenRoute({ description: undefined, hasOfflineTickets: true }));
  await screen.getByRole('button', { name: 'Mes billets' }).click();
  await expect.element(screen.getByRole('heading', { level: 1, name: 'Billets' })).toBeVisible();
  expect(screen.getByRole('button', { name: 'Voir le détail' }).elements()).toHaveLength(2);
  await expectAccessible(screen.container);
  // Opening the tickets resets the router instead of adding a page, so not even the gate is left
  // to go back to.
  expect(await router.back()).toBe(false);
  expect(screen.getByRole('button', { name: /^Retour/ }).elements()).toEqual([]); // it would lead around the gate

  await screen.getByRole('button', { name: /Mettre à jour/ }).click();
  await vi.waitFor(() => expect(open).toHaveBeenCalledOnce());
});

// The device is android in these tests, so the wording depends on the flag of the route alone.
test.each([
  [true, 'Votre iPad doit être mis à jour'],
  [false, 'Votre iPhone doit être mis à jour'],
])('an outdated system is told so (iPad: %s)', async (isiPad, title) => {
  const { screen } = await show(OutdatedOsScreenRoute({ isiPad }));
  await expect.element(screen.getByRole('alertdialog', { name: title })).toBeVisible();
});
