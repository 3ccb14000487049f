import { Quantities } from '#/design_system/widgets/journeys/quantities';
import { Separator } from '#/design_system/widgets/shapes/separator';
import { i18n } from '#/i18n';
import { Price } from '../price';
import css from './item_trip_info.module.css';

type Way = { origin: string; destination: string; price?: string | undefined };

type Props = Way & {
  /** The way back, where it is none between the same stations. */
  inward?: Way | undefined;
  quantities?: ReadonlyMap<string, number> | undefined;
  via?: string | undefined;
  /** More about the trip, such as who runs it. */
  detail?: string | undefined;
};

/** Where a trip goes. */
export const ItemTripInfo = ({ inward, quantities, via, detail, ...outward }: Props) => (
  <div className={css.trip}>
    <Ends {...outward} quantities={quantities} />
    {inward && (
      <>
        <Separator kind="dashed" />
        <Ends {...inward} />
      </>
    )}
    {via && (
      <small>
        {i18n('via')} {via}
      </small>
    )}
    {detail && <small>{detail}</small>}
  </div>
);

const Ends = ({ origin, destination, price, quantities }: Way & Pick<Props, 'quantities'>) => (
  <div className={css.ends}>
    <p>
      <span>{origin}</span>
      {quantities && <Quantities of={quantities} />}
    </p>
    <p>
      <span>{destination}</span>
      {price && <Price price={price} size="small" />}
    </p>
  </div>
);
