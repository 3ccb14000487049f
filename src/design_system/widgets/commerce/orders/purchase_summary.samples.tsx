import { cartSummary, newsletter } from '../sample_sales';
import { ProductsPriceSummary } from './products_price_summary';
import { PurchaseSummary } from './purchase_summary';

const nothing = () => {};
const cart = {
  summary: cartSummary,
  total: '1 163,00 €',
  buttonLabel: 'Valider le panier',
  onContinueShopping: nothing,
  onPress: nothing,
};

export const EndOfTheCart = () => <PurchaseSummary {...cart} newsletter={newsletter} onSavingsPress={nothing} />;
export const Loading = () => <PurchaseSummary {...cart} isLoading />;
export const TopOfTheCart = () => <ProductsPriceSummary summary={cartSummary} total="1 163,00 €" />;
