import '#/design_system/theme/base.css';
import '#/design_system/theme/fonts.css';
import '#/design_system/theme/tokens.css';
import '#/design_system/widgets/utils/scroll_end';
import { createRoot } from 'react-dom/client';
import { currentLocale, loadTexts } from '#/i18n';
import { preferences } from '#/platform/preferences';
import { followHistory } from '#/platform/router/history';
import { openResponseCache } from '#/sdk/http_client';
import { appInitializer, inTime } from './app_initializer';
import { appRouter, openLink } from './app_router';
import { OnBoardingSubRouter } from './pages';
import { RootView } from './root_view';

/** What nobody catches is reported, from the first moment on. */
const report = (error: unknown, isOfView = false) =>
  void import('./core/errors/uncaught').then(({ reportUncaught }) => reportUncaught(error, isOfView)).catch(() => {});
addEventListener('error', ({ error, message }) => report(error ?? message));
addEventListener('unhandledrejection', ({ reason }) => report(reason));

const link = location.pathname + location.search;
const texts = loadTexts(...navigator.languages);
await preferences().opened;
const [first] = await Promise.all([
  appInitializer().preAppRun(),
  texts,
  'Temporal' in globalThis || import('temporal-polyfill/global'),
]);

const router = appRouter();
await inTime(first ? router.navigate(first) : openLink(link).catch(report));
if (!router.top) await router.open('/');
// A link has to wait for whoever opens the app for the first time.
if (first?.page === OnBoardingSubRouter) void router.top!.finished.then(() => openLink(link));
followHistory(router);

const onError = (error: unknown) => report(error, true);
const root = createRoot(document.getElementById('app')!, { onCaughtError: onError, onUncaughtError: onError });
const draw = () => root.render(<RootView key={currentLocale()} />);
draw();
appInitializer().reach('app-run');
addEventListener('languagechange', () => loadTexts(...navigator.languages).then(draw));

requestAnimationFrame(() => appInitializer().reach('splash'));
// Safari knows no idle time.
(globalThis.requestIdleCallback ?? setTimeout)(async () => {
  const { startServices } = await import('./app_services');
  await startServices();
  await openResponseCache();
});
