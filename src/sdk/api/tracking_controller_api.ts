import { json, nothing } from '#/sdk_model/model';
import { TrackingIdfmOrderRequest } from '#/sdk_model/tracking/idfm_orders';
import { LocationTrackerRequest } from '#/sdk_model/tracking/location_tracking';
import { TrackedEventRequest, TrackedFrontError } from '#/sdk_model/tracking/tracked_events';
import {
  TrackingRequest,
  TrackingResponseSuccess,
  TrackingUpdateConsentRequest,
  TrackingVendorsResponseSuccess,
} from '#/sdk_model/tracking/tracking_requests_and_responses';
import { get, post } from './endpoint';

export const trackingControllerApi = {
  trackPositions: post('/api/v1/t/events/locations', LocationTrackerRequest, TrackingResponseSuccess),
  trackError: post('/api/v1/t/errors/{type}', TrackedFrontError, TrackingResponseSuccess),
  trackUserActionEvent: post('/api/v1/t/events/user-action', TrackedEventRequest, TrackingResponseSuccess),
  trackPage: post('/api/v1/t/pages/{pageName}', TrackingRequest, TrackingResponseSuccess),
  trackEvents: post('/api/v1/t/events', TrackedEventRequest, TrackingResponseSuccess),
  trackIdfmOrder: post('/api/v1/t/idfm/order', TrackingIdfmOrderRequest, TrackingResponseSuccess),
  updateWithConsent: post('/api/v1/t/update-consent', TrackingUpdateConsentRequest, TrackingResponseSuccess),
  updateConsents: post('/api/v1/t/consentedVendors', nothing, json),
  getS2sVendors: get('/api/v1/t/vendors/s2s', TrackingVendorsResponseSuccess),
};
