import { ContentLoader } from '#/design_system/widgets/components/content_loader';
import { ErrorView } from '#/design_system/widgets/components/error_view';
import { Button } from '#/design_system/widgets/forms/button';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import type { JourneyWish } from '#/ostrelo/shared/journey_wish';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import type { ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import { ShopResultsCubit } from '../logic/shop_results_cubit';
import css from './shop_results_screen.module.css';

const Results = scope<ShopResultsCubit>();

export default function ShopResultsScreen({ wish }: { wish: JourneyWish }) {
  return (
    <Provide scope={Results} create={() => new ShopResultsCubit(wish)}>
      <Page title={`${wish.origin.label} – ${wish.destination.label}`}>
        <Content />
      </Page>
    </Provide>
  );
}

function Content() {
  const results = useScoped(Results);
  const state = useCubit(results);
  if (state.kind === 'loading') return <ContentLoader loading />;
  if (state.kind === 'failure') {
    const isOffline = state.error.type === 'connectivityError';
    return (
      <ErrorView
        isPage
        title={i18n('genericErrorTitle')}
        text={isOffline ? i18n('connectivityError') : i18n('genericErrorSubtitle')}
        illustration={isOffline ? 'offline_error' : 'system_error'}
      >
        <Button action={results.search}>{i18n('retry')}</Button>
      </ErrorView>
    );
  }
  const { previous, next } = state.pagination ?? {};
  return (
    <div className={css.results}>
      {previous && <Button action={() => results.more(false)}>{previous.label}</Button>}
      <ul>
        {state.proposals.map((proposal) => (
          <Proposal key={proposal.id} proposal={proposal} />
        ))}
      </ul>
      {next && <Button action={() => results.more(true)}>{next.label}</Button>}
    </div>
  );
}

function Proposal({ proposal }: { proposal: ItineraryProposal }) {
  const { departure, arrival, durationLabel, transporterDescription, status, bestPriceLabel } = proposal;
  return (
    <li className={css.proposal}>
      <h2>
        <time>{departure.timeLabel}</time> {departure.originStationLabel} – <time>{arrival.timeLabel}</time>{' '}
        {arrival.destinationStationLabel}
      </h2>
      <p>{departure.dateLabel}</p>
      <p>
        {durationLabel}, {transporterDescription}
      </p>
      <p className={css.price}>{status.isBookable ? bestPriceLabel : status.label}</p>
    </li>
  );
}
