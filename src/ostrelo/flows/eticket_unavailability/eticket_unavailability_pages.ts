/*
 * Declares the sheet and its step, which must be given the explanation to show since the screen
 * loads nothing by itself.
 */
import { sheet, step } from '#/platform/router/page';
import type { ETicketUnavailabilityExplanation } from '#/sdk_model/cart_options/cart_item_delivery_mode_eticket_unavailability';

export const ETicketUnavailabilityExplanationModalRouter = sheet('e_ticket_unavailability_explanation');
export const ETicketUnavailabilityExplanationModalRoute = step<{ explanation: ETicketUnavailabilityExplanation }>(
  '',
  () => import('./ui/eticket_unavailability_screen'),
);
