import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './cart_button.module.css';

/** Leads to the cart from wherever there is something in it. */
export const CartButton = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <button type="button" className={css.cart} aria-label={i18n('floatingCart_semanticsLabel', count)} onClick={onPress}>
    <Icon name="Payment/cart" />
    {count}
  </button>
);
