import { useEffect, useEffectEvent, useRef } from 'react';
import { Loader } from '#/design_system/widgets/components/loader';
import { useRunning } from '#/design_system/widgets/utils/running';
import css from './pull_to_refresh.module.css';

const threshold = 64;

/** The first child of a scroller: calls `onRefresh` when the scroller is pulled down from its top. */
export function PullToRefresh({ onRefresh }: { onRefresh: () => Promise<void> }) {
  const indicator = useRef<HTMLDivElement>(null);
  const [refreshing, run] = useRunning();

  const refresh = useEffectEvent(() => run(onRefresh));

  useEffect(() => {
    const { style, dataset, parentElement: scroller } = indicator.current!;
    const { signal, abort } = bound(new AbortController());
    let origin = 0;
    let pulled = 0;

    function pull(distance: number) {
      pulled = Math.min(Math.max(distance, 0), threshold);
      style.setProperty('--pulled', `${pulled}px`);
      dataset.pulled = String(pulled > 0);
    }

    scroller!.addEventListener('touchstart', ({ touches }) => (origin = touches[0]!.clientY), {
      passive: true,
      signal,
    });
    scroller!.addEventListener(
      'touchmove',
      (event) => {
        if (scroller!.scrollTop > 0 || !event.cancelable) return;
        pull((event.touches[0]!.clientY - origin) / 2);
        if (pulled) event.preventDefault();
      },
      { passive: false, signal },
    );
    scroller!.addEventListener(
      'touchend',
      () => {
        if (pulled === threshold) refresh();
        pull(0);
      },
      { signal },
    );
    return abort;
  }, []);

  return (
    <div ref={indicator} className={css.indicator} data-refreshing={refreshing} aria-hidden={!refreshing}>
      <Loader />
    </div>
  );
}

const bound = (controller: AbortController) => ({ signal: controller.signal, abort: () => controller.abort() });
