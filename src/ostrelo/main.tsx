import '#/design_system/theme/base.css';
import '#/design_system/theme/fonts.css';
import '#/design_system/theme/tokens.css';
import '#/design_system/widgets/utils/scroll_end';
import { createRoot } from 'react-dom/client';
import { currentLocale, loadTexts } from '#/i18n';
import { whenIdle } from '#/platform/idle';
import { preferences } from '#/platform/preferences';
import { followHistory } from '#/platform/router/history';
import type { Route } from '#/platform/router/page';
import { routeTo } from '#/platform/router/tree';
import { openResponseCache } from '#/sdk/http_client';
import { userSdk } from '#/sdk/user_sdk';
import { appInitializer, inTime } from './app_initializer';
import { appRouter, openLink } from './app_router';
import { pathOf } from './deep_links';
import { OnBoardingSubRouter } from './pages';
import { RootView } from './root_view';
// Nearly every start shows these two: they come with the first script.
import './shared/main_screen/main_screen';
import './flows/home/ui/home_screen';

/** What nobody catches is reported, from the first moment on. */
const report = (error: unknown, isOfView = false) =>
  void import('./core/errors/uncaught').then(({ reportUncaught }) => reportUncaught(error, isOfView)).catch(() => {});
addEventListener('error', ({ error, message }) => report(error ?? message));
addEventListener('unhandledrejection', ({ reason }) => report(reason));

// Not awaited at the top level: whatever the app fetches then would wait for this file, and this file for it.
void start();

async function start(): Promise<void> {
  const { opened } = preferences();
  const link = location.pathname + location.search;
  const prepared = Promise.all([
    loadTexts(...navigator.languages),
    'Temporal' in globalThis || import('temporal-polyfill/global'),
  ]);
  fetchScreens(routeTo(appRouter().list, pathOf(link)));
  void userSdk().init();
  await opened;
  const [first] = await Promise.all([appInitializer().preAppRun(), prepared]);

  const router = appRouter();
  await inTime(first ? router.navigate(first) : openLink(link).catch(report));
  if (!router.top) await router.open('/');
  // A link has to wait for whoever opens the app for the first time.
  if (first?.page === OnBoardingSubRouter) void router.top!.finished.then(() => openLink(link));
  followHistory(router);

  draw();
  whenIdle().then(async () => {
    const { startServices } = await import('./app_services');
    await startServices();
    await openResponseCache();
  }, report);
}

/** Has the code of a page be here by the time when it may open. */
function fetchScreens(route: Route | undefined): void {
  void route?.page.spec.screen?.().catch(() => {});
  route?.children.forEach(fetchScreens);
}

function draw(): void {
  const onError = (error: unknown) => report(error, true);
  const root = createRoot(document.getElementById('app')!, { onCaughtError: onError, onUncaughtError: onError });
  const show = () => root.render(<RootView key={currentLocale()} />);
  show();
  appInitializer().reach('app-run');
  requestAnimationFrame(() => appInitializer().reach('splash'));
  addEventListener('languagechange', () => loadTexts(...navigator.languages).then(show));
}
