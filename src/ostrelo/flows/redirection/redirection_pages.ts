import { page } from '#/platform/router/page';

type Query = Readonly<Record<string, string>>;

/** Opened by links whose target only the backend knows. */
export const RedirectionScreenRoute = page<'/redirect?*', { query: Query }>(
  '/redirect?*',
  () => import('./ui/redirection_screen'),
  { as: 'still', link: (query) => ({ query: query as Query }) },
);
