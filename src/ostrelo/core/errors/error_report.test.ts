/*
 * Checks that personal data gives way to *** while the words around it survive, first in plain
 * texts and then in an error raised by an account that can't be read.
 */
import { expect, test } from 'vitest';
import { SdkError } from '#/sdk/sdk_error';
import { Account } from '#/sdk_model/account/account';
import { toErrorReport, withoutPersonalData } from './error_report';

test.each([
  ['Sent to jeanne.martin@example.fr at 12:30', 'Sent to *** at 12:30'],
  ['GET /api/v1/tripPass/MARTIN/QWERTY failed', 'GET /api/v1/tripPass/*** failed'],
  ['Card 4999 0000 0000 0005 refused on 2026-12-31', 'Card *** refused on 2026-12-31'],
  ['Near 48.85341, 2.34880', 'Near ***, ***'],
  ['Bearer eyJhbGciOi.eyJzdWIi.x_y-z is over', 'Bearer *** is over'],
])('"%s" is told as "%s"', (text, told) => expect(withoutPersonalData(text)).toBe(told));

test('an answer that could not be read is not quoted', () => {
  // The last name contains the same ' to ' that the mask takes for the end of an excerpt, so a
  // value that imitates the message around it is covered too.
  const read = () => Account.read({ personalData: { firstname: 'Jeanne', lastname: "L'Hermite' to 'x" } });
  let error: unknown;
  try {
    read();
  } catch (cause) {
    error = SdkError.technical('/deserialization/error', 'DeserializationError', cause);
  }
  const report = toErrorReport(error);
  expect(JSON.stringify(report)).not.toMatch(/Jeanne|Hermite/);
  expect(report.message).toContain("to 'Account'");
});
