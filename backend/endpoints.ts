import { AccountPictureResponseSuccess } from '#/sdk_model/account/account';
import { CardCodeOnlyResponseSuccess, CardCodeResponseSuccess } from '#/sdk_model/account/account_card';
import {
  CreateAccountRequest,
  CreateAccountResponseSuccess,
  DeleteAccountResponseSuccess,
  SearchAccountRequest,
  SearchAccountResponseSuccess,
} from '#/sdk_model/account/account_creation';
import { BetaToggleResponse, ToggleBetaRequest, ToggleFeatureRequest } from '#/sdk_model/account/beta_programme';
import {
  DeleteCardAccountRequest,
  UpdateAccountResponseSuccess,
  UpdateCardAccountRequest,
  UpdateEnterpriseCodeAccountRequest,
  UpdatePersonalInfoAccountRequest,
} from '#/sdk_model/account/card_and_profile_requests';
import {
  AddCompanionAccountRequest,
  AddPetAccountRequest,
  DeleteCompanionAccountRequest,
  DeleteCompanionCardAccountRequestAddCompanionAccountRequest,
  DeleteCompanionCardAccountRequestUpdateCompanionAccountRequest,
  DeletePetAccountRequest,
  UpdateCompanionAccountRequest,
  UpdateCompanionCardsAccountRequestAddCompanionAccountRequest,
  UpdateCompanionCardsAccountRequestUpdateCompanionAccountRequest,
  UpdatePetAccountRequest,
} from '#/sdk_model/account/companion_and_pet_requests';
import { FeaturesResponseSuccess, MobileCheckVersionIncitement } from '#/sdk_model/account/features_and_version';
import {
  UpdateDozOptInRequest,
  UpdateForceContextualNumberOptInRequest,
  UpdateGenericNewsletterAccountRequest,
  UpdateOptInAccountResponseSuccess,
  UpdateOptInRequest,
} from '#/sdk_model/account/newsletters_and_opt_ins';
import { DeletePaymentCardAccountRequest, UpdatePaymentCardAccountRequest } from '#/sdk_model/account/payment_card';
import {
  AccountMeResponseSuccess,
  LogoutBackRequest,
  LogoutFrontResponse,
  RefreshTokenRequest,
  TokenRequest,
  UserAccountFound,
  UserAccountFoundV2,
} from '#/sdk_model/account/session';
import {
  PomviAgentAuthRequest,
  PomviAuthenticateSuccess,
  PomviLogoutSuccess,
  PomviRecipientAuthRequest,
} from '#/sdk_model/account/staff_travel_account';
import { AppleWallet, GoogleWallet } from '#/sdk_model/account/wallet_pass';
import { DisplayAccountResponseSuccess } from '#/sdk_model/account_pages/display_account_response_success';
import {
  DisplayDozOptInAccountResponseSuccess,
  DisplayForceContextualNumberOptInAccountResponseSuccess,
  DisplayOptInAccountResponseSuccess,
} from '#/sdk_model/account_pages/opt_in_pages';
import {
  FinalizeCancellationRequest,
  FinalizeCancellationResult,
} from '#/sdk_model/after_sale/cancellation_finalisation';
import {
  QuoteCancellation,
  QuoteCancellationRequest,
  QuotePassCancellationRequest,
} from '#/sdk_model/after_sale/cancellation_quotation';
import {
  CardCancellationRequest,
  FinalizeCardCancellationResult,
} from '#/sdk_model/after_sale/discount_card_cancellation';
import { BookExchangeRequest, BookExchangeResult } from '#/sdk_model/after_sale/exchange_booking';
import { CancelExchangeResult, FinalizeExchangeResult } from '#/sdk_model/after_sale/exchange_finalisation_result';
import {
  MoreItinerariesExchangeRequest,
  SearchInwardExchangeRequest,
  SearchOutwardExchangeRequest,
} from '#/sdk_model/after_sale/exchange_search_requests';
import { FinalizeExchangeRequest } from '#/sdk_model/after_sale/finalize_exchange_request';
import {
  CancelPreReservedTravel,
  CancelPreReservedTravelRequest,
} from '#/sdk_model/after_sale/pre_reserved_trip_cancellation';
import {
  FirstClassUpsellExchange,
  ProactiveExchangeRequest,
  ProactiveExchangeSuccess,
} from '#/sdk_model/after_sale/proactive_exchange_and_first_class_upgrade';
import { SearchExchangeResult } from '#/sdk_model/after_sale/search_exchange_result';
import {
  InitCancellation,
  InitCancellationRequest,
  InitExchange,
  InitExchangeRequest,
} from '#/sdk_model/after_sale/start';
import {
  LowPriceAlertCreationRequest,
  LowPriceAlertCreationSuccess,
  LowPriceAlertDeletionSuccess,
  LowPriceAlertsSuccess,
} from '#/sdk_model/alerts/low_price_alert';
import {
  LowPriceAlertEligibilityRequest,
  LowPriceAlertOdEligibilitySuccess,
  LowPriceAlertScheduleEligibilitySuccess,
} from '#/sdk_model/alerts/low_price_alert_eligibility';
import {
  RegularLineAddAlertSuccess,
  RegularLineAddSuccess,
  RegularLineAlertCreationRequest,
  RegularLineAlertUpdateRequest,
  RegularLineDeleteAlertSuccessV2,
  RegularLineDeleteSuccess,
  RegularLineGetSuccess,
  RegularLineUpdateAlertSuccess,
} from '#/sdk_model/alerts/regular_line';
import {
  AlertCreationSuccess,
  SalesOpeningAlertCreationRequest,
} from '#/sdk_model/alerts/sales_opening_and_train_opening_alert';
import { VondoAlertCreation } from '#/sdk_model/alerts/vondo_alert_creation';
import {
  VondoAlertDeletionResponseSuccess,
  VondoAlertsSuccess,
} from '#/sdk_model/alerts/vondo_alert_list_and_deletion';
import { TripBookingRequest, TripOptionBookingRequest } from '#/sdk_model/cart/booking_and_cart_update_requests';
import { Cart } from '#/sdk_model/cart/cart';
import { CatalogDescriptionApiResponse } from '#/sdk_model/catalog/catalog_description_api_response';
import { CatalogDiscoveryResponse } from '#/sdk_model/catalog/catalog_discovery_response';
import { CatalogNetworksTicketsResponse } from '#/sdk_model/catalog/catalog_networks_tickets_response';
import { CatalogAutocompleteRequest, CatalogSearchApiResponse } from '#/sdk_model/catalog/catalog_product_search';
import { CatalogTicketValidationInput, CatalogTicketValidationResponse } from '#/sdk_model/catalog/ticket_validation';
import {
  CatalogAirwebBookingRequest,
  CatalogAirwebProductBaseInformation,
} from '#/sdk_model/catalog_pricing/airweb_products_and_booking';
import {
  CatalogDiscountCardBookingRequest,
  ConnectedTravelerDiscountCardBookingRequest,
} from '#/sdk_model/catalog_pricing/discount_card_booking';
import {
  CatalogDiscountCardOfferRequest,
  CatalogDiscountCardOffersList,
  CatalogVelkCardApiProductBaseInformation,
} from '#/sdk_model/catalog_pricing/discount_card_product_and_offers';
import {
  DiscountCardRenewalBookingRequest,
  DiscountCardRenewalResult,
} from '#/sdk_model/catalog_pricing/discount_card_renewal';
import {
  CatalogLoriqBookingRequest,
  CatalogLoriqDestinations,
  CatalogLoriqInwardDates,
} from '#/sdk_model/catalog_pricing/loriq_booking';
import {
  CatalogLoriqApiOffers,
  CatalogLoriqOfferRequest,
} from '#/sdk_model/catalog_pricing/loriq_offer_request_and_offers';
import { CatalogLoriqApiProductBaseInformation } from '#/sdk_model/catalog_pricing/loriq_product_base_information';
import { SpecialProductSuccess } from '#/sdk_model/catalog_pricing/special_product_success';
import { XSellProducts } from '#/sdk_model/catalog_pricing/x_sell_products';
import { BotAction, BotBffResult, UserMessage } from '#/sdk_model/home/bot';
import {
  ChatInAppConversationResult,
  ChatInAppInitConversationResult,
  ChatInAppSendMessageRequest,
  ChatInAppSendMessageResult,
} from '#/sdk_model/home/chat_requests_and_results';
import {
  HomeFavoritesItinerariesOutput,
  HomeFavoritesPreviewOutput,
  HomeFavoritesStationBoardsOutput,
} from '#/sdk_model/home/favourites_previews';
import { HomeOutput } from '#/sdk_model/home/home_output';
import { HomeImageSuccess, HotNewsSuccess } from '#/sdk_model/home/hot_news_and_home_image';
import { RedirectionSuccess } from '#/sdk_model/home/redirection_success';
import {
  AddFavoriteItineraryRequest,
  AddFavoriteItinerarySuccess,
  FavoriteItinerariesSuccess,
} from '#/sdk_model/itinerary_request/favourite_itineraries';
import {
  DisableFavoriteItineraryAlertSuccess,
  EnableFavoriteItineraryAlertRequest,
  EnableFavoriteItineraryAlertSuccess,
} from '#/sdk_model/itinerary_request/favourite_itinerary_alert_planning';
import { ItineraryRequest, MoreItinerariesRequest } from '#/sdk_model/itinerary_request/itinerary_request';
import { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';
import { json, nothing } from '#/sdk_model/model';
import { AvailableSeatRequest, AvailableSeatResponse } from '#/sdk_model/offers/available_seats';
import { SeatMap } from '#/sdk_model/offers/seat_map';
import { PaymentCardBrands } from '#/sdk_model/payment/card_brands_and_card_types';
import { Countries } from '#/sdk_model/payment/countries';
import { FinalizationOutput } from '#/sdk_model/payment/finalization_output';
import {
  CreateFinalizationAndUpdateContactsRequest,
  PrereserveRequest,
} from '#/sdk_model/payment/finalization_requests';
import { FinalizeExistingFinalizationRequest } from '#/sdk_model/payment/finalize_existing_finalization_request';
import { FinalizedOrder } from '#/sdk_model/payment/finalized_order';
import { CreateEnrollmentPaymentRequest } from '#/sdk_model/payment/payg_enrolment_payment';
import { PaygOutput } from '#/sdk_model/payment/payg_enrolment_state';
import { CguOutput, FlexEnrollmentRequest } from '#/sdk_model/payment/payg_sign_up';
import { PaygAuthTokenOutput, WistroLogoRegion } from '#/sdk_model/payment/payg_token_and_logos';
import { SplitPaymentSchedules } from '#/sdk_model/payment/split_payment_schedules';
import {
  AutocompleteRequest,
  AutocompleteResult,
  AutocompleteStationsResult,
} from '#/sdk_model/places/autocomplete_request_and_results';
import {
  FavoritePlaceRequest,
  FavoritePlaceResult,
  FavoritePlaceUpdateRequest,
  FavoriteSuggestionsPlaceRequest,
  ValidateFavoritePlaceRequest,
} from '#/sdk_model/places/favourite_places';
import {
  RideHailingEstimatesRequest,
  RideHailingEstimatesResponse,
  RideHailingPlace,
  RideHailingSearchIdEstimates,
  RideHailingSearchRequiredInfos,
} from '#/sdk_model/places/ride_hailing_search_and_estimates';
import {
  SearchSuggestionsResult,
  UniversalSearchRequest,
} from '#/sdk_model/places/search_suggestions_and_universal_search';
import { TrackingIdfmOrderRequest } from '#/sdk_model/tracking/idfm_orders';
import { LocationTrackerRequest } from '#/sdk_model/tracking/location_tracking';
import { TrackedEventRequest, TrackedFrontError } from '#/sdk_model/tracking/tracked_events';
import {
  TrackingRequest,
  TrackingResponseSuccess,
  TrackingUpdateConsentRequest,
  TrackingVendorsResponseSuccess,
} from '#/sdk_model/tracking/tracking_requests_and_responses';
import {
  FavoriteStationBoardRequest,
  FavoriteStationBoardResult,
} from '#/sdk_model/traffic/favourite_board_metadata_and_requests';
import { FavoriteStationBoardsSuccess } from '#/sdk_model/traffic/favourite_boards_and_stations';
import { KnowAreaRequest, KnowLinesAndNetworksSuccess } from '#/sdk_model/traffic/line_and_network_maps';
import { StationBoardsResult } from '#/sdk_model/traffic/station_boards_result';
import { TrafficInfoOutput } from '#/sdk_model/traffic/traffic_info_output';
import { VehicleDetailsRequest, VehicleDetailsResult } from '#/sdk_model/traffic/vehicle_details';
import { CheckinRequest } from '#/sdk_model/trips/checkin';
import { TripList } from '#/sdk_model/trips/trip_list';
import {
  FromInventoriesTripRequest,
  ImportTripRequest,
  SendTripsHistoryRequest,
  SendTripsHistorySuccess,
  TripRequest,
} from '#/sdk_model/trips/trip_requests';
import { get, post, put, remove } from './endpoint';

/** Every endpoint: its verb and path, what it takes and what it answers. */
export const endpoints = {
  getOptIns: get('/api/v1/accounts/optIns', DisplayOptInAccountResponseSuccess),
  updateOptIn: put('/api/v1/accounts/optIn', UpdateOptInRequest, UpdateOptInAccountResponseSuccess),
  getDozOptIn: get('/api/v1/accounts/optIn/doz', DisplayDozOptInAccountResponseSuccess),
  searchAccount: post('/api/v1/accounts/search', SearchAccountRequest, SearchAccountResponseSuccess),
  getForceContextualNumberOptIn: get(
    '/api/v1/accounts/optIn/forceContextualNumber',
    DisplayForceContextualNumberOptInAccountResponseSuccess,
  ),
  displayCardCodeOnly: get('/api/v1/accounts/card-code-only', CardCodeOnlyResponseSuccess),
  displayCardCode: get('/api/v1/accounts/card-code', CardCodeResponseSuccess),
  displayAccount: get('/api/v1/accounts/display', DisplayAccountResponseSuccess),
  me: get('/api/v1/accounts/me', AccountMeResponseSuccess),
  getPicture: get('/api/v1/accounts/picture', AccountPictureResponseSuccess),
  updatePersonalInfo: post(
    '/api/v1/accounts/personal-info',
    UpdatePersonalInfoAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  updateEnterpriseCode: post(
    '/api/v1/accounts/enterprise-code',
    UpdateEnterpriseCodeAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  createAccount: post('/api/v1/accounts', CreateAccountRequest, CreateAccountResponseSuccess),
  deleteAccount: remove('/api/v1/accounts', DeleteAccountResponseSuccess),
  addCompanion: post('/api/v1/accounts/companions/add', AddCompanionAccountRequest, UpdateAccountResponseSuccess),
  updateCompanion: post(
    '/api/v1/accounts/companions/update',
    UpdateCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  deleteCompanion: post(
    '/api/v1/accounts/companions/delete',
    DeleteCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  updateNewCompanionCards: post(
    '/api/v1/accounts/companions/add/cards/update',
    UpdateCompanionCardsAccountRequestAddCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  deleteNewCompanionCard: post(
    '/api/v1/accounts/companions/add/cards/delete',
    DeleteCompanionCardAccountRequestAddCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  updateCompanionCards: post(
    '/api/v1/accounts/companions/cards/update',
    UpdateCompanionCardsAccountRequestUpdateCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  deleteCompanionCard: post(
    '/api/v1/accounts/companions/cards/delete',
    DeleteCompanionCardAccountRequestUpdateCompanionAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  addPet: post('/api/v1/accounts/pets/add', AddPetAccountRequest, UpdateAccountResponseSuccess),
  updatePet: post('/api/v1/accounts/pets/update', UpdatePetAccountRequest, UpdateAccountResponseSuccess),
  deletePet: post('/api/v1/accounts/pets/delete', DeletePetAccountRequest, UpdateAccountResponseSuccess),
  updateCard: post('/api/v1/accounts/card/update', UpdateCardAccountRequest, UpdateAccountResponseSuccess),
  deleteCard: post('/api/v1/accounts/cards/delete', DeleteCardAccountRequest, UpdateAccountResponseSuccess),
  updateDozOptIn: put('/api/v1/accounts/optIns/doz', UpdateDozOptInRequest, UpdateOptInAccountResponseSuccess),
  updateForceContextualNumberOptIn: put(
    '/api/v1/accounts/optIns/forceContextualNumber',
    UpdateForceContextualNumberOptInRequest,
    UpdateOptInAccountResponseSuccess,
  ),
  unsubscribeAllNewsletters: remove('/api/v1/accounts/newsletters', UpdateAccountResponseSuccess),
  updateGenericNewsletter: put(
    '/api/v1/accounts/newsletter-generic',
    UpdateGenericNewsletterAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  updatePaymentCard: post(
    '/api/v1/accounts/payment-cards',
    UpdatePaymentCardAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  deletePaymentCard: post(
    '/api/v1/accounts/payment-cards/delete',
    DeletePaymentCardAccountRequest,
    UpdateAccountResponseSuccess,
  ),
  getLoyaltyCardGoogleWalletPass: get('/api/v1/accounts/loyalty-card/google-wallet-pass', GoogleWallet),
  getLoyaltyCardAppleWalletPass: get('/api/v1/accounts/loyalty-card/apple-wallet-pass', AppleWallet),

  getLowPriceAlerts: get('/api/v1/alerting/low-price-alert', LowPriceAlertsSuccess),
  createLowPriceAlert: post(
    '/api/v1/alerting/low-price-alert',
    LowPriceAlertCreationRequest,
    LowPriceAlertCreationSuccess,
  ),
  deleteLowPriceAlert: remove('/api/v1/alerting/low-price-alert/:alertId', LowPriceAlertDeletionSuccess),
  checkLowPriceAlertOdEligibility: post(
    '/api/v1/alerting/low-price-alert/check/od',
    LowPriceAlertEligibilityRequest,
    LowPriceAlertOdEligibilitySuccess,
  ),
  checkLowPriceAlertScheduleEligibility: post(
    '/api/v1/alerting/low-price-alert/check/schedule',
    LowPriceAlertEligibilityRequest,
    LowPriceAlertScheduleEligibilitySuccess,
  ),
  createSalesOpeningAlert: post(
    '/api/v1/alerting/sales-opening',
    SalesOpeningAlertCreationRequest,
    AlertCreationSuccess,
  ),
  createVondoAlert: post('/api/v1/alerting/vondo', VondoAlertCreation, AlertCreationSuccess),
  getVondoAlerts: get('/api/v1/alerting/vondo/alert', VondoAlertsSuccess),
  getVondoAutoBookings: get('/api/v1/alerting/vondo/auto-booking', VondoAlertsSuccess),
  deleteVondoAlert: remove('/api/v1/alerting/vondo/alert/:alertId', VondoAlertDeletionResponseSuccess),
  deleteVondoAutoBooking: remove('/api/v1/alerting/vondo/auto-booking/:alertId', VondoAlertDeletionResponseSuccess),

  logoutFront: get('/api/v1/logout/front', LogoutFrontResponse),
  logoutBack: post('/api/v1/logout/back', LogoutBackRequest, json),
  authenticate: post('/api/v1/authenticate/apply', TokenRequest, UserAccountFound),
  reauthenticateV2: post('/api/v2/reauthenticate', RefreshTokenRequest, UserAccountFoundV2),

  findSearchSuggestionsForType: get('/api/v1/search-suggestions-for-type', SearchSuggestionsResult),
  findSearchPlaces: post('/api/v1/autocomplete', AutocompleteRequest, AutocompleteResult),
  findStations: post('/api/v1/stations/autocomplete', AutocompleteRequest, AutocompleteStationsResult),

  getAvailableSeat: post('/api/v1/availableseat', AvailableSeatRequest, AvailableSeatResponse),

  toggleBeta: post('/api/v1/toggle-beta', ToggleBetaRequest, BetaToggleResponse),
  toggleBetaFeature: post('/api/v1/toggle-beta-feature', ToggleFeatureRequest, BetaToggleResponse),

  getCart: get('/api/v1/carts', Cart),
  addToCart: post('/api/v1/book', TripBookingRequest, Cart),
  addToCartOption: post('/api/v1/book/trip-option', TripOptionBookingRequest, Cart),
  addToCartAirwebOffer: post('/api/v1/book/airweb', CatalogAirwebBookingRequest, Cart),
  addToCartLoriqOffer: post('/api/v1/book/loriq', CatalogLoriqBookingRequest, Cart),
  bookDiscountCard: post('/api/v1/book/discount-card', CatalogDiscountCardBookingRequest, Cart),
  bookDiscountCardRenewal: post('/api/v1/book/discount-card/renewal', DiscountCardRenewalBookingRequest, Cart),
  bookDiscountCardForConnectedTraveler: post(
    '/api/v1/book/discount-card-connected-traveler',
    ConnectedTravelerDiscountCardBookingRequest,
    Cart,
  ),
  deleteTravel: remove('/api/v1/carts/travels/:travelId', Cart),

  talk: post('/api/v1/bot/talk', UserMessage, BotBffResult),
  action: post('/api/v1/bot/action', BotAction, BotBffResult),

  initCardCancellation: post('/api/v1/cancellations/card', CardCancellationRequest, QuoteCancellation),
  quotePassCancellation: post('/api/v1/cancellations/pass/quote', QuotePassCancellationRequest, QuoteCancellation),
  quoteCancellation: post('/api/v1/cancellations/quote', QuoteCancellationRequest, QuoteCancellation),
  finalizeCardCancellation: post(
    '/api/v1/cancellations/card/finalize',
    FinalizeCancellationRequest,
    FinalizeCardCancellationResult,
  ),
  initCancellation: post('/api/v1/cancellations', InitCancellationRequest, InitCancellation),
  finalizeCancellation: post('/api/v1/cancellations/finalize', FinalizeCancellationRequest, FinalizeCancellationResult),
  cancelPreReservedTravel: post(
    '/api/v1/cancellation/preReservedTravel',
    CancelPreReservedTravelRequest,
    CancelPreReservedTravel,
  ),

  catalogPricingVelkCardBaseInformation: get(
    '/api/v1/catalog/pricing/velk/products/:productId',
    CatalogVelkCardApiProductBaseInformation,
  ),
  catalogPricingLoriqBaseInformation: get(
    '/api/v1/catalog/pricing/loriq/products/:productId',
    CatalogLoriqApiProductBaseInformation,
  ),
  catalogDescription: get('/api/v1/catalog/description/:slug', CatalogDescriptionApiResponse),
  findCatalogProducts: post('/api/v1/catalog/autocomplete', CatalogAutocompleteRequest, CatalogSearchApiResponse),
  catalog: get('/api/v1/catalog', CatalogDiscoveryResponse),
  catalogTickets: get('/api/v1/catalog/tickets', CatalogNetworksTicketsResponse),
  validateCatalogTicket: post(
    '/api/v1/catalog/tickets/validate',
    CatalogTicketValidationInput,
    CatalogTicketValidationResponse,
  ),
  catalogPricingAirwebBaseInformation: get(
    '/api/v1/catalog/pricing/airweb/products/:productId',
    CatalogAirwebProductBaseInformation,
  ),
  discountCardToRenewBaseInformation: get('/api/v1/catalog/discountCardRenewal/:cardCode', DiscountCardRenewalResult),
  catalogDiscountCardOffer: post(
    '/api/v1/catalog/pricing/discount-card',
    CatalogDiscountCardOfferRequest,
    CatalogDiscountCardOffersList,
  ),
  catalogPricingDestinationZones: get(
    '/api/v1/catalog/pricing/loriq/products/:productId/:originZoneId/destination-zones',
    CatalogLoriqDestinations,
  ),
  catalogPricingDestinationStations: get(
    '/api/v1/catalog/pricing/loriq/products/:productId/:originStationUic/destination-stations',
    CatalogLoriqDestinations,
  ),
  catalogPricingInwardDates: get(
    '/api/v1/catalog/pricing/loriq/products/:productId/:outwardDate/inward-dates',
    CatalogLoriqInwardDates,
  ),
  catalogPricingOffers: post(
    '/api/v1/catalog/pricing/loriq/products/:productId/offers',
    CatalogLoriqOfferRequest,
    CatalogLoriqApiOffers,
  ),

  conversation: get('/api/v1/chatinapp/conversation', ChatInAppConversationResult),
  initConversation: get('/api/v1/chatinapp/initConversation', ChatInAppInitConversationResult),
  sendMessage: post('/api/v1/chatinapp/conversation', ChatInAppSendMessageRequest, ChatInAppSendMessageResult),

  getHotNews: get('/api/v1/edito/hotnews', HotNewsSuccess),

  finalizeExchange: post('/api/v1/exchanges/:exchangeId/finalization', FinalizeExchangeRequest, FinalizeExchangeResult),
  searchInward: post('/api/v1/exchanges/search/inward', SearchInwardExchangeRequest, SearchExchangeResult),
  searchOutward: post('/api/v1/exchanges/search/outward', SearchOutwardExchangeRequest, SearchExchangeResult),
  initExchange: post('/api/v1/exchanges', InitExchangeRequest, InitExchange),
  firstClassUpsell: post('/api/v1/exchanges/firstClassUpsell', InitExchangeRequest, FirstClassUpsellExchange),
  bookExchange: post('/api/v1/exchanges/:exchangeId/booking', BookExchangeRequest, BookExchangeResult),
  cancelBookExchange: post('/api/v1/exchanges/:exchangeId/booking/cancel', nothing, CancelExchangeResult),
  resumeFinalizeExchange: post('/api/v1/exchanges/:exchangeId/finalization/resume', nothing, FinalizeExchangeResult),
  getExchangePaymentCardBrands: get('/api/v1/exchanges/:exchangeId/paymentCardBrands', PaymentCardBrands),
  getSeatMapExchange: get('/api/v1/exchanges/:exchangeId/offers/:offerId/segments/:segmentId/seatmap', SeatMap),

  moreExchangeItineraries: post('/api/v2/exchanges/search/more', MoreItinerariesExchangeRequest, SearchExchangeResult),

  findFavoritePlaces1: get('/api/v1/favorite-places', FavoritePlaceResult),
  findFavoritePlaces: post('/api/v1/favorite-places', FavoritePlaceRequest, FavoritePlaceResult),
  updateFavoritePlaces: put('/api/v1/favorite-places', FavoritePlaceUpdateRequest, FavoritePlaceResult),
  deleteFavoritePlaces: remove('/api/v1/favorite-places', FavoritePlaceResult),
  findFavoritePlacesWithSuggestions: post(
    '/api/v1/favorite-places/suggestions',
    FavoriteSuggestionsPlaceRequest,
    FavoritePlaceResult,
  ),
  validateSuggestionsFavoritePlaces: put(
    '/api/v1/favorite-places/validate',
    ValidateFavoritePlaceRequest,
    FavoritePlaceResult,
  ),

  features: get('/api/v1/features', FeaturesResponseSuccess),

  getCountries: get('/api/v1/finalizations/countries', Countries),
  pay: post('/api/v1/finalizations/pay', FinalizeExistingFinalizationRequest, FinalizationOutput),
  prereserve: post('/api/v1/finalizations/prereserve', PrereserveRequest, FinalizationOutput),
  create: post('/api/v1/finalizations/create', CreateFinalizationAndUpdateContactsRequest, FinalizationOutput),
  resumePayment: post('/api/v1/finalizations/:finalizationId/resume', nothing, FinalizedOrder),
  getPaymentCardBrands: get('/api/v1/finalizations/paymentCardBrands', PaymentCardBrands),
  getSplitPaymentSchedule: get('/api/v1/finalizations/split-payment-schedule', SplitPaymentSchedules),

  getHomeFavoritesPreview: get('/api/v1/home/favorites/preview', HomeFavoritesPreviewOutput),
  getHomeFavoritesStationBoards: get('/api/v1/home/favorites/boards', HomeFavoritesStationBoardsOutput),
  getHomeFavoritesItineraries: get('/api/v1/home/favorites/itineraries', HomeFavoritesItinerariesOutput),
  hideComponent: post('/api/v1/home/component/:componentId/hide', nothing, nothing),
  getHomeComponents: post('/api/v1/home', TripRequest, HomeOutput),
  getHomeImage: get('/api/v1/home/image', HomeImageSuccess),

  itineraries: post('/api/v1/itineraries', ItineraryRequest, ItineraryOutput),
  favoriteItineraries: get('/api/v1/itineraries/favorite', FavoriteItinerariesSuccess),
  addFavoriteItinerary: post('/api/v1/itineraries/favorite', AddFavoriteItineraryRequest, AddFavoriteItinerarySuccess),
  deleteFavoriteItinerary: remove('/api/v1/itineraries/favorite/:itineraryId', json),
  enableFavoriteItineraryAlert: post(
    '/api/v1/itineraries/favorite/alert/:itineraryId',
    EnableFavoriteItineraryAlertRequest,
    EnableFavoriteItineraryAlertSuccess,
  ),
  disableFavoriteItineraryAlert: remove(
    '/api/v1/itineraries/favorite/alert/:itineraryId',
    DisableFavoriteItineraryAlertSuccess,
  ),
  moreItineraries: post('/api/v1/itineraries/more', MoreItinerariesRequest, ItineraryOutput),
  getSeatMap: get('/api/v1/itineraries/:itineraryId/offers/:offerId/segments/:segmentId/seatmap', SeatMap),

  getLinesAndNetworkByArea: post('/api/v1/lines', KnowAreaRequest, KnowLinesAndNetworksSuccess),

  checkVersion: post('/api/v1/check-version', nothing, nothing),
  getIncitement: get('/api/v1/incitement', MobileCheckVersionIncitement),

  proactiveExchangeEvent: post(
    '/api/v1/notification/proactiveExchange',
    ProactiveExchangeRequest,
    ProactiveExchangeSuccess,
  ),

  generateAuthToken: post('/api/v1/payg/auth/token', nothing, PaygAuthTokenOutput),
  getLogoRegion: get('/api/v1/payg/logoRegion', WistroLogoRegion),
  getEnrollment: get('/api/v1/payg/enrollment', PaygOutput),
  getCard: get('/api/v1/payg/card', PaygOutput),
  getCgu: get('/api/v1/payg/cgu', CguOutput),
  enrollFlex: put('/api/v1/payg/enrollment/flex', FlexEnrollmentRequest, PaygOutput),
  initPaymentEnrollment: put('/api/v1/payg/enrollment/payment/init', nothing, PaygOutput),
  enrollPayment: put('/api/v1/payg/enrollment/payment/confirm', CreateEnrollmentPaymentRequest, PaygOutput),
  enrollResumePayment: put('/api/v1/payg/enrollment/payment/resume', nothing, PaygOutput),
  getPaymentCardBrand: get('/api/v1/payg/enrollment/payment/paymentCardBrands', PaymentCardBrands),

  agentAuthenticate: post('/api/v1/pomvi/agent', PomviAgentAuthRequest, PomviAuthenticateSuccess),
  anonymousAuthenticate: post('/api/v1/pomvi/anonymous', PomviAgentAuthRequest, PomviAuthenticateSuccess),
  recipientAuthenticate: post('/api/v1/pomvi/recipient', PomviRecipientAuthRequest, PomviAuthenticateSuccess),
  updateRecipientLinkedTravelClass: post(
    '/api/v1/pomvi/recipient/linkedTravelClassCode/:classCode',
    nothing,
    PomviAuthenticateSuccess,
  ),
  logoutPomvi: remove('/api/v1/pomvi/logout', PomviLogoutSuccess),

  genericRedirect: get('/api/v1/redirections', RedirectionSuccess),

  addRegularLine: post('/api/v1/favorite/line/:lineId', nothing, RegularLineAddSuccess),
  getRegularLine: get('/api/v1/favorite/line/:lineId', RegularLineGetSuccess),
  addAlert: post('/api/v1/favorite/line/:lineId/alert', RegularLineAlertCreationRequest, RegularLineAddAlertSuccess),
  updateAlert: post(
    '/api/v1/favorite/regularLine/:regularLineId/alert',
    RegularLineAlertUpdateRequest,
    RegularLineUpdateAlertSuccess,
  ),
  deleteAlertV2: remove('/api/v2/favorite/regularLine/:regularLineId/alert/:alertId', RegularLineDeleteAlertSuccessV2),
  deleteRegularLine: remove('/api/v1/favorite/line/:lineId', RegularLineDeleteSuccess),

  postEstimates: post('/api/v1/ridehailing/estimates', RideHailingEstimatesRequest, RideHailingSearchIdEstimates),
  getEstimatesById: get('/api/v1/ridehailing/estimates/:id', RideHailingEstimatesResponse),
  getGeolocById: get('/api/v1/ridehailing/geolocation/:id', RideHailingPlace),
  getAddressByGeoloc: get('/api/v1/ridehailing/address', RideHailingPlace),
  getInfoRequiredForOrder: get('/api/v1/ridehailing/search-infos-required', RideHailingSearchRequiredInfos),

  getSpecialProduct: get('/api/v1/special-product', SpecialProductSuccess),

  getBoards: get('/api/v1/boards/:stationId', StationBoardsResult),
  getFavoriteStationBoards: get('/api/v1/boards/favorites', FavoriteStationBoardsSuccess),
  addFavoriteStationBoard: post('/api/v1/boards/favorite', FavoriteStationBoardRequest, FavoriteStationBoardResult),
  removeFavoriteStationBoard: remove('/api/v1/boards/favorite/:favoriteId', FavoriteStationBoardResult),

  trackPositions: post('/api/v1/t/events/locations', LocationTrackerRequest, TrackingResponseSuccess),
  trackError: post('/api/v1/t/errors/:type', TrackedFrontError, TrackingResponseSuccess),
  trackUserActionEvent: post('/api/v1/t/events/user-action', TrackedEventRequest, TrackingResponseSuccess),
  trackPage: post('/api/v1/t/pages/:pageName', TrackingRequest, TrackingResponseSuccess),
  trackEvents: post('/api/v1/t/events', TrackedEventRequest, TrackingResponseSuccess),
  trackIdfmOrder: post('/api/v1/t/idfm/order', TrackingIdfmOrderRequest, TrackingResponseSuccess),
  updateWithConsent: post('/api/v1/t/update-consent', TrackingUpdateConsentRequest, TrackingResponseSuccess),
  updateConsents: post('/api/v1/t/consentedVendors', nothing, json),
  getS2sVendors: get('/api/v1/t/vendors/s2s', TrackingVendorsResponseSuccess),

  trafficInfo: get('/api/v1/trafficinfo', TrafficInfoOutput),

  pullTrips: post('/api/v1/trips', TripRequest, TripList),
  checkin: put('/api/v1/trip/:id/:journeyType/checkin', CheckinRequest, TripList),
  sendTripsHistory: post('/api/v1/trips/findref', SendTripsHistoryRequest, SendTripsHistorySuccess),
  getTripByCriteriaFromInventories: post('/api/v1/trips/trips-from-inventories', FromInventoriesTripRequest, TripList),
  getTripByCriteria: post('/api/v1/trips/trips-by-criteria', ImportTripRequest, TripList),
  getTripV2: get('/api/v2/trip/:id', TripList),
  getTripPass: get('/api/v1/tripPass/:nom/:reference', TripList),
  getTripGoogleWalletPass: get('/api/v1/trips/:tripId/google-wallet-pass', GoogleWallet),
  getTripAppleWalletPass: get('/api/v1/trips/:tripId/apple-wallet-passes', AppleWallet),
  getTripUnitaryAppleWalletPass: get('/api/v1/trips/:tripId/apple-wallet-passes/:passId', AppleWallet),

  search: post('/api/v1/search', UniversalSearchRequest, RedirectionSuccess),

  vehicleDetails: post('/api/v1/vehicle/detail', VehicleDetailsRequest, VehicleDetailsResult),

  getXSellProductsForTrip: get('/api/v1/xsell/trips/:tripId/products', XSellProducts),
};
