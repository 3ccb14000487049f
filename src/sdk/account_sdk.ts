import { service } from '#/platform/service';
import type { DisplayAccount } from '#/sdk_model/account_pages/display_account_response_success';
import { TripInformation, TripRequest } from '#/sdk_model/trips/trip_requests';
import { accountControllerApi as api } from './api/account_controller_api';
import { andThen, type SdkResponse } from './sdk_response';
import { trackingSdk } from './tracking_sdk';
import { tripSdk } from './trip_sdk';
import { userSdk } from './user_sdk';

/** Takes the account over from an answer that shows it, unless the passenger has signed out meanwhile. */
function keepAccount({ response }: SdkResponse<{ readonly display: DisplayAccount }>): void {
  const account = response?.display.account;
  if (account && userSdk().state.refreshToken) void userSdk().updateAccount(account);
}

/** For what the backend sends to one phone. */
const from = (installationId: string | undefined) => ({ headers: { 'x-batch-installation-id': installationId } });

/** The passenger's account: who they are, whom they travel with, their cards, and what they want to hear of. */
export class AccountSdk {
  displayAccount = andThen(api.displayAccount, keepAccount);
  displayPicture = api.getPicture;
  displayCardCode = api.displayCardCode;
  displayCardCodeOnly = api.displayCardCodeOnly;
  getLoyaltyCardGoogleWalletPass = api.getLoyaltyCardGoogleWalletPass;
  getLoyaltyCardAppleWalletPass = api.getLoyaltyCardAppleWalletPass;

  searchAccount = api.searchAccount;
  createAccount = andThen(api.createAccount, ({ response }) =>
    trackingSdk().updateEmails(response?.emailHidden, response?.emailStrong, response?.emailStronger),
  );
  deleteAccount = api.deleteAccount;

  updatePersonalInfo = andThen(api.updatePersonalInfo, keepAccount);
  updateEnterpriseCode = andThen(api.updateEnterpriseCode, keepAccount);
  updatePaymentCard = andThen(api.updatePaymentCard, keepAccount);
  deletePaymentCard = andThen(api.deletePaymentCard, keepAccount);
  updateAccountCard = andThen(api.updateCard, keepAccount);
  deleteCard = andThen(api.deleteCard, keepAccount);

  addCompanion = andThen(api.addCompanion, keepAccount);
  updateCompanion = andThen(api.updateCompanion, keepAccount);
  deleteCompanion = andThen(api.deleteCompanion, keepAccount);
  updateCompanionCards = andThen(api.updateCompanionCards, keepAccount);
  deleteCompanionCard = andThen(api.deleteCompanionCard, keepAccount);
  /** Of a companion who isn't saved yet. */
  updateNewCompanionCards = andThen(api.updateNewCompanionCards, keepAccount);
  deleteNewCompanionCard = andThen(api.deleteNewCompanionCard, keepAccount);
  addPet = andThen(api.addPet, keepAccount);
  updatePet = andThen(api.updatePet, keepAccount);
  deletePet = andThen(api.deletePet, keepAccount);

  updateNewsletter = andThen(
    (market: string) => api.updateGenericNewsletter({ isSubscriber: true, market }),
    keepAccount,
  );
  unsubscribeAllNewsletters = andThen(api.unsubscribeAllNewsletters, keepAccount);

  getOptIn = api.getOptIns;
  updateOptIn = (installationId: string | undefined, optIn: string, newState: boolean) =>
    api.updateOptIn({ newState, optIn }, from(installationId));
  getForceContextualNumberOptIn = api.getForceContextualNumberOptIn;
  updateForceContextualNumberOptIn = api.updateForceContextualNumberOptIn;
  /** Announcements made on board: the backend hears which trips they are wanted for. */
  getDozOptIn = api.getDozOptIn;
  updateDozOptIn(installationId: string | undefined, newState: boolean) {
    const trips = tripSdk()
      .getAllStoredTrips()
      .all.filter(({ status }) => status !== 'PASSED' && status !== 'CANCELLED')
      .flatMap(({ trip }) => (trip ? [new TripInformation({ tripId: trip.id })] : []));
    const tripRequest = new TripRequest({ cancelledTrips: [], passedTrips: [], trips });
    return api.updateDozOptIn({ newState, tripRequest }, from(installationId));
  }
}

export const accountSdk = service(() => new AccountSdk());
