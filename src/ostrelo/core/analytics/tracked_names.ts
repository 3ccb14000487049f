/** What passengers tap, under the names of the analytics. */
export const clickEvents = [
  'MasquerRetourExpress',
  'MasquerPreAcheminement',
  'MasquerPostAcheminement',
  'PreAcheminementItineraire',
  'PostAcheminementItineraire',
  'DemandeR30',
  'StoreRatingFeedback',
  'RechercheLibre',
  'RechercheAutoCompletion',
  'BotAide',
  'Contact',
  'BotMicro',
  'ClicEchangeProactif',
  'MasquerEchangeProactif',
  'ClicDetailTrajet',
  'ATT_notDetermined',
  'ATT_restricted',
  'ATT_denied',
  'ATT_authorized',
  'PropositionBBC',
  'AjoutCalendrier',
  'PartageBillet',
  'PlanReserverVotreTransporteur',
  'WalletAncrageConf',
  'WalletAncrageVoyageDeplie',
  'WalletAncrageTicketing',
  'EchangeLumarContinuer',
  'EchangeLumarRedirection',
  'ClicAlerteResaNoTrain',
  'ClicAlerteResaMoreTrain',
  'ClicUpsellPremiere',
  'TelechargementJustificatif',
  'AlertePetitPrixSuppression',
  'AlerteVondoSuppression',
  'XsellAvis',
  'XsellVTC',
  'XsellBarHalvex',
  'XsellBarBellmora',
  'XsellBagages',
  'XsellAccompagnateurVoyage',
  'XsellTransportVehicule',
  'MasquerRenouvellementProactifHome',
  'MasquerRenouvellementProactifCCL',
  'FiltresNotifications',
  'TrajetRecoML',
  'WalletFID',
  'AjoutPhoto',
  'MessageInfoTraficIdf',
  'AjouterLignesFrequentes',
  'RetirerLignesFrequentes',
  'InfoTraficCreationAlerte_Confirmation',
  'InfosCompletesGare',
] as const;
/**
 * Derived from the array, so a name added there is at once part of the type, and the list that
 * findClickEvent searches at run time cannot drift from it. This needs the "as const" above:
 * without it the type would widen to string and accept any text.
 */
export type ClickEvent = (typeof clickEvents)[number];

/** The backend names the clicks of some of its cards. */
export const findClickEvent = (name: string): ClickEvent | undefined => clickEvents.find((event) => event === name);

/** Suggestions, cards and banners that come into view. */
export type PushEvent =
  | 'CompositionConsultationCommande'
  | 'CompositionTrainDoorToDoor'
  | 'CompositionTrainTableauDeGare'
  | 'Demat'
  | 'Digit'
  | 'PostAcheminement'
  | 'PreAcheminementDepartProche'
  | 'PreAcheminementJourDepart'
  | 'PreAcheminementVeilleDepart'
  | 'PushAlerteVondo'
  | 'PushAlerteVondoAutoValide'
  | 'PushAlerteVondoValide'
  | 'PushAlertePetitPrix'
  | 'PushAlertePetitPrixValide'
  | 'PushAssurance'
  | 'PushEchangeProactif'
  | 'PushFinalisationOptionAvecEco'
  | 'PushFinalisationOptionSansEco'
  | 'PushItinerairesEnregistres'
  | 'PushOptInGeneric'
  | 'PushRetourExpress'
  | 'PushTableauDesGares'
  | 'PushXSell'
  | 'RenouvellementProactifCCL'
  | 'RenouvellementProactifHome'
  | 'XsellAvis'
  | 'XsellAvis_WidgetAvis1'
  | 'XsellAvis_WidgetAvis2'
  | 'XsellAvis_WidgetAvis3'
  | 'XsellBagages'
  | 'XsellBarBellmora'
  | 'XsellBarHalvex'
  | 'XsellBudget_WidgetBudget1'
  | 'XsellBudget_WidgetBudget2'
  | 'XsellBudget_WidgetBudget3'
  | 'XsellVTC';

/**
 * The words themselves reach the backend, behind a prefix: 'resumed' is sent as
 * 'LifecycleEvent.resumed'. Renaming one changes the data and not just the code.
 * TrackedEventService holds each back for a second, and a newer one replaces it.
 */
export type LifecycleEvent = 'resumed' | 'paused' | 'detached';
/**
 * Sent with a prefix too, so 'long_press' becomes 'GestureEvent.long_press'. Gestures are kept
 * just for the pages that TrackedEventService lists, and on other pages they are dropped. They
 * wait there until a sending is due, which on 'Panier' happens once three or more events have
 * gathered.
 */
export type GestureEvent = 'tap' | 'swipe' | 'long_press';
