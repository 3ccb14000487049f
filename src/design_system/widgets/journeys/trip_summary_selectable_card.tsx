import { Price } from '#/design_system/widgets/commerce/price';
import { Checkbox } from '#/design_system/widgets/forms/choices/checkbox';
import { Card } from '#/design_system/widgets/shapes/card';
import { TripDates } from './trip_dates';
import { TripEnds } from './trip_ends';
import css from './trip_summary_selectable_card.module.css';

type Props = {
  origin: string;
  destination: string;
  outwardDate?: string | undefined;
  inwardDate?: string | undefined;
  travelerCount: number;
  price: string;
  isSelected: boolean;
  /** Without one the trip cannot be chosen. */
  onChange?: ((isSelected: boolean) => void) | undefined;
};

/** A trip that can be chosen, such as one to exchange. */
export function TripSummarySelectableCard({ origin, destination, outwardDate, inwardDate, ...more }: Props) {
  const { travelerCount, price, isSelected, onChange } = more;
  return (
    <Card
      header={
        <Checkbox row checked={isSelected && !!onChange} onChange={onChange}>
          <span className={css.trip}>
            <TripEnds
              lines={[origin, destination]}
              quantities={new Map([['TRAVELER', travelerCount]])}
              price={<Price size="small" price={price} />}
            />
            <TripDates outward={outwardDate} inward={inwardDate} />
          </span>
        </Checkbox>
      }
    />
  );
}
