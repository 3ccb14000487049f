/*
 * Lists the offers of a journey below a card that proposes a discount card. Whether that card is
 * taken is kept here: it starts from the search params, decides which offers are listed and is
 * passed to onChoose with the chosen one. An A/B test changes the card's role, so that pressing it
 * opens the catalogue instead of switching the offers.
 */
import { useState } from 'react';
import { OffersChoicePanel } from '#/design_system/widgets/commerce/offers/offers_choice_panel';
import { Price } from '#/design_system/widgets/commerce/price';
import { showSnackbar } from '#/design_system/widgets/components/snackbar';
import { CommercialPushCard } from '#/design_system/widgets/shapes/commercial_push_card';
import { HighlightCard } from '#/design_system/widgets/shapes/highlight_card';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { i18n } from '#/i18n';
import { abTestSdk } from '#/ostrelo/core/ab_tests/ab_test_sdk';
import { useTestValue } from '#/ostrelo/core/ab_tests/use_test_value';
import {
  CatalogDescriptionScreenModalRouter,
  CatalogDescriptionScreenRoute,
  ProposalFareConditionsScreenRoute,
} from '#/ostrelo/pages';
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import {
  getDiscountCardProductByOD,
  getDiscountCardPushByOD,
  getFlagDiscountCardPush,
} from '#/ostrelo/shared/services/discount_card_push';
import { useRouter } from '#/platform/router/view';
import type { DiscountCardPush } from '#/sdk_model/itinerary_results/discount_card_push';
import type { ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import type { Offer } from '#/sdk_model/offers/offer';
import css from './offers_panel.module.css';

type Props = {
  searchParams: SearchTripParams;
  proposal: ItineraryProposal;
  /** `withCard` takes the discount card that is proposed along with the offer. */
  onChoose: (offer: Offer, withCard: boolean) => Promise<void>;
};

/** The offers of a journey, and the discount card that would make them cheaper. */
export function OffersPanel({ searchParams, proposal, onChoose }: Props) {
  const router = useRouter();
  // A falsy flag becomes undefined, and the hook is still called. Hooks have to run in the same
  // order on each render, so the call must not be put behind a condition.
  const isTested = useTestValue(getFlagDiscountCardPush(proposal, searchParams) || undefined);
  // The card comes from another source under the test. If that source gives nothing, neither the
  // card nor the warning is drawn.
  const push = isTested ? getDiscountCardPushByOD(proposal) : proposal.discountCardPush;
  // The params count for the first render; afterwards the passenger's choice stands, even if other
  // params are passed in.
  const [withCard, setWithCard] = useState(searchParams.isInwardCardPushActivated);
  // Starts as false even where withCard starts as true, so the warning follows a switch made on
  // this page and not one made earlier.
  const [isWarned, setWarned] = useState(false);

  function applyCard(isApplied: boolean) {
    setWithCard(isApplied);
    setWarned(isApplied);
    // The assertion holds because applyCard is handed to CardPush alone, and that is drawn just
    // when there is a push.
    if (isApplied) showSnackbar({ text: push!.toggledSnackLabel });
  }

  // Ignores the boolean that onApply passes and leaves withCard alone, so under the test the
  // listed offers do not change when the card is pressed.
  function showCard() {
    abTestSdk().sendEvent('choisir_offre_loriq');
    const slug = getDiscountCardProductByOD(proposal);
    void router.push(CatalogDescriptionScreenModalRouter(CatalogDescriptionScreenRoute({ slug })));
  }

  return (
    <section className={css.offers}>
      {push && <CardPush push={push} isTested={isTested} onApply={isTested ? showCard : applyCard} />}
      <h2>{i18n('travelFareChoice_choose')}</h2>
      {push && isWarned && <InfoMessage type="warning">{push.toggledWarningLabel}</InfoMessage>}
      <OffersChoicePanel
        offers={offersOf(proposal, withCard)}
        isInward={!!searchParams.selectedOutward}
        onChoose={(offer) => onChoose(offer, withCard)}
        onSeeConditions={() => void router.push(ProposalFareConditionsScreenRoute())}
      />
    </section>
  );
}

type CardProps = { push: DiscountCardPush; isTested: boolean; onApply: (isApplied: boolean) => void };

function CardPush({ push, isTested, onApply }: CardProps) {
  const { price, originalPrice, highlight, toggledSnackLabel } = push;
  // The name of the property is computed: originalPrice is given as `prefix` under the test and as
  // `formerPrice` otherwise. The link label likewise exists just under the test.
  const card = (
    <CommercialPushCard
      push={push}
      price={<Price size="extraLarge" price={price} {...{ [isTested ? 'prefix' : 'formerPrice']: originalPrice }} />}
      linkLabel={isTested ? toggledSnackLabel : undefined}
      onApply={onApply}
    />
  );
  // The highlight is a frame around the same card, so both branches share one `card` element and
  // its handler.
  return highlight ? (
    <HighlightCard type="promo" title={highlight.title} text={highlight.subtitle}>
      {card}
    </HighlightCard>
  ) : (
    card
  );
}

/** Those with the card if it is taken. One that the backend recommends comes first. */
function offersOf({ offers }: ItineraryProposal, withCard: boolean): readonly Offer[] {
  // Offers of a type other than PUSH or NORMAL are never listed. The filter builds a new array, so
  // the proposal's own list keeps its order.
  const ofType = (wanted: string) => offers.filter(({ type }) => type === wanted);
  const pushed = withCard ? ofType('PUSH') : [];
  // Falls back to the normal offers if the card is taken but no PUSH offer exists, so taking the
  // card does not empty the list by itself.
  const shown = pushed.length ? pushed : ofType('NORMAL');
  // Searched among all the offers, then moved to the front just if it is one of those shown. Take
  // A (NORMAL), B (PUSH) and C (NORMAL, highlighted): without the card the list is C, A; with it,
  // the list is B, as C is not shown.
  const first = offers.find(({ highlightOffer }) => highlightOffer);
  return first && shown.includes(first) ? [first, ...shown.filter((offer) => offer !== first)] : shown;
}
