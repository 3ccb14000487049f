import {
  SalesOpeningAlert,
  SalesOpeningAlertSuggestion,
} from '#/sdk_model/alerts/sales_opening_and_train_opening_alert';
import { NoTrainSuggestion } from '#/sdk_model/itinerary_results/train_opening_suggestions';
import type { Labels } from '../labels';
import type { Search } from '../state';
import type { Day } from './search_day';

/** Trains of Christmas Day are sold later than all others: so a passenger can ask to be told. */
export function salesOpeningFor(
  { day, all }: Day,
  { origin, destination }: Search,
  { texts }: Labels,
): SalesOpeningAlertSuggestion | undefined {
  if (all.length || !day.endsWith('-12-25')) return undefined;
  return new SalesOpeningAlertSuggestion({
    alert: new SalesOpeningAlert({
      date: day,
      optIn: 'SALES_OPENING',
      originDestinationKey: `${origin}-${destination}`,
      transporters: [],
    }),
    noTrainSuggestion: new NoTrainSuggestion({
      alreadySubscribed: false,
      buttonLabel: texts.salesOpening.button,
      emailLabel: texts.salesOpening.email,
      message: texts.salesOpening.message,
    }),
  });
}
