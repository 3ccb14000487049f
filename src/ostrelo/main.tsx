import '#/design_system/theme/base.css';
import '#/design_system/theme/fonts.css';
import '#/design_system/theme/tokens.css';
import '#/design_system/widgets/utils/scroll_end';
import { createRoot } from 'react-dom/client';
import { currentLocale, loadTexts } from '#/i18n';
import { preferences } from '#/platform/preferences';
import { followHistory } from '#/platform/router/history';
import { openResponseCache } from '#/sdk/http_client';
import { appRouter, openLink } from './app_router';
import { RootView } from './root_view';

await Promise.all([
  loadTexts(...navigator.languages),
  'Temporal' in globalThis || import('temporal-polyfill/global'),
  preferences().opened,
]);
await openLink(location.pathname + location.search);
followHistory(appRouter());
const root = createRoot(document.getElementById('app')!);
const draw = () => root.render(<RootView key={currentLocale()} />);
draw();
addEventListener('languagechange', () => loadTexts(...navigator.languages).then(draw));
// Safari knows no idle time.
(globalThis.requestIdleCallback ?? setTimeout)(() => void openResponseCache());
