import { createContext, type ReactNode, use } from 'react';
import { Loader } from '#/design_system/widgets/components/loader';
import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import { useRunning } from '#/design_system/widgets/utils/running';
import css from './button.module.css';

/** Whether the form around a button is being submitted. */
export const Submitting = createContext(false);

type Props = {
  children: ReactNode;
  /** Runs on a tap; while its promise is pending the button shows a loader and takes no further tap. */
  action?: (() => void | Promise<void>) | undefined;
  kind?: 'primary' | 'secondary';
  /** What the button lies on. */
  on?: 'background' | 'accent' | 'header';
  icon?: IconName | undefined;
  /** What screen readers say in place of the text. */
  spoken?: string | undefined;
  loading?: boolean;
  type?: 'button' | 'submit';
  /** The id of the form to submit, for a button outside of it. */
  form?: string | undefined;
};

/** The pill-shaped button of forms and confirmations. */
export function Button({
  children,
  action,
  kind = 'primary',
  on = 'background',
  icon,
  spoken,
  loading = false,
  type = 'button',
  form,
}: Props) {
  const [running, run] = useRunning();
  const submitting = use(Submitting) && type === 'submit';
  const busy = running || submitting || loading;

  return (
    <button
      type={type}
      form={form}
      className={css.button}
      data-kind={kind}
      data-on={on}
      disabled={type === 'button' && !action}
      aria-busy={busy}
      aria-label={spoken}
      onClick={(event) => {
        if (busy) event.preventDefault();
        else if (action) void run(action);
      }}
    >
      <span className={css.label}>
        {icon && <Icon name={icon} />}
        {children}
      </span>
      {busy && <Loader />}
    </button>
  );
}
