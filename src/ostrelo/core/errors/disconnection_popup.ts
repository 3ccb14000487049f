import { equal } from '#/platform/equality';
import type { Router } from '#/platform/router/router';
import { authenticationSdk } from '#/sdk/authentication_sdk';
import type { SdkError } from '#/sdk/sdk_error';
import { handleDefaultSdkError } from './sdk_error_alert';

const explained = new WeakSet<Router>();

/** Tells passengers why they are no longer signed in; the same reason only once at a time. */
export function explainDisconnections(router: Router): void {
  if (explained.has(router)) return;
  explained.add(router);
  let shown: SdkError | undefined;
  authenticationSdk().sessionErrors.listen(async (error) => {
    if (shown && shown.type === error.type && equal(shown.output, error.output)) return;
    shown = error;
    await handleDefaultSdkError(router, error);
    shown = undefined;
  });
}
