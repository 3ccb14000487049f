import type { ReactNode } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Icon } from '#/design_system/widgets/icons/icon';
import { Card } from '#/design_system/widgets/shapes/card';
import { DisruptionButton } from '#/design_system/widgets/shapes/disruption_button';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import type { ShortItinerary } from '#/sdk_model/itinerary_results/short_itinerary';
import { LegOverview } from './leg_overview';
import { WayInfo } from './way_info';
import css from './door_to_door_journey_result_card.module.css';

type Props = {
  itinerary: ShortItinerary;
  onPress: () => void;
  onDisruptionsPress: () => void;
  /** When one can leave next, or a sign that this is being looked up. */
  nextDepartures?: ReactNode;
  buyButton?: { label: string; action: () => void } | undefined;
  /** What the card lies on. */
  on?: 'background' | 'surface';
};

/** One way from door to door among the results of a search, or as a favourite. */
export function DoorToDoorJourneyResultCard({ itinerary, onPress, onDisruptionsPress, ...more }: Props) {
  const { nextDepartures, buyButton, on = 'background' } = more;
  const { legs, platformTypeLabel, platformLabel, durationLabel, durationSemanticLabel } = itinerary;
  const disruptions = legs.flatMap(({ disruptions }) => disruptions.messages);
  const changed = itinerary.scheduleDisruption;
  const duration = changed?.durationDisruptionLabel ?? durationLabel ?? '';
  return (
    <Card
      on={on}
      onPress={onPress}
      footer={
        (disruptions[0] || buyButton) && (
          <div className={css.links}>
            {disruptions[0] && (
              <DisruptionButton disruption={disruptions[0]} count={disruptions.length} onPress={onDisruptionsPress} />
            )}
            {buyButton && <LinkButton action={buyButton.action}>{buyButton.label}</LinkButton>}
          </div>
        )
      }
    >
      <span className={css.itinerary}>
        <span className={css.times}>
          <Time
            time={itinerary.departureTimeLabel}
            spoken={itinerary.departureTimeSemanticLabel}
            newTime={changed?.departureDisruptionTimeLabel}
            spokenNew={changed?.departureDisruptionTimeSemanticLabel}
          />
          <Time
            time={itinerary.arrivalTimeLabel}
            spoken={itinerary.arrivalTimeSemanticLabel}
            newTime={changed?.arrivalDisruptionTimeLabel}
            spokenNew={changed?.arrivalDisruptionTimeSemanticLabel}
          />
        </span>
        <span className={css.way}>
          <span>
            <LegOverview legs={legs} />
            <span className={css.duration}>
              <Icon name="NavigationAndAction/clock" size={16} label={i18n('duration')} />
              <span data-changed={!!changed?.durationDisruptionLabel}>
                <Spoken as={changed?.durationDisruptionSemanticLabel ?? durationSemanticLabel ?? duration}>
                  {duration}
                </Spoken>
              </span>
            </span>
          </span>
          {legs.filter(({ isVisible }) => isVisible).length === 1 && (
            <WayInfo type={platformTypeLabel} label={platformLabel} />
          )}
        </span>
      </span>
      {nextDepartures && (
        <>
          <Separator kind={on === 'background' ? 'card' : 'surface'} />
          <span className={css.next}>{nextDepartures}</span>
        </>
      )}
    </Card>
  );
}

type TimeProps = Record<'time' | 'spoken' | 'newTime' | 'spokenNew', string | undefined>;

const Time = ({ time = '', spoken = time, newTime, spokenNew = newTime }: TimeProps) => (
  <span>
    {newTime && (
      <b>
        <Spoken as={spokenNew!}>{newTime}</Spoken>
      </b>
    )}
    {newTime ? (
      <s>
        <Spoken as={`${i18n('timeline_previousScheduleTime_srLabel')} ${spoken}`}>{time}</Spoken>
      </s>
    ) : (
      <Spoken as={spoken}>{time}</Spoken>
    )}
  </span>
);
