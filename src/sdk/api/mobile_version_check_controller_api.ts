import { MobileCheckVersionIncitement } from '#/sdk_model/account/features_and_version';
import { nothing } from '#/sdk_model/model';
import { get, post } from './endpoint';

export const mobileVersionCheckControllerApi = {
  checkVersion: post('/api/v1/check-version', nothing, nothing),
  getIncitement: get('/api/v1/incitement', MobileCheckVersionIncitement),
};
