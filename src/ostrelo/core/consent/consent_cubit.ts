import { service } from '#/platform/service';
import { Cubit } from '#/platform/state';
import { consentPlatform } from './consent_platform';
import { consentService } from './consent_service';
import { vendors } from './vendors';

/** A part is absent as long as it isn't known. */
export interface ConsentChange {
  readonly consentAd?: boolean;
  readonly isVelkConsentEnabled?: boolean;
}

/** What the passenger agrees to, for the views. */
export class ConsentCubit extends Cubit<ConsentChange> {
  constructor() {
    super({});
    consentPlatform().changes.listen(() => {
      const { userVendors, isVelkConsented } = consentService();
      this.emit({ consentAd: userVendors.includes(vendors.ads), isVelkConsentEnabled: isVelkConsented });
    });
  }
  init(): void {
    this.emit({ isVelkConsentEnabled: consentService().isVelkConsented });
  }
}

export const consentCubit = service(() => new ConsentCubit());
