import type { ReactNode } from 'react';
import css from './avatar_summary.module.css';

/** A person beside their picture, such as a driver, with what else is known of them. */
export const AvatarSummary = ({
  avatar,
  title,
  children,
}: {
  avatar: ReactNode;
  title: ReactNode;
  children?: ReactNode;
}) => (
  <div className={css.summary}>
    {avatar}
    <div className={css.text}>
      <b>{title}</b>
      {children}
    </div>
  </div>
);
