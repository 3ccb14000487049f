import { useEffect } from 'react';
import { useCubit } from '#/platform/state-react';
import { abTestSdk } from './ab_test_sdk';

/** What an A/B test decides for the view, or the default while tests are disabled. */
export function useTestValue(flag: string | undefined, otherwise = false): boolean {
  const sdk = abTestSdk();
  const isDecided = useCubit(sdk) === 'enabled' && flag !== undefined;
  useEffect(() => {
    if (isDecided) sdk.getTestValue(flag);
  }, [isDecided, flag, sdk]);
  return isDecided ? sdk.peek(flag) : otherwise;
}
