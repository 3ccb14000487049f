import { BotModalRoute, BotModalRouter } from '#/ostrelo/pages';
import type { Router } from '#/platform/router/router';

export const botPilot = {
  /** Opens the bot to speak to. */
  showBot(router: Router): void {
    // The first screen has a button for it, and no need of the analytics before that is pressed.
    void import('#/ostrelo/core/analytics/tracking_service').then(({ trackingService }) =>
      trackingService().trackClickEvent('BotMicro'),
    );
    void router.push(BotModalRouter(BotModalRoute()));
  },
};
