/*
 * Translates a route of the router into the page name that the analytics know. Two result screens
 * are decided first, by their arguments, since one route stands for several pages there. Other
 * names are looked up in a fixed table, and a route without an entry gives undefined, which
 * callers take as "no page to track". Nothing is stored between calls, so the same route and
 * arguments give the same page.
 */
import type { PageName } from './page_name';

interface TrackedRoute {
  readonly name?: string | undefined;
  readonly args?: unknown;
}

/** The page of the analytics that a route shows, if there is one. */
export function resolvePage({ name = '', args }: TrackedRoute): PageName | undefined {
  // The cast checks nothing at run time. Missing or null args become an empty object, so both
  // fields are then undefined instead of the destructuring throwing.
  const { searchTripParams, isOutward } = (args ?? {}) as {
    searchTripParams?: { selectedOutward?: unknown };
    isOutward?: boolean;
  };
  // Without searchTripParams the route falls through to the table and becomes plain 'Devis'.
  if (name === 'ShopResultsScreenRoute' && searchTripParams) {
    // Any truthy selectedOutward counts, even an empty object: { selectedOutward: {} } gives
    // 'DevisRetour', while {} gives 'DevisAller'.
    return searchTripParams.selectedOutward ? 'DevisRetour' : 'DevisAller';
  }
  if (name === 'AfterSaleExchangeSearchResultScreenRoute') {
    // Compared with undefined, not tested for truth, because false is a valid answer here and
    // means the return trip.
    if (isOutward === undefined) return 'EchangeDevisError';
    return isOutward ? 'EchangeDevisAller' : 'EchangeDevisRetour';
  }
  // A plain index would also find what objects inherit: the name 'constructor' would give a
  // function instead of undefined.
  return Object.hasOwn(pagesByRoute, name) ? pagesByRoute[name] : undefined;
}

/**
 * The compiler checks the page names on the right, but the keys are plain strings. A renamed route
 * therefore compiles and silently loses its page. Keys match by exact case, and both "AfterSale"
 * and "Aftersale" occur among the routes. Several routes may share a page, as the four exchange
 * finalization screens do with 'EchangePaiement'.
 */
const pagesByRoute: Readonly<Record<string, PageName>> = {
  HomeScreenRoute: 'Homepage',
  HomeTabRouter: 'Homepage',
  CatalogHomeScreenRoute: 'Catalogue',
  CatalogTabRouter: 'Catalogue',
  SelectTravelersScreenRoute: 'RechercheOD',
  ShopResultsScreenRoute: 'Devis',
  DoorToDoorResultScreenRoute: 'ResultatsItineraires',
  OffersChoiceScreenRoute: 'OffersChoice',
  PlacementPreferencesScreenRoute: 'PlacementPreferences',
  CartScreenRoute: 'Panier',
  ContactInformationScreenRoute: 'Coordonnees',
  FinalizeScreenRoute: 'Paiement',
  FinalizeEasyScreenRoute: 'PaiementExpress',
  SaleConfirmationScreenRoute: 'ConfirmationCommande',
  CancellationFinalizeRefundScreenRoute: 'ConfirmationAnnulation',
  AccountScreenRoute: 'CCLAccueil',
  AccountTabRouter: 'CCLAccueil',
  TripsAndTicketsScreenRoute: 'MesVoyages',
  AccountCreateEmailScreenRoute: 'CCLCreationCompteEmail',
  AccountCreatePasswordScreenRoute: 'CCLCreationCompteMotdePasse',
  AccountCreatePersonalInfoScreenRoute: 'CCLCreationCompteCoordonnees',
  AccountActivationScreenRoute: 'CCLCreationCompteConfirmation',
  AccountMyCompanionsScreenRoute: 'CCLCompagnons',
  AccountAddCompanionScreenRoute: 'CCLCompagnonAjouter',
  AccountUpdateCompanionScreenRoute: 'CCLCompagnonModifier',
  AccountAddCompanionDiscountCardsScreenRoute: 'CCLCompagnonsCarte',
  AccountAddPetScreenRoute: 'CCLAnimalAjouter',
  AccountDiscountLoyaltyCardsScreenRoute: 'CCLCartesProgrammes',
  AccountPersonalInfoScreenRoute: 'CCLMesInformations',
  AccountConsentManagementScreenRoute: 'CCLGestionDeConsentement',
  AccountDefaultNewsletterScreenRouter: 'CCLNewslettersFrance',
  AccountEuropeNewsletterScreenRouter: 'CCLNewslettersAutresPays',
  AccountPaymentMeansScreenRoute: 'CCLMoyensPaiement',
  AccountUpdatePaymentCardScreenRoute: 'CCLModificationMoyensPaiement',
  ExchangeSelectTripScreenRoute: 'EchangeSelectionTrajet',
  ExchangeTripRecapAndTravelersChoiceScreenRoute: 'EchangeSelectionPassager',
  AftersaleExchangeSearchFormScreenRoute: 'EchangeMoteur',
  AftersaleExchangeSelectOfferScreenRoute: 'EchangeDevisDetail',
  AftersaleExchangeCartScreenRoute: 'EchangePanier',
  AftersaleExchangeFinalizationPaymentScreenRoute: 'EchangePaiement',
  AftersaleExchangeFinalizationRefundScreenRoute: 'EchangePaiement',
  AftersaleExchangeFinalizationEasyPaymentScreenRoute: 'EchangePaiement',
  AftersaleExchangeFinalizationNeutralScreenRoute: 'EchangePaiement',
  AftersaleExchangeConfirmationScreenRoute: 'ConfirmationEchange',
  ItineraryDisruptionsDetailScreenRoute: 'InfoPerturbations',
  LinesMapsScreenRoute: 'PlanLignesReseaux',
  AccountAddFceCodeScreenRoute: 'CCLCodeEntreprise',
  AccountOptInScreenRoute: 'CCLOptin',
  FareConditionsScreenRoute: 'ConditionsTarifaires',
  PreReservedTripsListRoute: 'OptionsEnCours',
  DeliveryModeInfoScreenRoute: 'ModeDeRetrait',
  TripProofScreenRoute: 'AccueilJustificatifs',
  JourneyTicketingScreenRoute: 'Ticketing',
  LowPriceAlertCreationOdScreenRoute: 'AlertePetitPrixCreation',
  LowPriceAlertCreationScheduleScreenRoute: 'AlertePetitPrixCreneau',
  LowPriceAlertCreationRangeScreenRoute: 'AlertePetitPrixPreferences',
  LowPriceAlertCreationNotificationScreenRoute: 'AlertePetitPrixCreation',
  LowPriceAlertHomeScreenRoute: 'AlertePetitPrixCreation',
  VondoAlertCreationOdScreenRoute: 'AlerteVondoTrajet',
  VondoAlertSelectionScreenRoute: 'AlerteVondoChoixCreation',
  PushDiscountCardRenewalScreenRoute: 'RenouvellementCarteCo',
  NotificationsCenterScreenRoute: 'ListeDesNotifications',
  FavoritesItinerariesEditScreenRoute: 'TriDesItineraires',
  FavoritesStationBoardsEditScreenRoute: 'TriDesTableaux',
  LineAlertScreenRoute: 'InfoTraficCreationAlerte',
};
