/*
 * Checks which theme the cubit takes from storage and what it tells the backend's settings.
 * Services and preferences are new for each test, so the cubit is built only after the test has
 * stored its value.
 */
import { beforeEach, expect, test } from 'vitest';
import { Preferences, preferences } from '#/platform/preferences';
import { forgetServices } from '#/platform/service';
import { appEnvironmentService } from '#/sdk/app_environment_service';
import { storageSdk } from '#/sdk/storage_sdk';
import { themeCubit } from './theme_cubit';

beforeEach(async () => {
  forgetServices();
  preferences.use(new Preferences());
  await preferences().opened;
});
const theme = () => [themeCubit().state, appEnvironmentService().settings.theme];

// An unknown word counts as no choice. The last row needs a browser that prefers light colours.
test.each([
  [undefined, 'dark', 'DarkMode_Native'],
  ['sepia', 'dark', 'DarkMode_Native'],
  ['light', 'light', 'LightMode_Custom'],
  ['system', 'system', 'LightMode_System'],
])('with %s stored, the theme is %s', async (stored, shown, told) => {
  if (stored) await storageSdk().themeMode.set(stored);
  expect(theme()).toEqual([shown, told]);
});

test('a choice lasts', async () => {
  await themeCubit().changePreferences('light');
  expect(theme()).toEqual(['light', 'LightMode_Custom']);
  // The check that follows is meant for a newly built cubit, whose state can only come from
  // storage.
  themeCubit.use();
  expect(themeCubit().state).toBe('light');
});
