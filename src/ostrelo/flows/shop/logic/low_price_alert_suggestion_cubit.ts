import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { Cubit } from '#/platform/state';
import { userSdk } from '#/sdk/user_sdk';

/** From then on, the passenger seems to be looking for a price rather than for a train. */
const enoughSteps = 4;

/** Whether to suggest an alert for low prices: to those signed in who go on looking from day to day. */
export class LowPriceAlertSuggestionCubit extends Cubit<boolean> {
  #steps = 0;

  constructor() {
    super(false);
  }

  /** The passenger has looked further, at trains with such an alert or without. */
  updateSuggestion = (isEligible: boolean): void => {
    if (isEligible && userSdk().isUserConnected) this.#steps++;
    this.mayShowSuggestion(isEligible);
  };
  mayShowSuggestion = (isEligible: boolean): void => {
    this.emit(isEligible && this.#steps >= enoughSteps);
    trackingService().trackPushEvents('PushAlertePetitPrix');
  };
  hideSuggestion = (): void => this.emit(false);
  /** Begins to count anew. */
  restoreSuggestion = (): void => {
    this.#steps = 0;
    this.hideSuggestion();
  };
}
