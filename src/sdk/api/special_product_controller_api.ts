import { SpecialProductSuccess } from '#/sdk_model/catalog_pricing/special_product_success';
import { get } from './endpoint';

export const specialProductControllerApi = {
  getSpecialProduct: get('/api/v1/special-product?pathAlias&langCode&origin&destination', SpecialProductSuccess),
};
