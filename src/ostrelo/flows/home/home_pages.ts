/*
 * Declares the home page and names two routes as next from it.
 */
import { AutocompleteScreenRoute, SearchOdScreenRoute } from '#/ostrelo/pages';
import { page } from '#/platform/router/page';

export const HomeScreenRoute = page('', () => import('./ui/home_screen'), {
  next: () => [AutocompleteScreenRoute, SearchOdScreenRoute],
});
