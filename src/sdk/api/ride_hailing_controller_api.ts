import {
  RideHailingEstimatesRequest,
  RideHailingEstimatesResponse,
  RideHailingPlace,
  RideHailingSearchIdEstimates,
  RideHailingSearchRequiredInfos,
} from '#/sdk_model/places/ride_hailing_search_and_estimates';
import { get, post } from './endpoint';

export const rideHailingControllerApi = {
  postEstimates: post('/api/v1/ridehailing/estimates', RideHailingEstimatesRequest, RideHailingSearchIdEstimates),
  getEstimatesById: get('/api/v1/ridehailing/estimates/{id}', RideHailingEstimatesResponse),
  getGeolocById: get('/api/v1/ridehailing/geolocation/{id}', RideHailingPlace),
  getAddressByGeoloc: get('/api/v1/ridehailing/address?latitude&longitude', RideHailingPlace),
  getInfoRequiredForOrder: get('/api/v1/ridehailing/search-infos-required', RideHailingSearchRequiredInfos),
};
