/*
 * Declares the onboarding flow and its steps, each importing its screen when needed. The whole
 * list of due steps travels in the arguments from page to page: the pilot finds the next step in
 * it and `StepScreen` its position, so no shared state has to hold the progress.
 */
import { flow, step } from '#/platform/router/page';
import type { OnBoardingStep } from './logic/onboarding_steps';

/** All steps that this passenger still has to take. */
type Args = { steps: readonly OnBoardingStep[] };

export const OnBoardingSubRouter = flow('/onBoarding');
export const OnBoardingWelcomeScreenRoute = step<Args>('welcome', () => import('./ui/welcome_screen'), { as: 'fade' });
export const OnBoardingNotificationScreenRoute = step<Args>('notification', () => import('./ui/notification_screen'), {
  as: 'slide',
});
export const OnBoardingGeolocScreenRoute = step<Args>('geoloc', () => import('./ui/location_screen'), { as: 'slide' });
export const OnBoardingRailvoScreenRoute = step<Args>('railvo', () => import('./ui/account_screen'), { as: 'slide' });
export const OnBoardingBackgroundGeolocScreenRoute = step<Args>(
  'background-geoloc',
  () => import('./ui/background_location_screen'),
  { as: 'slide' },
);
export const OnBoardingAttScreenRoute = step<Args>('att', () => import('./ui/tracking_screen'), { as: 'slide' });
