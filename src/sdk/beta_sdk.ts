import { service } from '#/platform/service';
import { betaControllerApi as api } from './api/beta_controller_api';

/** Lets a passenger try what isn't ready yet. */
export class BetaSdk {
  toggleBeta = (isEnabled: boolean) => api.toggleBeta({ value: valueOf(isEnabled) });
  toggleBetaFeature = (feature: string, isEnabled: boolean) =>
    api.toggleBetaFeature({ feature, value: valueOf(isEnabled) });
}

export const betaSdk = service(() => new BetaSdk());

const valueOf = (isEnabled: boolean) => (isEnabled ? 'ENABLED' : 'DISABLED');
