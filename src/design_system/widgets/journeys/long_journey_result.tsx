import type { ReactNode } from 'react';
import { Price } from '#/design_system/widgets/commerce/price';
import { TooltipButton } from '#/design_system/widgets/components/tooltip_button';
import { ArrowLink } from '#/design_system/widgets/forms/arrow_link';
import { Card } from '#/design_system/widgets/shapes/card';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { infoMessageTypeOf } from '#/design_system/widgets/shapes/message_type';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import type { ItineraryDisruptions, ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import { JourneyExtraInfos } from './journey_extra_infos';
import { JourneyTimetable } from './journey_timetable';
import { endsOfProposal } from './journey_values';
import css from './long_journey_result.module.css';

type Props = {
  proposal: ItineraryProposal;
  /** Whether no other result costs less. */
  isCheapest?: boolean;
  onPress: () => void;
  /** Explains why the journey cannot be booked. */
  onStatusPress: () => void;
  onDisruptionsPress: (disruptions: ItineraryDisruptions) => void;
  /** A button under the journey, such as for an alert when its sale opens. */
  suggestion?: ReactNode;
};

/** A long-distance journey among the results of a search. */
export function LongJourneyResult({ proposal, isCheapest = false, suggestion, ...actions }: Props) {
  const { bestPriceLabel, status, disruptions } = proposal;
  const { onPress, onStatusPress, onDisruptionsPress } = actions;
  const state = bestPriceLabel === undefined ? status.label : undefined;
  return (
    <div className={css.result}>
      <Card
        onPress={onPress}
        footer={
          (suggestion || disruptions) && (
            <div className={css.links}>
              {suggestion}
              {disruptions && (
                <ArrowLink action={() => onDisruptionsPress(disruptions)}>
                  <InfoMessage type={disruptions.icon ? infoMessageTypeOf(disruptions.icon.iconName) : 'warning'}>
                    {disruptions.title}
                  </InfoMessage>
                </ArrowLink>
              )}
            </div>
          )
        }
      >
        <div className={css.ends} data-explained={!!status.description}>
          <JourneyTimetable {...endsOfProposal(proposal)} />
          {bestPriceLabel && (
            <Price
              price={bestPriceLabel}
              prefix={isCheapest ? i18n('price_cheapest') : i18n('price_starting_from')}
              tone={isCheapest ? 'highlighted' : 'plain'}
            />
          )}
          {state && <p>{state}</p>}
        </div>
        <Separator />
        <JourneyExtraInfos
          duration={proposal.durationLabel}
          transporters={proposal.travelTransporters}
          services={proposal.onBoardServices}
          icons={proposal.segmentsIcons}
        />
      </Card>
      {state && status.description && (
        <div className={css.explanation}>
          <TooltipButton onOpen={onStatusPress} />
        </div>
      )}
    </div>
  );
}
