import {
  RegularLineAddAlertSuccess,
  RegularLineAddSuccess,
  RegularLineAlertCreationRequest,
  RegularLineAlertUpdateRequest,
  RegularLineDeleteAlertSuccessV2,
  RegularLineDeleteSuccess,
  RegularLineGetSuccess,
  RegularLineUpdateAlertSuccess,
} from '#/sdk_model/alerts/regular_line';
import { nothing } from '#/sdk_model/model';
import { get, post, remove } from './endpoint';

export const regularLineControllerApi = {
  addRegularLine: post('/api/v1/favorite/line/{lineId}', nothing, RegularLineAddSuccess),
  getRegularLine: get('/api/v1/favorite/line/{lineId}', RegularLineGetSuccess),
  addAlert: post('/api/v1/favorite/line/{lineId}/alert', RegularLineAlertCreationRequest, RegularLineAddAlertSuccess),
  updateAlert: post(
    '/api/v1/favorite/regularLine/{regularLineId}/alert',
    RegularLineAlertUpdateRequest,
    RegularLineUpdateAlertSuccess,
  ),
  deleteAlertV2: remove(
    '/api/v2/favorite/regularLine/{regularLineId}/alert/{alertId}',
    RegularLineDeleteAlertSuccessV2,
  ),
  deleteRegularLine: remove('/api/v1/favorite/line/{lineId}', RegularLineDeleteSuccess),
};
