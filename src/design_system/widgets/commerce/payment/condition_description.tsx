import { Price } from '../price';
import css from './condition_description.module.css';

type Props = { title: string; subtitle?: string | undefined; price?: string | undefined; description: string };

/** A fare with its conditions. */
export const ConditionDescription = ({ title, subtitle, price, description }: Props) => (
  <div className={css.condition}>
    <b>{title}</b>
    {(subtitle || price) && (
      <div>
        {subtitle}
        {price && <Price price={price} size="small" />}
      </div>
    )}
    <p>{description}</p>
  </div>
);
