import type { ReactNode } from 'react';
import { Quantities } from './quantities';
import css from './trip_ends.module.css';

type Props = {
  /** Two lines: origin and destination, or the area that a ticket is for and its zone. */
  lines: readonly (string | undefined)[];
  quantities?: ReadonlyMap<string, number> | undefined;
  price?: ReactNode;
};

/** From where to where a trip leads, for whom, and at what price. */
export const TripEnds = ({ lines, quantities, price }: Props) => (
  <span className={css.row}>
    <span className={css.ends}>{lines.map((line, index) => line && <span key={index}>{line}</span>)}</span>
    <span className={css.side}>
      {quantities && <Quantities of={quantities} />}
      {price}
    </span>
  </span>
);
