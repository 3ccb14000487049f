import { sheet, step } from '#/platform/router/page';
import type { SalesOpeningAlert } from '#/sdk_model/alerts/sales_opening_and_train_opening_alert';
import type { MoreTrainSuggestion } from '#/sdk_model/itinerary_results/train_opening_suggestions';

export interface SalesAlertArgs {
  readonly alert: SalesOpeningAlert;
  /** The passenger's, if it is known. */
  readonly email: string | undefined;
  readonly suggestion: MoreTrainSuggestion;
  /** Whether the alert is for one train, rather than for all of a day. */
  readonly isForOneTrain?: boolean;
}

/** Gives the address that the alert will go to, or nothing when none was created. */
export const SalesAlertSubscriptionRouter = sheet<void, string>('sale/sales-alert');
export const SalesAlertSubscriptionScreenRoute = step<SalesAlertArgs>(
  '',
  () => import('./sales_alert_subscription_screen'),
);
