/*
 * Declares the tabbed route at `/`, with its screen behind a dynamic import.
 */
import { flow } from '#/platform/router/page';

export const MainScreenRoute = flow('/', () => import('./main_screen'), { tabs: true, as: 'still' });
