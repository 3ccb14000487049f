import { FeaturesResponseSuccess, MobileCheckVersionIncitement } from '#/sdk_model/account/features_and_version';
import { FeatureToggleStatus } from '#/sdk_model/account/session';
import type { Answers } from '../app';

const toggles = [
  'CARD_QR_CODE',
  'COLLECT_GESTURE_LIFECYCLE',
  'CONTENTSQUARE_SDK',
  'DORUZEDO_CALL_FID_CARD',
  'FLAGSHIP_APP',
  'GOOGLE_ADS_MOBILE',
  'GOOGLE_WALLET',
  'GOOGLE_WALLET_FOR_LOYALTY_CARD',
  'LIGHT_MODE',
  'NOTIFICATION_CENTER',
  'PAYMENT_CARD_BRANDS_V2',
  'PROACTIVE_EXCHANGE_NOTIFICATION',
  'QR_CODE_USER_INFO',
  'REGULAR_LINE',
  'REGULAR_LINE_ALERT',
  'RIDE_HAILING_ALL_FEATURES',
  'SEND_TRIPS_HISTORY',
  'SENTRY',
  'payg.ALL_FEATURES',
];
const enabled = new Set(['PAYMENT_CARD_BRANDS_V2']);

export const startUp: Answers = {
  features: () =>
    new FeaturesResponseSuccess({
      status: toggles.map(
        (name) => new FeatureToggleStatus({ name, status: enabled.has(name) ? 'ENABLED' : 'DISABLED' }),
      ),
    }),
  checkVersion: () => {},
  getIncitement: () => new MobileCheckVersionIncitement({}),
};
