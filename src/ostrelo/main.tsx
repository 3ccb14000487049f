import '#/design_system/theme/base.css';
import '#/design_system/theme/fonts.css';
import '#/design_system/theme/tokens.css';
import '#/design_system/widgets/utils/scroll_end';
import { createRoot } from 'react-dom/client';
import { currentLocale, loadTexts } from '#/i18n';
import { whenIdle } from '#/platform/idle';
import { preferences } from '#/platform/preferences';
import { followHistory } from '#/platform/router/history';
import type { AnyPage, Route } from '#/platform/router/page';
import { fetchScreens } from '#/platform/router/router';
import { routeTo } from '#/platform/router/tree';
import { storageSdk } from '#/sdk/storage_sdk';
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
  await Promise.all([
    preferences().opened,
    loadTexts(...navigator.languages),
    'Temporal' in globalThis || import('temporal-polyfill/global'),
  ]);
  const link = location.pathname + location.search;
  const { onBoardingViewed, launchCount } = storageSdk();
  const isKnown = onBoardingViewed.get() && launchCount.get() !== 1;
  // Home looks the same whatever the backend says, so who knows the app needn't wait for that.
  if (isKnown && pathOf(link) === '/') await openHome();
  else await openFirst(link);
  await whenIdle();
  const { startServices } = await import('./app_services');
  await startServices();
}

async function openHome(): Promise<void> {
  await appRouter().open('/');
  draw();
  await whenIdle();
  const { appInitializer } = await import('./app_initializer');
  const gate = await appInitializer().preAppRun();
  if (gate) void appRouter().reset(gate);
}

async function openFirst(link: string): Promise<void> {
  const router = appRouter();
  const route = routeTo(router.list, pathOf(link));
  if (route) fetchScreens(pagesOf(route));
  const { appInitializer, inTime } = await import('./app_initializer');
  const first = await appInitializer().preAppRun();
  await inTime(first ? router.navigate(first) : openLink(link).catch(report));
  if (!router.top) await router.open('/');
  // A link has to wait for whoever opens the app for the first time.
  if (first?.page === OnBoardingSubRouter) void router.top!.finished.then(() => openLink(link));
  draw();
}

const pagesOf = ({ page, children }: Route): AnyPage[] => [page, ...children.flatMap(pagesOf)];

function draw(): void {
  followHistory(appRouter());
  const onError = (error: unknown) => report(error, true);
  const root = createRoot(document.getElementById('app')!, { onCaughtError: onError, onUncaughtError: onError });
  const show = () => root.render(<RootView key={currentLocale()} />);
  show();
  performance.mark('app-run');
  requestAnimationFrame(() => performance.mark('splash'));
  addEventListener('languagechange', () => loadTexts(...navigator.languages).then(show));
}
