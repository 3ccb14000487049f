import { VehicleDetailsRequest, VehicleDetailsResult } from '#/sdk_model/traffic/vehicle_details';
import { post } from './endpoint';

export const vehicleDetailsControllerApi = {
  vehicleDetails: post('/api/v1/vehicle/detail', VehicleDetailsRequest, VehicleDetailsResult),
};
