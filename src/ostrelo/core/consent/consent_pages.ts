import { modal } from '#/platform/router/page';

/** The answer are the vendors that the passenger agrees to; there is none when they leave without one. */
type Answer = readonly string[];

export const ConsentNotice = modal<void, Answer>(() => import('./consent_notice'), { open: 0.6 });
export const ConsentPreferences = modal<{ consentedVendors: Answer }, Answer>(() => import('./consent_preferences'));
