import {
  LogoutBackRequest,
  LogoutFrontResponse,
  RefreshTokenRequest,
  TokenRequest,
  UserAccountFound,
  UserAccountFoundV2,
} from '#/sdk_model/account/session';
import { json } from '#/sdk_model/model';
import { get, post } from './endpoint';

export const authenticationControllerApi = {
  logoutFront: get('/api/v1/logout/front?redirectUri&state', LogoutFrontResponse),
  logoutBack: post('/api/v1/logout/back', LogoutBackRequest, json),
  authenticate: post('/api/v1/authenticate/apply', TokenRequest, UserAccountFound),
  reauthenticateV2: post('/api/v2/reauthenticate', RefreshTokenRequest, UserAccountFoundV2),
};
