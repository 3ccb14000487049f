/*
 * Tests the emergency number page in a browser, with the app launcher replaced by fakes. One test
 * checks which addresses the buttons open; the other checks the notice and the disabled buttons on
 * devices that can't call, can't text or can do neither.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { SampleApp } from '#/design_system/widgets/navigation/sample_app';
import { appLauncher } from '#/ostrelo/core/app_stores';
import { expectAccessible } from '#test/accessible';
import EmergencyNumberScreen from './ui/emergency_number_screen';

// Answers any request with an empty JSON object, so no network is needed.
vi.stubGlobal('fetch', async () => Response.json({}));
const screens = [EmergencyNumberScreen];

test('help is one tap away', async () => {
  const open = vi.fn();
  // Set before rendering, so that the page never meets the real launcher.
  appLauncher.use({ canOpen: async () => true, open });
  const screen = await render(<SampleApp screens={screens} />);
  await screen.getByRole('button', { name: 'Appeler le 31 17' }).click();
  await screen.getByRole('button', { name: 'SMS au 31 17 7' }).click();
  // Compares the whole list of calls, so an extra call or a different order fails too.
  expect(open.mock.calls).toEqual([['tel:3117'], ['sms:31177']]);
  await expectAccessible(screen.container);
});

test.each([
  [['tel'], 'Les SMS sont impossibles'],
  [['sms'], 'Les appels sont impossibles'],
  [[], 'Les appels et SMS sont impossibles'],
])('a device that can open only %j says what to do instead', async (schemes, notice) => {
  // The scheme is what stands before the colon: "tel:3117" gives "tel", so ['tel'] allows calls
  // and refuses texts.
  appLauncher.use({ canOpen: async (address) => schemes.includes(address.split(':')[0]!), open: () => {} });
  const screen = await render(<SampleApp screens={screens} />);
  await expect.element(screen.getByText(notice)).toBeVisible();
  for (const [scheme, name] of [
    ['tel', 'Appeler'],
    ['sms', 'SMS au'],
  ] as const) {
    const button = screen.getByRole('button', { name });
    // Picks the matcher by name: for ['sms'] the call button must be disabled and the SMS button
    // enabled, and for [] both must be disabled.
    await expect.element(button)[schemes.includes(scheme) ? 'toBeEnabled' : 'toBeDisabled']();
  }
});
