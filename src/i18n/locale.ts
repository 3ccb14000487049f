const languages = ['fr', 'de', 'en', 'es', 'it', 'nl'];

/** The first of the device's languages that the app speaks, else French. The page's head runs this on its own, too. */
export const chooseLocale = (preferred: readonly string[], spoken: readonly string[] = languages): string =>
  preferred.map((tag) => tag.toLowerCase().split(/[-_]/)[0]!).find((language) => spoken.includes(language)) ?? 'fr';
