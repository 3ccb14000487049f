/*
 * Declares the pages for an app or a system that is too old; each screen is imported only when its
 * page needs it.
 */
import { flow, page, step } from '#/platform/router/page';
import type { Description } from '#/sdk_model/common/messages';

export const AppUpdateScreenRoute = step<{
  /** What the backend says to those whose app it no longer serves. */
  description: Description | undefined;
  hasOfflineTickets: boolean;
}>('/app_update', () => import('./ui/app_update_screen'), { as: 'still' });

export const OutdatedOsScreenRoute = page<'/outdated_os', { isiPad?: boolean }>(
  '/outdated_os',
  () => import('./ui/outdated_os_screen'),
);

/**
 * Wraps the trips page when the pilot resets the router to it.
 */
export const UpgradeMandatoryRouter = flow('upgrade-mandatory');
export const FallbackTripsAndTicketsScreenRoute = page('trips-and-tickets', () => import('./ui/offline_trips_screen'));
