import '#/design_system/theme/base.css';
import '#/design_system/theme/fonts.css';
import '#/design_system/theme/tokens.css';
import '#/design_system/widgets/utils/scroll_end';
import { createRoot } from 'react-dom/client';
import { chooseLocale, loadTexts } from '#/i18n';
import { followHistory } from '#/platform/router/history';
import { appRouter, openLink } from './app_router';
import { RootView } from './root_view';

await Promise.all([
  loadTexts(chooseLocale(navigator.languages)),
  'Temporal' in globalThis || import('temporal-polyfill/global'),
]);
await openLink(location.pathname + location.search);
followHistory(appRouter());
createRoot(document.getElementById('app')!).render(<RootView />);
