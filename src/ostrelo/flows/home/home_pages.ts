import { page } from '#/platform/router/page';

export const HomeScreenRoute = page('', () => import('./ui/home_screen'));
