import { currentLocale } from '#/i18n';

/** The user's language, in the form in which `Intl` takes it. */
export const language = (): string => currentLocale().replace('_', '-');
