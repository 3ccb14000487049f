import {
  FeaturesResponseSuccess,
  FeatureToggleStatus,
  MobileCheckVersionIncitement,
} from '#/sdk_model/account/features_and_version';
import { HomeImageSuccess } from '#/sdk_model/home/hot_news_and_home_image';
import {
  TrackingResponseSuccess,
  TrackingVendorsResponseSuccess,
} from '#/sdk_model/tracking/tracking_requests_and_responses';
import type { Answers } from '../app';

const toggles = {
  CARD_QR_CODE: 'DISABLED',
  COLLECT_GESTURE_LIFECYCLE: 'DISABLED',
  CONTENTSQUARE_SDK: 'DISABLED',
  DORUZEDO_CALL_FID_CARD: 'DISABLED',
  FLAGSHIP_APP: 'DISABLED',
  GOOGLE_ADS_MOBILE: 'DISABLED',
  GOOGLE_WALLET: 'DISABLED',
  GOOGLE_WALLET_FOR_LOYALTY_CARD: 'DISABLED',
  LIGHT_MODE: 'DISABLED',
  NOTIFICATION_CENTER: 'DISABLED',
  PAYMENT_CARD_BRANDS_V2: 'ENABLED',
  PROACTIVE_EXCHANGE_NOTIFICATION: 'DISABLED',
  QR_CODE_USER_INFO: 'DISABLED',
  REGULAR_LINE: 'DISABLED',
  REGULAR_LINE_ALERT: 'DISABLED',
  RIDE_HAILING_ALL_FEATURES: 'DISABLED',
  SEND_TRIPS_HISTORY: 'DISABLED',
  SENTRY: 'DISABLED',
  'payg.ALL_FEATURES': 'DISABLED',
};
export const featureToggles = Object.entries(toggles).map(
  ([name, status]) => new FeatureToggleStatus({ name, status }),
);

/** Hills, a railway and its train. */
const homeImage = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 390 220" fill="none">
  <path d="M0 150q60-70 130-20t140-10 120 10v90H0z" fill="#9fd8c4"/>
  <path d="M0 185h390" stroke="#3a5a78" stroke-width="3"/>
  <path d="M70 160q0-10 10-10h180q30 0 45 30H70z" fill="#0c6d9c"/>
  <path d="M85 158h22v9H85zm32 0h22v9h-22zm32 0h22v9h-22zm32 0h22v9h-22zm32 0h22v9h-22z" fill="#fff"/>
</svg>`;

const tracked = () => new TrackingResponseSuccess({ ok: true });

export const startUp: Answers = {
  features: () => new FeaturesResponseSuccess({ status: featureToggles }),
  checkVersion: () => {},
  getIncitement: () => new MobileCheckVersionIncitement({}),
  getHomeImage({ keepFor }) {
    keepFor(300);
    return new HomeImageSuccess({ content: homeImage });
  },

  trackPage: tracked,
  trackEvents: tracked,
  trackUserActionEvent: tracked,
  trackIdfmOrder: tracked,
  trackError: tracked,
  trackPositions: tracked,
  updateWithConsent: tracked,
  updateConsents: () => ({}),
  getS2sVendors: () => new TrackingVendorsResponseSuccess({ vendors: [] }),
};
