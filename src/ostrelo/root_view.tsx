import { Snackbars } from '#/design_system/widgets/components/snackbar';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { RouterView } from '#/platform/router/view';
import { appRouter } from './app_router';

export const RootView = () => (
  <>
    <RouterView router={appRouter()} Sheet={Sheet} />
    <Snackbars />
  </>
);
