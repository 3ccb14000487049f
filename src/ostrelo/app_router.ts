import { createRouter, type Router } from '#/platform/router/router';
import { service } from '#/platform/service';
import { pathOf } from './deep_links';
import * as pages from './pages';
import { tree } from './route_tree';

/** The outermost router of the app. */
export const appRouter = service<Router>(() => createRouter(tree, { ...pages, ...pages.promoPages }));

/** Opens the page that a link into the app names. */
export const openLink = (link: string): Promise<boolean> => appRouter().open(pathOf(link));
