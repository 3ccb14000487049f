import { preferences } from '#/platform/preferences';
import type { Router } from '#/platform/router/router';
import { service } from '#/platform/service';
import { Channel } from '#/platform/state';
import { ConsentNotice, ConsentPreferences } from './consent_pages';

/** The outside service that asks passengers who may learn of them, and keeps the answer. */
export interface ConsentPlatform {
  readonly isReady: boolean;
  /** Completes when the answers given so far are known. */
  start(): Promise<void>;
  /** Whether the passenger has yet to be asked. */
  shouldConsentBeCollected(): boolean;
  /** Both complete once the passenger has left the page. */
  showNotice(router: Router): Promise<void>;
  showPreferences(router: Router): Promise<void>;
  /** Nobody as long as the passenger hasn't agreed. */
  readonly consentedVendors: readonly string[];
  /** The answer in the form that other services take. */
  readonly consentString: string;
  readonly changes: Channel<void>;
}

const key = 'consent-platform';

/** Asks on pages of the app's own and keeps the answer on the device. */
export class OwnConsentPlatform implements ConsentPlatform {
  isReady = false;
  readonly changes = new Channel<void>();

  async start(): Promise<void> {
    await preferences().opened;
    this.isReady = true;
  }

  shouldConsentBeCollected = (): boolean => preferences().get(key) === undefined;
  showNotice = async (router: Router): Promise<void> => this.#keep(await router.push(ConsentNotice()));
  showPreferences = async (router: Router): Promise<void> =>
    this.#keep(await router.push(ConsentPreferences({ consentedVendors: this.consentedVendors })));

  get consentedVendors(): readonly string[] {
    const answer = preferences().get(key);
    return Array.isArray(answer) ? answer : [];
  }
  get consentString(): string {
    return this.shouldConsentBeCollected() ? '' : btoa(this.consentedVendors.join());
  }

  #keep(answer: readonly string[] | undefined): void {
    if (!answer) return;
    void preferences().set({ [key]: answer });
    this.changes.add();
  }
}

export const consentPlatform = service<ConsentPlatform>(() => new OwnConsentPlatform());
