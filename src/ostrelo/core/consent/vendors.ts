/** How the consent platform calls those who would learn of the passenger. */
export const vendors = {
  ads: 'google',
  app: 'c:railvo-h7Qk2LmP',
  attribution: 'c:adjust-Xw4Rt9Bz',
  push: 'c:push-N3vYc8Ds',
  uxAnalytics: 'c:uxanalyti-Jf6Ga1Ke',
  abTests: 'c:abtests-Tp5Uh2Vo',
  audience: 'c:omniture-adobe-analytics',
} as const;

export type Vendor = keyof typeof vendors;
