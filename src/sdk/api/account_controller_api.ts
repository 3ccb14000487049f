import { AccountPictureResponseSuccess } from '#/sdk_model/account/account';
import { CardCodeOnlyResponseSuccess, CardCodeResponseSuccess } from '#/sdk_model/account/account_card';
import {
  CreateAccountRequest,
  CreateAccountResponseSuccess,
  DeleteAccountResponseSuccess,
  SearchAccountRequest,
  SearchAccountResponseSuccess,
} from '#/sdk_model/account/account_creation';
import {
  DeleteCardAccountRequest,
  UpdateAccountResponseSuccess,
  UpdateCardAccountRequest,
  UpdateEnterpriseCodeAccountRequest,
  UpdatePersonalInfoAccountRequest,
} from '#/sdk_model/account/card_and_profile_requests';
import {
  AddCompanionAccountRequest,
  AddPetAccountRequest,
  DeleteCompanionAccountRequest,
  DeleteCompanionCardAccountRequestAddCompanionAccountRequest,
  DeleteCompanionCardAccountRequestUpdateCompanionAccountRequest,
  DeletePetAccountRequest,
  UpdateCompanionAccountRequest,
  UpdateCompanionCardsAccountRequestAddCompanionAccountRequest,
  UpdateCompanionCardsAccountRequestUpdateCompanionAccountRequest,
  UpdatePetAccountRequest,
} from '#/sdk_model/account/companion_and_pet_requests';
import {
  UpdateDozOptInRequest,
  UpdateForceContextualNumberOptInRequest,
  UpdateGenericNewsletterAccountRequest,
  UpdateOptInAccountResponseSuccess,
  UpdateOptInRequest,
} from '#/sdk_model/account/newsletters_and_opt_ins';
import { DeletePaymentCardAccountRequest, UpdatePaymentCardAccountRequest } from '#/sdk_model/account/payment_card';
import { AccountMeResponseSuccess } from '#/sdk_model/account/session';
import { AppleWallet, GoogleWallet } from '#/sdk_model/account/wallet_pass';
import { DisplayAccountResponseSuccess } from '#/sdk_model/account_pages/display_account_response_success';
import {
  DisplayDozOptInAccountResponseSuccess,
  DisplayForceContextualNumberOptInAccountResponseSuccess,
  DisplayOptInAccountResponseSuccess,
} from '#/sdk_model/account_pages/opt_in_pages';
import { get, post, put, remove } from './endpoint';

export const accountControllerApi = {
  getOptIns: get('/api/v1/accounts/optIns', DisplayOptInAccountResponseSuccess),
  updateOptIn: put('/api/v1/accounts/optIn', UpdateOptInRequest, UpdateOptInAccountResponseSuccess),
  getDozOptIn: get('/api/v1/accounts/optIn/doz', DisplayDozOptInAccountResponseSuccess),
  searchAccount: post('/api/v1/accounts/search', SearchAccountRequest, SearchAccountResponseSuccess),
  getForceContextualNumberOptIn: get(
    '/api/v1/accounts/optIn/forceContextualNumber',
    DisplayForceContextualNumberOptInAccountResponseSuccess,
  ),
  displayCardCodeOnly: get('/api/v1/accounts/card-code-only', CardCodeOnlyResponseSuccess),
  displayCardCode: get('/api/v1/accounts/card-code', CardCodeResponseSuccess),
  displayAccount: get('/api/v1/accounts/display', DisplayAccountResponseSuccess),
  me: get('/api/v1/accounts/me', AccountMeResponseSuccess),
  getPicture: get('/api/v1/accounts/picture', AccountPictureResponseSuccess),
  updatePersonalInfo: post(
    '/api/v1/accounts/personal-info',
    UpdatePersonalInfoAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  updateEnterpriseCode: post(
    '/api/v1/accounts/enterprise-code',
    UpdateEnterpriseCodeAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  createAccount: post('/api/v1/accounts', CreateAccountRequest, CreateAccountResponseSuccess),
  deleteAccount: remove('/api/v1/accounts', DeleteAccountResponseSuccess),
  addCompanion: post('/api/v1/accounts/companions/add', AddCompanionAccountRequest, UpdateAccountResponseSuccess),
  updateCompanion: post(
    '/api/v1/accounts/companions/update',
    UpdateCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  deleteCompanion: post(
    '/api/v1/accounts/companions/delete',
    DeleteCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  updateNewCompanionCards: post(
    '/api/v1/accounts/companions/add/cards/update',
    UpdateCompanionCardsAccountRequestAddCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  deleteNewCompanionCard: post(
    '/api/v1/accounts/companions/add/cards/delete',
    DeleteCompanionCardAccountRequestAddCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  updateCompanionCards: post(
    '/api/v1/accounts/companions/cards/update',
    UpdateCompanionCardsAccountRequestUpdateCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  deleteCompanionCard: post(
    '/api/v1/accounts/companions/cards/delete',
    DeleteCompanionCardAccountRequestUpdateCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  addPet: post('/api/v1/accounts/pets/add', AddPetAccountRequest, UpdateAccountResponseSuccess),
  updatePet: post('/api/v1/accounts/pets/update', UpdatePetAccountRequest, UpdateAccountResponseSuccess),
  deletePet: post('/api/v1/accounts/pets/delete', DeletePetAccountRequest, UpdateAccountResponseSuccess),
  updateCard: post('/api/v1/accounts/card/update', UpdateCardAccountRequest, UpdateAccountResponseSuccess),
  deleteCard: post('/api/v1/accounts/cards/delete', DeleteCardAccountRequest, UpdateAccountResponseSuccess),
  updateDozOptIn: put('/api/v1/accounts/optIns/doz', UpdateDozOptInRequest, UpdateOptInAccountResponseSuccess),
  updateForceContextualNumberOptIn: put(
    '/api/v1/accounts/optIns/forceContextualNumber',
    UpdateForceContextualNumberOptInRequest,
    UpdateOptInAccountResponseSuccess,
  ),
  unsubscribeAllNewsletters: remove('/api/v1/accounts/newsletters', UpdateAccountResponseSuccess),
  updateGenericNewsletter: put(
    '/api/v1/accounts/newsletter-generic',
    UpdateGenericNewsletterAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  updatePaymentCard: post(
    '/api/v1/accounts/payment-cards',
    UpdatePaymentCardAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  deletePaymentCard: post(
    '/api/v1/accounts/payment-cards/delete',
    DeletePaymentCardAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  getLoyaltyCardGoogleWalletPass: get('/api/v1/accounts/loyalty-card/google-wallet-pass', GoogleWallet),
  getLoyaltyCardAppleWalletPass: get('/api/v1/accounts/loyalty-card/apple-wallet-pass', AppleWallet),
};
