import type { Router } from '#/platform/router/router';
import { TutorialModalRoute, TutorialModalRouter } from './tutorial_pages';

export const tutorialPilot = {
  showTutorial: (router: Router) => void router.push(TutorialModalRouter(TutorialModalRoute())),

  /** In place of the page that has suggested it. */
  closeAndShowTutorial(router: Router): void {
    router.pop();
    tutorialPilot.showTutorial(router);
  },
};
