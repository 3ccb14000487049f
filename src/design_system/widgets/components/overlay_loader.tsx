import { Loader } from './loader';
import css from './overlay_loader.module.css';

/** A veil with a loader over the nearest positioned element, which cannot be touched meanwhile. */
export function OverlayLoader() {
  return (
    <div className={css.veil}>
      <Loader />
    </div>
  );
}
