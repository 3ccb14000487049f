/*
 * Takes what the screens report and passes it on to several receivers. Routes are first resolved
 * to a page and compared with the page before, while pages named by a screen go out without that
 * check. Clicks and cards usually wait in the tracking SDK for the next page, and gestures and
 * changes of the app's state go to a service that groups them. Requests are started and not
 * awaited, so no caller is held up by them.
 */
import type { IdfmPurchase } from '#/bridges/idfm_sdk/idfm_records';
import { removeDiacritics } from '#/design_system/widgets/utils/texts';
import { batchService } from '#/ostrelo/core/push/batch_service';
import { service } from '#/platform/service';
import { headersSdk } from '#/sdk/headers_sdk';
import { log } from '#/sdk/log';
import { trackingSdk } from '#/sdk/tracking_sdk';
import { IdfmOrderItem, TrackingIdfmOrderRequest } from '#/sdk_model/tracking/idfm_orders';
import type { TripItem } from '#/sdk_model/trips/trip_list';
import { type PageName, pageInfo } from './page_name';
import { resolvePage } from './page_of_route';
import { trackedEventService } from './tracked_event_service';
import type { ClickEvent, GestureEvent, LifecycleEvent, PushEvent } from './tracked_names';
import { uxAnalyticsService } from './ux_analytics_service';

interface Click {
  /** Waits for the next page. */
  readonly allowDeferred?: boolean;
  readonly eventParams?: Readonly<Record<string, string>>;
  readonly isInternal?: boolean;
  readonly pageName?: string | undefined;
}

/** Tells the backend, the push provider and the recording service what the passenger sees and does. */
export class TrackingService {
  /** For the route that has come into view, also when the one above it was closed. */
  setRoute(route: { name?: string | undefined; args?: unknown }, { isPopped = false } = {}): void {
    const page = resolvePage(route);
    // Screens without a page are still recorded, under the name of their route.
    uxAnalyticsService().trackScreen(page ?? route.name);
    this.#setTrackingAndNavigation(route.name, page, isPopped);
  }

  #setTrackingAndNavigation(name: string | undefined, page: PageName | undefined, isPopped: boolean): void {
    if (!name) return;
    const sdk = trackingSdk();
    sdk.setCurrentRoute(name);
    // The SDK knows the route by now, but without a page neither the push provider nor the backend
    // is told.
    if (!page) return;
    // Read before updateNavigation receives the new page, while previousPage is read after it.
    // Moving either read would change what the page is compared with.
    const lastPage = sdk.getLastTrackedPage();
    sdk.updateNavigation(page);
    const { isHiddenFromBackend, sectionType } = pageInfo(page);
    // Comes before the checks below, so the push provider also hears of pages that are hidden from
    // the backend or already known.
    batchService().trackPage(page);
    const isKnown = page === (isPopped ? lastPage : headersSdk().previousPage);
    if (isKnown) log('debug', `Route already tracked: ${name}`);
    else if (!isHiddenFromBackend) void sdk.trackPage(page, { sectionType });
  }

  /** For what a screen shows beyond its route. */
  trackPage(
    page: PageName,
    { region, transporters }: { region?: string; transporters?: readonly string[] } = {},
  ): void {
    this.#trackPage(page, { region, transporters });
  }
  trackCatalogPage(
    title: string,
    {
      isPrincingProcess = false,
      pageSectionType = 'Catalogue',
      rawPrefix = '',
    }: { isPrincingProcess?: boolean; pageSectionType?: string | undefined; rawPrefix?: string } = {},
  ): void {
    // The flag wins over a section given by the caller. An explicit undefined for pageSectionType
    // still becomes 'Catalogue', so the flag is the way to send none.
    const sectionType = isPrincingProcess ? undefined : pageSectionType;
    // The prefix stays outside format, which would turn 'LP' into 'Lp'.
    this.#trackPage(rawPrefix + format(title), { sectionType });
  }
  trackAirwebPage(page: PageName, regions: readonly string[]): void {
    // The regions become one word: 'Pays de la Loire' and 'Bretagne' give 'PaysDeLaLoireBretagne'.
    this.#trackPage(page, { region: regions.map(format).join(''), sectionType: pageInfo(page).sectionType });
  }
  /** For the screens of a partner inside the app. */
  trackPartnerPage(pageName: string): void {
    this.#trackPage(pageName);
  }
  trackTripConsultation(isInwardShown: boolean, { status }: TripItem): void {
    // An option is told as such whichever direction is shown.
    this.trackPage(status === 'OPTION' ? 'DetailOption' : isInwardShown ? 'VoyageDeplieRetour' : 'VoyageDeplieAller');
  }
  /**
   * Sends on each call: unlike setRoute it looks neither at the last page nor at
   * isHiddenFromBackend.
   */
  #trackPage(pageName: string, page: Parameters<ReturnType<typeof trackingSdk>['trackPage']>[1] = {}): void {
    batchService().trackPage(pageName);
    void trackingSdk().trackPage(pageName, page);
  }

  trackClickEvent(event: ClickEvent, click?: Click): void {
    this.#trackClick(event, click);
  }
  trackClickUrl(pageName: string, url: string): void {
    this.#trackClick(url, { allowDeferred: false, pageName });
  }
  trackUnfoldProposalClick(
    pageName: string,
    proposalId: string | undefined,
    search: { itineraryId?: string | undefined; originId?: string | undefined; destinationId?: string | undefined },
  ): void {
    // Parts that are unknown are sent as empty strings, so the event has the same four parameters
    // each time.
    const { itineraryId = '', originId = '', destinationId = '' } = search;
    const eventParams = { proposalId: proposalId ?? '', itineraryId, originId, destinationId };
    this.trackClickEvent('ClicDetailTrajet', { allowDeferred: false, eventParams, isInternal: true, pageName });
  }
  #trackClick(
    event: string,
    { allowDeferred = true, eventParams, isInternal = false, pageName = '' }: Click = {},
  ): void {
    const params = eventParams && { eventParams: new Map(Object.entries(eventParams)) };
    // A deferred click keeps nothing but its name. Whoever passes eventParams, isInternal or
    // pageName has to set allowDeferred to false, or they are lost.
    if (allowDeferred) trackingSdk().deferClickEvent(event);
    else void trackingSdk().trackClickEvent(event, { ...params, isInternal, pageName });
    uxAnalyticsService().trackDynamicVar('page_click', event);
  }

  /** The backend hears of them with the next page. */
  trackPushEvents(...events: readonly PushEvent[]): void {
    trackingSdk().deferPushEvents(...events);
    uxAnalyticsService().trackDynamicVar('page_push', events.join(','));
  }

  trackLifecycleEvent(event: LifecycleEvent): void {
    // The page is taken now, not when the delayed event is sent, so a change of page in between
    // does not alter it.
    trackedEventService().trackLifecycleEvent(trackingSdk().getLastTrackedPage(), event);
  }
  trackGestureEvent(event: GestureEvent): void {
    trackedEventService().trackGestureEvent(trackingSdk().getLastTrackedPage(), event);
  }

  trackError(error: Parameters<ReturnType<typeof trackingSdk>['trackError']>[0]): void {
    void trackingSdk().trackError(error);
  }

  trackIdfmOrder(purchase: IdfmPurchase): void {
    // The bridge and the backend name the fields differently, so they are matched one by one:
    // itemId becomes id, and value below becomes totalPrice.
    const items = purchase.items.map(
      (item) =>
        new IdfmOrderItem({
          brand: item.itemBrand,
          category: item.itemCategory,
          currency: item.currency,
          id: item.itemId,
          name: item.itemName,
          price: item.price,
          quantity: item.quantity,
          variant: item.itemVariant,
        }),
    );
    const { affiliation, currency, shipping, tax, value, transactionId } = purchase;
    void trackingSdk().trackIdfmOrder(
      new TrackingIdfmOrderRequest({
        affiliation,
        currency,
        items,
        shippingPrice: shipping,
        taxPrice: tax,
        totalPrice: value,
        transactionId,
      }),
    );
  }
}

export const trackingService = service(() => new TrackingService());

/** A title as the analytics write it: "Carte Élève" becomes "CarteEleve". */
const format = (title: string) =>
  (
    removeDiacritics(title)
      .toLowerCase()
      .match(/[a-z0-9]+/g) ?? []
  )
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join('');
