/*
 * Declares the emergency number sheet and its one lazily imported page.
 */
import { page, sheet } from '#/platform/router/page';

export const EmergencyNumberModalRouter = sheet('/tutorial');
export const EmergencyNumberModalRoute = page('', () => import('./ui/emergency_number_screen'));
