/*
 * Shows what a sales alert would cover, takes the fields it needs and closes with the outcome. One
 * hook supplies both the submit handler and the props of the fields, and the button in the page's
 * footer submits through `create` because the form wraps the whole page. The texts and the trip
 * come ready-made in `suggestion`; `isForOneTrain` only chooses between two layouts of them.
 */
import { showSnackbar } from '#/design_system/widgets/components/snackbar';
import { Button } from '#/design_system/widgets/forms/button';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { JourneySummary } from '#/design_system/widgets/journeys/journey_summary';
import { TripSummary } from '#/design_system/widgets/journeys/trip_summary';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { useClose } from '#/platform/router/view';
import { SalesAlertFields, useSalesAlert } from './sales_alert_form';
import { type SalesAlertArgs, SalesAlertSubscriptionRouter } from './sales_alert_pages';
import css from './sales_alert.module.css';

/** Has the passenger told when more trains, or a given one, are sold. */
export default function SalesAlertSubscriptionScreen({
  alert,
  email,
  suggestion,
  isForOneTrain = false,
}: SalesAlertArgs) {
  const close = useClose(SalesAlertSubscriptionRouter);
  const { create, fields } = useSalesAlert({
    alert,
    email,
    clickEvent: 'ClicAlerteResaMoreTrain',
    // The message comes first, then the screen closes, handing `subscribed` to `close` as the
    // outcome.
    onCreated(subscribed, message) {
      showSnackbar({ text: message, tone: 'positive' });
      close(subscribed);
    },
  });
  const { modalMessage, tripDetails, emailLabel, descriptionLabel } = suggestion;
  // `schedule` may be missing, hence the `?.` on both times below: the summary of one train then
  // shows its stations without times. The layout for a whole trip doesn't use it.
  const { origin, destination, dateLabel, schedule } = tripDetails;

  return (
    <InputForm onSubmit={create}>
      <Page
        title={i18n('alertCreationTitle')}
        footer={<Button type="submit">{i18n('salesOpening_createTheAlert')}</Button>}
      >
        <div className={css.page}>
          {isForOneTrain ? <b>{modalMessage}</b> : <p>{modalMessage}</p>}
          {isForOneTrain ? (
            <JourneySummary
              date={dateLabel}
              departure={{ station: origin, time: schedule?.departure }}
              arrival={{ station: destination, time: schedule?.arrival }}
              hasDivider={false}
            />
          ) : (
            <TripSummary origin={origin} destination={destination} outwardDate={dateLabel} />
          )}
          {isForOneTrain && <b>{emailLabel}</b>}
          <SalesAlertFields {...fields}>{isForOneTrain && <p>{descriptionLabel}</p>}</SalesAlertFields>
        </div>
      </Page>
    </InputForm>
  );
}
