/*
 * Puts the tutorial at /tutorial, with its screen loaded on demand.
 */
import { page, sheet } from '#/platform/router/page';

export const TutorialModalRouter = sheet('/tutorial');
export const TutorialModalRoute = page('', () => import('./ui/tutorial_screen'));
