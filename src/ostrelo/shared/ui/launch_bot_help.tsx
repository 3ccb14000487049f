import { BotHelp } from '#/design_system/widgets/bot/bot_help';
import { BotHelpModalRoute, BotHelpModalRouter } from '#/ostrelo/pages';
import type { Router } from '#/platform/router/router';
import { useRouter } from '#/platform/router/view';

/** Ends the content of most pages: from there the passenger can ask the bot. */
export function LaunchBotHelp() {
  const router = useRouter();
  return <BotHelp onLaunch={() => void showHelp(router)} />;
}

async function showHelp(router: Router) {
  void router.push(BotHelpModalRouter(BotHelpModalRoute()));
  const { trackingService } = await import('#/ostrelo/core/analytics/tracking_service');
  trackingService().trackClickEvent('BotAide');
}
