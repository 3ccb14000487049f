import { currentLocale } from '#/i18n';

/** An amount as the passenger reads it: whole ones without decimals. */
export const toPrice = (amount: number, currency = 'EUR'): string =>
  amount.toLocaleString(currentLocale(), {
    style: 'currency',
    currency,
    trailingZeroDisplay: 'stripIfInteger',
  });
