import { Price } from '#/design_system/widgets/commerce/price';
import { Message } from '#/design_system/widgets/shapes/message';
import { messageOfWarning } from '#/design_system/widgets/shapes/message_content';
import { Separator } from '#/design_system/widgets/shapes/separator';
import type { CartItemJourney } from '#/sdk_model/cart/trip_journeys';
import type { OutputWarning } from '#/sdk_model/common/messages';
import { TripDates } from './trip_dates';
import { TripEnds } from './trip_ends';
import css from './trip_summary.module.css';

type Props = {
  outwardDate?: string | undefined;
  inwardDate?: string | undefined;
  origin?: string | undefined;
  destination?: string | undefined;
  /** Where a ticket is valid, in place of origin and destination. */
  area?: { title: string; zone: string } | undefined;
  quantities?: ReadonlyMap<string, number>;
  price?: string | undefined;
  warnings?: readonly OutputWarning[];
};

const oneTraveler = new Map([['TRAVELER', 1]]);

/** What was bought or is looked for, in a few lines. */
export function TripSummary({ outwardDate, inwardDate, origin, destination, area, price, ...more }: Props) {
  const { quantities = oneTraveler, warnings = [] } = more;
  return (
    <div className={css.summary}>
      {(outwardDate || inwardDate) && (
        <>
          <TripDates outward={outwardDate} inward={inwardDate} />
          <Separator kind="rule" />
        </>
      )}
      <TripEnds
        lines={area ? [area.title, area.zone] : [origin, destination]}
        quantities={quantities}
        price={price && <Price size="small" price={price} />}
      />
      {warnings.map((warning, index) => (
        <Message
          key={index}
          {...messageOfWarning(warning)}
          type={warning.severity === 'IMPORTANT' ? 'alert' : 'warning'}
        />
      ))}
    </div>
  );
}

/** A journey of the cart for a `TripSummary`. */
export const summaryOfCartJourney = (journey: CartItemJourney) => ({
  outwardDate: journey.departureDateTimeLabel,
  origin: journey.originStationLabel,
  destination: journey.destinationStationLabel,
  price: journey.priceLabel,
});
