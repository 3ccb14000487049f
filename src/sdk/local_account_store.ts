import { service } from '#/platform/service';
import { DisplayCardCode } from '#/sdk_model/account_profile/card_code';
import { text } from '#/sdk_model/model';
import { LocalStore } from './local_store';

/** What can be shown of the account without a network. It goes when the passenger signs out. */
export class LocalAccountStore {
  readonly display = new LocalStore('store.account.cardsBarcode.display', DisplayCardCode);
  readonly profilePicture = new LocalStore('store.account.picture', text);
}

export const localAccountStore = service(() => new LocalAccountStore());
