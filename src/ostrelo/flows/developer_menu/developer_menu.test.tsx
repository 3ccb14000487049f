/*
 * Checks the testers' tools on a sample page: hidden from passengers, able to fill a form, and
 * able to switch the backend. Each test begins with new services and opened preferences, since the
 * environment and the stored keys would otherwise carry over from one test to the next. Network
 * calls are replaced by a stub where the backend is checked.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { SampleApp } from '#/design_system/widgets/navigation/sample_app';
import { Preferences, preferences } from '#/platform/preferences';
import { forgetServices } from '#/platform/service';
import { AppEnvironmentService, appEnvironmentService } from '#/sdk/app_environment_service';
import { expectAccessible } from '#test/accessible';
import { DevMenu } from './dev_menu';
import { DeveloperTools } from './developer_tools';
import { fakePaymentCards } from './test_data';

const choose = vi.fn();
const screens = [
  () => (
    <main>
      <h1 tabIndex={-1}>Compte</h1>
      <DeveloperTools />
      <DevMenu items={fakePaymentCards} onChoose={choose} />
    </main>
  ),
];

beforeEach(async () => {
  // The first test puts in an environment that hides the tools, while the later ones need them in
  // sight.
  forgetServices();
  preferences.use(new Preferences());
  await preferences().opened;
});

test('passengers see nothing of it', async () => {
  appEnvironmentService.use(new AppEnvironmentService('/bff'));
  const screen = await render(<SampleApp screens={screens} />);
  await expect.element(screen.getByRole('heading', { name: 'Compte' })).toBeVisible();
  // Checked after the heading is visible, as an empty list would also be found before anything is
  // drawn.
  expect(screen.getByRole('button').elements()).toEqual([]);
});

test('a form is filled with a test card', async () => {
  const screen = await render(<SampleApp screens={screens} />);
  await screen.getByRole('button', { name: 'Menu' }).click();
  await screen.getByRole('menuitem', { name: 'AMEX', exact: true }).click();
  expect(choose).toHaveBeenCalledWith(
    expect.objectContaining({ cardType: 'AMEX', number: expect.stringMatching(/^\d{15}$/) }),
  );
});

test('the backend is exchanged for another one only if that answers', async () => {
  // Answers 404 at first, which has to count as no backend; the second attempt gets a 204.
  const ask = vi.fn(async () => new Response(undefined, { status: 404 }));
  vi.stubGlobal('fetch', ask);
  // A marker for the wipe: it has to survive the failed check and be gone after the confirmed
  // change.
  await preferences().set({ kept: true });
  const screen = await render(<SampleApp screens={screens} />);
  await screen.getByRole('button', { name: /^Url du BFF/ }).click();
  const field = screen.getByRole('textbox', { name: 'Url du BFF' });
  // The spaces around the name are there to be trimmed; the address expected below has none.
  await field.fill(' recette-7 ');
  await expectAccessible(screen.container);
  await screen.getByRole('button', { name: 'Changer' }).click();
  await expect.element(screen.getByText('Environment invalid.')).toBeVisible();
  expect(preferences().keys()).toContain('kept');

  ask.mockResolvedValue(new Response(undefined, { status: 204 }));
  await screen.getByRole('button', { name: 'Changer' }).click();
  await screen.getByRole('button', { name: 'Valider' }).click();
  const address = 'https://recette-7.test.railvo.example/bff';
  await expect.element(screen.getByRole('button', { name: address })).toBeVisible();
  expect(ask).toHaveBeenLastCalledWith(`${address}/api/v1/check-version`, expect.anything());
  // The address is stored after the old keys are removed, so its own key is the one that remains.
  expect([appEnvironmentService().serverUrl, preferences().keys()]).toEqual([address, ['api.url']]);
});
