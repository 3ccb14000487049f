import { service } from '#/platform/service';
import type { Metadata } from '#/sdk_model/common/metadata';
import { catalogControllerApi as api } from './api/catalog_controller_api';
import { andThen, type SdkResponse } from './sdk_response';
import { trackingSdk } from './tracking_sdk';

const updateDatalayer = ({ response }: SdkResponse<{ readonly metadata?: Metadata | undefined }>) =>
  trackingSdk().updateDatalayer(response?.metadata?.datalayer, { forcePreviousPage: true });

/** Cards, passes and tickets on sale: what they are, whom they suit, and what they cost. */
export class CatalogSdk {
  catalog = () => api.catalog({ cache: {} });
  catalogDescription = api.catalogDescription;
  catalogProductsAutocomplete = api.findCatalogProducts;

  pricingVelkCardBaseInformation = api.catalogPricingVelkCardBaseInformation;
  getDiscountCardOffer = api.catalogDiscountCardOffer;
  discountCardToRenewBaseInformation = api.discountCardToRenewBaseInformation;

  pricingLoriqBaseInformation = andThen(api.catalogPricingLoriqBaseInformation, updateDatalayer);
  pricingInwardDates = api.catalogPricingInwardDates;
  pricingDestinationZones = api.catalogPricingDestinationZones;
  pricingDestinationStations = api.catalogPricingDestinationStations;
  pricingOffers = andThen(api.catalogPricingOffers, updateDatalayer);

  pricingAirwebBaseInformation = api.catalogPricingAirwebBaseInformation;
  catalogAirwebTickets = api.catalogTickets;
  catalogAirwebValidateTicket = api.validateCatalogTicket;
}

export const catalogSdk = service(() => new CatalogSdk());
