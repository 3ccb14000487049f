import * as pages from '#/ostrelo/pages';
import { device } from '#/platform/device';
import type { Route } from '#/platform/router/page';
import type { Router } from '#/platform/router/router';
import type { SdkError } from '#/sdk/sdk_error';
import { tripSdk } from '#/sdk/trip_sdk';
import { userSdk } from '#/sdk/user_sdk';

/** The first iOS on which the newest version of the app runs. */
const oldestIOS = 13;

/** The page at which an app ends that the backend no longer serves. */
export async function chooseGate({ output }: SdkError): Promise<Route> {
  const { platform, system = '', model = '' } = device();
  const [version = oldestIOS] = /\d+/.exec(system) ?? [];
  if (platform === 'ios' && Number(version) < oldestIOS) {
    return pages.OutdatedOsScreenRoute({ isiPad: /ipad/i.test(model) });
  }
  await userSdk().init();
  const hasOfflineTickets = tripSdk().getAllStoredTrips().onGoingTrips.length > 0;
  return pages.AppUpdateScreenRoute({ description: output?.description, hasOfflineTickets });
}

export const appUpdatePilot = {
  /** The tickets on the phone stay good without an update. */
  showOfflineTickets: (router: Router): Promise<unknown> =>
    router.reset(pages.UpgradeMandatoryRouter(pages.FallbackTripsAndTicketsScreenRoute())),

  showTrip: (router: Router) => void router.push(pages.TripDetailScreenRoute()),
  showTickets: (router: Router) => void router.push(pages.JourneyTicketingScreenRoute()),
  showTripPass: (router: Router) => void router.push(pages.TripPassDetailScreenRoute()),
  showTripPassTickets: (router: Router) => void router.push(pages.TripPassTicketingScreenRoute()),
};
