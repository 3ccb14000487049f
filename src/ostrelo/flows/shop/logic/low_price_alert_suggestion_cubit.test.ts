/*
 * Checks when the price alert is suggested: only to somebody signed in, and after enough eligible
 * trains. Each test connects its own backend.
 */
import { beforeEach, expect, test } from 'vitest';
import { connectBackend, type TestBackend } from '#test/backend';
import { LowPriceAlertSuggestionCubit } from './low_price_alert_suggestion_cubit';

let backend: TestBackend;
beforeEach(() => void (backend = connectBackend()));

/** Whether the alert is suggested after each of these steps. */
function look(...steps: readonly boolean[]): boolean[] {
  // One cubit serves all steps of a call, so the count runs on between them.
  const suggestion = new LowPriceAlertSuggestionCubit();
  return steps.map((isEligible) => {
    suggestion.updateSuggestion(isEligible);
    return suggestion.state;
  });
}

test('an alert is suggested from the fourth step on, among trains that have one', async () => {
  expect(look(true, true, true, true)).toEqual([false, false, false, false]);
  await backend.signIn('jeanne@example.fr');
  // The third step isn't eligible and isn't counted, so the fourth eligible one is step five; step
  // six hides the suggestion and step seven shows it again.
  expect(look(true, true, false, true, true, false, true)).toEqual([false, false, false, false, true, false, true]);
});

test('whoever closes the suggestion is left alone for a while', async () => {
  await backend.signIn('jeanne@example.fr');
  const suggestion = new LowPriceAlertSuggestionCubit();
  for (const _ of [1, 2, 3, 4]) suggestion.updateSuggestion(true);
  // Without this, the next eligible step would suggest the alert again.
  suggestion.restoreSuggestion();
  suggestion.updateSuggestion(true);
  expect(suggestion.state).toBe(false);
});
