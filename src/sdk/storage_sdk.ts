import { service } from '#/platform/service';
import { Counter, ExpiringText, flag, in30Minutes, inTwelveMonths, StoredValue, text, texts } from './stored_value';

/** What the backend client and the features keep on the device, but for the tokens, the trips and the chats. */
export class StorageSdk {
  /** Of a test server, chosen in the developer menu. */
  readonly apiUrl = text('api.url');

  // The passenger
  readonly accountTokenExpirationDate = text('account-token-expiration-date');
  readonly accountId = text('account-id');
  readonly userAccount = text('user-account');
  readonly userPomvi = text('user-pomvi');

  // Ids that the backend hands out
  readonly userDeviceId = text('user-device-id');
  readonly correlationId = text('correlationId');
  readonly navigationSession = text('navigation-session');
  readonly visitorId = new ExpiringText('visitor-id', 'VisitorIdData', 'visitorId', inTwelveMonths);
  readonly #waitingRoomValue = text('waiting-room-value');
  readonly #waitingRoomEnd = text('waiting-room-expiration-date');

  // Where the passenger comes from
  readonly attributionMedium = text('attribution-medium');
  readonly attributionSource = text('attribution-source');
  readonly attributionCampaign = text('attribution-campaign');
  readonly attributionTerm = text('attribution-term');
  readonly attributionContent = text('attribution-content');
  readonly attributionPrex = text('attribution-prex');
  readonly attributionIdCompteur = text('attribution-id-compteur');
  readonly attributionEffiId = text('attribution-effi-id');
  readonly attributionEffiId2 = text('attribution-effi-id2');
  readonly navigationPageParams = text('page-params');
  readonly attributionClid = new ExpiringText('attribution-clid', 'ClidData', 'clid', in30Minutes);
  readonly attributionGclid = new ExpiringText('attribution-gclid', 'GclidData', 'gclid', in30Minutes);
  readonly attributionCrm = new ExpiringText('attribution-crm', 'CrmData', 'crm', in30Minutes);
  readonly traceId = new ExpiringText('trace-id', 'TraceIdData', 'traceId', in30Minutes);

  // Hashes of the passenger's e-mail address
  readonly emailHidden = new ExpiringText('email-hidden', undefined, 'emailHashed', inTwelveMonths);
  readonly emailStrong = new ExpiringText('email-strong', undefined, 'emailHashed', inTwelveMonths);
  readonly emailStronger = new ExpiringText('email-stronger', undefined, 'emailHashed', inTwelveMonths);

  // Consent
  readonly consentString = text('consent-string');
  readonly consentId = text('consent-id');
  readonly exemptId = text('exempt-id');
  readonly consentVendors = texts('consented-vendors');
  readonly consentVendorsFilter = texts('consented-vendors-filter');
  /** Absent until the passenger has answered for positions alone. */
  readonly userGeolocConsent = new StoredValue<boolean>('user-geoloc-consent', undefined);

  // What the app has counted and shown
  readonly launchCount = new Counter('launch-count');
  readonly appLaunchCountBeforeSuggestingReview = new Counter('app-launch-count-before-suggesting-review');
  readonly displayReviewSuggestion = flag('display-review-suggestion');
  readonly displayReviewSuggestionOnNextAppLaunch = flag('display-review-suggestion-on-next-app-launch');
  readonly dontAskAgainReviewSuggestion = flag('dont-ask-again-review-suggestion');
  readonly displayTutorialSuggestion = flag('display-tutorial-suggestion', true);
  readonly tutorialViewed = flag('tutorial-viewed');
  readonly onBoardingViewed = flag('onboarding');
  readonly autocompleteScreenCount = new Counter('autocomplete-screen-count');
  readonly autocompleteScreenViewed = flag('autocomplete-screen-viewed');
  readonly autocompleteTutorialClosed = flag('autocomplete-tutorial-closed');
  readonly importedTickets = flag('imported-tickets');
  readonly lastSessionId = text('last-session-id');
  readonly welcomeBeta = flag('welcomeBetaKey');

  // What the passenger has chosen
  readonly themeMode = text('theme-mode');
  readonly landscapeAllowed = flag('landscape-allowed');
  readonly favoriteStationBoardsOrder = text('favoriteStationBoardsOrder');
  readonly favoriteOneTimeItinerariesOrder = text('favoriteOneTimeItinerariesOrder');
  readonly favoriteRegularItinerariesOrder = text('favoriteRegularItinerariesOrder');
  readonly trafficInfoMainLine = text('traffic-info-mainline');
  readonly trafficInfoRegion = text('traffic-info-region');
  readonly worksCalendarLine = text('workscalendar-selected-line');

  /** The pass of the backend's waiting room. Another one is taken only after it. */
  getWaitingRoomValue(): string | undefined {
    if (Date.parse(this.#waitingRoomEnd.get() ?? '') > Date.now()) return this.#waitingRoomValue.get();
    if (this.#waitingRoomValue.get()) void this.#waitingRoomValue.remove();
    return undefined;
  }
  setWaitingRoomData(value: string, end = new Date(Date.now() + 180_000)): void {
    if (this.getWaitingRoomValue()) return;
    void this.#waitingRoomValue.set(value);
    void this.#waitingRoomEnd.set(end.toISOString());
  }

  readonly #firstVisit = text('first-visit');
  readonly #visitorType = new ExpiringText('visitor-type', 'VisitorTypeData', 'visitorType', inTwelveMonths);

  /** The first visit lasts half an hour from the app's first start. */
  initFirstVisit(): void {
    const record = { $: 'FirstVisitData', expirationDate: in30Minutes() };
    if (!this.#firstVisit.get()) void this.#firstVisit.set(JSON.stringify(record));
  }

  /** "0" for a new visitor, "1" for one who came back. A change shows from the next call on. */
  getUpdatedVisitorType(): string {
    const known = this.#visitorType.read();
    const isReturning = isOver(this.#firstVisit.get());
    const next = isReturning && !known?.isExpired ? '1' : '0';
    if (!known || known.isExpired || (isReturning && known.value === '0')) void this.#visitorType.set(next);
    return known?.value ?? next;
  }
}

/** For a visitor whom the backend hasn't given an id. */
export const createVisitorId = (): string => `fba${crypto.randomUUID().replaceAll('-', '')}`;

export const storageSdk = service(() => new StorageSdk());

function isOver(firstVisit = ''): boolean {
  try {
    return Date.parse(JSON.parse(firstVisit).expirationDate) < Date.now();
  } catch {
    return false;
  }
}
