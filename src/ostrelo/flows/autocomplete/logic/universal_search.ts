/*
 * Sends a free question to the backend, together with the passenger's position, and follows the
 * redirection in the answer. An error goes to the common error handling instead.
 */
import { trackingService } from '#/ostrelo/core/analytics/tracking_service';
import { handleDefaultSdkError } from '#/ostrelo/core/errors/sdk_error_alert';
import { redirectionPilot } from '#/ostrelo/flows/redirection/redirection_pilot';
import { getGeolocationPlace } from '#/ostrelo/shared/places/geolocation_place';
import type { Router } from '#/platform/router/router';
import { universalSearchSdk } from '#/sdk/universal_search_sdk';

/** Has the backend find the page that answers a question, and opens it. */
export async function askBackend(router: Router, text: string, suggestionId?: string): Promise<void> {
  trackingService().trackClickEvent('RechercheLibre');
  const { response, error } = await universalSearchSdk().search(
    { id: suggestionId, text },
    await getGeolocationPlace(),
  );
  // Both outcomes are awaited, so a caller that shows a loader keeps it until the redirection or
  // the error has been dealt with.
  if (error) await handleDefaultSdkError(router, error);
  else await redirectionPilot.redirect(router, response.redirection);
}
