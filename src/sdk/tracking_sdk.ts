import { service } from '#/platform/service';
import type { MetadataContent } from '#/sdk_model/common/metadata';
import type { TrackingIdfmOrderRequest } from '#/sdk_model/tracking/idfm_orders';
import {
  type Location,
  LocationTrackerRequest,
  type LocationTrackerRequestLocationPermission,
} from '#/sdk_model/tracking/location_tracking';
import { TrackedEvent, TrackedEventRequest, TrackedFrontError } from '#/sdk_model/tracking/tracked_events';
import {
  TrackingRequest,
  type TrackingResponseSuccess,
  TrackingUpdateConsentRequest,
} from '#/sdk_model/tracking/tracking_requests_and_responses';
import { trackingControllerApi as api } from './api/tracking_controller_api';
import { headersSdk } from './headers_sdk';
import { log } from './log';
import type { SdkResponse } from './sdk_response';
import { createVisitorId, storageSdk } from './storage_sdk';

interface Page {
  readonly region?: string | undefined;
  readonly sectionType?: string | undefined;
  readonly transporters?: readonly string[] | undefined;
}
interface FrontError {
  readonly message: string;
  readonly params?: Readonly<Record<string, string | undefined>>;
  readonly source?: string;
  readonly subtype?: string;
  readonly type?: string;
}

/** Without this vendor the operator measures its audience on its own, exempt from consent. */
const exemptingVendor = 'c:omniture-adobe-analytics';

/** The backend's own analytics, and where the passenger comes from. */
export class TrackingSdk {
  readonly #pushes = new Set<string>();
  readonly #clicks = new Set<string>();
  /** Comes with an answer, and goes back with the next consent. */
  #consentEvent: string | undefined;

  /** Keeps what a link into the app says of where it was found. */
  handleDeepLinkTracking(query: Readonly<Record<string, string>>): void {
    const stored = storageSdk();
    void stored.attributionClid.remove();
    void stored.attributionGclid.remove();

    const campaign = {
      wiz_medium: stored.attributionMedium,
      wiz_source: stored.attributionSource,
      wiz_campaign: stored.attributionCampaign,
      wiz_term: stored.attributionTerm,
      wiz_content: stored.attributionContent,
      wiz_clid: stored.attributionClid,
      wiz_crm: stored.attributionCrm,
      gclid: stored.attributionGclid,
      postbackid: stored.attributionClid,
    };
    const partner = {
      prex: stored.attributionPrex,
      trace_id: stored.traceId,
      id_compteur: stored.attributionIdCompteur,
      effi_id: stored.attributionEffiId,
      effi_id2: stored.attributionEffiId2,
    };
    if (Object.keys(campaign).some((key) => key in query)) {
      const pairs = Object.entries(query).map(([key, value]) => `${key}=${value}`);
      void stored.navigationPageParams.set(`?${pairs.join('&')}`);
    }
    for (const [key, value] of Object.entries({ ...campaign, ...partner })) {
      const given = query[key];
      if (given !== undefined && (key !== 'wiz_crm' || isCrm(given))) void value.set(given);
    }
  }

  trackPage(pageName: string, { region, sectionType, transporters }: Page = {}) {
    const request = new TrackingRequest({
      pageName,
      pageRegion: region,
      pageSectionType: sectionType,
      pageTransporters: transporters,
    });
    return this.#trackView(pageName, (headers) => api.trackPage({ pageName }, request, { headers }));
  }
  trackIdfmOrder(order: TrackingIdfmOrderRequest) {
    return this.#trackView('OrderIDFM', (headers) => api.trackIdfmOrder(order, { headers }));
  }
  /** The view takes along what was waiting for it, and where the passenger came from; later ones don't. */
  async #trackView(
    pageName: string,
    send: (headers: Readonly<Record<string, string | undefined>>) => Promise<SdkResponse<TrackingResponseSuccess>>,
  ): Promise<SdkResponse<TrackingResponseSuccess>> {
    this.updateNavigation(pageName);
    const headers = await headersSdk().headers(this.deferedEventsHeaders());
    this.clearAttribution();
    const answer = await send(headers);
    this.updateDatalayer(answer.response?.datalayer);
    return answer;
  }
  clearAttribution(): void {
    const stored = storageSdk();
    for (const value of [
      stored.navigationPageParams,
      stored.attributionCampaign,
      stored.attributionContent,
      stored.attributionMedium,
      stored.attributionSource,
      stored.attributionTerm,
      stored.attributionPrex,
      stored.attributionIdCompteur,
      stored.attributionEffiId,
      stored.attributionEffiId2,
    ]) {
      void value.remove();
    }
  }

  updateNavigation(pageName: string): void {
    const headers = headersSdk();
    if (pageName === headers.currentPage) return;
    headers.previousPage = headers.currentPage || headers.previousPage;
    headers.currentPage = pageName;
  }
  setCurrentRoute(name: string): void {
    headersSdk().currentPath = name;
  }
  getLastTrackedPage = (): string => headersSdk().currentPage;

  /** These wait for the next view of a page. */
  deferPushEvents = (...names: readonly string[]): void => names.forEach((name) => this.#pushes.add(name));
  deferClickEvent = (name: string): void => void this.#clicks.add(name);
  /** Tells of what was waiting, once. */
  deferedEventsHeaders(): Record<string, string> {
    const headers = { 'x-events-push': [...this.#pushes].join(','), 'x-events-click': [...this.#clicks].join(',') };
    this.#pushes.clear();
    this.#clicks.clear();
    return headers;
  }

  trackEvents = (events: readonly TrackedEvent[]) => api.trackUserActionEvent(new TrackedEventRequest({ events }));

  async trackClickEvent(
    event: string,
    {
      eventParams,
      isInternal,
      pageName,
    }: { eventParams?: ReadonlyMap<string, string>; isInternal: boolean; pageName: string },
  ): Promise<void> {
    const click = new TrackedEvent({
      event,
      eventParams,
      eventType: 'CLICK',
      isInternal,
      pageName,
      timestamp: Date.now(),
    });
    await api.trackEvents(new TrackedEventRequest({ events: [click] }));
  }

  async trackError({ message, params = {}, source, subtype, type }: FrontError): Promise<void> {
    const given = Object.entries(params).filter((entry): entry is [string, string] => !!entry[1]);
    const error = new TrackedFrontError({
      isInternal: false,
      message,
      params: new Map(given),
      source_: source,
      subtype,
      timestamp: Date.now(),
      type,
    });
    await api.trackError({ type: type ?? 'UNTYPED' }, error);
  }

  trackPositions = (locations: readonly Location[], locationPermission?: LocationTrackerRequestLocationPermission) =>
    api.trackPositions(new LocationTrackerRequest({ locationPermission, locations }));

  /** Takes over what answers tell for the analytics. */
  updateDatalayer(content: MetadataContent | undefined, { forcePreviousPage = false } = {}): void {
    const texts = content?.stringValues;
    this.#consentEvent = content?.json ?? this.#consentEvent;
    this.updateEmails(
      texts?.get('user_emails_hidden'),
      texts?.get('user_emails_strong'),
      texts?.get('user_emails_stronger'),
    );
    if (forcePreviousPage) headersSdk().previousPage = texts?.get('page_name') ?? headersSdk().previousPage;
  }
  updateEmails(hidden?: string, strong?: string, stronger?: string): void {
    const { emailHidden, emailStrong, emailStronger } = storageSdk();
    for (const [stored, value] of [
      [emailHidden, hidden?.trim()],
      [emailStrong, strong?.trim()],
      [emailStronger, stronger?.trim()],
    ] as const) {
      if (value && value !== stored.get()) void stored.set(value);
    }
  }

  /** Keeps what the passenger consents to, and tells the backend. */
  async updateConsentData(vendors: readonly string[], consentString: string): Promise<void> {
    const filtered = await this.#filterVendors(vendors);
    const { consentId, exemptId, visitorId, consentVendors, ...stored } = storageSdk();
    const isExempt = !vendors.includes(exemptingVendor);
    if (!consentId.get()) {
      const [known, made] = [visitorId.get() ?? createVisitorId(), createVisitorId()];
      void consentId.set(isExempt ? made : known);
      void exemptId.set(isExempt ? known : made);
    } else if (isExempt && consentVendors.get()?.includes(exemptingVendor)) {
      void exemptId.set(createVisitorId());
    }
    void stored.consentString.set(consentString);
    void consentVendors.set(filtered);

    await api.updateConsents();
    const event = this.#consentEvent;
    if (event === undefined) return;
    const { response } = await api.updateWithConsent(new TrackingUpdateConsentRequest({ event }));
    if (!response) return;
    this.updateDatalayer(response.datalayer);
    this.#consentEvent = undefined;
  }
  /** Those that the backend itself speaks to. When it can't tell, those that it told last. */
  async #filterVendors(vendors: readonly string[]): Promise<readonly string[]> {
    if (!vendors.length) return vendors;
    const { consentVendorsFilter } = storageSdk();
    const { response } = await api.getS2sVendors();
    if (response) void consentVendorsFilter.set(response.vendors);
    else log('error', 'Failed to retrieve S2S vendors.');
    const known = consentVendorsFilter.get();
    return known ? [...new Set(known)].filter((vendor) => vendors.includes(vendor)) : vendors;
  }
}

export const trackingSdk = service(() => new TrackingSdk());

/** 64 characters of Base64. */
const isCrm = (value: string) => value.length === 64 && /^[A-Za-z0-9+/]+={0,2}$/.test(value);
