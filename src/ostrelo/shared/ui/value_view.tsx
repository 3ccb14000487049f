import type { ReactNode } from 'react';
import { ContentLoader } from '#/design_system/widgets/components/content_loader';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { toFrontErrorTitle } from '#/ostrelo/core/errors/sdk_error_alert';
import type { ValueCubit, ValueState } from '#/platform/state';
import { useCubit } from '#/platform/state-react';
import css from './value_view.module.css';

type Props<T> = {
  cubit: ValueCubit<T>;
  /** Draws the value, which may be on its way to a newer one. */
  children: (value: T, isRefreshing: boolean) => ReactNode;
};

/** What a container holds, a loader until it does, or what went wrong. One fades into the other. */
export function ValueView<T>({ cubit, children }: Props<T>) {
  const state = useCubit<ValueState<T>>(cubit);
  return (
    <div key={state.kind} className={css.view} data-fades={state.kind !== 'pending'}>
      {draw(state, children)}
    </div>
  );
}

function draw<T>(state: ValueState<T>, children: Props<T>['children']): ReactNode {
  switch (state.kind) {
    case 'pending':
      return <ContentLoader loading />;
    case 'error':
      return <InfoMessage type="alert">{toFrontErrorTitle(state.error)}</InfoMessage>;
    case 'value':
      return children(state.value, state.refreshing);
    default:
      return null;
  }
}
