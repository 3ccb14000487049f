import { Children, type ReactNode } from 'react';
import css from './paired_column.module.css';

/** Things side by side in twos below their title; one left over takes the whole width. */
export const PairedColumn = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className={css.column}>
    <h2>{title}</h2>
    <ul>
      {Children.map(children, (child) => (
        <li>{child}</li>
      ))}
    </ul>
  </section>
);
