import { Children, type ReactNode, useState } from 'react';
import { Price } from '#/design_system/widgets/commerce/price';
import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Card } from '#/design_system/widgets/shapes/card';
import { DisruptionButton } from '#/design_system/widgets/shapes/disruption_button';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import type { PreReservedTrip } from '#/sdk_model/trips/pre_reserved_trip';
import type { TripIv } from '#/sdk_model/trips/trip_details';
import type { TripSummaryConsultation } from '#/sdk_model/trips/trip_summary_consultation';
import { JourneyExtraInfos } from './journey_extra_infos';
import { JourneyTimetable } from './journey_timetable';
import { endsOfTrip } from './journey_values';
import { TrainComposition } from './train_composition';
import { TripButtons, TripCardFrame } from './trip_card_frame';
import { TripRoute } from './trip_route';
import css from './trip_card.module.css';

/** What can be done with a trip that is held but not paid yet. */
type OptionActions = {
  onFinalize: (option: PreReservedTrip) => void;
  onCancel: (option: PreReservedTrip) => void;
  onConsult: () => void;
  /** While one of them runs, the order cannot be resumed. */
  isLoading?: boolean;
};

type Props = {
  trip: TripSummaryConsultation;
  onPress: () => void;
  onTicketPress?: () => void;
  onDisruptionPress: (trip: TripIv) => void;
  /** Tells more about the train. */
  onCompositionPress?: () => void;
  option?: OptionActions;
  /** What the card lies on. */
  on?: 'background' | 'surface';
  /** Cards that suggest something for this trip. */
  suggestions?: ReactNode;
  /** More to do with the trip, at the foot of the card. */
  actions?: ReactNode;
};

/** A booked trip, in the list of trips and on the home screen. */
export function TripCard({ trip, on = 'background', ...props }: Props) {
  const { onPress, onTicketPress, onDisruptionPress, onCompositionPress, option, suggestions, actions } = props;
  const [now] = useState(() => Temporal.Now.zonedDateTimeISO());
  const { tripIv, tripDetails, travelerInfo, quantities, preReservedTrips } = trip;
  const { composition, vehicleDetails, disruptions } = tripIv;
  const [disruption] = disruptions.messages;
  const [held] = preReservedTrips ?? [];
  const days = trip.daysBeforeInward(now);
  const note = days === undefined ? travelerInfo?.message : i18n('daysBeforeReturnTrip', days);
  const inside = on === 'background' ? 'surface' : 'background';

  return (
    <TripCardFrame
      dates={trip.dateDetailLabel}
      isOutwardOver={trip.isOutwardPassed(now)}
      title={trip.titleLabel}
      on={on}
      footer={Children.count(actions) > 0 && <div className={css.actions}>{actions}</div>}
    >
      {note && <InfoMessage type="info_action">{note}</InfoMessage>}
      {disruption && (
        <DisruptionButton
          card={inside}
          disruption={disruption}
          count={disruptions.messages.length}
          onPress={() => onDisruptionPress(tripIv)}
        />
      )}
      <JourneyTimetable
        {...endsOfTrip(trip)}
        quantities={quantities}
        price={<Price size="small" price={tripDetails.outwardJourney.priceLabel} />}
      />
      {option && held && <InfoMessage type="warning">{held.expirationDateLabel}</InfoMessage>}
      <Separator kind={on === 'background' ? 'card' : 'surface'} />
      <JourneyExtraInfos
        duration={trip.duration}
        transporters={trip.transportersList}
        services={trip.onBoardServices}
        icons={trip.segmentsIcons}
      />
      <TripRoute isRoundTrip={trip.isRoundTrip} label={trip.routeLabel} />
      {suggestions}
      {composition && vehicleDetails && (
        <Card
          on={inside}
          footer={
            onCompositionPress && <LinkButton action={onCompositionPress}>{i18n('vehicleDetailCard_more')}</LinkButton>
          }
        >
          <TrainComposition composition={composition} />
        </Card>
      )}
      {option && held ? (
        <OptionButtons held={held} {...option} />
      ) : (
        <TripButtons onPress={onPress} onTicketPress={tripDetails.hasTicketing ? onTicketPress : undefined} />
      )}
    </TripCardFrame>
  );
}

function OptionButtons({
  held,
  onFinalize,
  onCancel,
  onConsult,
  isLoading = false,
}: OptionActions & { held: PreReservedTrip }) {
  const { resumeBookingLabel, consultationLabel, cancellationLabel } = held;
  return (
    <>
      <ButtonsGroup expand>
        {!isLoading && (
          <Button action={() => onFinalize(held)}>
            {resumeBookingLabel ?? i18n('optionFinalization_continueActionLabel')}
          </Button>
        )}
        <Button kind="secondary" action={onConsult}>
          {consultationLabel ?? i18n('optionFinalization_consultationActionLabel')}
        </Button>
      </ButtonsGroup>
      <LinkButton action={() => onCancel(held)}>
        {cancellationLabel ?? i18n('optionFinalization_cancelActionLabel')}
      </LinkButton>
    </>
  );
}
