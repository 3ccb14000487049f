import { CatalogDescriptionApiResponse } from '#/sdk_model/catalog/catalog_description_api_response';
import { CatalogDiscoveryResponse } from '#/sdk_model/catalog/catalog_discovery_response';
import { CatalogNetworksTicketsResponse } from '#/sdk_model/catalog/catalog_networks_tickets_response';
import { CatalogAutocompleteRequest, CatalogSearchApiResponse } from '#/sdk_model/catalog/catalog_product_search';
import { CatalogTicketValidationInput, CatalogTicketValidationResponse } from '#/sdk_model/catalog/ticket_validation';
import { CatalogAirwebProductBaseInformation } from '#/sdk_model/catalog_pricing/airweb_products_and_booking';
import {
  CatalogDiscountCardOfferRequest,
  CatalogDiscountCardOffersList,
  CatalogVelkCardApiProductBaseInformation,
} from '#/sdk_model/catalog_pricing/discount_card_product_and_offers';
import { DiscountCardRenewalResult } from '#/sdk_model/catalog_pricing/discount_card_renewal';
import { CatalogLoriqDestinations, CatalogLoriqInwardDates } from '#/sdk_model/catalog_pricing/loriq_booking';
import {
  CatalogLoriqApiOffers,
  CatalogLoriqOfferRequest,
} from '#/sdk_model/catalog_pricing/loriq_offer_request_and_offers';
import { CatalogLoriqApiProductBaseInformation } from '#/sdk_model/catalog_pricing/loriq_product_base_information';
import { get, post } from './endpoint';

export const catalogControllerApi = {
  catalogPricingVelkCardBaseInformation: get(
    '/api/v1/catalog/pricing/velk/products/{productId}',
    CatalogVelkCardApiProductBaseInformation,
  ),
  catalogPricingLoriqBaseInformation: get(
    '/api/v1/catalog/pricing/loriq/products/{productId}',
    CatalogLoriqApiProductBaseInformation,
  ),
  catalogDescription: get('/api/v1/catalog/description/{slug}', CatalogDescriptionApiResponse),
  findCatalogProducts: post('/api/v1/catalog/autocomplete', CatalogAutocompleteRequest, CatalogSearchApiResponse),
  catalog: get('/api/v1/catalog', CatalogDiscoveryResponse),
  catalogTickets: get('/api/v1/catalog/tickets', CatalogNetworksTicketsResponse),
  validateCatalogTicket: post(
    '/api/v1/catalog/tickets/validate',
    CatalogTicketValidationInput,
    CatalogTicketValidationResponse,
  ),
  catalogPricingAirwebBaseInformation: get(
    '/api/v1/catalog/pricing/airweb/products/{productId}',
    CatalogAirwebProductBaseInformation,
  ),
  discountCardToRenewBaseInformation: get('/api/v1/catalog/discountCardRenewal/{cardCode}', DiscountCardRenewalResult),
  catalogDiscountCardOffer: post(
    '/api/v1/catalog/pricing/discount-card',
    CatalogDiscountCardOfferRequest,
    CatalogDiscountCardOffersList,
  ),
  catalogPricingDestinationZones: get(
    '/api/v1/catalog/pricing/loriq/products/{productId}/{originZoneId}/destination-zones',
    CatalogLoriqDestinations,
  ),
  catalogPricingDestinationStations: get(
    '/api/v1/catalog/pricing/loriq/products/{productId}/{originStationUic}/destination-stations',
    CatalogLoriqDestinations,
  ),
  catalogPricingInwardDates: get(
    '/api/v1/catalog/pricing/loriq/products/{productId}/{outwardDate}/inward-dates',
    CatalogLoriqInwardDates,
  ),
  catalogPricingOffers: post(
    '/api/v1/catalog/pricing/loriq/products/{productId}/offers',
    CatalogLoriqOfferRequest,
    CatalogLoriqApiOffers,
  ),
};
