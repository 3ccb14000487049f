import { useEffect, useEffectEvent, useRef } from 'react';
import { Loader } from '#/design_system/widgets/components/loader';
import { useRunning } from '#/design_system/widgets/utils/running';
import { i18n } from '#/i18n';
import css from './pull_to_refresh.module.css';

const threshold = 64;

/** The first child of a scroller: refreshes when that is pulled down from its top. The keyboard finds a button. */
export function PullToRefresh({ onRefresh }: { onRefresh: () => Promise<void> }) {
  const indicator = useRef<HTMLDivElement>(null);
  const [refreshing, run] = useRunning();

  const refresh = useEffectEvent(() => run(onRefresh));

  useEffect(() => {
    const { style, dataset, parentElement } = indicator.current!;
    const scroller = parentElement!;
    // In a sheet another one scrolls, and pulling closes it.
    if (getComputedStyle(scroller).overflowY === 'visible') return;
    const listeners = new AbortController();
    const { signal } = listeners;
    let origin = 0;
    let pulled = 0;

    function pull(distance: number) {
      pulled = Math.min(Math.max(distance, 0), threshold);
      style.setProperty('--pulled', `${pulled}px`);
      dataset.pulled = String(pulled > 0);
    }

    const start = ({ touches }: TouchEvent) => (origin = touches[0]!.clientY);
    const move = (event: TouchEvent) => {
      if (scroller.scrollTop > 0 || !event.cancelable) return;
      pull((event.touches[0]!.clientY - origin) / 2);
      if (pulled) event.preventDefault();
    };
    const end = () => {
      if (pulled === threshold) void refresh();
      pull(0);
    };
    scroller.addEventListener('touchstart', start, { signal, passive: true });
    scroller.addEventListener('touchmove', move, { signal, passive: false });
    scroller.addEventListener('touchend', end, { signal });
    scroller.addEventListener('touchcancel', () => pull(0), { signal });
    return () => listeners.abort();
  }, []);

  return (
    <>
      <div ref={indicator} className={css.indicator} data-refreshing={refreshing} aria-hidden={!refreshing}>
        <Loader />
      </div>
      <button type="button" className={css.button} onClick={() => run(onRefresh)}>
        {i18n('refresh')}
      </button>
    </>
  );
}
