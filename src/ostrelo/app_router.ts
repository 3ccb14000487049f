import { whenIdle } from '#/platform/idle';
import { createRouter, type Router } from '#/platform/router/router';
import { service } from '#/platform/service';
import { pathOf } from './deep_links';
import * as pages from './pages';
import { tree } from './route_tree';

/** The outermost router of the app. */
export const appRouter = service<Router>(() => createRouter(tree, pages, pages.promoPages));

/** Opens the page that a link into the app names. False when it leads nowhere; then what is open stays, or home opens. */
export async function openLink(link: string): Promise<boolean> {
  const path = pathOf(link);
  void keepOrigin(path);
  const isOpened = await appRouter().open(path);
  if (!appRouter().top) await appRouter().open('/');
  return isOpened;
}

/** A link tells where the passenger has found it. One that says nothing must not hold back the page it opens. */
async function keepOrigin(link: string) {
  if (!link.includes('?')) await whenIdle();
  const { trackingSdk } = await import('#/sdk/tracking_sdk');
  trackingSdk().handleDeepLinkTracking(Object.fromEntries(new URLSearchParams(/\?[^#]*/.exec(link)?.[0])));
}
