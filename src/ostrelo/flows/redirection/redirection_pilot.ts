import {
  BotModalRoute,
  BotModalRouter,
  CatalogHomeScreenRoute,
  DoorToDoorResultScreenRoute,
  HomeScreenRoute,
  OfferBookingRouter,
  SelectTravelersScreenRoute,
  ShopResultsScreenRoute,
} from '#/ostrelo/pages';
import { mainScreen, mainScreenPilot } from '#/ostrelo/shared/main_screen/main_screen_pilot';
import { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import type { Route } from '#/platform/router/page';
import type { Router } from '#/platform/router/router';
import { log } from '#/sdk/log';
import { tripSdk } from '#/sdk/trip_sdk';
import type {
  Redirection,
  SearchFormRedirection,
  SearchRedirection,
  TripDetailsRedirection,
} from '#/sdk_model/home/redirection_success';

export const redirectionPilot = {
  /** Opens what the backend has chosen, or else the home page. */
  async redirect(router: Router, redirection: Redirection): Promise<void> {
    const path = redirection.simpleRedirection?.path;
    const route = await routeOf(redirection);
    const isOpen = route ? await router.navigate(route) : !!path && (await router.open(path));
    if (isOpen) return;
    log('warn', `Redirection of the type ${redirection.type} leads nowhere`);
    await mainScreenPilot.showHomePage(router);
  },
};

function routeOf(redirection: Redirection): Route | undefined | Promise<Route> {
  switch (redirection.type) {
    case 'SEARCH_FORM':
      return redirection.searchFormRedirection && aboveHome(travelersOf(redirection.searchFormRedirection));
    case 'SEARCH':
      return redirection.searchRedirection && resultsOf(redirection.searchRedirection);
    case 'TRIP_DETAILS':
    case 'SHOW_SUBSCRIPTIONS':
      return tripsWith(redirection.tripDetailsRedirection);
    case 'BUY_SUBSCRIPTIONS':
      return mainScreen.catalog(CatalogHomeScreenRoute());
    case 'BOT':
      return BotModalRouter(BotModalRoute());
    default:
      return undefined;
  }
}

const aboveHome = (...pages: Route[]) => mainScreen.home(HomeScreenRoute(), ...pages);

const travelersOf = ({ request, itineraryOutput }: SearchFormRedirection | SearchRedirection) => {
  const { travelerOptions, bikePanelInformations } = itineraryOutput?.longDistance ?? {};
  const params = SearchTripParams.fromItineraryRequest(request, travelerOptions);
  return SelectTravelersScreenRoute({ params, bikePanelInformations });
};

function resultsOf(search: SearchRedirection): Route | undefined {
  const { request, itineraryOutput: results } = search;
  const searchTripParams = SearchTripParams.fromItineraryRequest(request, results?.longDistance?.travelerOptions);
  if (results?.longDistance) {
    const trains = OfferBookingRouter(ShopResultsScreenRoute({ searchTripParams, results }));
    return results.longDistance.travelerOptions ? aboveHome(travelersOf(search), trains) : aboveHome(trains);
  }
  return results?.shortDistance && aboveHome(DoorToDoorResultScreenRoute({ searchTripParams, results }));
}

/** Also a trip that the phone doesn't know yet can then be opened from the list. */
async function tripsWith(details: TripDetailsRedirection | undefined): Promise<Route> {
  const { trips = [], passedTrips = [] } = details?.consultation ?? {};
  await tripSdk().saveTripItemsInCache([...trips, ...passedTrips]);
  return mainScreen.afterSale();
}
