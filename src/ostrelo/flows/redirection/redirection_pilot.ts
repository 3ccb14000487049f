/*
 * Turns a redirection from the backend into a page and opens it. `findTarget` picks the target by
 * type, with `findResults` and `findTrips` working out the cases that depend on content. The
 * helpers build whole stacks, so that going back leads through sensible pages down to home or to
 * the trips. A target that can't be determined or opened ends in an exception, which `redirect`
 * logs and reports before it shows the home page.
 */
import { appError } from '#/ostrelo/core/errors/app_error';
import * as pages from '#/ostrelo/pages';
import { mainScreen, mainScreenPilot } from '#/ostrelo/shared/main_screen/main_screen_pilot';
import { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import type { Route } from '#/platform/router/page';
import type { Router } from '#/platform/router/router';
import { log } from '#/sdk/log';
import { tripSdk } from '#/sdk/trip_sdk';
import type { Redirection } from '#/sdk_model/home/redirection_success';
import type { ItineraryRequest } from '#/sdk_model/itinerary_request/itinerary_request';
import type { ItineraryOutput } from '#/sdk_model/itinerary_results/itinerary_search_output';

export const redirectionPilot = {
  /** Takes the passenger where the backend wants them; home when that can't be. */
  async redirect(router: Router, redirection: Redirection): Promise<void> {
    try {
      const target = await findTarget(redirection);
      // Both ways of opening tell whether they succeeded. A refusal is turned into an exception so
      // that it takes the same way home as a missing part.
      const isOpen = await (typeof target === 'string' ? router.open(target) : router.navigate(target));
      if (!isOpen) throw new Error('Can not navigate');
    } catch (error) {
      log('error', 'Issue during redirection: ', error);
      appError().reportError(error);
      // Stands outside the `try`, so a failure to show the home page reaches the caller.
      await mainScreenPilot.showHomePage(router);
    }
  },
};

/** A page, or the path of one. */
async function findTarget(redirection: Redirection): Promise<Route | string> {
  switch (redirection.type) {
    case 'SIMPLE':
      return given(redirection, 'simpleRedirection').path;
    case 'BOT':
      // Called for its check alone: without this part it throws, and the passenger lands at home
      // instead of in the bot.
      given(redirection, 'botRedirection');
      return pages.BotModalRouter(pages.BotModalRoute());
    case 'BUY_SUBSCRIPTIONS':
      return mainScreen.catalog(pages.CatalogHomeScreenRoute());
    case 'VEHICLE_DETAILS':
      given(redirection, 'vehicleDetailsRedirection');
      return onHome(pages.VehicleDetailsScreenRoute());
    case 'SEARCH_FORM': {
      const { request, itineraryOutput } = given(redirection, 'searchFormRedirection');
      return onHome(askWhoTravels(request, itineraryOutput));
    }
    case 'SEARCH':
      return findResults(given(redirection, 'searchRedirection'));
    case 'TRIP_DETAILS':
    case 'SHOW_SUBSCRIPTIONS':
      // Not passed through `given`, as `findTrips` copes with details or a consultation that are
      // missing.
      return findTrips(redirection.tripDetailsRedirection);
    default:
      throw new Error(`Unknown Redirection Type: ${redirection.type}`);
  }
}

/**
 * Narrows an optional part to one that is there. Only `undefined` and `null` count as missing; the
 * error names the part, as in "simpleRedirection object missing".
 */
function given<K extends keyof Redirection>(redirection: Redirection, part: K): NonNullable<Redirection[K]> {
  const value = redirection[part];
  if (value === undefined || value === null) throw new Error(`${String(part)} object missing`);
  return value;
}

/**
 * Pages are listed from the bottom up: the last one is in view, and going back uncovers the one
 * before it.
 */
const onHome = (...above: Route[]) => mainScreen.home(pages.HomeScreenRoute(), ...above);

const paramsOf = (request: ItineraryRequest, { longDistance }: ItineraryOutput) =>
  SearchTripParams.fromItineraryRequest(request, longDistance?.travelerOptions);

const askWhoTravels = (request: ItineraryRequest, found: ItineraryOutput) =>
  pages.SelectTravelersScreenRoute({
    params: paramsOf(request, found),
    bikePanelInformations: found.longDistance?.bikePanelInformations,
  });

/**
 * Long-distance results win if both kinds are present. With neither, the exception leads to the
 * home page.
 */
function findResults({ request, itineraryOutput: results }: NonNullable<Redirection['searchRedirection']>): Route {
  if (results?.longDistance) {
    const found = pages.ShopResultsScreenRoute({ searchTripParams: paramsOf(request, results), results });
    // The question goes beneath the results, so going back from the trains allows another choice
    // of travellers. Without traveller options there is nothing to choose from, and home lies
    // directly below.
    const questions = results.longDistance.travelerOptions ? [askWhoTravels(request, results)] : [];
    return onHome(...questions, pages.OfferBookingRouter(found));
  }
  if (!results?.shortDistance) throw new Error('Impossible to redirect searchRedirection');
  const searchTripParams = SearchTripParams.fromItineraryRequest(request);
  return onHome(pages.DoorToDoorResultScreenRoute({ searchTripParams, results }));
}

/** The trips that the backend names are kept on the phone before one of them is shown. */
async function findTrips(details: Redirection['tripDetailsRedirection']): Promise<Route> {
  // Covers missing details, a missing consultation and missing lists alike; all of them end as
  // empty lists.
  const { trips = [], passedTrips = [] } = details?.consultation ?? {};
  // Awaited before a page is chosen, because the detail page reads its trip from storage. Past
  // trips are stored too, but don't count in the choice below.
  await tripSdk().saveTripItemsInCache([...trips, ...passedTrips]);
  const inTrips = (page: Route) => mainScreen.afterSale(pages.TripsAndTicketsScreenRoute(), page);
  // The length is tested because `every` is true for an empty list, which would open the page of
  // reserved trips with nothing to show. One paid trip among several reserved ones is enough to
  // skip this branch.
  if (trips.length && trips.every(({ status }) => status === 'OPTION')) {
    return inTrips(pages.PreReservedTripsListRoute());
  }
  // Tested before the number of trips, so three trips of which one is a discount card still lead
  // to the card.
  if (trips.some(({ discountCard }) => discountCard)) return inTrips(pages.ShowDiscountCardRoute());
  if (trips.length > 1) return mainScreen.afterSale();
  return inTrips(pages.TripDetailFromStorageScreenRoute({ tripId: details?.tripId ?? '' }));
}
