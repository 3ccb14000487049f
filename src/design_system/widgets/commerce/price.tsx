import { Spoken } from '#/design_system/widgets/components/spoken';
import { toAccessibilityAmount } from '#/design_system/widgets/utils/texts';
import { i18n } from '#/i18n';
import css from './price.module.css';

export type PriceProps = {
  /** As the backend writes it. */
  price: string;
  size?: 'extraSmall' | 'small' | 'medium' | 'large' | 'extraLarge';
  /** Stands above the price, such as "à partir de". */
  prefix?: string | undefined;
  /** What it cost before: crossed out above the price, or below it behind `insteadOf`. */
  formerPrice?: string | undefined;
  insteadOf?: string | undefined;
  /** Stands below the price. */
  note?: string | undefined;
  tone?: 'plain' | 'highlighted' | 'secondary';
};

export function Price({ size = 'medium', tone = 'plain', ...texts }: PriceProps) {
  const { price, prefix, formerPrice, insteadOf, note } = texts;
  const former = formerPrice && <s>{formerPrice}</s>;
  return (
    <span className={css.price} data-size={size} data-tone={tone}>
      <Spoken as={speak(texts)}>
        {prefix && <small>{prefix}</small>}
        {former && !insteadOf && <small>{former}</small>}
        <b>{price}</b>
        {former && insteadOf && (
          <small>
            {insteadOf} {former}
          </small>
        )}
        {note?.trim() && <small>{note}</small>}
      </Spoken>
    </span>
  );
}

function speak({ price, prefix, formerPrice, insteadOf, note }: PriceProps): string {
  const amount = toAccessibilityAmount(price);
  const former = formerPrice && toAccessibilityAmount(formerPrice);
  const now = former && !insteadOf ? i18n('crossed_price_sr_label', former, amount) : amount;
  return [[prefix, now].filter(Boolean).join(' '), former && insteadOf && `${insteadOf} ${former}`, note?.trim()]
    .filter(Boolean)
    .join(', ');
}
