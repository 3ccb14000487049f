/*
 * Checks what the tutorial count returns over several starts of the app. Stored preferences carry
 * the count from one simulated start to the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { preferences } from '#/platform/preferences';
import { storageSdk } from '#/sdk/storage_sdk';
import { connectBackend } from '#test/backend';
import { closeTutorial, countTutorialVisit } from './tutorial_visits';

beforeEach(async () => {
  connectBackend();
  await preferences().opened;
});

/**
 * A start resets both flags but leaves the count, which is what makes later starts differ.
 */
function startApp(): void {
  void storageSdk().autocompleteScreenViewed.set(false);
  void storageSdk().autocompleteTutorialClosed.set(false);
}

test('the backend hears in how many starts the search was opened, until the passenger knows it', () => {
  const told = [1, 2, 3, 4].map(() => {
    startApp();
    return [countTutorialVisit(), countTutorialVisit()];
  });
  // In the third start the first call reads 2, the second reads 3 and is past the limit.
  expect(told).toEqual([
    [0, 0],
    [1, 1],
    [2, undefined],
    [undefined, undefined],
  ]);
});

test('examples that were closed stay away until the next start', () => {
  countTutorialVisit();
  closeTutorial();
  expect(countTutorialVisit()).toBeUndefined();
  startApp();
  expect(countTutorialVisit()).toBe(1);
});
