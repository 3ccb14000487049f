/*
 * Gives the app what it asks for when it starts: feature toggles, a version check, the home
 * picture and replies to tracking. These answers are fixed and neither read nor change the state.
 * The toggle list is also used by the session answers, so a change here shows up in both places.
 */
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

/**
 * The keys are sent to the app as they are, so their spelling counts, including the one with a
 * dot.
 */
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
/**
 * The list is built once when the module loads, and the same objects go into each answer.
 */
export const featureToggles = Object.entries(toggles).map(
  ([name, status]) => new FeatureToggleStatus({ name, status }),
);

/** Hills, a railway and its train. */
/** The app may show it in a single colour, so that it has to be told by its transparency. */
const homeImage = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 390 130">
  <path d="M0 114C44 62 80 50 122 74s62 4 98-18 74-24 106 12 40 34 64 46z" fill="#9fd8c4" fill-opacity=".3"/>
  <circle cx="318" cy="30" r="12" fill="#f6df5a" fill-opacity=".8"/>
  <path d="M84 84q0-8 8-8h156c28 0 46 12 60 30H84zm12 0v10h22V84zm32 0v10h22V84zm32 0v10h22V84zm32 0v10h22V84zm32 0v10h22V84zm32 0v10h30q-11-8-24-10z" fill="#8de8fe" fill-rule="evenodd"/>
  <path d="M0 114h390" stroke="#9fd8c4" stroke-width="2"/>
</svg>`;

/**
 * It takes no arguments, so whatever is reported is dropped and acknowledged.
 */
const tracked = () => new TrackingResponseSuccess({ ok: true });

export const startUp: Answers = {
  features: () => new FeaturesResponseSuccess({ status: featureToggles }),
  // The check returns nothing, and the incitement below is empty, so neither names a version.
  checkVersion: () => {},
  getIncitement: () => new MobileCheckVersionIncitement({}),
  // The windows of the train are holes, cut by the even-odd fill rule. That way they can still be
  // seen when the picture is drawn in one colour.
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
  // Without vendors in the list there is none to ask consent for.
  getS2sVendors: () => new TrackingVendorsResponseSuccess({ vendors: [] }),
};
