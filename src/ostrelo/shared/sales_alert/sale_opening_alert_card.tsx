import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Illustration } from '#/design_system/widgets/icons/illustration';
import { Card } from '#/design_system/widgets/shapes/card';
import { HighlightCard } from '#/design_system/widgets/shapes/highlight_card';
import { i18n } from '#/i18n';
import { useRouter } from '#/platform/router/view';
import type { SalesOpeningAlertSuggestion } from '#/sdk_model/alerts/sales_opening_and_train_opening_alert';
import { SalesAlertFields, useSalesAlert } from './sales_alert_form';
import { SalesAlertSubscriptionRouter, SalesAlertSubscriptionScreenRoute } from './sales_alert_pages';
import css from './sales_alert.module.css';

type Props = { suggestion: SalesOpeningAlertSuggestion };

/** Offers to tell the passenger when the trains of a day, or more of them, are sold. */
export function SaleOpeningAlertCard({ suggestion }: Props) {
  const { alert, email, moreTrainSuggestion: more, noTrainSuggestion: none } = suggestion;
  const router = useRouter();
  const [subscribed, setSubscribed] = useState(none?.alreadySubscribed ? email : undefined);
  const title = i18n('home_incitement_title');

  async function openForm() {
    const args = { alert, email, suggestion: more! };
    setSubscribed(await router.push(SalesAlertSubscriptionRouter(SalesAlertSubscriptionScreenRoute(args))));
  }

  if (more) {
    return (
      subscribed === undefined && (
        <HighlightCard
          type="tips"
          title={title}
          text={more.message}
          links={
            <LinkButton arrow="right" action={() => void openForm()}>
              {i18n('salesOpening_createAlert')}
            </LinkButton>
          }
        />
      )
    );
  }
  return (
    none && (
      <HighlightCard type="tips" title={title} text={none.message}>
        <Card>
          {subscribed === undefined ? (
            <Subscription suggestion={suggestion} onSubscribed={setSubscribed} />
          ) : (
            <div className={css.confirmation} role="status">
              <Illustration name="confirmation" />
              <h3>{i18n('salesOpening_alertCreationSuccess_title')}</h3>
              <p>{subscribed}</p>
              <p>{i18n('salesOpening_alertCreationSuccess_description')}</p>
            </div>
          )}
        </Card>
      </HighlightCard>
    )
  );
}

function Subscription({ suggestion, onSubscribed }: Props & { onSubscribed: (email: string) => void }) {
  const { alert, email } = suggestion;
  const { create, fields } = useSalesAlert({
    alert,
    email,
    clickEvent: 'ClicAlerteResaNoTrain',
    onCreated: onSubscribed,
  });
  return (
    <InputForm onSubmit={create}>
      <h3 className={css.question}>{i18n('proactivity_ask_mail')}</h3>
      <SalesAlertFields {...fields} on="surface" />
      <Button type="submit">{i18n('salesOpening_createAlert')}</Button>
    </InputForm>
  );
}
