import { AvailableSeatRequest, AvailableSeatResponse } from '#/sdk_model/offers/available_seats';
import { post } from './endpoint';

export const availableSeatControllerApi = {
  getAvailableSeat: post('/api/v1/availableseat', AvailableSeatRequest, AvailableSeatResponse),
};
