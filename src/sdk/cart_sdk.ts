import { service } from '#/platform/service';
import { Cubit } from '#/platform/state';
import type { Cart } from '#/sdk_model/cart/cart';
import type { SdkResponse } from './sdk_response';
import { trackingSdk } from './tracking_sdk';

/** The cart as the backend last told it. */
export class CartSdk extends Cubit<Cart | undefined> {
  constructor() {
    super(undefined);
  }

  notifyOfCartUpdate({ response, error }: SdkResponse<Cart>): void {
    trackingSdk().updateDatalayer(response?.metadata?.datalayer);
    if (response) this.emit(response);
    else if (error?.output?.type === '/booking/not-found') this.clearCart();
  }
  clearCart = (): void => this.emit(undefined);
}

export const cartSdk = service(() => new CartSdk());
