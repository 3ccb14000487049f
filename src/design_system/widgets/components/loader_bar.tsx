import { i18n } from '#/i18n';
import css from './loader_bar.module.css';

/** A thin bar under a title that moves while something loads, and keeps its place otherwise. */
export function LoaderBar({ loading }: { loading: boolean }) {
  return (
    <div className={css.bar}>{loading && <div role="progressbar" aria-label={i18n('accessibility_loading')} />}</div>
  );
}
