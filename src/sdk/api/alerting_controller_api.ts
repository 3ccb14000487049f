import {
  LowPriceAlertCreationRequest,
  LowPriceAlertCreationSuccess,
  LowPriceAlertDeletionSuccess,
  LowPriceAlertsSuccess,
} from '#/sdk_model/alerts/low_price_alert';
import {
  LowPriceAlertEligibilityRequest,
  LowPriceAlertOdEligibilitySuccess,
  LowPriceAlertScheduleEligibilitySuccess,
} from '#/sdk_model/alerts/low_price_alert_eligibility';
import {
  AlertCreationSuccess,
  SalesOpeningAlertCreationRequest,
} from '#/sdk_model/alerts/sales_opening_and_train_opening_alert';
import { VondoAlertCreation } from '#/sdk_model/alerts/vondo_alert_creation';
import {
  VondoAlertDeletionResponseSuccess,
  VondoAlertsSuccess,
} from '#/sdk_model/alerts/vondo_alert_list_and_deletion';
import { get, post, remove } from './endpoint';

export const alertingControllerApi = {
  getLowPriceAlerts: get('/api/v1/alerting/low-price-alert', LowPriceAlertsSuccess),
  createLowPriceAlert: post(
    '/api/v1/alerting/low-price-alert',
    LowPriceAlertCreationRequest,
    LowPriceAlertCreationSuccess,
  ),
  deleteLowPriceAlert: remove('/api/v1/alerting/low-price-alert/{alertId}', LowPriceAlertDeletionSuccess),
  checkLowPriceAlertOdEligibility: post(
    '/api/v1/alerting/low-price-alert/check/od',
    LowPriceAlertEligibilityRequest,
    LowPriceAlertOdEligibilitySuccess,
  ),
  checkLowPriceAlertScheduleEligibility: post(
    '/api/v1/alerting/low-price-alert/check/schedule',
    LowPriceAlertEligibilityRequest,
    LowPriceAlertScheduleEligibilitySuccess,
  ),
  createSalesOpeningAlert: post(
    '/api/v1/alerting/sales-opening',
    SalesOpeningAlertCreationRequest,
    AlertCreationSuccess,
  ),
  createVondoAlert: post('/api/v1/alerting/vondo', VondoAlertCreation, AlertCreationSuccess),
  getVondoAlerts: get('/api/v1/alerting/vondo/alert', VondoAlertsSuccess),
  getVondoAutoBookings: get('/api/v1/alerting/vondo/auto-booking', VondoAlertsSuccess),
  deleteVondoAlert: remove('/api/v1/alerting/vondo/alert/{alertId}', VondoAlertDeletionResponseSuccess),
  deleteVondoAutoBooking: remove('/api/v1/alerting/vondo/auto-booking/{alertId}', VondoAlertDeletionResponseSuccess),
};
