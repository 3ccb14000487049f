import { useState } from 'react';
import { TooltipButton } from '#/design_system/widgets/components/tooltip_button';
import { Button } from '#/design_system/widgets/forms/button';
import { Checkbox } from '#/design_system/widgets/forms/choices/checkbox';
import { i18n } from '#/i18n';
import type { CartSummary } from '#/sdk_model/cart/cart';
import type { GenericNewsletterMarketSuggestion } from '#/sdk_model/cart_options/legal_information';
import { Price } from '../price';
import { OrderSummary } from './order_summary';
import css from './purchase_summary.module.css';

type Props = {
  summary: CartSummary;
  total: string;
  /** Says what follows, such as the payment. */
  buttonLabel: string;
  isLoading?: boolean;
  newsletter?: GenericNewsletterMarketSuggestion | undefined;
  onNewsletterChange?: ((wanted: boolean) => void) | undefined;
  /** Explains what was saved. */
  onSavingsPress?: (() => void) | undefined;
  onContinueShopping: () => void;
  onPress: () => void;
};

/** Ends the cart. */
export function PurchaseSummary({ summary, total, buttonLabel, isLoading = false, newsletter, ...actions }: Props) {
  const { items, totalPriceTitle, continueShoppingLabel, savingsPriceTitle, savingsPriceLabel } = summary;
  const { onNewsletterChange, onSavingsPress, onContinueShopping, onPress } = actions;
  return (
    <OrderSummary
      label={i18n('accessibility_cart_summary_purchase_title')}
      lines={items.map((title) => ({ title }))}
      total={{ title: totalPriceTitle, price: total }}
      isLoading={isLoading}
      actions={
        <>
          <Button action={onPress}>{buttonLabel}</Button>
          {continueShoppingLabel && (
            <Button kind="secondary" action={onContinueShopping}>
              {continueShoppingLabel}
            </Button>
          )}
        </>
      }
    >
      {newsletter && <Newsletter label={newsletter.label} onChange={onNewsletterChange} />}
      {savingsPriceTitle && savingsPriceLabel && (
        <div className={css.savings}>
          <span>{savingsPriceTitle}</span>
          {onSavingsPress && <TooltipButton onOpen={onSavingsPress} />}
          <Price price={savingsPriceLabel} size="extraSmall" tone="secondary" />
        </div>
      )}
    </OrderSummary>
  );
}

function Newsletter({ label, onChange }: { label: string; onChange?: ((wanted: boolean) => void) | undefined }) {
  const [isWanted, setWanted] = useState(false);
  return (
    <div className={css.newsletter}>
      <Checkbox
        checked={isWanted}
        onChange={(wanted) => {
          setWanted(wanted);
          onChange?.(wanted);
        }}
      >
        {label}
      </Checkbox>
    </div>
  );
}
