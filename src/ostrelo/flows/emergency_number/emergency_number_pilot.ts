/*
 * Opens the emergency number page inside its sheet, without waiting for the push to end.
 */
import type { Router } from '#/platform/router/router';
import { EmergencyNumberModalRoute, EmergencyNumberModalRouter } from './emergency_number_pages';

export const emergencyNumberPilot = {
  showEmergencyNumber: (router: Router) => void router.push(EmergencyNumberModalRouter(EmergencyNumberModalRoute())),
};
