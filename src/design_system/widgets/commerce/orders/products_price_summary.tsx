import { i18n } from '#/i18n';
import type { CartSummary } from '#/sdk_model/cart/cart';
import { OrderSummary } from './order_summary';

type Props = { summary: CartSummary; total: string };

/** What lies in the cart and what it costs, before one goes through it. */
export const ProductsPriceSummary = ({ summary: { items, totalPriceTitle }, total }: Props) => (
  <OrderSummary
    label={i18n('accessibility_cart_summary_purchase_title')}
    lines={items.map((title) => ({ title }))}
    total={{ title: totalPriceTitle, price: total }}
  />
);
