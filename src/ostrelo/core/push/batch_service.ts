/*
 * Keeps the push provider's picture of the passenger up to date: identity, attributes, themes and
 * events. Consent is held in one flag, which login, the user update and the events consult before
 * they send anything. It starts as refused, so the consent has to be passed in before those calls
 * have an effect. Themes and the opt-in itself don't depend on it.
 */
import { vendors } from '#/ostrelo/core/consent/vendors';
import { service } from '#/platform/service';
import { accountSdk } from '#/sdk/account_sdk';
import { log } from '#/sdk/log';
import { storageSdk } from '#/sdk/storage_sdk';
import { userSdk } from '#/sdk/user_sdk';
import type { CatalogDescriptionApiResponse } from '#/sdk_model/catalog/catalog_description_api_response';
import type { FinalizedOrder } from '#/sdk_model/payment/finalized_order';
import { getHashedEmail, getItemName, getProductData, getTransporterName } from './finalized_order_mapper';
import { pushNotificationService } from './push_notification_service';
import { type PushProviderEvent, pushProvider } from './push_provider';

/**
 * Forty hexadecimal digits, in either case; this shape tells an identifier given by the app from a
 * foreign one.
 */
const hashedEmailPattern = /^[0-9a-f]{40}$/i;
const thematicOptIns = 'thematic_optins';
/** Tags of earlier versions of the app. */
const outdatedTags = ['deals', 'train_departure', 'option_expiration'];

/** Tells the push provider who the passenger is and what interests them, once they consent. */
export class BatchService {
  #hasConsent = false;

  async login(): Promise<void> {
    if (!this.#hasConsent) return;
    const { hashedEmail, attributes } = this.#readUser();
    // Without a hashed email the update is empty, so neither the first name nor the other
    // attributes are sent.
    if (!hashedEmail) return pushProvider().updateUser({});
    await pushProvider().updateUser({
      identifier: hashedEmail,
      attributes: { hashedemail: hashedEmail, ...attributes, consent: true },
    });
  }

  async updateBatchUser(): Promise<void> {
    if (!this.#hasConsent) return;
    const identifier = await pushProvider().identifier();
    const { hashedEmail, attributes } = this.#readUser();
    // One of another form was not given by the app, and stays.
    const isReplaced = hashedEmail && (!identifier || hashedEmailPattern.test(identifier));
    // Spreading a falsy value adds nothing, so a kept identifier is left out of the update rather
    // than overwritten. If the provider holds 'abc', which isn't forty hexadecimal digits, only
    // the attributes are sent; if it holds none and an email hash is stored, both the identifier
    // and hashedemail are set.
    await pushProvider().updateUser({
      ...(isReplaced && { identifier: hashedEmail }),
      attributes: { ...(isReplaced && { hashedemail: hashedEmail }), ...attributes, consent: true },
    });
  }

  /**
   * Has no check of the flag, since it runs exactly when consent is refused and has to reach the
   * provider then.
   */
  #forgetUser = (): Promise<void> =>
    pushProvider().updateUser({
      identifier: null,
      attributes: { hashedemail: null, first_name: null, appearance: null, imported_tickets: null, consent: false },
    });

  /**
   * Signing out isn't a refusal: the identifier is set to null, but the consent is sent as it
   * stands.
   */
  logout = (): Promise<void> =>
    pushProvider().updateUser({ identifier: null, attributes: { consent: this.#hasConsent } });

  updateConsent(consentedVendors: readonly string[]): void {
    this.#hasConsent = consentedVendors.includes(vendors.push);
  }
  /** Messages that are the same for everybody arrive without consent, too. */
  async optInAndUpdate(consentedVendors: readonly string[]): Promise<void> {
    // The flag has to be set first, because the choice below and updateBatchUser both read it.
    this.updateConsent(consentedVendors);
    await pushProvider().optIn();
    await (this.#hasConsent ? this.updateBatchUser() : this.#forgetUser());
  }

  /** The themes of which the passenger wants to hear. */
  updateOptIns = (optIns: ReadonlyMap<string, boolean>): Promise<void> =>
    pushProvider().updateUser({
      tags: { [thematicOptIns]: [...optIns].flatMap(([id, isActive]) => (isActive ? [id] : [])) },
    });
  /**
   * Sends an empty list of themes rather than leaving the tag out.
   */
  clearOptIns = (): Promise<void> => this.updateOptIns(new Map());

  /** Takes the themes over from the account where the provider doesn't know them yet. */
  async loadOptIns(): Promise<void> {
    // Without the permission for notifications the themes are emptied, and the account isn't
    // asked.
    if (!(await pushNotificationService().hasNotificationPermissions())) return this.clearOptIns();
    const known = (await pushProvider().tags()).get(thematicOptIns);
    // Themes the provider already knows win over those of the account, unless an outdated tag is
    // among them. With 'deals' in the list, the whole list is cleared and read anew from the
    // account.
    if (known && !outdatedTags.some((tag) => known.includes(tag))) return;
    if (known) await this.clearOptIns();
    const { response } = await accountSdk().getOptIn();
    const optIns = response?.page.optInsBlock.flatMap((block) => block.optIns);
    // Without a response nothing is sent, so themes cleared just above stay empty until a later
    // load.
    if (optIns) await this.updateOptIns(new Map(optIns.map(({ id, isActive }) => [id, isActive])));
  }

  trackPage(pageName: string): void {
    this.#track({ name: 'visited_screen', label: pageName });
  }
  trackStartedPurchasedItem(item: string): void {
    this.#track({ name: 'started_purchased_item', tags: [item] });
  }
  trackVisitedCatalogProduct({ category, title }: CatalogDescriptionApiResponse): void {
    this.#track({ name: 'visited_catalog_product', label: `Carte-${category}`, data: { page: title } });
  }
  trackPopinRatingApp(): void {
    this.#track({ name: 'popin_rating_app' });
  }

  /**
   * An order gives a single event: several items share one with all their names, a lone trip has
   * its details, and another lone item gives its type and name. An empty order gives none.
   */
  async trackBoughtProduct(order: FinalizedOrder): Promise<void> {
    if (!this.#hasConsent) return;
    const hashedEmail = getHashedEmail(order);
    // The order may carry an email hash where no account does. Only the attribute is updated, not
    // the identifier.
    if (hashedEmail) await pushProvider().updateUser({ attributes: { hashedemail: hashedEmail } });
    const { items } = order;
    const [first] = items;
    if (!first) return;
    if (items.length > 1) {
      const tags = items.map(getItemName);
      this.#track({ name: 'bought_multiple_items', data: { product_count: tags.length }, tags });
    } else if (first.type === 'TRIP') {
      const { fareNames, travelClasses, departures, destinations } = getProductData(order);
      this.#track({
        name: 'bought_single_trip',
        label: getTransporterName(order),
        data: { fare_name: fareNames, travel_class: travelClasses, departure: departures, destination: destinations },
      });
    } else {
      this.#track({ name: 'bought_single_product', label: first.type, data: { product_name: getItemName(first) } });
    }
  }

  /**
   * Read afresh for each update, so a change of name, theme or tickets is picked up without a
   * listener. A missing name is left out, while a missing theme counts as 'system'.
   */
  #readUser() {
    const { emailStronger, themeMode, importedTickets } = storageSdk();
    const name = userSdk().state.account?.personalData.firstname;
    return {
      hashedEmail: emailStronger.get(),
      attributes: {
        ...(name && { first_name: name }),
        appearance: themeMode.get() ?? 'system',
        imported_tickets: importedTickets.get(),
      },
    };
  }

  /**
   * The last gate for events: the trackers above can be called without checking consent
   * themselves.
   */
  #track(event: PushProviderEvent): void {
    if (this.#hasConsent) pushProvider().trackEvent(event);
    else log('debug', `${event.name} was not tracked because the user did not consent`);
  }
}

export const batchService = service(() => new BatchService());
