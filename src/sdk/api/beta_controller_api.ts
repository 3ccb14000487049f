import { BetaToggleResponse, ToggleBetaRequest, ToggleFeatureRequest } from '#/sdk_model/account/beta_programme';
import { post } from './endpoint';

export const betaControllerApi = {
  toggleBeta: post('/api/v1/toggle-beta', ToggleBetaRequest, BetaToggleResponse),
  toggleBetaFeature: post('/api/v1/toggle-beta-feature', ToggleFeatureRequest, BetaToggleResponse),
};
