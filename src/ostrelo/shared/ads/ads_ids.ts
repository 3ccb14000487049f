import { device } from '#/platform/device';
import { appEnvironmentService } from '#/sdk/app_environment_service';

/** Where ads stand in the app. */
export type AdPlacement =
  | '/OUVERTURE_PAGE/INTERSTITIEL'
  | '/ATTENTE/INTERSTITIEL'
  | '/HP/BANNER_1'
  | '/HP/STICKY'
  | `/HP/BP_${number}`
  | '/DEVIS/BANNER_1'
  | '/DEVIS_BUS/BANNER_1'
  | `/ITINERAIRES/BANNER_${1 | 2}`
  | '/MESVOYAGES_ENCOURS/BANNER_1'
  | '/CONFIRMATION_PAGE/PAVE'
  | '/CONFIRMATION_PAGE/NATIVE_1'
  | `/COMPTE_CLIENT/NATIVE_${number}`;

/** What the ad service calls a place in the app, on this system and in this market. */
export const getAdUnitId = (placement: AdPlacement): string =>
  `/5813/${appEnvironmentService().adClientMarket}-${device().platform.toUpperCase()}${placement}`;
