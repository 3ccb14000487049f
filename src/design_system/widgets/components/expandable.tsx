import { type ReactNode, useEffect, useRef } from 'react';
import css from './expandable.module.css';

type Props = {
  open: boolean;
  /** Brings the content into view once it is open. */
  scrollIntoView?: boolean;
  children: ReactNode;
};

/** Content that unfolds below what opens it. */
export function Expandable({ open, scrollIntoView = false, children }: Props) {
  const section = useRef<HTMLDivElement>(null);
  const wasOpen = useRef(open);

  useEffect(() => {
    const opens = open && !wasOpen.current;
    wasOpen.current = open;
    if (!opens || !scrollIntoView) return;
    const { current } = section;
    const unfolding = current!.getAnimations().map(({ finished }) => finished);
    void Promise.allSettled(unfolding).then(() => current!.scrollIntoView({ block: 'nearest' }));
  }, [open, scrollIntoView]);

  return (
    <div ref={section} className={css.expandable} data-open={open} inert={!open}>
      <div className={css.content}>{children}</div>
    </div>
  );
}
