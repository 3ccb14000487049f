/*
 * Follows an A/B test from the client's list of flags, through `abTestSdk`, to the text that a
 * React view shows, and checks what the client is told on the way. Each test gets its own client,
 * which knows the single flag `newCard`, and begins with the tests disabled until `start` is
 * called.
 */
import { beforeEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { vendors } from '#/ostrelo/core/consent/vendors';
import { Preferences, preferences } from '#/platform/preferences';
import { forgetServices } from '#/platform/service';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { FeatureToggleStatus } from '#/sdk_model/account/features_and_version';
import { AbTestClientWithFlags, abTestClient } from './ab_test_client';
import { abTestSdk } from './ab_test_sdk';
import { useTestValue } from './use_test_value';

let client: AbTestClientWithFlags;
beforeEach(async () => {
  // Gives each test an sdk in its first state, "disabled" and with no flag requested yet.
  forgetServices();
  preferences.use(new Preferences());
  await preferences().opened;
  client = new AbTestClientWithFlags({ newCard: true });
  abTestClient.use(client);
});

const switchTests = (status: 'ENABLED' | 'DISABLED') =>
  featureToggleSdk().setFeatureToggleStatuses([new FeatureToggleStatus({ name: 'FLAGSHIP_APP', status })]);
const start = () => abTestSdk().init('visitor', [vendors.abTests]);

/**
 * Shows three cases: a flag the client knows, one it does not know, and no flag at all. Once tests
 * are enabled, the unknown flag turns from its default true to false, because `peek` accepts
 * nothing but true; without a flag the default stays.
 */
function Screen() {
  return <p>{`${useTestValue('newCard')} ${useTestValue('unknown', true)} ${useTestValue(undefined, true)}`}</p>;
}

test('a view shows what a test decides once there is an answer, and the service learns of it', async () => {
  switchTests('ENABLED');
  const screen = await render(<Screen />);
  await expect.element(screen.getByText('false true true')).toBeVisible();
  expect(client.exposed.size).toBe(0);
  await start();
  await expect.element(screen.getByText('true false true')).toBeVisible();
  expect([...client.exposed]).toEqual(['newCard', 'unknown']);

  // The home screen has no entry in `backgroundKpis`, so only the second call leads to a hit.
  abTestSdk().currentScreen = 'HomeScreenRoute';
  abTestSdk().sendBackgroundKPIEvent();
  abTestSdk().currentScreen = 'AccountTravelMateScreenRoute';
  abTestSdk().sendBackgroundKPIEvent();
  expect(client.hits).toEqual([{ type: 'event', category: 'Action Tracking', action: 'sortie_services' }]);

  client.change('panic');
  await expect.element(screen.getByText('false true true')).toBeVisible();
});

test.each(['switched off', 'late'])('tests that are %s leave every view at its default', async (reason) => {
  switchTests(reason === 'late' ? 'ENABLED' : 'DISABLED');
  if (reason === 'late') abTestSdk().cancelInit();
  await start();
  const screen = await render(<Screen />);
  await expect.element(screen.getByText('false true true')).toBeVisible();
  // Nothing is sent in either case: switched off, the client was never started; late, it is ready,
  // but no view has requested a flag.
  abTestSdk().sendScreen('HomeScreenRoute');
  expect(client.hits).toEqual([]);
});
