import { CartButton } from './cart_button';

export const ThreeProducts = () => <CartButton count={3} onPress={() => {}} />;
