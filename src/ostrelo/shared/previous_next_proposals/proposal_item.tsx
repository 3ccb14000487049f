import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { LongJourneyResult } from '#/design_system/widgets/journeys/long_journey_result';
import { HighlightCard } from '#/design_system/widgets/shapes/highlight_card';
import { Tag } from '#/design_system/widgets/shapes/tag';
import {
  SalesAlertSubscriptionRouter,
  SalesAlertSubscriptionScreenRoute,
} from '#/ostrelo/shared/sales_alert/sales_alert_pages';
import { TooltipSheet } from '#/ostrelo/shared/tooltip_sheet';
import { useRouter } from '#/platform/router/view';
import type { TrainOpeningAlertSuggestion } from '#/sdk_model/alerts/sales_opening_and_train_opening_alert';
import { TooltipInfo, TooltipInfoParagraph } from '#/sdk_model/common/tooltip_info';
import type { ItineraryDisruptions, ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import css from './proposal_item.module.css';

type Props = {
  proposal: ItineraryProposal;
  /** The lowest price of them all. */
  bestPriceLabel: string | undefined;
  onSelect: (proposal: ItineraryProposal) => void;
  onDisruptionsPress: (disruptions: ItineraryDisruptions) => void;
};

// The backend names the services on board. The usual ones stand here, so that their drawings come with this file and not
// after the trains: 'ServicesOnBoard/wifi', 'ServicesOnBoard/electricity', 'ServicesOnBoard/bar'.

/** One journey among the proposals, with what the backend remarks on it. */
export function ProposalItem({ proposal, bestPriceLabel, onSelect, onDisruptionsPress }: Props) {
  const router = useRouter();
  const { status, infoPriceLabel, highlightProposal: highlight, trainOpeningAlertSuggestion } = proposal;

  function explainStatus() {
    const { label: title = '', description: text = '' } = status;
    void router.push(TooltipSheet(new TooltipInfo({ title, paragraphs: [new TooltipInfoParagraph({ text })] })));
  }

  const card = (
    <div className={css.proposal}>
      {infoPriceLabel && (
        <div className={css.discount}>
          <Tag topic="discount" text={infoPriceLabel} />
        </div>
      )}
      <LongJourneyResult
        proposal={proposal}
        isCheapest={proposal.bestPriceLabel === bestPriceLabel}
        onPress={() => onSelect(proposal)}
        onStatusPress={explainStatus}
        onDisruptionsPress={onDisruptionsPress}
        suggestion={
          trainOpeningAlertSuggestion?.display.subscribeButton && (
            <OpeningAlertLink suggestion={trainOpeningAlertSuggestion} />
          )
        }
      />
    </div>
  );
  if (!highlight) return card;
  const { label, semanticLabel } = highlight.accessibleSubtitle;
  return (
    <HighlightCard type="tips" title={highlight.title} text={label} spokenText={semanticLabel}>
      {card}
    </HighlightCard>
  );
}

function OpeningAlertLink({ suggestion }: { suggestion: TrainOpeningAlertSuggestion }) {
  const router = useRouter();
  const { alert, email, display } = suggestion;
  const args = { alert, email, suggestion: display.moreTrainSuggestion, isForOneTrain: true };
  return (
    <LinkButton
      icon="NavigationAndAction/alert_notification"
      action={() => void router.push(SalesAlertSubscriptionRouter(SalesAlertSubscriptionScreenRoute(args)))}
    >
      {display.subscribeButton!.subscribeButtonLabel}
    </LinkButton>
  );
}
