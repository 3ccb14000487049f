import { beforeEach, expect, test } from 'vitest';
import { device } from '#/platform/device';
import { nativeCode, PlatformFailure } from '#/platform/native_code';
import { PlayedNativeCode } from '#/platform/played_native_code';
import { sipsSdk, statusFromResponseCode } from './sips_sdk';

// On Android the request takes the native channel; on the web it would go out through `fetch`.
beforeEach(() => device.use({ platform: 'android', isTablet: false }));

/**
 * Each call installs a new native side with one fixed reply, so a test can call it again to change
 * the answer. The returned object records the calls made to it.
 */
function play(reply: unknown): PlayedNativeCode {
  const played = new PlayedNativeCode({ '/SipsSDK': { generatePaymentToken: () => reply } });
  nativeCode.use(played);
  return played;
}
/**
 * Has no number or expiry, as a saved card needs neither. `as const` keeps the status a literal,
 * which the request type demands.
 */
const savedCard = { cardCSCValue: '123', paymentMeanBrandSelectionStatus: 'APPLIED_DEFAULT' } as const;

test('a card gets a token, or the code of its refusal', async () => {
  const played = play({ result: { responseCode: '00', errorFieldName: null, paymentToken: 'abc' } });
  expect((await sipsSdk().generatePaymentToken(savedCard)).paymentToken).toBe('abc');
  // The request travels as the only element of a list.
  expect(played.calls).toEqual([['generatePaymentToken', [savedCard]]]);

  play({ result: { responseCode: '05' } });
  const { responseCode, paymentToken } = await sipsSdk().generatePaymentToken(savedCard);
  expect([statusFromResponseCode(responseCode), paymentToken]).toEqual(['denied', undefined]);
});

// The expected failures lend only their code and details; messages aren't compared.
test.each([
  ['no reply', null, new PlatformFailure('channel-error')],
  ['a reply without a result', { result: null }, new PlatformFailure('null-error')],
  ['the failure of the native SDK', { error: { code: '42', details: ['x'] } }, { code: '42', details: ['x'] }],
])('%s is a failure', async (_, reply, { code, details }) => {
  play(reply);
  await expect(sipsSdk().generatePaymentToken(savedCard)).rejects.toMatchObject({ code, details });
});

// "97" is in the table, "98" is not, and a missing code is looked up as an empty text.
test('a code that the provider doesn’t explain is unknown', () => {
  expect(['97', '98', undefined].map((code) => statusFromResponseCode(code))).toEqual([
    'expired',
    'unknown',
    'unknown',
  ]);
});
