/*
 * Holds a yes or no that is worked out at creation and again whenever the feature toggles report a
 * change, until `close` ends the listening.
 */
import { Cubit } from '#/platform/state';
import { featureToggleSdk } from '#/sdk/feature_toggle_sdk';
import { localAccountStore } from '#/sdk/local_account_store';
import { isFeatureEnabled } from './feature_toggles';

const areShown = () => isFeatureEnabled('CARD_QR_CODE') || localAccountStore().display.get() !== undefined;

/** Whether the barcodes of the passenger's cards may be shown. */
export class DisplayCardBarcodeCubit extends Cubit<boolean> {
  readonly #stopListening = featureToggleSdk().listen(() => this.emit(areShown()));

  constructor() {
    super(areShown());
  }
  override close(): void {
    // Stops first, so that no toggle change emits on a closed cubit.
    this.#stopListening();
    super.close();
  }
}
