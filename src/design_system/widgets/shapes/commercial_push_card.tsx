import { type ReactNode, useState } from 'react';
import { colorFromHex } from '#/design_system/theme/colors';
import { Button } from '#/design_system/widgets/forms/button';
import { Toggle } from '#/design_system/widgets/forms/choices/toggle';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import type { DiscountCardPush } from '#/sdk_model/itinerary_results/discount_card_push';
import { Card } from './card';
import css from './commercial_push_card.module.css';

type Props = {
  push: DiscountCardPush;
  price: ReactNode;
  /** Names a link to the card's details; then a button takes the card, otherwise a switch does. */
  linkLabel?: string | undefined;
  onApply: (applied: boolean) => void;
};

/** Proposes a discount card while an offer is being chosen. */
export function CommercialPushCard({ push, price, linkLabel, onApply }: Props) {
  const { pictogram, title, description, discountDescription, priceLabel, applyDiscountLabel } = push;
  const [isApplied, setIsApplied] = useState(false);
  const take = () => onApply(true);

  return (
    <Card
      footer={
        linkLabel ? (
          <div className={css.actions}>
            <Button kind="secondary" action={take}>
              {applyDiscountLabel}
            </Button>
            <LinkButton action={take}>{linkLabel}</LinkButton>
          </div>
        ) : (
          <div className={css.switch}>
            <Toggle
              checked={isApplied}
              onChange={(applied) => {
                setIsApplied(applied);
                onApply(applied);
              }}
            >
              <b>{applyDiscountLabel}</b>
            </Toggle>
          </div>
        )
      }
    >
      <div className={css.offer}>
        <span className={css.tile} style={{ '--tile': colorFromHex(pictogram.color) }}>
          <Icon name={findIcon(pictogram.icon) ?? 'CardsAndSubscriptions/subscription_tickets'} size={40} />
        </span>
        <div className={css.text}>
          <h3>{title}</h3>
          <p>{description}</p>
        </div>
      </div>
      <div className={css.discount}>
        <p>{discountDescription}</p>
        <div className={css.price}>
          {price}
          {priceLabel && <p>{priceLabel}</p>}
        </div>
      </div>
    </Card>
  );
}
