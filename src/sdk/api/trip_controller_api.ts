import { AppleWallet, GoogleWallet } from '#/sdk_model/account/wallet_pass';
import { CheckinRequest } from '#/sdk_model/trips/checkin';
import { TripList } from '#/sdk_model/trips/trip_list';
import {
  FromInventoriesTripRequest,
  ImportTripRequest,
  SendTripsHistoryRequest,
  SendTripsHistorySuccess,
  TripRequest,
} from '#/sdk_model/trips/trip_requests';
import { get, post, put } from './endpoint';

export const tripControllerApi = {
  pullTrips: post('/api/v1/trips', TripRequest, TripList),
  checkin: put('/api/v1/trip/{id}/{journeyType}/checkin', CheckinRequest, TripList),
  sendTripsHistory: post('/api/v1/trips/findref', SendTripsHistoryRequest, SendTripsHistorySuccess),
  getTripByCriteriaFromInventories: post('/api/v1/trips/trips-from-inventories', FromInventoriesTripRequest, TripList),
  getTripByCriteria: post('/api/v1/trips/trips-by-criteria', ImportTripRequest, TripList),
  getTripV2: get('/api/v2/trip/{id}', TripList),
  getTripPass: get('/api/v1/tripPass/{nom}/{reference}', TripList),
  getTripGoogleWalletPass: get('/api/v1/trips/{tripId}/google-wallet-pass', GoogleWallet),
  getTripAppleWalletPass: get('/api/v1/trips/{tripId}/apple-wallet-passes', AppleWallet),
  getTripUnitaryAppleWalletPass: get('/api/v1/trips/{tripId}/apple-wallet-passes/{passId}', AppleWallet),
};
