import css from './trip_dates.module.css';

/** The days of a trip, there and back. */
export const TripDates = ({ outward, inward }: { outward?: string | undefined; inward?: string | undefined }) => (
  <span className={css.dates}>
    {outward && <span>{outward}</span>}
    {inward && <span>{inward}</span>}
  </span>
);
