import type { ReactNode } from 'react';
import css from './badge_button.module.css';

type Props = { picture: ReactNode; line: string; name: string; onPress: () => void };

/** Leads to another company's service, in its colours in both themes. */
export const BadgeButton = ({ picture, line, name, onPress }: Props) => (
  <button type="button" className={css.badge} onClick={onPress}>
    {picture}
    <span>
      {line} <b>{name}</b>
    </span>
  </button>
);
