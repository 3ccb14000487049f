/*
 * Opens the ticketing of the Paris region with flags read from the feature toggles, and passes
 * what it reports to the app's own tracking. When it is switched off or fails to start, an alert
 * says so instead.
 */
import type { TrackingDataFromIdfm } from '#/bridges/idfm_sdk/idfm_records';
import { idfmSdk } from '#/bridges/idfm_sdk/idfm_sdk';
import { Alert } from '#/design_system/widgets/components/alert';
import { i18n } from '#/i18n';
import type { Router } from '#/platform/router/router';
import { log } from '#/sdk/log';
import { trackingService } from './analytics/tracking_service';
import { appError } from './errors/app_error';
import { isFeatureDisabled, readIdfmFlags } from './feature_toggles';

export const idfmPilot = {
  /** Opens the ticketing of the Paris region, which has screens of its own, or says that it can't. */
  async showIdfmIfAvailable(router: Router): Promise<void> {
    try {
      // Only a toggle that is explicitly off stops here; an unknown one lets the ticketing start.
      if (isFeatureDisabled('idfm.ENTREE_PARCOURS')) return showUnavailable(router);
      // The await keeps a rejected start inside the try, so that it ends in the alert.
      await idfmSdk().start(readIdfmFlags(), track);
    } catch (error) {
      log('error', 'The ticketing of the Paris region did not open', error);
      showUnavailable(router);
    }
  },
};

const showUnavailable = (router: Router): void =>
  void router.push(
    Alert({
      message: i18n('idfmUnavailable'),
      illustration: 'system_error',
      choices: { proceed: i18n('proceedError') },
    }),
  );

/**
 * The checks are independent, so one record can report a purchase, a screen and an error together.
 */
function track({ purchase, screen, error }: TrackingDataFromIdfm): void {
  if (purchase) trackingService().trackIdfmOrder(purchase);
  if (screen?.name) trackingService().trackPartnerPage(screen.name);
  if (error) appError().reportError(new Error(`Ticketing of the Paris region: ${error.domain} ${error.code}`));
}
