import { credentials } from '#/platform/credentials';
import { Lock } from '#/platform/lock';
import { preferences } from '#/platform/preferences';
import { service } from '#/platform/service';
import { Cubit } from '#/platform/state';
import type { Account } from '#/sdk_model/account/account';
import type { Pomvi } from '#/sdk_model/account/staff_travel_account';
import { deserialize, type Kind, serialize, type ValueOf } from '#/sdk_model/model';
import { log } from './log';
import { storageSdk } from './storage_sdk';

/** Who uses the app. Someone who isn't signed in has no account. */
export interface User {
  readonly id: string;
  readonly account?: Account | undefined;
  /** The staff-travel profile. */
  readonly pomvi?: Pomvi | undefined;
  /** Goes along with requests, for an hour or so. */
  readonly accountToken?: string | undefined;
  /** Gets the next account token. */
  readonly refreshToken?: string | undefined;
}

export interface Tokens {
  readonly idToken: string;
  readonly refreshToken: string;
  /** Seconds. */
  readonly expireIn: number;
}

const accountTokenName = 'id-account-token';
const refreshTokenName = 'refresh-account-token';

/** The session, as the device knows it. */
export class UserSdk extends Cubit<User> {
  /** Orders what changes the session. Its holder hands the ticket on to the requests that it sends. */
  readonly lock = new Lock();
  #opened: Promise<void> | undefined;

  constructor() {
    super({ id: crypto.randomUUID() });
  }

  /** Completes once the session is known that the device keeps. */
  init(): Promise<void> {
    return (this.#opened ??= this.#read());
  }
  /** Another tab may have signed out or got new tokens. */
  async reload(): Promise<void> {
    const { accountTokenExpirationDate, accountId, userAccount, userPomvi } = storageSdk();
    await preferences().reload([accountTokenExpirationDate, accountId, userAccount, userPomvi].map(({ key }) => key));
    await this.#read();
  }
  async #read(): Promise<void> {
    const tokens = Promise.all([credentials().get(accountTokenName), credentials().get(refreshTokenName)]);
    await preferences().opened;
    const { userAccount, userPomvi } = storageSdk();
    const [[accountToken, refreshToken], account, pomvi] = await Promise.all([
      tokens,
      // Most visitors aren't signed in, and don't need these types.
      read(userAccount.get(), async () => (await import('#/sdk_model/account/account')).Account),
      read(userPomvi.get(), async () => (await import('#/sdk_model/account/staff_travel_account')).Pomvi),
    ]);
    this.emit({ ...this.state, account, pomvi, accountToken, refreshToken });
    // The app may have ended in the middle of signing out.
    if (!accountToken && !refreshToken && this.lastKnownAccountId) await this.logout();
  }

  get isUserConnected(): boolean {
    return this.state.account?.accountId !== undefined;
  }
  /** Also known while the account itself is not. */
  get lastKnownAccountId(): string | undefined {
    return this.state.account?.accountId ?? storageSdk().accountId.get();
  }
  get mustRefreshAccount(): boolean {
    return !!this.state.refreshToken && !this.state.account;
  }
  get mustReauthenticate(): boolean {
    return this.state.accountToken ? this.isAccountTokenExpired : !!this.state.refreshToken;
  }
  /** Early, so that no token expires on its way. */
  get isAccountTokenExpired(): boolean {
    const end = Date.parse(storageSdk().accountTokenExpirationDate.get() ?? '');
    return !(Date.now() + 120_000 <= end);
  }

  async updateAccount(account: Account): Promise<void> {
    const { userAccount, accountId } = storageSdk();
    this.emit({ ...this.state, account });
    await preferences().set({
      [userAccount.key]: JSON.stringify(serialize(account)),
      ...(account.accountId !== undefined && { [accountId.key]: account.accountId }),
    });
  }
  async updatePomvi(pomvi: Pomvi): Promise<void> {
    this.emit({ ...this.state, pomvi });
    await storageSdk().userPomvi.set(JSON.stringify(serialize(pomvi)));
  }
  async updateTokens({ idToken, refreshToken, expireIn }: Tokens): Promise<void> {
    // Together, as the old refresh token may be worth nothing from now on.
    await credentials().set({ [accountTokenName]: idToken, [refreshTokenName]: refreshToken });
    void storageSdk().accountTokenExpirationDate.set(new Date(Date.now() + expireIn * 1000).toISOString());
    this.emit({ ...this.state, accountToken: idToken, refreshToken });
  }
  async invalidateToken(): Promise<void> {
    this.emit({ ...this.state, accountToken: undefined });
    await credentials().set({ [accountTokenName]: undefined });
  }

  async logout(): Promise<void> {
    const { accountTokenExpirationDate, accountId, userAccount, userPomvi } = storageSdk();
    this.emit({ id: this.state.id });
    await credentials().set({ [accountTokenName]: undefined, [refreshTokenName]: undefined });
    await preferences().remove([
      ...[userAccount, userPomvi, accountTokenExpirationDate, accountId].map(({ key }) => key),
      ...preferences().keys('store.account.'),
    ]);
  }
  async logoutPomvi(): Promise<void> {
    this.emit({ ...this.state, pomvi: undefined });
    await storageSdk().userPomvi.remove();
  }
}

export const userSdk = service(() => new UserSdk());

async function read<K extends Kind>(json: string | undefined, type: () => Promise<K>): Promise<ValueOf<K> | undefined> {
  if (!json) return undefined;
  try {
    return deserialize(await type(), JSON.parse(json));
  } catch (error) {
    log('warn', 'An error occurred during user deserialization: ', error);
    return undefined;
  }
}
