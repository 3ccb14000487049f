import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { BotModalRoute, BotModalRouter } from '#/ostrelo/pages';
import type { Router } from '#/platform/router/router';

export const botPilot = {
  /** Opens the bot to speak to. */
  showBot(router: Router): void {
    trackingService().trackClickEvent('BotMicro');
    void router.push(BotModalRouter(BotModalRoute()));
  },
};
