/** The app's pages. Those of a finished feature stand in its own folder; the others open a screen that says so. */
import { flow, page, sheet, step } from '#/platform/router/page';
import type { Router } from '#/platform/router/router';

export * from './flows/app_update/app_update_pages';
export * from './flows/autocomplete/autocomplete_pages';
export * from './flows/bikes/bikes_pages';
export * from './flows/door_to_door/door_to_door_pages';
export * from './flows/edit_passenger/edit_passenger_pages';
export * from './flows/emergency_number/emergency_number_pages';
export * from './flows/eticket_unavailability/eticket_unavailability_pages';
export * from './flows/favorites/favorites_pages';
export * from './flows/home/home_pages';
export * from './flows/onboarding/onboarding_pages';
export * from './flows/redirection/redirection_pages';
export * from './flows/search_trip/search_trip_pages';
export * from './flows/select_travelers/select_travelers_pages';
export * from './flows/shop/shop_pages';
export * from './flows/tutorial/tutorial_pages';
export * from './shared/main_screen/main_screen_pages';
export * from './shared/sales_alert/sales_alert_pages';

/**
 * Handed over uncalled, so that the placeholder screen isn't loaded along with this list. Every
 * route that uses it shares one module, which is evaluated once however many of them are opened. A
 * feature that gets its own screen needs another loader in place of this one; the path, guard and
 * name can stay as they are.
 */
const soon = () => import('./soon_screen');
/** A guard's code comes with the first page that it keeps. */
const by =
  <A>(choose: (guards: typeof import('./guards')) => (args: A, router: Router) => boolean | Promise<boolean>) =>
  async (args: A, router: Router) =>
    choose(await import('./guards'))(args, router);
/**
 * One object for all the payg routes, the flow as well as the pages and steps in it. The toggle
 * isn't read here but whenever the guard runs, so a feature switched on later opens without a
 * restart. A refusal shows an alert.
 */
const payg = { guard: by((guards) => guards.paygGuard) };

/**
 * The empty path adds nothing to a link: /traffic_info leads through this tab to its page, whereas
 * the other tabs put trips, account or catalogue in front. It is also where a link that matches
 * nothing ends, on the home screen.
 */
export const HomeTabRouter = flow('');
export const HotNewsDetailsScreenRouter = sheet('hotnews');
/**
 * Links pass over what is declared with step: /hotnews, /station_boards and /trips/trip_detail all
 * end on the first page of a tab. The tutorial's sheet, whose child is declared with page, does
 * open from /tutorial. Turning a step into a page therefore makes its path something a link can
 * reach.
 */
export const HotNewsDetailsScreenRoute = step<void>('', soon);
export const LegalInfoScreenRouter = sheet('legalInfo');
export const LegalInfoScreenRoute = step<void>('', soon);
export const MyYearSummaryScreenRoute = page('my-year-summary', soon);
export const NotificationsCenterScreenRoute = step<void>('notifications-center', soon);
export const PomviAgentReauthenticateScreenRouter = sheet<void, boolean>('authenticate_pomvi');
export const PomviAgentReauthenticateScreenRoute = page('', soon);
export const ProposalFareConditionsScreenRoute = step<void>('proposal-fare-conditions', soon);
export const PlacementPreferencesScreenRoute = step<void>('placement-preferences', soon);
export const SeatMapScreenRoute = step<void>('placement-preferences/seat-map', soon, { as: 'dialog' });
export const SelectBaggagesScreenRoute = step<void>('select-baggages', soon, { keep: false });
export const BaggageRulesRouter = sheet('baggage_rules');
export const BaggageRulesScreenRoute = page('', soon);
export const LumarNewOfferRouter = sheet('lumar_new_offer');
export const LumarNewOfferScreenRoute = page('', soon);
export const InformationBannersModalRouter = sheet('details');
export const InformationBannersModalRoute = step<void>('', soon);
export const ItineraryScreenRoute = step<void>('itinerary', soon);
/**
 * The names after the question mark are what the page takes from a link. The guard asks for two of
 * the four: /itinerary/line_detail?number=6607 is refused and ends on home, and with
 * &date=2026-03-01 added it opens. An empty value counts as absent, while origin and destination
 * may be left out.
 */
export const VehicleDetailsScreenRoute = page('itinerary/line_detail?date&number&origin&destination', soon, {
  guard: by((guards) => guards.vehicleDetailsGuard),
});
export const ItineraryDisruptionsDetailScreenRoute = step<void>('itinerary/disruptions_detail', soon);
export const VehicleAvailableSeatsScreenRoute = step<void>('itinerary/available_seats', soon);
export const FavoriteItineraryAlertScreenRouter = sheet('itinerary/favorite/alert');
export const FavoriteItineraryAlertScreenRoute = step<void>('', soon);
/**
 * The ending of a name doesn't tell what it is: this one is a sheet although it ends in Route, and
 * InAppChatRoute is a flow. Go by the function called, since a sheet or flow is opened around a
 * child.
 */
export const DoorToDoorDatePickerRoute = sheet('itinerary/date-picker');
export const DoorToDoorDatePickerScreenRoute = step<void>('', soon, { as: 'dialog' });
export const TrafficInfoScreenRoute = page('traffic_info', soon);
export const TrafficInfoDetailScreenRoute = step<void>('traffic_info_detail', soon);
export const WorksCalendarScreenRoute = page('works_calendar', soon);
export const LinesMapsScreenRoute = step<void>('lines_maps', soon);
export const LinesMapsWithTabsScreenRoute = step<void>('lines_maps_with_tabs', soon);
export const LineAlertScreenRoute = step<void>('line_alert', soon);
export const LineAlertsListScreenRoute = step<void>('line_alerts_list', soon);
export const DefaultFavoritesScreenRoute = page('favorites', soon);
/**
 * Any word after favorites is taken as the tab, so the link /favorites/edit opens this page with
 * edit as its tabToShow. The plain path favorites belongs to the page before.
 */
export const FavoritesScreenRoute = page('favorites/:tabToShow', soon, { keyed: true });
export const FavoritePlaceEditLabelRoute = step<void>('favorites/place/edit/label', soon);
export const FavoritesItinerariesEditScreenRoute = page('favorites/edit', soon);
export const FavoritesStationBoardsScreenRoute = page('favoritesStationsBoard', soon);
export const FavoritesStationBoardsEditScreenRoute = page('favoritesStationsBoard/edit', soon);
export const FavoriteItinerariesTutorialModalRouter = sheet('favoritesItinerariesTutorial');
export const FavoriteItinerariesTutorialModalRoute = step<void>('', soon);
export const FavoritesPlacesTutorialModalRouter = sheet('favoritesPlacesTutorial');
export const FavoritesPlacesTutorialModalRoute = step<void>('', soon);
export const StationBoardScreenRoute = step<void>('station_boards', soon);
/**
 * A page may lie below a path that no link can open: station_boards itself is a step, and its link
 * ends on home.
 */
export const AutocompleteStationsScreenRoute = page('station_boards/stations/autocomplete', soon);
export const CartScreenRoute = step<void>('cart', soon);
export const DeliveryModeScreenRouter = sheet('sale/delivery-mode');
export const DeliveryModeScreenRoute = step<void>('', soon);
export const DeliveryModeDetailsScreenRoute = step<void>('delivery-mode-details-screen', soon);
export const ETicketUnavailabilityExplanationScreenRoute = step<void>(
  'e-ticket-unavailability-explanation-screen',
  soon,
);
export const SaleConfirmationScreenRoute = step<void>('sale/confirmation', soon);
export const TransactionSummaryScreenRoute = step<void>('sale/confirmation/transaction', soon);
export const FinalizeScreenRoute = step<void>('sale/finalize', soon);
export const FinalizeEasyScreenRoute = step<void>('sale/easy-finalize', soon);
export const FinalizeACSScreenRoute = step<void>('sale/finalize-acs', soon);
export const FinalizeFaqScreenRoute = step<void>('sale/finalize-faq', soon);
export const ContactInformationScreenRoute = step<void>('sale/contact-information', soon);
export const ContactInformationTravelerFormScreenRouter = sheet('sale/contact-information-form');
export const ContactInformationTravelerFormScreenRoute = step<void>('', soon);
export const ContactInformationBuyerScreenRouter = sheet('sale/contact-information-buyer-form');
export const ContactInformationBuyerScreenRoute = step<void>('', soon);
export const LoginScreenRoute = page('login', soon);
export const ContactLockedInformationPassengerFormScreenRouter = sheet('sale/contact-locked-information-form');
export const ContactLockedInformationPassengerFormScreenRoute = step<void>('', soon);
export const InsuranceBenefitsDetailModalRouter = sheet('sale/insurance-detail');
export const InsuranceBenefitsDetailModalRoute = step<void>('', soon);
export const DonationInfoPanelModalRouter = sheet('sale/donation-detail');
export const DonationInfoPanelModalRoute = step<void>('', soon);
export const DonationCauseDetailRouter = sheet('sale/cause-detail');
export const DonationCauseDetailRoute = step<void>('', soon);
export const BaggageAndServicesDetailsScreenRouter = sheet('sale/baggage-and-services-details');
export const BaggageAndServicesDetailsScreenRoute = step<void>('', soon);
export const ShowOrderScreenRouter = sheet('sale/detail-order');
export const ShowOrderScreenRoute = step<void>('', soon);
export const FareConditionModalScreenRoute = step<void>('fare-condition-modal-screen', soon);
export const UnavailableCancellationScreenRoute = step<void>('unavailable-cancellation-screen', soon);
export const CancelOrderScreenRouter = sheet('sale/cancel-order');
export const QuoteCardRefundScreenRoute = step<void>('', soon);
export const PassengersFareConditionsScreenRouter = sheet('sale/passengers-fare-conditions');
export const PassengersFareConditionsScreenRoute = step<void>('', soon);
export const TermsAndPlacementsScreenRouter = sheet('sale/terms-and-placements-conditions');
export const TermsAndPlacementsScreenRoute = step<void>('', soon);
export const CalendarModalRouter = sheet('calendar');
export const CalendarModalRoute = step<void>('', soon);
export const PricingVelkHolderScreenRoute = step<void>('pricing/velk/holder', soon);
/**
 * The product comes from the path, so a link can name it. The holder and offers steps of the same
 * pricing take no arguments and aren't open to links.
 */
export const PricingVelkWishesScreenRoute = page('pricing/velk/wishes/:productId', soon);
export const PushDiscountCardRenewalScreenRoute = page('discountCardRenewal/:cardType', soon);
export const CatalogDescriptionScreenRoute = page('description/:slug', soon);
export const CatalogDescriptionRelatedTicketsProductsScreenRoute = page('description/:slug/tickets', soon);
export const CatalogDescriptionScreenModalRouter = sheet('modal');
export const CartDiscountCardPushCardConfirmationScreenRoute = step<void>(
  'cart-discount-card-push-card-confirmation-screen',
  soon,
);
/**
 * The path has no star, so the guard falls back to the section itself and looks for /networks in
 * the catalog. With isModal a refusal only shows the snackbar and leaves the passenger where they
 * are; without it they would be taken to the catalogue tab. The undefined holds the second place,
 * as the options come third.
 */
export const CatalogNetworkScreenModalRouter = flow('modal/catalog', undefined, {
  guard: by((guards) => guards.catalogGuard('networks', { isModal: true })),
});
/**
 * First page of the catalogue tab, and the one a link such as /catalogue/x falls back to. The
 * guard of the catalog pages also sends the passenger here when it refuses one outside a modal.
 */
export const CatalogHomeScreenRoute = page('', soon);
export const PricingLoriqWishesScreenRoute = page('pricing/loriq/wishes/:productId', soon);
export const PricingLoriqOffersScreenRoute = step<void>('pricing/loriq/offers', soon);
export const PricingVelkOffersScreenRoute = step<void>('pricing/velk/offers', soon);
export const CatalogLoriqLocalityAutocompleteScreenRoute = step<void>('loriq_locality_autocomplete', soon);
export const PricingAirwebScreenRoute = page('pricing/airweb/products/:productId', soon);
export const MainAutocompleteRouter = sheet('main_autocomplete');
export const CatalogMainAutocompleteScreenRoute = page('', soon, { as: 'dialog' });
export const VelkLocalityAutocompleteRouter = sheet('velk-locality-autocomplete');
export const VelkLocalityAutocompleteScreenRoute = step<void>('autocomplete', soon);
export const PushDiscountCardRenewalConditionsRoute = step<void>('renewal-conditions', soon);
export const LinesMapsCatalogScreenRoute = step<void>('airweb_maps', soon);
/**
 * The flow and the pages in it carry the same guard, so a page opened directly is checked as well.
 * Paths such as trip or register leave out payg because the flow supplies it. While the toggle is
 * off, /trips/payg ends on the alert instead of the home page of the feature.
 */
export const PaygHomeWrapperRoute = flow('payg/', undefined, payg);
export const PaygHomeScreenRoute = page('', soon, payg);
export const PaygTripScreenRoute = page('trip', soon, payg);
export const PaygTripEndedScreenRoute = step<void>('trip/end', soon, payg);
export const PaygCurrentTicketScreenRoute = page('trip/ticket', soon, payg);
export const PaygRegisterScreenRoute = page('register', soon, payg);
export const PaygPersonalInfosScreenRoute = page('personal_info', soon, payg);
export const PaygPaymentScreenRoute = page('payment', soon, payg);
export const PaygConnectionScreenRoute = page('connection', soon, payg);
export const PaygCguScreenRoute = step<void>('cgu', soon, payg);
export const AccountUpdatePersonalInfoScreenRouter = sheet('personal-info/edit');
export const AccountUpdatePersonalInfoScreenRoute = page('', soon);
/**
 * This path and the two payg ones after it bring the prefix along, whereas trip or register rely
 * on the flow. Moving a route from one group to the other changes its link unless its path is
 * changed too.
 */
export const PaygOrderListScreenRoute = page('payg/orders/current', soon, payg);
export const PaygProductsDetailsScreenRoute = step<void>('payg/orders/current/productList', soon, payg);
/**
 * The guard is copied in beside the option for this route alone. As the spread comes last, an as
 * added to payg would replace the fade.
 */
export const PaygOrderScreenRoute = page('payg/order', soon, { as: 'fade', ...payg });
export const AccountCreateEmailScreenRoute = page('create', soon);
export const AccountCreatePasswordScreenRoute = step<void>('create/password', soon);
export const AccountCreatePersonalInfoScreenRoute = step<void>('create/personal_info', soon);
export const AccountCreateCheckEmailScreenRoute = step<void>('create/check_mail', soon);
export const CreateAccountPersonalInfoPrivacyPolicyRouter = sheet('create/privacy_policy');
export const AccountLegalNoticeModalScreenRoute = page('', soon);
/**
 * The star takes the rest of the path. For /catalogue/regions/bretagne the guard gets bretagne,
 * puts the section back in front and looks for /regions/bretagne among the nodes of the catalog.
 * If it is there the page opens; if not, or if there is no response, the catalogue's home comes up
 * with a snackbar. The name given to the guard must therefore match the start of the path.
 */
export const CatalogPageScreenRoute = page('regions/*', soon, {
  guard: by((guards) => guards.catalogGuard('regions')),
});
export const CatalogPageNetworksScreenRoute = page('networks/*', soon, {
  guard: by((guards) => guards.catalogGuard('networks')),
});
/**
 * Without a star in the path the guard uses its default, which stands for the section, so the node
 * looked for is /cartes-et-abonnements.
 */
export const CatalogPageCardsScreenRoute = page('cartes-et-abonnements', soon, {
  guard: by((guards) => guards.catalogGuard('cartes-et-abonnements')),
});
/**
 * The guard waits until the user is initialised before it asks whether they are connected; asked
 * earlier, a passenger who is signed in could be turned away. Whoever isn't connected lands on the
 * account page.
 */
export const LowPriceAlertHomeScreenRoute = page('low-price-alert', soon, {
  guard: by((guards) => guards.lowPriceAlertGuard),
});
export const LowPriceAlertCreationOdScreenRoute = page('low-price-alert/create/od', soon);
export const LowPriceAlertCreationScheduleScreenRoute = step<void>('low-price-alert/create/schedule', soon);
export const LowPriceAlertCreationRangeScreenRoute = step<void>('low-price-alert/create/range', soon);
export const LowPriceAlertCreationNotificationScreenRoute = step<void>('low-price-alert/create/notification', soon);
export const VondoAlertHomeScreenRoute = step<void>('vondo-alert', soon);
export const VondoAlertSelectionScreenRoute = step<void>('vondo-alert/selection', soon);
export const VondoAlertCreationOdScreenRoute = step<void>('vondo-alert/create/od', soon);
export const VondoAlertCreationScreenRoute = step<void>('vondo-alert/create', soon);
export const AccountConsentManagementScreenRoute = page('consent_management', soon);
export const AccountTravelMateScreenRoute = page('complete_trip', soon);
export const AccountOptInScreenRoute = page('opt_ins', soon);
export const XSellPartnerInfoScreenRoute = step<void>('complete_trip/partner_info', soon);
export const TripsTabRouter = flow('trips');
export const CheckinScreenRouter = sheet('eurostar_checkin');
export const CheckinScreenRoute = step<void>('', soon);
export const R30SummaryScreenRoute = page('r30/details?trainDelay&link', soon);
export const AccountCardsBarcodeScreenRouter = sheet('cards_barcode');
export const AccountCardsBarcodeScreenRoute = page('', soon);
/**
 * The path itself is empty, which makes this the first page of the trips tab; openIdfm is all it
 * takes from a link. Its guard never refuses. For true in any case, such as TRUE, it also starts
 * the ticketing without waiting for it, so the trips open first; no, or nothing, has no effect. A
 * failure there shows as an alert above the trips.
 */
export const TripsAndTicketsScreenRoute = page('?openIdfm', soon, { guard: by((guards) => guards.idfmGuard) });
export const TicketsAutoValidationScreenRoute = step<void>('ticket/auto_validation', soon);
export const TicketsCodeValidationScreenRoute = step<void>('ticket/code_validation', soon);
export const TicketsScanValidationScreenRoute = step<void>('ticket/scan_validation', soon);
export const TicketsScreenRoute = step<void>('tickets', soon);
export const TicketTermsScreenRoute = step<void>('tickets/terms', soon);
export const NetworksTicketsGridScreenRoute = page('tickets_grid', soon);
export const PreReservedTripsListRoute = step<void>('prereserved_trips', soon);
export const TripDetailScreenRoute = step<void>('trip_detail', soon);
/**
 * For /trips/detail?tripId=b&x=c the page gets tripId b. The x is dropped because it isn't
 * declared here, and origin is simply absent. The list of trips lies below the detail, so going
 * back leads there. No guard insists on tripId, so the screen has to cope without one.
 */
export const TripDetailFromStorageScreenRoute = page('detail?tripId&origin', soon);
export const TripPassDetailScreenRoute = step<void>('loriq_trip_detail', soon);
export const JourneyTicketingScreenRoute = step<void>('trip_detail/ticketing', soon);
export const DeliveryModeInfoScreenRoute = step<void>('trip_detail/delivery_mode', soon);
export const TripPassDeliveryModeInfoScreenRoute = step<void>('trip_pass_detail/delivery_mode', soon);
export const FareConditionsScreenRoute = step<void>('trip_detail/fare_conditions', soon);
export const TripPassFareConditionsScreenRoute = step<void>('trip_pass_detail/fare_conditions', soon);
export const UpdateJourneyScreenRoute = step<void>('trip_detail/update', soon);
export const TravelerFareConditionsScreenRoute = step<void>('traveler_fare_conditions', soon);
export const AftersaleExchangeMultipleChoiceScreenRoute = step<void>('aftersale_exchange_multiple_choice', soon);
export const ImportTripScreenRoute = page('import_trip', soon);
export const FindTripReferenceScreenRoute = page('find_reference_trip', soon);
export const TripProofScreenRoute = step<void>('trip_proof', soon);
export const TripProofDetailsScreenRoute = step<void>('trip_proof_details', soon);
export const TripProofTravelerScreenRoute = step<void>('traveler_proof_details', soon);
export const TripDisruptionsDetailScreenRoute = step<void>('trip_detail/disruptions_detail', soon);
export const TripPassTicketingScreenRoute = step<void>('trips_pass/trip_detail/ticketing', soon);
export const TripBaggageAndServicesDetailsScreenRouter = sheet('trips/baggage-and-services-details');
export const ShowDiscountCardRoute = step<void>('trips/detail-discount-card', soon);
export const TripsStationServicesScreenRouter = sheet('trips/station-services');
export const StationServicesScreenRoute = step<void>('', soon);
export const AfterSaleExchangePlacementPreferencesScreenRoute = step<void>('exchange/placement_preferences', soon);
export const AftersaleExchangeSearchFormScreenRoute = step<void>('exchange/search_form', soon);
export const AfterSaleExchangeSearchResultScreenRoute = step<void>('exchange/search_result', soon);
export const AfterSaleExchangeProposalFareConditionsScreenRoute = step<void>(
  'exchange/proposal_fare_conditions',
  soon,
  { keep: false },
);
export const AftersaleExchangeSelectOfferScreenRoute = step<void>('exchange/select_offer', soon, { keep: false });
export const AftersaleExchangeCartScreenRoute = step<void>('exchange/cart', soon);
export const AftersaleExchangeFinalizationPaymentScreenRoute = step<void>('exchange/finalization_payment', soon);
export const AftersaleExchangeFinalizationEasyPaymentScreenRoute = step<void>(
  'exchange/finalization_easy_payment',
  soon,
);
export const AftersaleExchangeFinalizationRefundScreenRoute = step<void>('exchange/finalization_refund', soon);
export const AftersaleExchangeFinalizationNeutralScreenRoute = step<void>('exchange/finalization_neutral', soon);
export const AftersaleExchangeFinalizationFaqScreenRoute = step<void>('exchange/finalization_faq', soon);
export const AftersaleExchangeFinalizationACSScreenRoute = step<void>('exchange/finalization_acs', soon);
export const AftersaleExchangeConfirmationScreenRoute = step<void>('exchange/confirmation', soon);
export const ExchangeSelectTripScreenRoute = step<void>('exchange/select_trip', soon);
export const ExchangeTripRecapAndTravelersChoiceScreenRoute = step<void>(
  'exchange/trip_recap_and_travelers_choice',
  soon,
);
export const ExchangeInitScreenRoute = step<void>('exchange/init', soon);
/**
 * The one page among the exchange routes, the others being steps. A link can open it, and the trip
 * it is about comes from the path.
 */
export const FirstClassUpsellScreenRoute = page('exchange/upsell/:tripId', soon);
export const AftersaleExchangeSelectServicesScreenRoute = step<void>('exchange/exchange_services_screen', soon);
/**
 * The cancellation routes are all steps without arguments, so no link enters a cancellation
 * halfway.
 */
export const QuoteRefundScreenRoute = step<void>('cancellation/quote_refund', soon);
export const QuotePassRefundScreenRoute = step<void>('cancellation/pass/quote_refund', soon);
export const CancellationFinalizeRefundScreenRoute = step<void>('cancellation/quote_refund/finalize_refund', soon);
export const CancelPreReservedTravelScreenRoute = step<void>('cancellation/pre_reserved_travel', soon);
export const CancelPreReservedTravelConfirmationScreenRoute = step<void>(
  'cancellation/confirmation/pre_reserved_travel',
  soon,
);
export const CancellationInitScreenRoute = step<void>('cancellation/init', soon);
export const CancellationSelectTripScreenRoute = step<void>('cancellation/select_trip', soon);
export const CancellationTripRecapAndTravelersChoiceScreenRoute = step<void>(
  'cancellation/trip_recap_and_travelers_choice',
  soon,
);
export const FinalizeCardRefundScreenRoute = step<void>('cancellation/finalize_card_refund', soon);
export const TripsAutocompleteRouter = sheet('trips-autocomplete-router');
export const TripsAutocompleteScreenRoute = step<void>('', soon, { as: 'dialog' });
export const AccountTabRouter = flow('account');
/**
 * First page of the account tab, and the fallback for links such as /account/x/y. Two guards also
 * send passengers here: that of the low price alert when nobody is signed in, and that of the
 * activation when the account already exists.
 */
export const AccountScreenRoute = page('', soon);
/**
 * The sheet AccountUpdatePersonalInfoScreenRouter has the same path. The link
 * /account/personal-info/edit opens this page, above the account screen, and not the sheet.
 */
export const AccountPersonalInfoScreenRoute = page('personal-info/edit', soon);
export const AccountAddFceCodeScreenRoute = page('personal-info/add-fce', soon);
export const AccountDiscountLoyaltyCardsScreenRoute = page('discount_loyalty_cards', soon);
export const AccountUpdateDiscountCardScreenRouter = sheet('update_discount_card');
export const AccountUpdateDiscountCardScreenRoute = step<void>('', soon);
export const AccountAddDiscountCardScreenRouter = sheet('add_discount_card');
export const AccountPickDiscountCardGroupScreenRoute = step<void>('pick_group', soon);
export const AccountPickDiscountCardScreenRoute = step<void>('pick_card', soon);
export const AccountAddDiscountCardScreenRoute = step<void>('add', soon);
export const AccountDiscountCardScreenRouter = sheet('discount_card');
export const AccountCardScreenRoute = step<void>('', soon);
export const AccountOnlyCardInValidityShownInfoRoute = step<void>('card_validity_info', soon);
export const AccountAddLoyaltyCardScreenRouter = sheet('add_loyalty_card');
export const AccountPickLoyaltyCardScreenRoute = step<void>('pick', soon);
/**
 * Paths needn't be unique in this list: add also belongs to the step for discount cards, and the
 * empty path to many routes. The router around them tells them apart.
 */
export const AccountAddLoyaltyCardScreenRoute = step<void>('add', soon);
export const AccountUpdateLoyaltyCardScreenRouter = sheet('update_loyalty_card');
export const AccountUpdateLoyaltyCardScreenRoute = step<void>('', soon);
export const AccountLoyaltyCardScreenRouter = sheet('loyalty_card');
export const AccountPaymentMeansScreenRoute = page('payment_means', soon);
export const AccountUpdatePaymentCardScreenRoute = step<void>('payment_means/update', soon);
export const AccountDefaultNewsletterScreenRouter = sheet('consent_management/default_newsletter');
export const AccountDefaultNewsletterScreenRoute = step<void>('', soon);
export const AccountEuropeNewsletterScreenRouter = sheet('consent_management/europe_newsletter');
export const AccountEuropeNewsletterScreenRoute = step<void>('', soon);
export const AccountMyCompanionsScreenRoute = page('my_companions', soon);
export const AccountAddCompanionScreenRoute = page('my_companions/add_companion', soon);
export const AccountAddPetScreenRoute = step<void>('my_companions/add_pet', soon);
export const AccountUpdateCompanionScreenRoute = step<void>('my_companions/update_companion', soon);
export const AccountUpdateCompanionLoyaltyCardScreenRouter = sheet('my_companions/update_companion/loyalty_cards');
export const AccountUpdateCompanionLoyaltyCardsScreenRoute = step<void>('', soon);
export const AccountUpdateCompanionDiscountCardsScreenRouter = sheet('my_companions/update_companion/discount_cards');
export const AccountUpdateCompanionDiscountCardsScreenRoute = step<void>('', soon);
export const AccountAddCompanionDiscountCardsScreenRouter = sheet('my_companions/add_companion/discount_cards');
export const AccountAddCompanionDiscountCardsScreenRoute = step<void>('', soon);
export const AccountAddCompanionLoyaltyCardsScreenRouter = sheet('my_companions/add_companion/loyalty_cards');
export const AccountAddCompanionLoyaltyCardsScreenRoute = step<void>('', soon);
export const AccountUpdatePetScreenRoute = step<void>('my_companions/update_pet', soon);
/**
 * The guard looks at result alone and refuses one value, ALREADY_EXIST, in exactly this spelling;
 * the passenger then gets the account page. With EXPIRED, or no result, the activation page opens
 * and has to deal with it.
 */
export const AccountActivationScreenRoute = page('activation?result&loginHint', soon, {
  guard: by((guards) => guards.accountActivationGuard),
});
export const LogoutScreenRoute = page('logout', soon);
export const LogoutOnPasswordChangeRoute = page('change-password', soon);
export const PomviAgentInfoScreenRoute = step<void>('pomvi/agent_info', soon);
export const PomviAuthenticateScreenRouter = sheet('pomvi/authenticate');
export const PomviAuthenticateScreenRoute = page('', soon);
export const PomviAccountLoginScreenRouter = sheet('pomvi/create_account');
export const PomviAccountLoginScreenRoute = step<void>('', soon);
export const DebugVersionInfoScreenRouter = sheet('debug_version_info');
export const DebugVersionInfoScreenRoute = page('', soon);
export const AccountAdvancedSettingsScreenRoute = page('advanced-settings', soon);
export const AccountDisplaySettingsScreenRoute = page('display-settings', soon);
export const AccountBetaSettingsScreenRoute = page('beta/:openWelcome', soon);
export const CatalogTabRouter = flow('catalogue');
/**
 * A leading slash marks a path that doesn't continue that of a tab. The links /tutorial and
 * /in_app_chat/chat/abc, built the same way, open without the main screen around them, whereas
 * traffic_info is found inside a tab.
 */
export const AddPromoCodeScreenRoute = step<void>('/promo-codes/add', soon);
export const EditPromoCodeScreenRoute = step<void>('/promo-codes/edit', soon);
export const EditFceCodeScreenRoute = step<void>('/promo-codes/edit-fce', soon);
export const BotModalRouter = sheet('/bot');
export const BotModalRoute = page('', soon);
export const BotContactScreenRoute = page('/bot-contact', soon);
export const BotHelpModalRouter = sheet('/bot-help');
export const BotHelpModalRoute = page('', soon);
/** Never shown: its guard opens a conversation instead. */
export const MessagingRoute = page('/messaging', soon, { guard: by((guards) => guards.chatGuard) });
/**
 * The messaging guard opens this flow with a chat inside if there is a conversation with both a
 * token and an id. Otherwise it opens the flow with no child, and the list comes up because its
 * path is empty. Another page with an empty path in this flow would put that at risk.
 */
export const InAppChatRoute = flow('/in_app_chat');
export const InAppChatListScreenRoute = page('', soon);
export const InAppChatScreenRoute = page('chat/:conversationId', soon);
export const InAppChatImageScreenRoute = step<void>('image', soon);
export const AllPromoPageScreenRoute = page('/promo-pages', soon);
export const RideHailingFlowRoute = flow('ride');
export const RideHailingSearchRoute = flow('search');
export const RideHailingSearchScreenRoute = page('start', soon);
/**
 * Here the sheet is an option of the step, so there is no router to open around it. The
 * autocomplete of the trips is built from two parts, a sheet and a step inside.
 */
export const RideHailingAutocompleteScreenRoute = step<void>('autocomplete-screen', soon, { as: 'sheet' });
export const RideHailingTermsScreenRoute = step<void>('terms', soon);
export const RideHailingTermsUrlScreenRoute = step<void>('terms_url', soon);
export const RideHailingPickupScreenRoute = page('pickup', soon);
export const RideHailingEstimatesScreenRoute = page('estimates', soon);
export const RideHailingPhoneScreenRoute = page('phone', soon);

/** The web site's pages of offers, whose paths name their market. */
const offers = [
  'train/bons-plans',
  'fr-be/train/bons-plans',
  'fr-ch/train/bons-plans',
  'fr-lu/train/bons-plans',
  'en-be/train/deals',
  'en-ch/train/deals',
  'en-en/train/deals',
  'nl-nl/trein/speciale-aanbiedingen',
  'nl-be/trein/speciale-aanbiedingen',
  'it-it/treno/offerte-speciali',
  'de-ch/bahn/topangebote',
  'de-de/bahn/topangebote',
  'es-es/tren/ofertas',
  'es-es/tren/ofertas-especiales',
  'bus/bons-plans',
  'fr-be/bus/bons-plans',
  'fr-ch/bus/bons-plans',
  'fr-lu/bus/bons-plans',
  'en-be/bus/deals',
  'en-ch/bus/deals',
  'en-en/bus/deals',
  'nl-nl/bus/speciale-aanbiedingen',
  'nl-be/bus/speciale-aanbiedingen',
  'it-it/bus/offerte-speciali',
  'de-ch/bus/topangebote',
  'de-de/bus/topangebote',
  'es-es/bus/ofertas',
  'bons-plans',
  'fr-be/bons-plans',
  'fr-ch/bons-plans',
  'fr-lu/bons-plans',
  'en-be/deals',
  'en-ch/deals',
  'en-en/deals',
  'nl-nl/speciale-aanbiedingen',
  'nl-be/speciale-aanbiedingen',
  'it-it/offerte-speciali',
  'de-ch/topangebote',
  'de-de/topangebote',
  'es-es/ofertas',
  'es-es/ofertas-especiales',
];
/**
 * Turns a path into a key that is also a valid identifier: fr-be/train/bons-plans becomes
 * Fr0be_train_bons0plans. Different paths get different keys as long as none contains a zero or an
 * underscore of its own, which holds for the list above. An empty path would throw, as it has no
 * first letter.
 */
const nameOf = (path: string) => (path[0]!.toUpperCase() + path.slice(1)).replaceAll('-', '0').replaceAll('/', '_');
/**
 * Each entry becomes a page of its own with the last segment as slug, so
 * /fr-be/train/bons-plans/paris-lyon gives paris-lyon. Two equal keys would leave just the later
 * page. The link tests rely on these paths: fr-be stays in front because such a page exists, while
 * fr-fr is dropped and the link ends on /train/bons-plans/paris-lyon. Adding or removing a market
 * here can thus change how its links are read.
 */
export const promoPages = Object.fromEntries(offers.map((path) => [nameOf(path), page(`/${path}/:slug`, soon)]));
