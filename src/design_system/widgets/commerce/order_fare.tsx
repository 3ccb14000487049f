import { Spoken } from '#/design_system/widgets/components/spoken';
import { toAccessibilityAmount } from '#/design_system/widgets/utils/texts';
import css from './order_fare.module.css';

export type OrderFareProps = {
  title: string;
  subtitle?: string | undefined;
  price?: string | undefined;
  size?: 'small' | 'medium';
  /** Sums up the lines above. */
  isTotal?: boolean;
};

/** What something costs, in one line of a list. */
export const OrderFare = ({ title, subtitle, price, size = 'medium', isTotal = false }: OrderFareProps) => (
  <div className={css.fare} data-size={size} data-total={isTotal}>
    <span>{title}</span>
    {price && (
      <b>
        <Spoken as={toAccessibilityAmount(price)}>{price}</Spoken>
      </b>
    )}
    {subtitle && <small>{subtitle}</small>}
  </div>
);
