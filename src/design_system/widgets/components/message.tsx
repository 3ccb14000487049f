import type { ReactNode } from 'react';
import { Icon } from '#/design_system/widgets/icons/icon';
import css from './message.module.css';

type Props = {
  tone: 'info' | 'positive' | 'warning' | 'alert';
  title?: string | undefined;
  children: ReactNode;
};

/** Tells about something that matters to the content around it. */
export function Message({ tone, title, children }: Props) {
  return (
    <section className={css.message} data-tone={tone}>
      <Icon name={`MEA/${tone}`} />
      {title && <h3>{title}</h3>}
      <div className={css.text}>{children}</div>
    </section>
  );
}
