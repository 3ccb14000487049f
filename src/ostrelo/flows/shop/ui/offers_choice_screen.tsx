/*
 * Shows one journey with its offers and starts the booking of the one that is chosen. The outer
 * component creates a booking cubit for this page and the inner one uses it. An offer without a
 * deeplink goes to that cubit, whose states then lead to the next page through useOfferBooking; an
 * offer with a deeplink is opened by its address and leaves the cubit untouched.
 */
import { useState } from 'react';
import { OverlayLoader } from '#/design_system/widgets/components/overlay_loader';
import { Icon } from '#/design_system/widgets/icons/icon';
import { JourneySummary } from '#/design_system/widgets/journeys/journey_summary';
import { summaryOfProposal } from '#/design_system/widgets/journeys/journey_values';
import { LongDistanceTimeline } from '#/design_system/widgets/journeys/long_distance_timeline';
import { Page } from '#/design_system/widgets/navigation/page';
import { Message } from '#/design_system/widgets/shapes/message';
import { messageOfInternal } from '#/design_system/widgets/shapes/message_content';
import { PushCard } from '#/design_system/widgets/shapes/push_card';
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { i18n } from '#/i18n';
import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import {
  ETicketUnavailabilityExplanationModalRoute,
  ETicketUnavailabilityExplanationModalRouter,
  LumarNewOfferRouter,
  LumarNewOfferScreenRoute,
} from '#/ostrelo/pages';
import { useRouter } from '#/platform/router/view';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import type { ItineraryProposalStatus } from '#/sdk_model/itinerary_results/itinerary_proposal_status';
import type { Offer } from '#/sdk_model/offers/offer';
import { OfferBookingCubit } from '../logic/offer_booking_cubit';
import type { OffersChoice } from '../shop_pages';
import { shopPilot } from '../shop_pilot';
import { OffersPanel } from './offers_panel';
import { useOfferBooking } from './use_offer_booking';
import css from './offers_choice_screen.module.css';

/**
 * The key that joins Provide and useScoped. The cubit can be read just below Provide, which is why
 * the page is split into two components.
 */
const Booking = scope<OfferBookingCubit>();

/** A journey with what it can be had for. */
export default function OffersChoiceScreen(choice: OffersChoice) {
  return (
    <Provide scope={Booking} create={() => new OfferBookingCubit()}>
      <Screen {...choice} />
    </Provide>
  );
}

function Screen({ searchParams, proposal, eticketUnavailabilityExplanation }: OffersChoice) {
  const router = useRouter();
  const booking = useScoped(Booking);
  // Reduces the state to one boolean, so the loader covers the page while a selection is in
  // progress and goes away for any other kind, errors included.
  const isBusy = useCubit(booking, ({ kind }) => kind === 'inProgress');
  // Closing the card is remembered in this component alone, so opening the page anew shows it
  // again.
  const [hasCardPush, setHasCardPush] = useState(true);
  const { eticketUnavailableMea, osloCardPush, offers, status, globalTimeline, disruptions } = proposal;
  // Without this listener the cubit would change its state and nobody would move on: it answers
  // the placement and services steps by calling the cubit again, and opens the cart or the way
  // back for the later ones.
  useOfferBooking(booking);

  // The choice of the discount card is passed on twice, inside the search params and as a field of
  // its own, and the two must agree. The returned promise settles when the selection or the launch
  // does, so the panel that calls this can wait for it.
  async function choose(offer: Offer, discountCardPushSelected: boolean) {
    if (offer.deeplink === undefined) {
      await booking.selectOffer({
        searchParams: searchParams.with({ outwardHasPushCardCo: discountCardPushSelected }),
        proposal,
        offer,
        discountCardPushSelected,
      });
    } else if (await tryLaunchUrl(offer.deeplink, router)) {
      // Counted after the launch has reported success; a link that could not be opened sends no
      // event.
      trackingService().trackClickEvent('PropositionBBC', { pageName: 'Devis', allowDeferred: false });
    }
  }

  function explainETicket() {
    // The message comes with the proposal and its explanation with the route, so there can be a
    // message without an explanation. In that case a press opens nothing.
    if (!eticketUnavailabilityExplanation) return;
    const explanation = eticketUnavailabilityExplanation;
    void router.push(
      ETicketUnavailabilityExplanationModalRouter(ETicketUnavailabilityExplanationModalRoute({ explanation })),
    );
  }

  // What stands below the summary depends on two facts. With at least one offer the panel is
  // shown, whatever the status says; with none, the status is shown if the journey is not
  // bookable. The timeline gets a handler for disruptions just when the proposal has some.
  return (
    <Page title={i18n('proposalDetails_title')}>
      <div className={css.page}>
        <JourneySummary {...summaryOfProposal(proposal)} />
        {eticketUnavailableMea && <Message {...messageOfInternal(eticketUnavailableMea, explainETicket)} />}
        {osloCardPush && hasCardPush && (
          <PushCard
            title={osloCardPush.title}
            subtitle={osloCardPush.description}
            buttonLabel={osloCardPush.buttonTitle}
            picture={<Icon name="Mobility/suitcase_full" size={56} />}
            onPress={() => void router.push(LumarNewOfferRouter(LumarNewOfferScreenRoute()))}
            onClose={() => setHasCardPush(false)}
          />
        )}
        {offers.length > 0 ? (
          <OffersPanel searchParams={searchParams} proposal={proposal} onChoose={choose} />
        ) : (
          !status.isBookable && <TrainStatus status={status} />
        )}
        <LongDistanceTimeline
          timeline={globalTimeline}
          onDisruptionsPress={disruptions && (() => shopPilot.showDisruptionsDetail(router, disruptions))}
        />
      </div>
      {isBusy && <OverlayLoader />}
    </Page>
  );
}

/** Why nobody can take the train. */
function TrainStatus({ status: { title, description = '', action } }: { status: ItineraryProposalStatus }) {
  // An action is optional: without one the message has no link, and with one its label and address
  // make the link.
  const router = useRouter();
  const link = action && { label: action.label, action: () => void tryLaunchUrl(action.url, router) };
  return <Message type="alert" title={title} text={description} link={link} />;
}
