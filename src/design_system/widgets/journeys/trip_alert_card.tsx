import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Card } from '#/design_system/widgets/shapes/card';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import type { LowPriceAlert } from '#/sdk_model/alerts/low_price_alert';
import type { VondoAlert } from '#/sdk_model/alerts/vondo_alert_list_and_deletion';
import css from './trip_alert_card.module.css';

type Props = {
  origin: string;
  destination: string;
  note?: string;
  items: readonly { title: string; text: string }[];
  onDelete: () => void;
};

/** An alert that the passenger has set on a route. */
export const TripAlertCard = ({ origin, destination, note, items, onDelete }: Props) => (
  <Card>
    <div className={css.head}>
      <p>
        <Spoken as={`${i18n('departure')} ${origin} ${i18n('arrival')} ${destination}`}>
          <span className={css.route}>
            <span>{origin}</span>
            <span>{destination}</span>
          </span>
        </Spoken>
      </p>
      <button type="button" aria-label={i18n('delete')} onClick={onDelete}>
        <Icon name="NavigationAndAction/bin" />
      </button>
    </div>
    {note && <InfoMessage type="warning">{note}</InfoMessage>}
    <Separator />
    <dl className={css.items}>
      {items.map(({ title, text }) => (
        <div key={title}>
          <dt>{title}</dt>
          <dd>{text}</dd>
        </div>
      ))}
    </dl>
  </Card>
);

// What the backend's alerts put into the card: <TripAlertCard {...cardOfLowPriceAlert(alert)} onDelete={…} />

export const cardOfLowPriceAlert = (alert: LowPriceAlert) => ({
  origin: alert.travel.originLabel,
  destination: alert.travel.destinationLabel,
  note: alert.dateRangeLabel,
  items: [
    { title: i18n('trip_outwardLabel'), text: alert.outwardSchedulePreferencesLabel },
    ...(alert.inwardSchedulePreferencesLabel
      ? [{ title: i18n('trip_inwardLabel'), text: alert.inwardSchedulePreferencesLabel }]
      : []),
    { title: i18n('lowPriceAlert_traveler'), text: alert.passengerLabel },
    { title: i18n('lowPriceAlert_budget'), text: alert.priceLabel },
  ],
});

export const cardOfVondoAlert = (alert: VondoAlert) => ({
  origin: alert.travel.originLabel,
  destination: alert.travel.destinationLabel,
  items: [
    { title: alert.dateRangeTitleLabel, text: alert.dateRangeLabel },
    { title: alert.discountCardNumberTitleLabel, text: alert.discountCardNumberLabel },
    { title: alert.notificationTitleLabel, text: alert.notificationLabel },
  ],
});
