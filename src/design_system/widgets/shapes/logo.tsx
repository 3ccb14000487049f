import type { ReactNode } from 'react';
import css from './logo.module.css';

/** A picture of a brand or product in a light frame, the same in both themes. */
export const Logo = ({ isWide = false, children }: { isWide?: boolean; children: ReactNode }) => (
  <span className={css.logo} data-wide={isWide}>
    {children}
  </span>
);
