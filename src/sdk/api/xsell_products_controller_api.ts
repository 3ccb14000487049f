import { XSellProducts } from '#/sdk_model/catalog_pricing/x_sell_products';
import { get } from './endpoint';

export const xSellProductsControllerApi = {
  getXSellProductsForTrip: get('/api/v1/xsell/trips/{tripId}/products', XSellProducts),
};
