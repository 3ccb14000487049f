import { CartButton } from './cart_button';

export const ButtonCart = () => <CartButton count={3} onPress={() => {}} />;
