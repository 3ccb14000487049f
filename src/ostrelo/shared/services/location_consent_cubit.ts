import { consentService } from '#/ostrelo/core/consent/consent_service';
import { Cubit } from '#/platform/state';
import { collectedLocations } from '#/sdk/collected_locations';
import { storageSdk } from '#/sdk/storage_sdk';
import { locationService } from './location_service';
import { userGeoTrackingService } from './user_geo_tracking_service';

type LocationConsentState = 'loading' | 'agreed' | 'denied' | 'notAvailable';

/** Whether the passenger lets the operator learn of their positions. Asked only where the app may know them. */
export class LocationConsentCubit extends Cubit<LocationConsentState> {
  constructor() {
    super('loading');
    void this.refresh();
  }

  async refresh(): Promise<void> {
    this.emit('loading');
    const isAvailable = await locationService().isForegroundLocationPermissionGranted();
    this.emit(isAvailable ? (consentService().isGeolocConsented ? 'agreed' : 'denied') : 'notAvailable');
  }

  async toggleOptin(isAgreed: boolean): Promise<void> {
    this.emit('loading');
    // What was read before the passenger agreed stays on the phone.
    if (isAgreed && !consentService().isGeolocConsented) await collectedLocations().clear();
    await storageSdk().userGeolocConsent.set(isAgreed);
    if (!isAgreed) await userGeoTrackingService().ensureGeoTrackingIsStartedIfAllowed();
    this.emit(isAgreed ? 'agreed' : 'denied');
  }
}
