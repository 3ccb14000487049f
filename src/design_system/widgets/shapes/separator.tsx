import css from './separator.module.css';

type Props = {
  /** Between the blocks of a card or of a surface, as a thin rule, a dashed one, or between the sections of a page. */
  kind?: 'card' | 'surface' | 'rule' | 'dashed' | 'section';
};

/** The line between two blocks. */
export const Separator = ({ kind = 'card' }: Props) => <hr className={css.separator} data-kind={kind} />;
