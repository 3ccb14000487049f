import { createIdfmFeatureFlagsConfig, type IdfmFeatureFlagsConfig } from '#/bridges/idfm_sdk/idfm_sdk';
import { device } from '#/platform/device';
import { useCubit } from '#/platform/state-react';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';

type Toggles = ReadonlyMap<string, string>;

/** On for all, or for this system. */
export const isFeatureEnabled = (name: string, toggles: Toggles = featureToggleSdk().state): boolean =>
  ['ENABLED', device().platform.toUpperCase()].includes(toggles.get(name) ?? '');

/** Off for all, or on for the other system only. A toggle that isn't known is neither on nor off. */
export const isFeatureDisabled = (name: string, toggles: Toggles = featureToggleSdk().state): boolean => {
  const { platform } = device();
  const other = { android: 'IOS', ios: 'ANDROID', web: undefined }[platform];
  const state = toggles.get(name);
  return state === 'DISABLED' || (!!state && state === other);
};

export const useFeature = (name: string): boolean =>
  useCubit(featureToggleSdk(), (toggles) => isFeatureEnabled(name, toggles));

/** What the ticketing of the Paris region offers. */
export function readIdfmFlags(toggles: Toggles = featureToggleSdk().state): IdfmFeatureFlagsConfig {
  return createIdfmFeatureFlagsConfig({
    topUp: toggles.get('idfm.ENTREE_TOPUP'),
    demat: toggles.get('idfm.ENTREE_DEMAT'),
    catalogDemat: toggles.get('idfm.CATALOGUE_DEMAT'),
    catalogTopUp: toggles.get('idfm.CATALOGUE_TOPUP'),
  });
}
