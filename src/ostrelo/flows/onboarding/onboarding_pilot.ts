/*
 * Leads through the onboarding. The first due step opens inside the flow, then `showStepAfter`
 * moves along the same list until none is left, which opens the main screen.
 */
import { mainScreenPilot } from '#/ostrelo/shared/main_screen/main_screen_pilot';
import type { Route } from '#/platform/router/page';
import type { Router } from '#/platform/router/router';
import { storageSdk } from '#/sdk/storage_sdk';
import { findSteps, type OnBoardingStep } from './logic/onboarding_steps';
import * as pages from './onboarding_pages';

const pageOf = {
  welcome: pages.OnBoardingWelcomeScreenRoute,
  notification: pages.OnBoardingNotificationScreenRoute,
  location: pages.OnBoardingGeolocScreenRoute,
  account: pages.OnBoardingRailvoScreenRoute,
  tracking: pages.OnBoardingAttScreenRoute,
  backgroundLocation: pages.OnBoardingBackgroundGeolocScreenRoute,
};

export const onBoardingPilot = {
  /** Nothing when the passenger knows the app already. */
  async chooseFirstStep(): Promise<Route | undefined> {
    const steps = await findSteps();
    return steps[0] && pages.OnBoardingSubRouter(pageOf[steps[0]]({ steps }));
  },

  /** After the last step the app is open for good. */
  async showStepAfter(router: Router, step: OnBoardingStep, steps: readonly OnBoardingStep[]): Promise<void> {
    // With ['welcome', 'location'], 'welcome' leads to index 1, while 'location' leads to index 2,
    // which is undefined and ends the flow.
    const next = steps[steps.indexOf(step) + 1];
    if (next) return void router.replace(pageOf[next]({ steps }));
    // Waits for the flag to be stored before the main screen opens.
    await storageSdk().onBoardingViewed.set(true);
    void mainScreenPilot.showMainScreen(router);
  },
};
