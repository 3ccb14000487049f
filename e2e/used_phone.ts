import type { BrowserContextOptions } from 'playwright';

type Storage = Exclude<BrowserContextOptions['storageState'], string | undefined>;

/** What the app keeps once it has introduced itself. */
const known = { onboarding: true, 'launch-count': 5, 'consent-platform': [] };

/** A phone on which the app at that address has been used before. */
export function usedPhone(url: string): BrowserContextOptions {
  const records = Object.entries(known).map(([key, value]) => ({ key, value }));
  const stores = [{ name: 'values', autoIncrement: false, indexes: [], records }];
  const origin = {
    origin: new URL(url).origin,
    localStorage: [],
    indexedDB: [{ name: 'preferences', version: 1, stores }],
  };
  return {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'fr-FR',
    storageState: { cookies: [], origins: [origin] } satisfies Storage,
  };
}
