/*
 * Joins a cubit that the caller creates to the view that lists trains. The cubit's status picks
 * what shows: a notice once the search has expired, a loader for a new day, otherwise the list.
 * Presses for earlier or later trains go to the cubit and come back as new state, while errors are
 * handled by a listener beside whatever is in view.
 */
import type { ComponentProps } from 'react';
import { ContentLoader } from '#/design_system/widgets/components/content_loader';
import { ErrorView } from '#/design_system/widgets/components/error_view';
import { Button } from '#/design_system/widgets/forms/button';
import { i18n } from '#/i18n';
import { handleDefaultSdkError } from '#/ostrelo/core/errors/sdk_error_alert';
import { useRouter } from '#/platform/router/view';
import { Provide, scope, useCubit, useListener, useScoped } from '#/platform/state-react';
import type { PreviousNextProposalsCubit } from './previous_next_proposals_cubit';
import { TrainResultView } from './train_result_view';

type Props = Omit<ComponentProps<typeof TrainResultView>, 'found' | 'loading' | 'onLoadMore'> & {
  create: () => PreviousNextProposalsCubit;
  /** Searches again: prices hold for a while only. */
  onExpire: () => void;
};

const Proposals = scope<PreviousNextProposalsCubit>();

/** The proposals of a day, the way to earlier and later ones, and what goes wrong on it. */
export const PreviousNextProposals = ({ create, ...view }: Props) => (
  <Provide scope={Proposals} create={create}>
    <Results {...view} />
  </Provide>
);

function Results({ onExpire, ...view }: Omit<Props, 'create'>) {
  const router = useRouter();
  const holder = useScoped(Proposals);
  const { status, ...found } = useCubit(holder);

  // States without an error pass by. A recoverable one leaves the results where they are; an
  // unrecoverable one leads back, but only if it carries an `output`.
  useListener(holder, ({ error }) => {
    if (!error) return;
    void handleDefaultSdkError(router, error, {
      onRecoverablePressed: () => {},
      onUnrecoverablePressed: () => error.output && void router.back(),
    });
  });

  // Takes the place of the whole list, so that no outdated price can be chosen; the button leaves
  // the new search to the caller.
  if (status === 'expired') {
    return (
      <ErrorView title={i18n('search_expired_confirmation')} illustration="empty_search">
        <Button action={onExpire}>{i18n('proceed')}</Button>
      </ErrorView>
    );
  }
  if (status === 'loadingNewDay') return <ContentLoader loading />;
  // The list stays while earlier or later trains load, and `loading` tells it which end is busy.
  // Any other status becomes undefined.
  return (
    <TrainResultView
      {...view}
      found={found}
      loading={status === 'loadingPrevious' || status === 'loadingNext' ? status : undefined}
      onLoadMore={(isNext) => (isNext ? holder.nextProposals() : holder.previousProposals())}
    />
  );
}
