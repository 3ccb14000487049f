/*
 * Connects the list of journeys with the results cubit. The list gets a cubit of its own, built
 * from the journeys found, and the callbacks of that cubit report further journeys and changes of
 * day to the results. Closing of alerts, jumps to another day and the low price suggestion are
 * passed to the cubits and callbacks given as props. A chosen journey is tracked and then opened
 * with its offers.
 */
import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { BannerAd } from '#/ostrelo/shared/ads/ad_view';
import { moreShopProposals } from '#/ostrelo/shared/previous_next_proposals/more_proposals';
import { PreviousNextProposals } from '#/ostrelo/shared/previous_next_proposals/previous_next_proposals';
import { PreviousNextProposalsCubit } from '#/ostrelo/shared/previous_next_proposals/previous_next_proposals_cubit';
import { expectedResults } from '#/ostrelo/shared/search/search_trip_state';
import { useRouter } from '#/platform/router/view';
import type { ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import type { ItineraryLongDistance } from '#/sdk_model/itinerary_results/itinerary_search_output';
import type { LowPriceAlertSuggestionCubit } from '../logic/low_price_alert_suggestion_cubit';
import type { ShopResultsCubit } from '../logic/shop_results_cubit';
import { OffersChoiceScreenRoute, ProposalPricesRangeScreenRoute } from '../shop_pages';
import { shopPilot } from '../shop_pilot';
import { LowPriceAlertSuggestionCard, VondoAlertSuggestionCard } from './alert_suggestion_cards';

type Props = {
  found: ItineraryLongDistance;
  results: ShopResultsCubit;
  lowPrices: LowPriceAlertSuggestionCubit;
  /** Runs when the passenger closes the alert for seats; without it, they have. */
  onCloseVondoAlert: (() => void) | undefined;
};

/** The journeys of the day that is searched. Choosing one leads to its offers. */
export function FoundTrips({ found, results, lowPrices, onCloseVondoAlert }: Props) {
  const router = useRouter();
  // A plain read without a subscription: this component relies on its parent, which does
  // subscribe, to render it again when the results change.
  const { searchParams: params, trainResults } = results.state;
  const { trainExpected, selectedOutward, outwardDateTime, inwardDateTime } = params;
  const { metadata } = expectedResults(results.state) ?? {};
  // What there is to say about the day stands with the trains, and counts for coaches as well.
  const day = trainResults?.longDistance;

  // Handed over as a function, so rendering this component does not build a cubit by itself. The
  // journeys and suggestions in it are those of the render whose function is called.
  const create = () =>
    new PreviousNextProposalsCubit(
      {
        proposals: found.proposals,
        salesOpeningAlertSuggestion: day?.salesOpeningAlertSuggestion,
        vondoAlertSuggestion: day?.vondoAlertSuggestion,
      },
      {
        more: moreShopProposals({ outward: !selectedOutward, trainExpected }),
        // trainExpected is the value from the render that supplied `create`, so a late answer is
        // still reported with the mode it was asked for.
        onNewProposals: (proposals) => results.updateShopProposals(proposals, trainExpected),
        onChangeDay: (isNext) => void results.changeDay(isNext),
      },
    );

  // A highlighted journey sends two events, the click on the recommendation and then the usual
  // one; the others send just the second. Both go out before the page is pushed.
  function select(proposal: ItineraryProposal) {
    const { origin, destination, itineraryId } = params;
    const pageName = 'Devis';
    if (proposal.highlightProposal) trackingService().trackClickEvent('TrajetRecoML', { pageName });
    trackingService().trackUnfoldProposalClick(pageName, proposal.id, {
      itineraryId,
      originId: origin?.place.id,
      destinationId: destination?.place.id,
    });
    // The explanation belongs to the whole set of proposals and not to the chosen one, so it has
    // to travel to the offers page as a separate value.
    const { eticketUnavailabilityExplanation } = found.proposals ?? {};
    void router.push(OffersChoiceScreenRoute({ searchParams: params, proposal, eticketUnavailabilityExplanation }));
  }

  // The time is that of the way back once an outward journey is selected, and falls back to the
  // outward time if no inward one is set. The button for coaches and shared cars needs both the
  // train mode and the way out. Targeting turns pairs into an object, so [["a", "1"]] gives { a:
  // "1" }; without metadata it is empty.
  return (
    <PreviousNextProposals
      create={create}
      time={(selectedOutward && inwardDateTime) || outwardDateTime}
      informationBanners={day?.informationBanners}
      onSelect={select}
      onExpire={() => void results.initOD()}
      onLoadDate={(date, isWeekly) => {
        // Here the suggestion is updated before the jump begins, so hasLowPriceAlert still
        // describes the day that is being left.
        lowPrices.updateSuggestion(results.hasLowPriceAlert);
        void results.jumpDay(date, isWeekly);
      }}
      onMore={() => lowPrices.updateSuggestion(results.hasLowPriceAlert)}
      onDisruptionsPress={(disruptions) => shopPilot.showDisruptionsDetail(router, disruptions)}
      onPricesPress={
        trainExpected ? (pricesRange) => void router.push(ProposalPricesRangeScreenRoute({ pricesRange })) : undefined
      }
      onBusCarpoolingPress={
        trainExpected && !selectedOutward
          ? () => {
              // Same order as choosing the coach tab on the results screen: the suggestion goes
              // first, then showMode(false) leaves the train mode.
              lowPrices.hideSuggestion();
              void results.showMode(false);
            }
          : undefined
      }
      lowPriceAlert={<LowPriceAlertSuggestionCard suggestion={lowPrices} />}
      suggestVondoAlert={(suggestion) =>
        onCloseVondoAlert && <VondoAlertSuggestionCard suggestion={suggestion} onClose={onCloseVondoAlert} />
      }
      ad={
        <BannerAd
          placement={trainExpected ? '/DEVIS/BANNER_1' : '/DEVIS_BUS/BANNER_1'}
          targeting={Object.fromEntries(metadata?.adDatalayer ?? [])}
          size={{ width: 320, height: 100 }}
        />
      }
    />
  );
}
