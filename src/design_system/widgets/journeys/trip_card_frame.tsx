import type { ReactNode } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { Card } from '#/design_system/widgets/shapes/card';
import { i18n } from '#/i18n';
import type { DateDetailLabel } from '#/sdk_model/trips/trip_details';
import css from './trip_card_frame.module.css';

type Props = {
  dates: DateDetailLabel;
  /** Whether the way there lies behind the traveller. */
  isOutwardOver?: boolean;
  title: string;
  on?: 'background' | 'surface';
  footer?: ReactNode;
  children: ReactNode;
};

/** What all cards of booked trips have in common: the days above the card, and its title. */
export function TripCardFrame({ dates, isOutwardOver = false, title, on = 'background', footer, children }: Props) {
  const { outwardDateLabel, inwardDateLabel, inwardLabelOn, isPassedOrCanceled } = dates;
  return (
    <article className={css.trip}>
      <p className={css.dates}>
        <span data-state={(isOutwardOver || inwardLabelOn || isPassedOrCanceled) && 'over'}>{outwardDateLabel}</span>
        {inwardDateLabel && (
          <span data-state={inwardLabelOn ? 'now' : isPassedOrCanceled && 'over'}>{inwardDateLabel}</span>
        )}
      </p>
      <Card on={on} footer={footer}>
        <h2 className={css.title}>{title}</h2>
        {children}
      </Card>
    </article>
  );
}

/** Leads to the details of a trip, and to its tickets where there are some. */
export const TripButtons = ({
  onPress,
  onTicketPress,
}: {
  onPress: () => void;
  onTicketPress?: (() => void) | undefined;
}) => (
  <ButtonsGroup expand>
    {onTicketPress && (
      <Button icon="Payment/ebillet" action={onTicketPress}>
        {i18n('showTickets', 1)}
      </Button>
    )}
    <Button kind="secondary" action={onPress}>
      {i18n('show_trip')}
    </Button>
  </ButtonsGroup>
);
