import { QuantityOf } from '#/design_system/widgets/forms/choices/quantity_of';
import css from './quantities.module.css';

/** How many travellers, pets, bikes and so on take part. */
export const Quantities = ({ of }: { of: ReadonlyMap<string, number> }) => (
  <span className={css.quantities}>
    {Array.from(
      of,
      ([typology, count]) => count > 0 && <QuantityOf key={typology} typology={typology} count={count} />,
    )}
  </span>
);
