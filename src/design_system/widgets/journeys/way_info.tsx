import css from './way_info.module.css';

/** The platform of a train, as signs at the station show it: "Voie 7". */
export const WayInfo = ({ type, label }: { type: string | undefined; label: string | undefined }) =>
  type && label ? (
    <span className={css.way}>
      {type} <b>{label}</b>
    </span>
  ) : null;
