import type { JourneyWish } from '#/ostrelo/shared/journey_wish';
import type { Router } from '#/platform/router/router';
import { AutocompleteRouter, SearchOdScreenRoute } from './autocomplete_pages';

export const autocompletePilot = {
  /** Asks where and when to travel. Gives nothing when the passenger turns back. */
  chooseJourney: (router: Router): Promise<JourneyWish | undefined> =>
    router.push(AutocompleteRouter(SearchOdScreenRoute())),
};
