import { Spoken } from '#/design_system/widgets/components/spoken';
import { toAccessibilityAmount } from '#/design_system/widgets/utils/texts';
import css from './price_text.module.css';

type Props = { price: string; prefix?: string; isHighlighted?: boolean };

export const PriceText = ({ price, prefix, isHighlighted = false }: Props) => (
  <span className={css.price} data-highlighted={isHighlighted}>
    <Spoken as={[prefix, toAccessibilityAmount(price)].filter(Boolean).join(' ')}>
      {prefix && <small>{prefix}</small>}
      {price}
    </Spoken>
  </span>
);
