import { storageSdk } from '#/sdk/storage_sdk';

/**
 * In how many earlier starts of the app the search was opened, by which the backend chooses examples of what to type.
 * Nothing for those who know it by now, or have closed the examples.
 */
export function countTutorialVisit(): number | undefined {
  const { autocompleteScreenCount, autocompleteScreenViewed, autocompleteTutorialClosed } = storageSdk();
  if (autocompleteTutorialClosed.get()) return undefined;
  const count = autocompleteScreenCount.get();
  const isCounted = autocompleteScreenViewed.get();
  if (!isCounted) {
    void autocompleteScreenViewed.set(true);
    void autocompleteScreenCount.increment();
  }
  if (count > 2) return undefined;
  return isCounted ? count - 1 : count;
}

/** Until the app is started again. */
export const closeTutorial = (): void => void storageSdk().autocompleteTutorialClosed.set(true);
