import { AccountTabRouter, CatalogTabRouter, HomeScreenRoute, HomeTabRouter, TripsTabRouter } from '#/ostrelo/pages';
import type { Route } from '#/platform/router/page';
import type { Router } from '#/platform/router/router';
import { MainScreenRoute } from './main_screen_pages';

/** The main screen with one of its tabs, and what lies in that. */
export const mainScreen = {
  home: (...pages: Route[]) => MainScreenRoute(HomeTabRouter(...pages)),
  afterSale: (...pages: Route[]) => MainScreenRoute(TripsTabRouter(...pages)),
  catalog: (...pages: Route[]) => MainScreenRoute(CatalogTabRouter(...pages)),
  account: () => MainScreenRoute(AccountTabRouter()),
};

export const mainScreenPilot = {
  showHomePage: (router: Router): Promise<boolean> => router.navigate(mainScreen.home(HomeScreenRoute())),

  /** Leaves everything that lies above the first page. */
  async removeUntilHomePage(router: Router): Promise<void> {
    router.popToFirst();
    await mainScreenPilot.showHomePage(router);
  },

  /** Puts the main screen in the place of all that is open. */
  showMainScreen: (router: Router): Promise<unknown> =>
    router.parent ? mainScreenPilot.showMainScreen(router.parent) : router.reset(mainScreen.home()),

  /**
   * Where an error leads that the app can't recover from: to the page that the backend names if it is open, else home.
   */
  async redirectOnError(router: Router, path: string | undefined, type?: string): Promise<void> {
    if (path) {
      const isOpen = router.popToPath(path === '/' ? '' : path);
      if (!isOpen) await mainScreenPilot.showHomePage(router);
    } else if (type === 'BACK') router.pop();
  },
};
