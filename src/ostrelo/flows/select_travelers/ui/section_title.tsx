/*
 * Heads a section with its name, its count, also given as spoken text, and a remark where there is
 * one.
 */
import { CounterIndicator } from '#/design_system/widgets/forms/choices/counter_indicator';
import css from './section_title.module.css';

type Props = { children: string; count: number; remark?: string | undefined };

export const SectionTitle = ({ children, count, remark }: Props) => (
  <h2 className={css.title}>
    {children}
    <CounterIndicator type="base" count={count} spoken={String(count)} />
    {remark}
  </h2>
);
