import type { ReactNode } from 'react';
import { Loader } from '#/design_system/widgets/components/loader';
import { useRunning } from '#/design_system/widgets/utils/running';
import css from './button.module.css';

type Props = {
  children: ReactNode;
  /** Runs on a tap; while its promise is pending the button shows a loader and takes no further tap. */
  action?: (() => void | Promise<void>) | undefined;
  kind?: 'primary' | 'secondary';
  on?: 'background' | 'accent' | 'header';
  loading?: boolean;
  type?: 'button' | 'submit';
};

/** The pill-shaped button of forms and confirmations. */
export function Button({
  children,
  action,
  kind = 'primary',
  on = 'background',
  loading = false,
  type = 'button',
}: Props) {
  const [running, run] = useRunning();
  const busy = running || loading;

  return (
    <button
      type={type}
      className={css.button}
      data-kind={kind}
      data-on={on}
      disabled={type === 'button' && !action}
      aria-busy={busy}
      onClick={() => action && !busy && run(action)}
    >
      <span className={css.label}>{children}</span>
      {busy && <Loader />}
    </button>
  );
}
