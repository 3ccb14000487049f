import { autocompletePilot } from '#/ostrelo/flows/autocomplete/autocomplete_pilot';
import { mainScreenPilot } from '#/ostrelo/shared/main_screen/main_screen_pilot';
import type { Router } from '#/platform/router/router';

export const homePilot = {
  /** Asks for a destination or any other wish, and leads on by itself. */
  search: (router: Router, initialValue?: string): void =>
    void autocompletePilot.showAutoComplete(router, { leadsToSearch: true, withBot: true, initialValue }),

  /** The same from anywhere in the app. */
  async goHomeAndOpenAutocomplete(router: Router, initialValue?: string): Promise<void> {
    if (router.parent) return homePilot.goHomeAndOpenAutocomplete(router.parent, initialValue);
    if (await mainScreenPilot.showHomePage(router)) homePilot.search(router, initialValue);
  },
};
