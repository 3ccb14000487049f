import css from './train_car.module.css';

type Props = {
  /** Of the car, in the backend's words; without one only its number is drawn. */
  kind?: string | undefined;
  number?: string | undefined;
  isHighlighted: boolean;
};

/** One car of a train. */
export const TrainCar = ({ kind, number, isHighlighted }: Props) => (
  <span className={css.car} data-highlighted={isHighlighted && kind !== 'LOCOMOTIVE'}>
    {number && <span className={css.number}>{number}</span>}
    {kind && <span className={css.body} data-kind={kind} />}
  </span>
);
