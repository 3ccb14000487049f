/*
 * Draws the root of the app: the router's page and the snackbars, both inside an error boundary.
 * The theme lives outside React's tree, as a data attribute on the html element, set once on
 * mounting and again whenever the theme cubit changes.
 */
import { Component, type ReactNode, useLayoutEffect } from 'react';
import { ErrorView } from '#/design_system/widgets/components/error_view';
import { Snackbars } from '#/design_system/widgets/components/snackbar';
import { Button } from '#/design_system/widgets/forms/button';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { i18n } from '#/i18n';
import { RouterView } from '#/platform/router/view';
import { useListener } from '#/platform/state-react';
import { appRouter } from './app_router';
import { themeCubit, type ThemeMode } from './core/theme/theme_cubit';
import './root_view.css';

export function RootView() {
  useTheme();
  return (
    <Failsafe>
      <RouterView router={appRouter()} Sheet={Sheet} />
      <Snackbars />
    </Failsafe>
  );
}

function useTheme() {
  const themes = themeCubit();
  // A layout effect runs before the browser paints, so the first frame already has the chosen
  // colours.
  useLayoutEffect(() => showTheme(themes.state), [themes]);
  useListener(themes, (theme) => {
    // Browsers without view transitions get the same change, only without the animation.
    if ('startViewTransition' in document) document.startViewTransition(() => showTheme(theme));
    else showTheme(theme);
  });
}

/** Without a name, the colours follow the system. */
function showTheme(theme: ThemeMode) {
  if (theme === 'system') delete document.documentElement.dataset.theme;
  else document.documentElement.dataset.theme = theme;
}

/** A page that can't be drawn takes all others with it. Then the app starts anew. */
class Failsafe extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  /**
   * React calls this when something below throws while rendering; errors in event handlers or
   * promises don't come here.
   */
  static getDerivedStateFromError = () => ({ hasFailed: true });

  override render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    // Nothing sets hasFailed back to false, so the button loads the whole document again.
    return (
      <ErrorView isPage title={i18n('genericErrorTitle')}>
        <Button action={() => location.assign('/')}>{i18n('retry')}</Button>
      </ErrorView>
    );
  }
}
