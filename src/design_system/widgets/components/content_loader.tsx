import type { ReactNode } from 'react';
import { Loader } from './loader';
import css from './content_loader.module.css';

type Props = {
  loading: boolean;
  /** Keeps the room that the content takes, so that nothing around it moves. */
  keep?: boolean;
  children?: ReactNode;
};

/** Content, or a loader in its place; alone, a loader in the middle of the room. */
export function ContentLoader({ loading, keep = false, children }: Props) {
  return (
    <div className={css.switch} data-keep={keep} aria-busy={loading}>
      <div className={css.content} inert={loading}>
        <div>{children}</div>
      </div>
      {loading && (
        <div className={css.loader}>
          <Loader />
        </div>
      )}
    </div>
  );
}
