import { type ReactNode, useState } from 'react';
import { Input } from '#/design_system/widgets/forms/inputs/input';
import { inputEmailDescriptor } from '#/design_system/widgets/forms/inputs/input_descriptors';
import { Message } from '#/design_system/widgets/shapes/message';
import { i18n } from '#/i18n';
import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { toFrontErrorTitle } from '#/ostrelo/core/errors/sdk_error_alert';
import { ToggleNotification } from '#/ostrelo/shared/notifications/toggle_notification';
import { alertingControllerApi } from '#/sdk/api/alerting_controller_api';
import type { SdkError } from '#/sdk/sdk_error';
import type { SalesOpeningAlert } from '#/sdk_model/alerts/sales_opening_and_train_opening_alert';
import css from './sales_alert.module.css';

type Options = {
  alert: SalesOpeningAlert;
  /** The passenger's, if it is known. */
  email: string | undefined;
  clickEvent: 'ClicAlerteResaNoTrain' | 'ClicAlerteResaMoreTrain';
  onCreated: (email: string, message: string) => void;
};

/** What the form for an alert holds, and what submitting it does. */
export function useSalesAlert({ alert, email: known = '', clickEvent, onCreated }: Options) {
  const [email, setEmail] = useState(known);
  const [shouldNotifyMobile, setShouldNotifyMobile] = useState(false);
  const [error, setError] = useState<SdkError>();

  async function create() {
    const answer = await alertingControllerApi.createSalesOpeningAlert({ alert, email, shouldNotifyMobile });
    if (answer.error) return setError(answer.error);
    trackingService().trackClickEvent(clickEvent, { pageName: 'Devis', allowDeferred: false });
    onCreated(email, answer.response.message);
  }
  return { create, fields: { optIn: alert.optIn, email, setEmail, setShouldNotifyMobile, error } };
}

type Props = ReturnType<typeof useSalesAlert>['fields'] & {
  /** What the fields lie on. */
  on?: 'background' | 'surface';
  /** Follows the fields. */
  children?: ReactNode;
};

/** Asks where to tell the passenger that a sale opens. */
export const SalesAlertFields = ({ optIn, email, setEmail, setShouldNotifyMobile, error, on, children }: Props) => (
  <>
    <Input {...inputEmailDescriptor({ mandatory: true })} value={email} onChange={setEmail} />
    <ToggleNotification
      optIn={optIn}
      label={i18n('salesOpening_notificationToggle_label')}
      on={on}
      onChange={setShouldNotifyMobile}
    />
    {children}
    <div role="status" className={css.problem}>
      {error && <Message type="warning" text={toFrontErrorTitle(error)} />}
    </div>
  </>
);
