import { Cubit } from '#/platform/state';
import { locationService } from './location_service';

/** Whether the app may know where the passenger is. */
export class LocationPermissionCubit extends Cubit<'loading' | 'accepted' | 'denied'> {
  constructor() {
    super('loading');
    void this.checkLocationPermission();
  }

  checkLocationPermission = async (): Promise<void> => {
    const isGranted = await locationService().isForegroundLocationPermissionGranted();
    this.emit(isGranted ? 'accepted' : 'denied');
  };
  /** Has the phone ask, or opens its settings when it no longer may. */
  askLocationPermission = async (): Promise<void> => {
    await locationService().askUserPermissionForForegroundLocationOrSettings();
    await this.checkLocationPermission();
  };
}
