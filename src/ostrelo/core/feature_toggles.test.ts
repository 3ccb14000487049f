/*
 * Checks how the state of a toggle reads on each system, and that the ticketing flags are split by
 * system.
 */
import { beforeEach, expect, test } from 'vitest';
import { device } from '#/platform/device';
import { forgetServices } from '#/platform/service';
import { isFeatureDisabled, isFeatureEnabled, readIdfmFlags } from './feature_toggles';

// The platform set by one row must not reach the next.
beforeEach(forgetServices);

test.each([
  ['ENABLED', 'on on'],
  ['DISABLED', 'off off'],
  ['ANDROID', 'on off'],
  ['IOS', 'off on'],
  [undefined, '- -'],
])('a toggle that is %s is %s for Android and iOS', (state, expected) => {
  // Without a state the map stays empty, which gives '-': the toggle is neither enabled nor
  // disabled.
  const toggles = new Map(state ? [['x', state]] : []);
  const states = (['android', 'ios'] as const).map((platform) => {
    device.use({ platform, isTablet: false });
    if (isFeatureEnabled('x', toggles)) return 'on';
    return isFeatureDisabled('x', toggles) ? 'off' : '-';
  });
  expect(states.join(' ')).toBe(expected);
});

test('each system has its own ticketing', () => {
  const { android, iOS } = readIdfmFlags(new Map([['idfm.ENTREE_TOPUP', 'ANDROID']]));
  expect([android.topUp, iOS.topUp, android.demat]).toEqual([true, false, false]);
});
