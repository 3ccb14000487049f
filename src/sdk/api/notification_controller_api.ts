import {
  ProactiveExchangeRequest,
  ProactiveExchangeSuccess,
} from '#/sdk_model/after_sale/proactive_exchange_and_first_class_upgrade';
import { post } from './endpoint';

export const notificationControllerApi = {
  proactiveExchangeEvent: post(
    '/api/v1/notification/proactiveExchange',
    ProactiveExchangeRequest,
    ProactiveExchangeSuccess,
  ),
};
