/*
 * Offers an alert for days at Christmas whose trains go on sale late, and confirms when one is
 * created. The two days are told apart by the end of the date text, and each gets its own kind of
 * suggestion around the same alert.
 */
import {
  AlertCreationSuccess,
  SalesOpeningAlert,
  SalesOpeningAlertSuggestion,
} from '#/sdk_model/alerts/sales_opening_and_train_opening_alert';
import { MoreTrainSuggestion, NoTrainSuggestion } from '#/sdk_model/itinerary_results/train_opening_suggestions';
import { TripDetails } from '#/sdk_model/trips/trip_details';
import type { Answers } from '../app';
import type { Labels } from '../labels';
import { instant } from '../railway/journeys';
import { stationById } from '../railway/timetable';
import type { Search } from '../state';
import type { Day } from './search_day';

export const salesOpening: Answers = {
  createSalesOpeningAlert: ({ labels }) => new AlertCreationSuccess({ message: labels.texts.salesOpening.created }),
};

/** Trains of Christmas Day, and some of the day after, are sold later than all others: so a passenger can ask to be told. */
export function salesOpeningFor(
  { day, all }: Day,
  { origin, destination }: Search,
  labels: Labels,
): SalesOpeningAlertSuggestion | undefined {
  const { button, email, message, more, moreDetails } = labels.texts.salesOpening;
  const texts = { buttonLabel: button, emailLabel: email };
  const alert = new SalesOpeningAlert({
    date: day,
    optIn: 'SALES_OPENING',
    originDestinationKey: `${origin}-${destination}`,
    transporters: [],
  });
  // Applies only while the 25th has no journeys at all; once some are found, the next check ends
  // in undefined.
  if (!all.length && day.endsWith('-12-25')) {
    const noTrainSuggestion = new NoTrainSuggestion({ ...texts, alreadySubscribed: false, message });
    return new SalesOpeningAlertSuggestion({ alert, noTrainSuggestion });
  }
  // From here on the day is the 26th, where the suggestion is for more trains and doesn't depend
  // on how many were found.
  if (!day.endsWith('-12-26')) return undefined;
  // The 0 stands for the start of the day, since only the date is shown.
  const tripDetails = new TripDetails({
    dateLabel: labels.day(instant(Temporal.PlainDate.from(day), 0)),
    destination: stationById(destination)!.label,
    origin: stationById(origin)!.label,
  });
  const moreTrainSuggestion = new MoreTrainSuggestion({
    ...texts,
    message: more,
    modalMessage: moreDetails,
    tripDetails,
  });
  return new SalesOpeningAlertSuggestion({ alert, moreTrainSuggestion });
}
