import type { User } from '#/sdk/user_sdk';

export const isAccountOwner = ({ account }: User, customerId: string | undefined): boolean =>
  customerId !== undefined && customerId === account?.accountId;

/** Whether the passenger has to sign in again before they get staff fares. */
export function isPomviExpired({ account, pomvi }: User): boolean {
  if (!account || !pomvi) return false;
  const { lastTokenExpiresAt: end, type } = pomvi;
  return end ? Temporal.ZonedDateTime.compare(end, Temporal.Now.zonedDateTimeISO()) < 0 : type === 'AGENT';
}
