import { FeaturesResponseSuccess } from '#/sdk_model/account/features_and_version';
import { get } from './endpoint';

export const featureControllerApi = {
  features: get('/api/v1/features?withCache', FeaturesResponseSuccess),
};
